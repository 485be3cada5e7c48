// Putting on and taking off.
import { Equip } from '../../src/net/modules/equip.ts';
import { type Body, sendWorn, takeOff, wear } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { heroOf } from '../roles/hero.ts';

const bodyOf = (player: Player, body: number): Body => {
  if (body === 1 || (body === 2 && heroOf(player).career)) return body;
  return player.refuse('当前未激活英雄');
};

export const wornEntering = entering('equipment', (player) => {
  sendWorn(player, 1);
  if (heroOf(player).career) sendWorn(player, 2);
});
export const equipAnswers = answers(Equip, {
  wear(player, body, lid, slot) {
    if (lid.isZero()) takeOff(player, bodyOf(player, body), slot);
    else wear(player, bodyOf(player, body), slot, { lid });
  },
  wearFor: (player, body, _owner, slot, lid, inherit) => wear(player, bodyOf(player, body), slot, { lid }, inherit),
});
