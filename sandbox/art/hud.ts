// What lies over the world: dark glass, round keys, bars, frames. Where a size is given, code counts on it.
import { icon, type Tones } from './icons.ts';
import { FIGURES } from './models.ts';
import { all, badge, box, CREAM, disc, dot, face, glass, LIT, line, type Paint, type Recipe, ramp, type Shades, sheen } from './plates.ts';
import { portrait } from './portraits.ts';
import { GOLD, letter, STYLES, text, word } from './words.ts';

const COLD: Tones = ['#ffffff', '#7cc0ff'];
const WARM: Tones = ['#ffffff', '#ffb066'];
const FAINT: Tones = ['#cfc6b4', '#6b6256'];
const CLEAR: Shades = ['rgba(0,0,0,0)', 'rgba(0,0,0,0)'];
const key = (name: string, size = 52, tones = CREAM): Recipe => [size, size, all(disc(), badge(name, tones))];

/** Of the game hall's members: gold, diamond, the new ones, silver. */
const TIERS: readonly Tones[] = [
  ['#fff1b8', '#f0a020'],
  ['#e4f6ff', '#3aa0e8'],
  ['#ecffd0', '#55b04c'],
  ['#ffffff', '#9db4cc'],
];
const CAREERS: readonly (readonly [sign: string, tones: Tones])[] = [
  ['broadsword', WARM],
  ['wizard-staff', COLD],
  ['yin-yang', ['#f4ffe4', '#7be07f']],
];

/** The buttons that open windows, and what their pictures show. */
const BUTTONS = {
  btn_bag: 'knapsack',
  btn_role: 'visored-helm',
  btn_skill: 'spell-book',
  btn_friend: 'three-friends',
  btn_rein: 'meditation',
  btn_smelt: 'melting-metal',
  btn_forge: 'anvil',
  btn_union: 'vertical-banner',
  btn_cosplay: 'robe',
  btn_option: 'gears',
  btn_shangcheng: 'shop',
  btn_hecheng: 'cauldron',
  btn_paimai: 'gavel',
  btn_soulpet: 'paw-print',
  btn_baoshi: 'gems',
  btn_douzhuan: 'yin-yang',
  btn_rank: 'podium',
  btn_toggle: 'hamburger-menu',
  btn_upgrade: 'upgrade',
  btn_gm: 'magnifying-glass',
  btn_help: 'shaking-hands',
  btn_pet: 'wolf-head',
  btn_pet_flow: 'footprint',
  btn_pet_fight: 'crossed-swords',
  btn_pet_suo: 'padlock',
  btn_pet_rest: 'campfire',
  btn_ms: 'crossed-swords',
  btn_cskill: 'cycle',
  btn_zq: 'horse-head',
  btn_more: 'cubes',
  btn_recharge: 'cut-diamond',
  btn_state: 'aura',
  btn_email: 'envelope',
  btn_medal: 'star-medal',
  btn_shovel: 'trench-spade',
  btn_map: 'treasure-map',
  btn_auto: 'sword-spin',
  btn_targets: 'crosshair',
  btn_xb: 'open-treasure-chest',
  btn_pick: 'grab',
  drops: 'open-chest',
  btn_xsjx: 'stopwatch',
  btn_czhl: 'present',
  siliao: 'conversation',
  callHero: 'visored-helm',
  friend: 'three-friends',
  spboss: 'spiked-dragon-head',
  guozhan: 'castle',
  firstget: 'anvil',
  tianguan: 'present',
  unionRedbag: 'wax-seal',
  unionHelp: 'shaking-hands',
  'resource/jpg/wd_bg1': 'laptop',
  'resource/jpg/wd_bg2': 'laptop',
} as const;

/** A thin bar full of light. */
const juice =
  (shades: Shades): Paint =>
  (g, w, h) => {
    g.fillStyle = ramp(g, shades, h);
    box(g, 1, w, h, h / 2);
    g.fill();
    g.fillStyle = 'rgba(255,255,255,.2)';
    g.beginPath();
    g.roundRect(2, 1.5, w - 4, h / 2.6, h / 4);
    g.fill();
  };
