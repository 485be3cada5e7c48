import type { DuplicateRow } from '../../../src/tables/maps.ts';
import { instanceOf, STEPS } from '../../beastHunt/steps.ts';
import { arena, oldTown } from '../../maps/battlefields.ts';
import { huntGround, towers } from '../../maps/halls.ts';
import { war } from '../../maps/war.ts';
import type { Rows } from '../../tables.ts';
import { FLOORS } from '../../towers/floors.ts';

const [TOWER, HUNT, TRIAL] = [37, 40, 1002];
export const rows: Rows<'duplicate'> = {
  /** The duels of the ladder. */
  17701: { id: 17701, mapId: arena.id, name: '王者争霸', duplicateType: 36, totalTime: 180, limitTimes: '0#5', buyTimes: '5#20' },
  /** Every quarter of an hour: a countdown of 90 seconds, and the war. */
  41001: { id: 41001, mapId: war.id, name: '神魔大战', duplicateType: 41, totalTime: 360 },
  40101: { id: 40101, mapId: 1025, name: '主城争霸', duplicateType: 1004, totalTime: 360 },
  40102: { id: 40102, mapId: 1027, name: '跨服主城争霸', duplicateType: 1004, totalTime: 360 },
  41801: { id: 41801, mapId: oldTown.id, name: '起始镇乱战', duplicateType: 12, totalTime: 240 },
  61001: { id: 61001, mapId: towers.trial.id, name: '试炼之塔', duplicateType: TRIAL, totalTime: 300 },
  ...Object.fromEntries(
    STEPS.map(({ name, monsterId }, i): [number, DuplicateRow] => {
      const id = instanceOf(i + 1);
      return [id, { id, mapId: huntGround.id, name, monsterId, duplicateType: HUNT, totalTime: 600, param: '0', condition: '10040' }];
    }),
  ),
  ...Object.fromEntries(
    Object.values(FLOORS).flatMap((floors) =>
      floors.map(({ id, name, monsterId }, i): [number, DuplicateRow] => {
        const next = floors[i + 1];
        const param = next ? { param: `0|${next.id}#魔塔密匙×${next.keys}` } : {};
        return [id, { id, mapId: towers.magic.id, name, monsterId, duplicateType: TOWER, totalTime: 300, ...param }];
      }),
    ),
  ),
};
