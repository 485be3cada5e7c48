// Pictures of members, of the mine and of what trials bring.
import { icon, quality, type Tones } from './icons.ts';
import { all, badge, box, disc, face, INK, LIT, line, PLUS, type Recipe, ramp, sheen, sign, well } from './plates.ts';
import { GOLD, STYLES, text, write } from './words.ts';

const LEVELS = 12;
const numbers = Array.from({ length: LEVELS }, (_, i) => i + 1);
const tones = (q: number): Tones => ['#fff6df', quality(q)[1]];
const named = (name: (n: number) => string, draw: (n: number) => Recipe) => Object.fromEntries(numbers.map((n) => [name(n), draw(n)]));
const frame = (lit: boolean, first: boolean): Recipe => [
  88,
  64,
  all(
    face(lit ? LIT : INK, lit ? '#f0cf8a' : first ? '#8a6a3a' : '#5d4524', 8, lit ? 2.5 : 1.5),
    // Above the words.
    (g, w) => icon(g, 'crown', w / 2 - 17, 2, 34, lit ? ['#fff1b8', '#d89a3a'] : ['#c09a62', '#7a5a34']),
  ),
];
/** A crown between the words. */
const title = (n: number): Recipe => [
  200,
  48,
  (g, w, h) => {
    sheen('216,178,106', 0.35)(g, w, h);
    write(g, `贵族 ${n} 级`, w / 2, h / 2, { ...STYLES.title, size: 28 });
  },
];
const chest = (n: number): Recipe => [48, 48, badge('locked-chest', tones(Math.min(6, n)), 0.96)];
/** Over the gifts of the platform: room for words at both ends. */
const banner = (icon: string): Recipe => [
  720,
  84,
  all(
    (g, w, h) => {
      g.fillStyle = ramp(g, ['#1d1610', '#4a3420', '#1d1610'], 0, w);
      box(g, 0, w, h, 8);
      g.fill();
      line(g, '#5d4524', 2);
    },
    badge(icon, tones(4), 0.8),
  ),
];
const toggle = (...strokes: typeof PLUS): Recipe => [48, 26, all(face(INK, '#5d4524', 8, 1.5), sign('#f0cf8a', ...strokes))];
const ORES: readonly (readonly [icon: string, tones: Tones])[] = [
  ['coal', ['#a4a8b0', '#4a4d55']],
  ['metal-bar', ['#ffffff', '#8ea3bd']],
  ['gold-nuggets', ['#fff6c8', '#e3a32e']],
  ['minerals', ['#f2fbff', '#49b6c8']],
  ['emerald', ['#ecffd0', '#55b04c']],
];

/** What a membership gives, in the order of its buttons. */
const GIVEN = ['shaking-hands', 'coins', 'crown-coin', 'ticket', 'headphones', 'present', 'upgrade', 'cake-slice'];

export const VIP: Record<string, Recipe> = {
  ...Object.fromEntries(
    GIVEN.map((icon, i) => [`ferro_bt${i === 6 ? '' : 'n'}${i + 1}`, [48, 48, all(disc(), badge(icon, tones(6), 0.6))]]),
  ),
  y_nfv2_bg: [48, 48, all(disc(), badge('energy-sword'))],
  y_nfv2_3: toggle(...PLUS.slice(1)),
  y_nfv2_4: toggle(...PLUS),
  gVip_btn0: frame(false, true),
  gVip_btns0: frame(true, true),
  gVip_btn1: frame(false, false),
  gVip_btns1: frame(true, false),
  'resource/jpg/pellow/topBg0': banner('queen-crown'),
  'resource/jpg/pellow/halcorBg1': banner('cut-diamond'),
  'resource/jpg/pellow/halcorBg2': banner('star-medal'),
  'resource/jpg/pellow/halcorBg3': banner('laurels'),
  gVip_new: [28, 18, all(face(['#c8402c', '#7a1c14'], '#ffb08a', 4, 1), text('新', { size: 12, shades: GOLD }))],
  ...named(
    (n) => `gVip_b${n}`,
    (n) => [80, 28, text(`贵族${n}`, { ...STYLES.gold, size: 20 })],
  ),
  ...named((n) => `gVip_${n}`, title),
  ...named((n) => `ms_vip${n - 1}`, title),
  ...named((n) => `daily_img${n - 1}`, chest),
  ...named((n) => `mining_box${n - 1}`, chest),
  ...Object.fromEntries(
    ORES.map(([icon, tones], i): [string, Recipe] => [
      `resource/jpg/mining/mining_now${i + 1}`,
      [96, 96, all(disc(i > 2), badge(icon, tones, 0.8))],
    ]),
  ),
  ...Object.fromEntries(numbers.slice(0, 4).map((n): [string, Recipe] => [`resource/jpg/superVip/supervip${n}`, [720, 460, well]])),
};
