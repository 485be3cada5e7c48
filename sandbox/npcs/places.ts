// Where one can be taken to: teleports of NPCs.
import { Gate } from '../activities/allDay.ts';
import { field } from '../maps/field.ts';
import { trainings } from '../maps/halls.ts';
import { town } from '../maps/town.ts';
import type { Spot } from '../maps/types.ts';
import { war } from '../maps/war.ts';
import { rooms } from './rooms.ts';

export type Destination = Spot & { mapId: number; name: string; level: number };
const to = (name: string, mapId: number, { x, y }: Spot, level = 1): Destination => ({ name, mapId, x, y, level });
/** Beside the beasts, not among them. */
const near = (monsterId: number, name: string, level: number, map = field): Destination => {
  const haunt = map.haunts.find((one) => one.monsterId === monsterId);
  if (!haunt) throw new Error(`monster ${monsterId} has no haunt on ${map.name}`);
  return to(name, map.id, { x: haunt.x, y: haunt.y + haunt.radius }, level);
};

export const places: Record<number, Destination> = {
  1: to('翠谷镇', town.id, town.born),
  2: to('荒原猎场', field.id, field.born),
  11: near(101, '南边草地', 1),
  3: near(102, '林边兽径', 8),
  4: near(103, '旧营地', 15),
  5: near(104, '东边石林', 25),
  6: near(105, '风沙尽头', 34),
  7: near(110, '沉睡者之地', 50),
  8: to('古战场', war.id, war.born, 40),
  31: near(111, '荒原·狼王谷', 10),
  32: near(112, '荒原·镇岳台', 25),
  33: near(115, '荒原·千丝洞', 35),
  34: near(111, '战场·雪狼坡', 40, war),
  35: near(113, '战场·无名冢', 40, war),
  36: near(114, '战场·裂天营', 60, war),
  [Gate.battles]: to('战场校尉', town.id, { x: 34, y: 30 }),
  [Gate.events]: to('巡猎使', town.id, { x: 38, y: 32 }),
  55: to('攻城令·百里川', town.id, { x: 33, y: 16 }),
  53: to('镇尉·石三', town.id, { x: 31, y: 33 }),
  9: to('装备回收', town.id, { x: 29, y: 28 }),
  11049: to('炼器坊', town.id, { x: 32, y: 21 }),
  212391: to('淬体', town.id, { x: 32, y: 33 }),
  212721: to('布阵人', town.id, { x: 35, y: 39 }),
  21447: to('点将台', town.id, { x: 47, y: 25 }),
  2214671: to('会员管事', town.id, { x: 38, y: 28 }),
  35300: to('翠谷商路', 5279, { x: 22, y: 86 }, 20),
  506083: to('跨服商路', 6077, { x: 22, y: 86 }, 40),
  506080: to('围猎使', town.id, { x: 40, y: 37 }),
  506028: to('执榜人', town.id, { x: 40, y: 23 }),
  /** The way out of the nation war. */
  2001: to('翠谷镇', town.id, town.born),
  ...Object.fromEntries(rooms.map(({ place, name, mapId, level }) => [place, to(name, mapId, trainings[0]?.born ?? town.born, level)])),
  [Gate.island]: to('仙岛引路人', town.id, { x: 25, y: 30 }),
  10: to('仓库管理员', town.id, { x: 42, y: 26 }),
};