const trough: Paint = (g, w, h) => {
  g.fillStyle = '#120d09';
  box(g, 0, w, h, h / 2);
  g.fill();
  box(g, 0.5, w, h, h / 2);
  line(g, 'rgba(216,178,106,.35)', 1);
};
/** A ring with nothing in it, laid over a head. */
const ring: Paint = (g, w, h) => {
  const r = Math.min(w, h) / 2;
  for (const [inset, ink, width] of [
    [3, 'rgba(10,6,3,.7)', 6],
    [3, '#8a6a3a', 4],
    [5.5, '#f0cf8a', 1],
  ] as const) {
    g.beginPath();
    g.arc(w / 2, h / 2, r - inset, 0, 7);
    line(g, ink, width);
  }
};
/** Rises in a round key until it is full. */
const rage =
  (share: number): Paint =>
  (g, w, h) => {
    const r = 29;
    const top = h / 2 + r - share * 2 * r;
    g.beginPath();
    g.arc(w / 2, h / 2, r, 0, 7);
    g.clip();
    g.fillStyle = ramp(
      g,
      share < 1 ? ['rgba(255,170,80,.75)', 'rgba(190,50,20,.75)'] : ['rgba(255,226,122,.8)', 'rgba(255,110,40,.85)'],
      h,
    );
    g.fillRect(0, top, w, h);
    g.fillStyle = 'rgba(255,240,200,.8)';
    if (share > 0 && share < 1) g.fillRect(0, top, w, 1.5);
  };
/** Sun and moon over the day's four parts. */
const SKY: [name: string, tones: Tones][] = [
  ['night-sky', ['#f4f0ff', '#7c8cc0']],
  ['sunrise', ['#fff4d8', '#ffb066']],
  ['sun', ['#fffbe0', '#ffd24a']],
  ['sunset', ['#ffe0c0', '#e8704a']],
];
/** Selects the next beast, hero or player: at rest, and when found. */
const seeker = (name: string, found: boolean): Recipe => [36, 36, all(disc(found), badge(name, found ? WARM : FAINT))];
const sceneTab = (words: string, on: boolean): Recipe => [
  97,
  28,
  all(face(on ? LIT : ['rgba(18,13,9,.8)', 'rgba(18,13,9,.8)'], 'rgba(216,178,106,.45)', 6, 1), text(words, STYLES.small)),
];
const bars =
  (level: number): Paint =>
  (g, w, h) => {
    for (let i = 0; i < 4; i++) {
      const high = ((i + 1) / 4) * (h - 4);
      g.fillStyle = i < level ? '#7be07f' : 'rgba(207,198,180,.35)';
      g.fillRect(2 + (i * (w - 4)) / 4, h - 2 - high, (w - 4) / 4 - 1.5, high);
    }
  };

