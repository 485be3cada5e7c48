import { Gate } from '../../activities/allDay.ts';
import { domains } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

/** Where things are earned: "1#window" or "2#teleport". */
const ways: readonly (readonly [id: number, txt: string, icon: string, link: string, level?: number])[] = [
  [1, '荒原猎场', 'wolf-head.1', '2#2'],
  [2, '林边兽径', 'pine-tree.2', '2#3', 8],
  [18, '旧营地', 'medal-skull.2', '2#4', 15],
  [3, '东边石林', 'stone-pile.3', '2#5', 25],
  [4, '沉睡者之地', 'dragon-head.4', '2#7', 50],
  [5, '风沙尽头', 'spider-web.3', '2#6', 34],
  [17, '神魔战场', 'crossed-swords.4', '2#8', 40],
  [11, '装备回收', 'recycle.2', '1#671'],
  [12, '商城', 'shop.3', '1#520#0'],
  [29, '商城', 'shop.3', '1#520#0#4'],
  [13, '充值', 'cut-diamond.4', '1#520#1'],
  [14, '福利大厅', 'present.4', '1#604#1'],
  [16, '召唤英雄', 'visored-helm.4', '1#764'],
  [15, '首领', 'medal-skull.5', '1#549'],
  [20, '行会', 'three-friends.3', '1#506'],
  [26, '围猎使', 'beast-eye.4', `2#${Gate.hunts}`],
  [27, '巡猎使', 'medal-skull.4', `2#${Gate.events}`, 40],
  [28, '守钥人', 'medal-skull.4', '2#506081', 50],
  [19, '暗殿', 'medal-skull.4', '1#549#10'],
  ...domains.map(({ name }, i) => [21 + i, name, 'dragon-head.5', `2#${61 + i}`, 60] as const),
];
export const rows: Rows<'iconLinker'> = Object.fromEntries(
  ways.map(([id, txt, icon, link, level], i) => [
    id,
    { id, txt, icon, link, recommend: ways.length - i, ...(level && { conditions: String(10000 + level) }) },
  ]),
);
