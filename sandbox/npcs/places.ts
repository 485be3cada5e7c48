// Where one can be taken to: teleports of NPCs.
import { Gate } from '../activities/allDay.ts';
import type { Player } from '../game/Player.ts';
import { field } from '../maps/field.ts';
import { domains, trainings, wilds } from '../maps/halls.ts';
import { town } from '../maps/town.ts';
import type { Spot } from '../maps/types.ts';
import { war } from '../maps/war.ts';
import { people } from './people.ts';
import { rooms } from './rooms.ts';

export type Destination = Spot & { mapId: number; name: string; level: number; npcId?: number; monster?: number };
const to = (name: string, mapId: number, { x, y }: Spot, level = 1): Destination => ({ name, mapId, x, y, level });
/** Beside the beasts, not among them. */
const near = (monsterId: number, name: string, level: number, map = field): Destination => {
  const haunt = map.haunts.find((one) => one.monsterId === monsterId);
  if (!haunt) throw new Error(`monster ${monsterId} has no haunt on ${map.name}`);
  return { ...to(name, map.id, { x: haunt.x, y: haunt.y + haunt.radius }, level), monster: monsterId };
};

/** Beside somebody who stands at that place of `mapnpc`: before her one would hide her. */
const beside = (at: number, name: string, side = -2): Destination => {
  const one = people.find((person) => person.at === at);
  if (!one) throw new Error(`nobody stands at ${at}`);
  return { ...to(name, one.mapId, { x: one.x + side, y: one.y }), npcId: at };
};

export const places: Record<number, Destination> = {
  1: to('翠谷镇', town.id, town.born),
  2: to('荒原猎场', field.id, field.born),
  11: near(101, '东边草地', 1),
  3: near(102, '林边兽径', 8),
  4: near(103, '旧营地', 15),
  5: near(104, '东边石林', 25),
  6: near(105, '风沙尽头', 34),
  7: near(110, '沉睡者之地', 50),
  ...Object.fromEntries(domains.map(({ id, name, born }, i) => [61 + i, to(name, id, born, 60)])),
  ...Object.fromEntries(wilds.map(({ id, name, born }) => [id, to(name, id, born, 42)])),
  /** For those who bear its title. */
  82: to('冰霜大陆·深处', 72, { x: 15, y: 22 }, 42),
  8: to('神魔战场', war.id, war.born, 40),
  31: near(111, '荒原·狼王谷', 10),
  32: near(112, '荒原·镇岳台', 25),
  33: near(115, '荒原·千丝洞', 35),
  34: near(111, '战场·雪狼坡', 40, war),
  35: near(113, '战场·无名冢', 40, war),
  36: near(114, '战场·裂天营', 60, war),
  // Whoever comes from outside is met where nobody else hunts.
  37: to('荒原·陨星滩', field.id, { x: 88, y: 80 }, 50),
  [Gate.battles]: beside(77, '战场校尉'),
  [Gate.events]: beside(78, '巡猎使'),
  55: beside(99, '攻城令·百里川'),
  53: beside(98, '镇尉·石三'),
  9: beside(8, '装备回收'),
  11049: beside(41, '炼器坊'),
  212391: beside(43, '淬体'),
  212721: beside(53, '布阵人'),
  21447: beside(52, '点将台'),
  21448: beside(31, '传功长老'),
  [Gate.shop]: beside(4, '行商'),
  2214671: beside(76, '会员管事'),
  35300: { ...beside(81, '翠谷商路'), level: 20 },
  506083: { ...beside(82, '跨服商路'), level: 40 },
  [Gate.hunts]: beside(73, '围猎使', 2),
  506081: beside(84, '守钥人'),
  [Gate.towers]: beside(71, '执榜人'),
  /** The way out of the nation war. */
  2001: to('翠谷镇', town.id, town.born),
  ...Object.fromEntries(rooms.map(({ place, name, mapId, level }) => [place, to(name, mapId, trainings[0]?.born ?? town.born, level)])),
  [Gate.island]: beside(96, '仙岛引路人'),
  [Gate.magicTower]: beside(72, '通天魔塔'),
  [Gate.lairs]: beside(44, '兽巢'),
  [Gate.training]: beside(79, '练功房'),
  10: beside(7, '仓库管理员'),
};

/** The lowest level from which a road leads to that map. */
function levelTo(mapId: number): number {
  const levels = Object.values(places).flatMap((place) => (place.mapId === mapId ? [place.level] : []));
  return levels.length ? Math.min(...levels) : 0;
}
export const hasRoad = ({ role }: Player, mapId: number): boolean => role.level >= levelTo(mapId);
export function needsRoad(player: Player, mapId: number): void {
  if (!hasRoad(player, mapId)) player.refuse(`等级达到${levelTo(mapId)}级才能前往`);
}
