// Kinds of leaders with the places where they live, and the places that the world's hub describes.
import { GUARDIANS } from '../../maps/halls.ts';
import { lordsOf, PRIZES, wilds } from '../../maps/wilds.ts';
import { BEASTS, beastPieceId, beastSlot } from '../../roles/beasts.ts';
import type { Rows } from '../../tables.ts';
import { beastOf, GUARDED, tierOf } from '../../world/beasts.ts';
import { rows as carts } from '../biaoche/escorts.ts';
import { equipmentId } from '../tiers.ts';

type Row = Rows<'bossTiaoZhan'>[number];
const LEADERS = 6;
/** What the first of these leaders leaves: a bracelet and a sword are of his tier. */
function prizes(showid: string): string {
  const tier = tierOf(beastOf(Number.parseInt(showid, 10))?.level ?? 1);
  return [3005, 3041, 3042, 93901, 93902, equipmentId(0, tier, 2), equipmentId(1, tier, 1)].join('#');
}
const kind = (
  id: number,
  type1: number,
  typeName: string,
  showid: string,
  places: [deliver: number, mapid: number][],
  level: number,
): Row => ({
  ...{ id, type: id, type1, typeName, showid, condition: String(10000 + level), showReward: prizes(showid), mark: '概率' },
  deliver: places.map(([deliver]) => deliver).join('#'),
  mapid: places.map(([, mapid]) => mapid).join('#'),
});
const place = (
  id: number,
  typeName: string,
  showid: string,
  deliver: string,
  txt: string,
  showReward = '3005#5&3041#10&3042#3&93901#2',
): Row => ({
  ...{ id, type: id, typeName, showid, deliver, txt, showReward },
});
/** A land of its own has the number of its teleport. Where two lead, each is shown with what he leaves. */
function wild(id: number, typeName: string, land: number, txt: string): Row {
  const found = wilds.find((one) => one.id === land);
  const prizes = found?.lords[0]?.prizes.map((itemId) => `${itemId}#${PRIZES}`).join('&');
  return place(id, typeName, found ? lordsOf(found).join('#') : '', String(land), txt, prizes);
}
/** What the guardians of these beasts leave: things surely, and with luck a piece of the beast's equipment. */
const guarded = (...beasts: number[]) => `${GUARDED}${beasts.map((beast) => `&${beastPieceId(beastSlot(beast, 1))}#0`).join('')}`;

const all = [
  kind(
    601,
    LEADERS,
    '狼群之首',
    '111',
    [
      [31, 2],
      [34, 3],
    ],
    1,
  ),
  kind(
    602,
    LEADERS,
    '岩骨双雄',
    '112#113',
    [
      [32, 2],
      [35, 3],
    ],
    1,
  ),
  kind(603, LEADERS, '千丝毒后', '115', [[33, 2]], 1),
  kind(604, LEADERS, '魔族统帅', '114', [[36, 3]], 1),
  kind(611, 1, '沉睡者·赤鳞', '110', [[7, 2]], 1),
  kind(612, 1, '石魁·镇岳', '112', [[32, 2]], 1),
  kind(621, 2, '魔帅·裂天', '114', [[36, 3]], 1),
  kind(622, 2, '骨将·无名', '113', [[35, 3]], 1),
  wild(401, '迷失圣物', 73, '野兽也爱收集发光的东西。打倒它们，遗落的圣物就归你。'),
  wild(402, '迷失首领', 75, '两位荒主各占半边荒原。跨服首领也在这里。'),
  wild(403, '迷失魔神', 76, '城塌了，魔神没走。跨服魔神也在这里。'),
  place(404, '迷失货运', '', '35300', '护送货物穿过荒原，途中当心劫匪。', carts[1]?.reward),
  wild(405, '冰霜大陆', 72, '终年不化的冰雪之下，埋着两支军队的铠甲。'),
  place(406, '跨服货运', '', '506083', '护送货物穿过山谷，别处的劫匪也在等着。', carts[3]?.reward),
  wild(407, '跨服圣物', 74, '两支军队带来的圣物，至今没有人带走。'),
  wild(408, '跨服首领', 75, '两位荒主各占半边荒原。迷失首领也在这里。'),
  wild(409, '跨服魔神', 76, '城塌了，魔神没走。迷失魔神也在这里。'),
  wild(410, '莽荒兵冢', 77, '断剑插满荒原，最老的几把仍在寻找主人。'),
  wild(411, '莽荒宝库', 78, '风沙尽头的宝库没有门，因为守着它的东西从不睡觉。'),
  wild(412, '莽荒秘境', 79, '雾里有路，走进去的人却都说自己没有动过。'),
  wild(413, '上古祭台', 80, '石台上的火从未熄过，也从未有人添过柴。'),
  wild(414, '无间炼狱', 71, '进去的人都说只待了一炷香，出来时胡子已经白了。'),
  wild(415, '盘龙禁地', 81, '别踩那些看起来像山脊的东西。'),
  ...BEASTS.map(({ name }, i) =>
    place(8001 + i, `${name}领域`, String(GUARDIANS[i]), String(61 + i), `击败领域的守护者，带走它守着的东西。`, guarded(i + 1)),
  ),
  place(8005, '四圣绝境', GUARDIANS.join('#'), '65', '四圣同在之处，胜者可得四圣的装备。', guarded(1, 2, 3, 4)),
];
export const rows: Rows<'bossTiaoZhan'> = Object.fromEntries(all.map((row) => [row.id, row]));
