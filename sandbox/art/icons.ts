// Icons in two tones, from the game-icons set, and which of them fits a name.
import { createRequire } from 'node:module';
import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { type Color, choose } from './numbers.ts';

type Set = { icons: Record<string, { body: string }> };
let set: Set['icons'] | undefined;
const icons = (): Set['icons'] => {
  // 6 MB: read by whoever draws the first icon.
  set ??= (createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as Set).icons;
  return set;
};
export const isIcon = (name: string): boolean => Object.hasOwn(icons(), name);

const paths = new Map<string, Path2D>();
function path(name: string): Path2D {
  let found = paths.get(name);
  if (!found) {
    const body = icons()[name]?.body ?? '';
    found = new Path2D([...body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join(' '));
    paths.set(name, found);
  }
  return found;
}

/** From above to below. */
export type Tones = readonly [from: Color, to: Color];
/** By quality: the ground of a cell, and its edge, which is also the lower tone of what lies in it. */
export const QUALITY: readonly Tones[] = [
  ['#6b6256', '#cfc6b4'],
  ['#2f7d32', '#7be07f'],
  ['#1e5fa8', '#7cc0ff'],
  ['#7a2fa0', '#d58cff'],
  ['#b0521c', '#ffb066'],
  ['#a81f1f', '#ff8a7a'],
  ['#9a7416', '#ffe27a'],
  ['#0f7a76', '#7affe6'],
  ['#96306a', '#ff9ad8'],
  ['#5a5f9a', '#dfe6ff'],
];
export const quality = (n: number): Tones => QUALITY[n] ?? (QUALITY[0] as Tones);

/** Fills the square with its corner at x, y. */
export function icon(g: SKRSContext2D, name: string, x: number, y: number, size: number, [from, to]: Tones, glow = 5): void {
  g.save();
  g.translate(x, y);
  g.scale(size / 512, size / 512);
  g.shadowColor = 'rgba(0,0,0,.9)';
  g.shadowBlur = glow;
  g.shadowOffsetY = glow / 3;
  const ramp = g.createLinearGradient(0, 0, 0, 512);
  ramp.addColorStop(0, from);
  ramp.addColorStop(1, to);
  g.fillStyle = ramp;
  g.fill(path(name));
  g.restore();
}

/** What names speak of, in the words that stand in them; the first that fits counts. */
const WORDS: [RegExp, string][] = [
  [/gold|jinbi|coin|money/, 'two-coins'],
  [/zuan|diamond|yuanbao|recharge|pay|chongzhi|zhigou/, 'cut-diamond'],
  [/vip|crown|huiyuan|guizu/, 'crown'],
  [/boss|shouling|mowang/, 'spiked-dragon-head'],
  [/dragon|long/, 'dragon-head'],
  [/bag|beibao|knapsack/, 'knapsack'],
  [/shop|shang(dian|cheng)|store/, 'shop'],
  [/auction|paimai|bid|pm_/, 'gavel'],
  [/trade|jiaoyi/, 'trade'],
  [/mail|youjian|letter/, 'envelope'],
  [/task|renwu|quest/, 'scroll-unfurled'],
  [/rank|paihang|phb/, 'podium'],
  [/chat|liaotian|talk|word_/, 'conversation'],
  [/friend|haoyou|shejiao/, 'three-friends'],
  [/team|zudui|group/, 'minions'],
  [/guild|union|hanghui|banghui|gang/, 'vertical-banner'],
  [/guozhan|war|pk|zhan|fight|att/, 'crossed-swords'],
  [/welfare|fuli|gift|libao|lb_/, 'present'],
  [/sign|qiandao|calendar|activ|huodong|daily|day/, 'calendar'],
  [/achiev|chengjiu|cup/, 'trophy-cup'],
  [/set(ting)?|shezhi|system/, 'gears'],
  [/skill|jineng|juexue/, 'spell-book'],
  [/forge|qianghua|duanzao|jl_|cuilian/, 'anvil'],
  [/gem|baoshi|jewel/, 'gems'],
  [/wing|chibang|yumao/, 'feathered-wing'],
  [/mount|zuoqi|horse/, 'horse-head'],
  [/fashion|shizhuang|cosplay|cloth|yifu/, 'robe'],
  [/sword|jian(zhen)?|weapon|wuqi|arm/, 'broadsword'],
  [/shield|dun|protect/, 'shield'],
  [/hero|yingxiong|yx/, 'visored-helm'],
  [/role|juese|zj|character/, 'character'],
  [/potion|yao|blood|hp/, 'health-potion'],
  [/map|ditu|dt/, 'treasure-map'],
  [/box|chest|xiang/, 'locked-chest'],
  [/hunt|xunbao|treasure|xb/, 'magnifying-glass'],
  [/lock|suo/, 'padlock'],
  [/key/, 'key'],
  [/card|kapai|ka_/, 'card-joker'],
  [/title|chenghao/, 'star-medal'],
  [/fire|huo/, 'flame'],
  [/ice|bing/, 'ice-bolt'],
  [/thunder|lei|light/, 'lightning-storm'],
  [/star|xing/, 'beveled-star'],
  [/book|shu|tujian/, 'book-cover'],
  [/exp|jingyan/, 'upgrade'],
  [/dice|tz_|touzi/, 'dice-six-faces-five'],
  [/egg/, 'big-egg'],
  [/clock|time|shijian/, 'alarm-clock'],
  [/help|guide|zhinan/, 'help'],
  [/exit|quit|tuichu/, 'exit-door'],
  [/mine|wakuang|mining/, 'war-pick'],
  [/pet|shou/, 'paw-print'],
  [/fish/, 'fishing-pole'],
  [/phone|bind/, 'smartphone'],
  [/ticket|quan|yhq/, 'ticket'],
];
const OTHERS = ['lotus-flower', 'rune-stone', 'beveled-star', 'laurels', 'floating-crystal', 'yin-yang', 'fluffy-flame', 'wax-seal'];
/** The name itself, what its words speak of, or a stable choice. */
export function fitting(name: string): string {
  if (isIcon(name)) return name;
  const found = WORDS.find(([words]) => words.test(name.toLowerCase()));
  return found?.[1] ?? choose(name, OTHERS);
}
/** All that are asked for by hand, so that a test can tell when one goes away. */
export const fixedIcons = (): string[] => [...WORDS.map(([, name]) => name), ...OTHERS];
