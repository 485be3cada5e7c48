// The events in which players stand together: their rows, where they are held, and who comes.
import type { DuplicateRow } from '../../src/tables/maps.ts';
import { defences, pigLand, soulLand, undeadLand } from '../maps/battlefields.ts';
import { Visitor } from '../world/beasts.ts';

/** The gate of the valley, and where those come from who want to break it: cells. */
export const GATE = { x: 20, y: 12 };
export const PATH = { x: 18, y: 42 };

/** "monster#count&monster#count" for each wave. */
export const DEFENCES: Readonly<Record<number, { waves: string[] }>> = {
  7001: { waves: ['102#14', '103#18', '104#22'] },
  8001: { waves: ['102#10&111#1', '103#12&113#1', '104#14&112#1'] },
};
export const PIGS: Readonly<Record<number, { monsterId: number; count: number }>> = {
  10001: { monsterId: Visitor.pig, count: 20 },
  11001: { monsterId: Visitor.soul, count: 20 },
};
export const UNDEAD = 34001;

const [first, second] = defences;
const row = (id: number, duplicateType: number, mapId: number, name: string, totalTime: number, param: string, more = {}) => ({
  ...{ id, mapId, name, duplicateType, totalTime, param, condition: '10020' },
  ...more,
});
const gate = { point: `${GATE.x}#${GATE.y + 1}` };
/** `param` is what the victors get. */
export const events: readonly DuplicateRow[] = [
  row(7001, 7, first?.id ?? 0, '镇守翠谷关', 420, '1#20000&3041#20&3042#5', gate),
  row(8001, 8, second?.id ?? 0, '英雄守关', 420, '1#30000&3041#20&3044#2&93901#1', gate),
  row(10001, 10, pigLand.id, '灵猪送礼', 180, '1#5000', { showRewards: 10001 }),
  row(11001, 11, soulLand.id, '游魂猎场', 180, '93411#3', { showRewards: 11001 }),
  row(UNDEAD, 34, undeadLand.id, '行尸之夜', 240, '1#20000&3041#15&3045#10'),
];
