// What a name speaks of: its words, also in pinyin, choose an icon.
import { isIcon } from './icons.ts';
import { choose } from './numbers.ts';

/** How words begin, and their icon; the first that fits counts. */
const TOPICS: readonly (readonly [words: string, icon: string])[] = [
  ['liandan1', 'heart-bottle'],
  ['liandan2', 'fire-bottle'],
  ['liandan3', 'round-bottom-flask'],
  ['liandan4', 'magic-potion'],
  ['gold|jinbi|coin|money', 'two-coins'],
  ['zuan|diamond|yuanbao|recharge|pay|chongzhi|zhigou', 'cut-diamond'],
  ['vip|crown|huiyuan|guizu', 'crown'],
  ['boss|shouling|mowang', 'spiked-dragon-head'],
  ['dragon|long', 'dragon-head'],
  ['bag|beibao|knapsack', 'knapsack'],
  ['shop|shangdian|shangcheng|store', 'shop'],
  ['auction|paimai|bid|pm', 'gavel'],
  ['trade|jiaoyi', 'trade'],
  ['mail|youjian|letter', 'envelope'],
  ['task|renwu|quest', 'scroll-unfurled'],
  ['rank|paihang|phb', 'podium'],
  ['chat|liaotian|talk|say', 'conversation'],
  ['friend|haoyou|shejiao', 'three-friends'],
  ['team|zudui|group', 'minions'],
  ['guild|union|hanghui|banghui|gang', 'vertical-banner'],
  ['guozhan|war|pk|zhan|fight|att', 'crossed-swords'],
  ['welfare|fuli|gift|libao|lb', 'present'],
  ['sign|qiandao|calendar|activ|huodong|daily|day', 'calendar'],
  ['achiev|chengjiu|cup', 'trophy-cup'],
  ['set|shezhi|system', 'gears'],
  ['skill|jineng|juexue', 'spell-book'],
  ['forge|qianghua|duanzao|jl|cuilian', 'anvil'],
  ['gem|baoshi|jewel', 'gems'],
  ['wing|chibang|yumao', 'feathered-wing'],
  ['mount|zuoqi|horse', 'horse-head'],
  ['fashion|shizhuang|cosplay|cloth|yifu', 'robe'],
  ['sword|jian|weapon|wuqi|arm', 'broadsword'],
  ['shield|dun|protect', 'shield'],
  ['hero|yingxiong|yx', 'visored-helm'],
  ['role|juese|zj|character', 'character'],
  ['potion|yao|blood|hp', 'health-potion'],
  ['map|ditu|dt', 'treasure-map'],
  ['box|chest|xiang', 'locked-chest'],
  ['hunt|xunbao|treasure|xb', 'magnifying-glass'],
  ['lock|suo', 'padlock'],
  ['key', 'key'],
  ['card|kapai|ka', 'card-joker'],
  ['title|chenghao', 'star-medal'],
  ['fire|huo', 'flame'],
  ['ice|bing', 'ice-bolt'],
  ['thunder|lei|light', 'lightning-storm'],
  ['star|xing', 'beveled-star'],
  ['book|shu|tujian', 'book-cover'],
  ['exp|jingyan', 'upgrade'],
  ['dice|tz|touzi', 'dice-six-faces-five'],
  ['egg', 'big-egg'],
  ['clock|time|shijian', 'alarm-clock'],
  ['help|guide|zhinan', 'help'],
  ['exit|quit|tuichu', 'exit-door'],
  ['mine|wakuang|mining', 'war-pick'],
  ['pet|shou', 'paw-print'],
  ['fish', 'fishing-pole'],
  ['phone|bind', 'smartphone'],
  ['ticket|quan|yhq', 'ticket'],
];
const KNOWN = TOPICS.map(([words, icon]) => [new RegExp(`(^|[^a-z])(${words})`), icon] as const);
const OTHERS = ['lotus-flower', 'knot', 'beveled-star', 'laurels', 'floating-crystal', 'yin-yang', 'fluffy-flame', 'wax-seal'];

/** Names of which no word was known: their signs say nothing. */
export const byLot = new Set<string>();
/** The icon of that name, what its words speak of, or a stable choice. */
export function fitting(name: string): string {
  if (isIcon(name)) return name;
  const words = name.replace(/([a-z\d])([A-Z])/g, '$1_$2').toLowerCase();
  const known = KNOWN.find(([topic]) => topic.test(words))?.[1];
  if (!known) byLot.add(name);
  return known ?? choose(name, OTHERS);
}
/** All that are asked for by hand, so that a test can tell when one goes away. */
export const fixedIcons = (): string[] => [...TOPICS.map(([, icon]) => icon), ...OTHERS];
