// With what the gallery opens the forge's dialogs: a star whose material has run out, and a sword that has just been replaced.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { bagState } from '../bag/Bag.ts';
import { wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const cfg = sampleTables().upStar[1]?.[12];
const [SWORD, WEAPON] = [2010401, 1];
const change = { oldlid: Long.Zero, newlid: Long.Zero, selindex: 1, heroType: 1 };

export const opened = {
  [UIType.starMaterial]: [{ equip: {}, cfg: { ...cfg, cost: '92001#400' }, type: 1, heroType: 1 }],
  [UIType.starChance]: [cfg],
  [UIType.inheritance]: [change],
};
export const asked = {
  [UIType.inheritance]: (player: Player) => {
    const old = bagState(player).items.find(({ itemId }) => itemId === SWORD);
    assign(change, { oldlid: old?.lid ?? Long.Zero, newlid: wornBy(player)[WEAPON]?.lid ?? Long.Zero });
  },
};
