// Putting on and taking off.
import { Equip } from '../../src/net/modules/equip.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { effects, UseType } from '../bag/effects.ts';
import { bodyOf } from '../bag/pieces.ts';
import { type Body, sendWorn, takeOff, tellSlot, wear, wornBy } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { heroOf } from '../roles/hero.ts';
import '../roles/suits.ts';

function wearerOf(player: Player, role: number): Body {
  const body = bodyOf(player, role);
  if (body === 1 && player.game.world.person(player).isDisarmed) player.refuse('缴械状态下无法更换装备');
  return body;
}

export const wornEntering = entering('equipment', (player) => {
  sendWorn(player, 1);
  if (heroOf(player).career) sendWorn(player, 2);
});
/** "slot;piece": it is worn at once, and what was worn there goes into the bag. */
effects.set(UseType.amulet, (player, row, count, bag) => {
  if (count > 1) player.refuse('每次只能使用一个');
  const [slot = 0, itemId = 0] = splitNum(row[ItemCol.useParam], ';');
  const worn = wornBy(player);
  if (worn[slot]) bag.put(worn[slot]);
  worn[slot] = { lid: player.game.nextId(), itemId, count: 1, gridIndex: -1 };
  tellSlot(player, 1, slot);
});
export const equipAnswers = answers(Equip, {
  wear(player, body, lid, slot) {
    if (lid.isZero()) takeOff(player, wearerOf(player, body), slot);
    else wear(player, wearerOf(player, body), slot, { lid });
  },
  wearFor: (player, body, _owner, slot, lid, inherit) => wear(player, wearerOf(player, body), slot, { lid }, inherit),
});
