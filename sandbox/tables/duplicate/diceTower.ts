import { FLOORS, INSTANCE } from '../../../src/utils/rules/diceTower.ts';
import { towers } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';
import { boxOf, isLed, keeperOf, SECONDS } from '../../towers/diceFloors.ts';

const TOWER = 39;
export const rows: Rows<'duplicate'> = Object.fromEntries(
  Array.from({ length: FLOORS }, (_, i) => i + 1).map((floor) => {
    const id = INSTANCE + floor;
    const param = isLed(floor) ? { param: String(keeperOf(floor)) } : {};
    return [
      id,
      {
        id,
        mapId: towers.dice.id,
        name: `玲珑塔${floor}层`,
        duplicateType: TOWER,
        totalTime: SECONDS,
        showRewards: boxOf(floor),
        ...param,
      },
    ];
  }),
);
