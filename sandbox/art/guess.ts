// Pictures that nobody drew by hand: their kind is read from the name, their subject from its words.
import { emoji } from './emoji.ts';
import { QUALITY, type Tones } from './icons.ts';
import { FIGURES } from './models.ts';
import { type Color, choose, tint } from './numbers.ts';
import {
  all,
  badge,
  box,
  CREAM,
  CROSS,
  disc,
  dot,
  face,
  glow,
  INK,
  LIT,
  line,
  type Paint,
  PLUS,
  type Recipe,
  ramp,
  sheen,
  sign,
  TICK,
  turned,
  well,
} from './plates.ts';
import { portrait } from './portraits.ts';
import { fitting } from './topics.ts';
import { type Lettering, letter, STYLES, stamp, tag } from './words.ts';

/** Short marks: what stands on them, by the letters in the name. */
const STAMPS: readonly (readonly [RegExp, string, Color])[] = [
  [/ylq|received|claimed/, '已领取', '#7be07f'],
  [/klq/, '可领取', '#ffe27a'],
  [/wdc/, '未达成', '#cfc6b4'],
  [/ydc|ywc|complete|finish/, '已完成', '#7be07f'],
  [/ygm$|bought/, '已购买', '#7cc0ff'],
  [/ysq|sold/, '已售罄', '#ff8a7a'],
  [/yjs|overdue/, '已结束', '#cfc6b4'],
  [/yjh|activated/, '已激活', '#7be07f'],
];
const TAGS: readonly (readonly [RegExp, string])[] = [
  [/^only_1$/, '限'],
  [/^mark_worn$/, '穿'],
  [/^xg_1$/, '壹'],
  [/^xg_2$/, '贰'],
  [/^xg_3$/, '叁'],
  [/^only_3$/, '热'],
  [/(^|_)new\d?$/, '新'],
  [/(^|_)hot\d?$/, '热'],
  [/tuijian|(^|_)tj\d?$/, '荐'],
  [/xianshi|limit/, '限'],
];
const styles = Object.values(STYLES) as Lettering[];

const arrow = (degrees: number): Recipe => [
  32,
  32,
  turned(
    degrees,
    sign('#f7d187', [
      [0.38, 0.2],
      [0.66, 0.5],
      [0.38, 0.8],
    ]),
  ),
];
/** In three metals, one above the other. */
const star = (tier: number): Recipe => {
  const metal =
    (
      [
        ['#fffbe0', '#ffb83a'],
        ['#f4e6ff', '#b06aff'],
        ['#ffe4dc', '#ff5a4a'],
      ] as const
    )[tier] ?? (['#6b6256', '#3a332b'] as const);
  return [28, 28, badge('round-star', metal, 0.96)];
};
/** A picture over the whole width of a page: light of one colour behind a large sign. */
export const banner =
  (name: string, main = 0.5, large = 0.86): Paint =>
  (g, w, h) => {
    const [deep, light] = choose(name, QUALITY);
    g.fillStyle = ramp(g, ['#14100c', deep, '#14100c'], h, w);
    box(g, 0, w, h, 6);
    g.fill();
    g.save();
    g.clip();
    for (const [at, size, alpha, low] of [
      [0.16, 1.5, 0.12, 0],
      [1.34 - main, 1.5, 0.12, 0],
      [main, large, 1, (0.86 - large) / 2],
    ] as const) {
      g.save();
      g.globalAlpha = alpha;
      g.translate(w * at - h / 2, h * low);
      badge(fitting(name), ['#fff6df', light], size)(g, h, h);
      g.restore();
    }
    g.restore();
    box(g, 1, w, h, 5);
    line(g, tint(light, 0.7), 2);
  };
/** An emblem between two lines of gold: the head of a page whose words stand elsewhere. */
export const heading =
  (name: string): Paint =>
  (g, w, h) => {
    sheen()(g, w, h);
    for (const x of [w * 0.08, w * 0.62]) {
      g.fillStyle = ramp(g, ['rgba(216,178,106,0)', '#d8b26a', 'rgba(216,178,106,0)'], h, w);
      g.fillRect(x, h / 2 - 0.5, w * 0.3, 1.5);
    }
    badge(fitting(name), CREAM, 0.9)(g, w, h);
  };
const tones = (name: string): Tones => ['#fff6df', choose(name, QUALITY.slice(2))[1]];
const lit = (name: string): boolean => /(on|sel|select|xz|1|_l)$/.test(name);