export const HUD: Record<string, Recipe> = {
  // Plates to stretch.
  glass: [64, 64, glass],
  /** Over the heads of those who have a task, or take one back. */
  npc_task: word('!', { size: 34, shades: GOLD }),
  npc_done: word('?', { ...STYLES.green, size: 34 }),
  'map-frame': [64, 64, all(glass, face(CLEAR, '#8a6a3a', 6, 2))],
  'tip-plate': [64, 32, face(['rgba(18,13,9,.8)', 'rgba(18,13,9,.8)'], 'rgba(216,178,106,.45)', 6, 1)],
  /** Hides what lies behind a short answer. */
  'answer-plate': [64, 32, face(['#1c1510', '#1c1510'], '#b08a4c', 6, 1)],
  /** The side panel: folds it away, turns its pages, locks the tasks away; the tab of the scene, up and down. */
  fold: [34, 34, all(disc(), badge('fast-backward-button'))],
  unfold: [34, 34, all(disc(), badge('fast-forward-button'))],
  pages: key('cycle', 34),
  tasklock_0: key('padlock-open', 34),
  tasklock_1: [34, 34, all(disc(true), badge('padlock', WARM))],
  ...Object.fromEntries(
    [
      ['lefttop_bg4', '战况'],
      ['lefttop_bg5', '赛况'],
    ].flatMap(([name = '', words = '']) => [
      [`${name}_1`, sceneTab(words, false)],
      [name, sceneTab(words, true)],
    ]),
  ),
  'tip-plate-on': [64, 32, face(['rgba(138,97,48,.85)', 'rgba(74,56,38,.85)'], '#d8b26a', 6, 1)],
  // Bars: the trough, and what fills it.
  'hud-bar': [32, 12, trough],
  'hp-fill': [32, 12, juice(['#ff8a74', '#d8432f', '#8c1a1a'])],
  'mp-fill': [32, 12, juice(['#8accff', '#3f86d0', '#1e4f8f'])],
  'exp-fill': [32, 6, juice(['#ffe9a8', '#d8a850', '#9a6a2a'])],
  'exp-bar': [32, 6, trough],
  'boss-fill': [32, 18, juice(['#ffb066', '#d8432f', '#6a1414'])],
  // A switch, off and on, and its knob.
  bg_jnkan_01: [60, 30, face(['#120d09', '#1d1610'], '#5d4524', 14)],
  bg_jnkan_02: [60, 30, face(['#3f7a2a', '#2a5a1c'], '#8ad060', 14)],
  btn_jnkan_01: [30, 30, dot(['#b5afa3', '#6d6a64'], '#d8d2c4')],
  btn_jnkan_02: [30, 30, dot(['#fff1dd', '#d8b26a'], '#fff8e8')],
  // Who one is.
  'head-frame': [72, 72, ring],
  ...Object.fromEntries(
    FIGURES.flatMap((career, i) =>
      (['m', 'f'] as const).map((sex, s): [string, Recipe] => [`role-head${i + 1}_${s + 1}`, [64, 64, all(disc(), portrait(career, sex))]]),
    ),
  ),
  /** Where only the career is known: its sign, for a face would be the wrong one half the time. */
  ...Object.fromEntries(CAREERS.map(([name, tones], i) => [`killR_wjtx${i + 1}`, [64, 64, all(disc(), badge(name, tones))]])),
  ...Object.fromEntries(
    FIGURES.flatMap((career, i) =>
      (['m', 'f'] as const).map((sex, s): [string, Recipe] => [`heroh_${s + 1}${i + 1}`, [64, 64, all(disc(), portrait(career, sex))]]),
    ),
  ),
  hero_sel: [50, 50, disc(true)],
  // The stick.
  stick: [
    136,
    136,
    (g, w, h) => {
      g.globalAlpha = 0.8;
      disc()(g, w, h);
      icon(g, 'move', w * 0.19, h * 0.19, w * 0.62, FAINT);
    },
  ],
  'stick-ball': [60, 60, disc(true)],
  // Keys of skills.
  y_h5h_img18: [88, 85, disc()],
  y_h5h_img20: [72, 72, disc()],
  'key-large': [104, 104, disc()],
  key: [64, 64, disc()],
  'key-on': [64, 64, disc(true)],
  'key-attack': [104, 104, all(disc(), badge('crossed-swords', WARM))],
  'key-shade': [
    64,
    64,
    (g, w, h) => {
      g.fillStyle = 'rgba(0,0,0,.62)';
      g.beginPath();
      g.arc(w / 2, h / 2, w / 2 - 5, 0, 7);
      g.fill();
    },
  ],
  sk_hjd_bg: [78, 74, disc()],
  ...Object.fromEntries(Array.from({ length: 60 }, (_, n) => [`heji_${n}`, [78, 74, rage((n + 1) / 61)]])),
  sk_hjd_1: [78, 74, rage(1)],
  bt_ysd: [64, 64, all(disc(true), badge('targeted', WARM))],
  bt_wsd: [64, 64, all(disc(), badge('targeting', CREAM))],
  y_h5h_img32: seeker('spiked-dragon-head', false),
  y_h5h_img33: seeker('spiked-dragon-head', true),
  y_h5h_img37: seeker('visored-helm', false),
  y_h5h_img38: seeker('visored-helm', true),
  y_h5h_img34: seeker('character', false),
  y_h5h_img35: seeker('character', true),
  // Seconds on a key, where d is the point; t stands before a number of effects.
  y_h_jncd_t: [26, 28, badge('aura', CREAM, 0.9)],
  ...Object.fromEntries([...'0123456789d'].map((sign) => [`y_h_jncd_${sign}`, letter(sign.replace('d', '.'), STYLES.white)])),
  member: [20, 20, badge('cut-diamond', ['#e4f6ff', '#3aa0e8'], 1)],
  member_year: [20, 20, badge('cut-diamond', ['#fff1b8', '#f0a020'], 1)],
  pqcw_icon: [20, 20, badge('cut-diamond', ['#f6ecff', '#9a72e8'], 1)],
  ...Object.fromEntries(TIERS.map((tones, i) => [`fr_icon${i + 1}`, [20, 20, badge('laurels', tones, 1)]])),
  'map-own': [10, 10, dot(['#eaffd8', '#01f801'], '#0a0603')],
  'map-mate': [10, 10, dot(['#d8f4ff', '#02afe8'], '#0a0603')],
  // Signs.
  autofight: [168, 40, all(sheen('60,36,12', 0.9), text('自动战斗中', STYLES.orange))],
  walk: key('walk', 44, COLD),
  run: key('run', 44, WARM),
  // Red edges around a clear middle.
  danger: [
    284,
    160,
    (g, w, h) => {
      const red = g.createRadialGradient(0, 0, 0.62, 0, 0, 1);
      red.addColorStop(0, 'rgba(200,20,10,0)');
      red.addColorStop(1, 'rgba(200,20,10,.75)');
      g.save();
      g.transform(w * 0.62, 0, 0, h * 0.62, w / 2, h / 2);
      g.fillStyle = red;
      g.fillRect(-1, -1, 2, 2);
      g.restore();
    },
  ],
  wifi: [22, 18, bars(4)],
  unwifi: [22, 18, bars(3)],
  ...Object.fromEntries(SKY.map(([name, tones], n) => [`y_h5h_t_${n}`, [24, 24, badge(name, tones, 1)]])),
  btn_xb_0: key('treasure-map', 52),
  btn_xb_1: [52, 52, all(disc(true), badge('treasure-map', WARM))],
  y_btn_lz0: [44, 44, all(disc(), badge('plain-circle', ['#ff8a7a', '#c01d14'], 0.4))],
  y_btn_lz1: [44, 44, all(disc(true), badge('square', ['#ffffff', '#ff8a7a'], 0.5))],
  y_btn_lz2: [44, 44, all(disc(), badge('share', CREAM))],
  fubenBtn_ycdt: key('stone-wheel', 64),
  fubenBtn_dati: key('scroll-quill', 64),
  fubenBtn_hj: key('hunting-horn', 56),
  fubenBtn_gw: key('drum', 56),
  fubenBtn_zj: key('swords-emblem', 75),
  fubenBtn_jg: key('beer-stein', 75),
  fubenBtn_guozhan: key('castle', 63),
  fubenBtn_guide: key('open-book', 75),
  ...Object.fromEntries(Object.entries(BUTTONS).map(([name, sign]) => [name, key(sign)])),
};
/** What the main screen is made of for a newcomer: all of it is loaded before the game begins. */
export const MAIN_SCREEN = [
  ...['minimap', 'worldmap/2', 'item/gold-bar.3', 'item/rune-stone.2', 'skill/clover', 'skill/sword-slice', 'activity/id-card', 'pointing'],
  ...['head-frame', 'hud-bar', 'hp-fill', 'mp-fill', 'exp-bar', 'exp-fill', 'glass', 'tip-plate', 'tip-plate-on', 'map-own', 'wifi'],
  ...['notice', 'answer-plate'],
  ...['danger', 'autofight', 'member', 'npc_task', 'tasklock_0', 'lefttop_bg4_1', 'stick', 'stick-ball', 'key', 'walk', 'sk_hjd_bg'],
  ...['btn_more', 'btn_toggle', 'btn_bag', 'btn_role', 'btn_option', 'btn_medal', 'btn_auto', 'btn_targets', 'btn_xb', 'btn_zq', 'btn_map'],
  ...['btn_pet_flow', 'btn_pet_fight', 'btn_pet_suo', 'btn_pet_rest', 'y_btn_lz0'],
  ...[18, 20, 32, 34, 37].map((n) => `y_h5h_img${n}`),
  ...Object.keys(HUD).filter((name) => /^(role-head|y_h_jncd_|y_h5h_t_)/.test(name)),
];