/** By what the name holds; the first that fits counts. */
const KINDS: readonly (readonly [RegExp, (name: string, found: RegExpExecArray) => Recipe])[] = [
  [
    /(?:font|num|bitl|jncd|zhanli|power)\w*?_?([\d%+.:x-])$/i,
    (name, [, mark = '']) => letter(mark, /vip/i.test(name) ? STYLES.gold : choose(name.slice(0, -1), styles)),
  ],
  [/^actbtn_yg/, () => [48, 20, tag('预告', ['#6b4a1e', '#3a2810'], '#ffe27a')]],
  [/^y_c_e_(\d+)-?(\d*)$/, (_, [, n, side]) => emoji(Number(n), Number(side))],
  [/(un|no)_?select|unselect/i, () => [24, 24, face(['#14100c', '#241c15'], '#8a6a3a', 4)]],
  [/hide_select|gouxuan|(^|_)gou/i, () => [24, 24, all(face(['#14100c', '#241c15'], '#8a6a3a', 4), sign('#8fdc7a', ...TICK))]],
  [/close|guanbi/i, () => [36, 36, all(face(INK, '#8a6a3a', 6), sign('#f0cf8a', ...CROSS))]],
  [/(^|_)(add|jia)\d?$|plus/i, () => [24, 24, all(face(LIT, '#f0cf8a', 5), sign('#fff1dd', ...PLUS))]],
  [/left|prev/i, () => arrow(180)],
  [/right|next|arrow|jiantou|(^|_)jt/i, () => arrow(0)],
  [/(^|_)(down|xia)$/i, () => arrow(90)],
  [/(^|_)(up|shang)$/i, () => arrow(-90)],
  [/star|xing|lvse/i, (name) => star(/(_00|_e|empty|gray|hui|kong)$/i.test(name) ? -1 : Number(/([12])$/.exec(name)?.[1] ?? 0))],
  [/line|xian\d?$|fenge/i, () => [256, 2, sheen('216,178,106', 0.8)]],
  [/hint|dian\d?$|hongdian/i, () => [16, 16, dot(['#ff6b5a', '#c01d14'], '#ffd7a0')]],
  [/glow|shine|guang/i, () => [64, 64, glow('247,209,135')]],
  [
    /select|choose|xuanzhong|(^|_)xz|(^|_)sel\d?$/i,
    () => [64, 64, face(['rgba(247,209,135,.12)', 'rgba(247,209,135,.04)'], '#fff1dd', 6, 2.5)],
  ],
  [/fill|(jdt|jindu|bar|pro)\d?_?1$/i, () => [32, 12, face(['#f7d187', '#b98a45', '#8a6130'], '#8a6130', 6, 1)]],
  [/(^|_)(bar|jdt|jindu|progress)/i, () => [32, 12, face(['#120d09', '#1d1610'], '#5d4524', 6, 1)]],
  [/(^|_)tab|yeqian/i, (name) => [96, 34, face(lit(name) ? LIT : INK, lit(name) ? '#f0cf8a' : '#5d4524', 5)]],
  [/title|word|txt|(^|_)wz|(^|_)desc|(^|_)zi\d?$/i, (name) => [200, 36, heading(name)]],
  [/(^|_)(head|tx|touxiang)/i, (name) => [64, 64, all(disc(), portrait(choose(name, FIGURES), choose(`${name}?`, ['m', 'f'] as const)))]],
  [/grid|cell|gezi|kuang/i, () => [60, 60, face(['#241c15', '#14100c'], '#8a6a3a', 5, 1.5)]],
  [/banner|picture|advert|guanggao|(^|_)ad\d?$/i, (name) => [640, 200, banner(name)]],
  [/(^|_)(bg|bgi|pane|panel|dt|di)\d*(_|$)|bgi?\d*$|back/i, () => [448, 272, well]],
  [/btn|button|icon_?btn/i, (name) => [52, 52, all(disc(lit(name)), badge(fitting(name)))]],
];

export function guess(path: string): Recipe {
  const name = path.replace(/^.*\//, '').replace(/_(png|jpg)$/, '');
  // A plain word is an icon, for buttons.
  if (/^[a-z]+(-[a-z]+)*$/.test(name)) return [32, 32, badge(fitting(name), CREAM, 0.96)];
  for (const [pattern, words, color] of STAMPS) if (pattern.test(name)) return stamp(words, color);
  for (const [pattern, sign] of TAGS) if (pattern.test(name)) return [24, 22, tag(sign, ['#c8402c', '#7a1c14'])];
  for (const [pattern, draw] of KINDS) {
    const found = pattern.exec(name);
    if (found) return draw(name, found);
  }
  return [48, 48, badge(fitting(name), tones(name), 0.94)];
}
