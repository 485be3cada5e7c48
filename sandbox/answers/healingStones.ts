// Stones that heal whoever wears them, from what they hold.
import { ItemCol } from '../../src/tables/items.ts';
import { rowOf } from '../bag/Bag.ts';
import { BODIES, type Body, dressed, tellPiece, wornBy } from '../bag/worn.ts';
import { entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { heroBeside } from '../world/Companion.ts';
import type { Fighter } from '../world/Fighter.ts';

const BREATH = 5000;
/** Of all life and magic, with each breath. */
const SHARE = 0.05;

const stonesOf = (player: Player, body: Body) =>
  Object.entries(wornBy(player, body)).flatMap(([slot, piece]) => {
    const { healStoneBean: store } = piece;
    return store?.current ? [{ slot: Number(slot), piece, left: store.current, max: store.max }] : [];
  });
const wears = (player: Player): boolean => BODIES.some((body) => stonesOf(player, body).length);

/** What was given back: in battles between players no life comes back. */
function restore(one: Fighter, left: number): number {
  const { life, most } = one;
  const before = life.hp + life.mp;
  const hp = Math.min(left, most.hp - life.hp, Math.ceil(most.hp * SHARE));
  one.restore(hp, Math.min(left - hp, most.mp - life.mp, Math.ceil(most.mp * SHARE)));
  return life.hp + life.mp - before;
}
function heal(player: Player, body: Body, one: Fighter | undefined): void {
  if (!one || one.dead) return;
  for (const { slot, piece, left, max } of stonesOf(player, body)) {
    const given = restore(one, left);
    if (!given) continue;
    wornBy(player, body)[slot] = { ...piece, healStoneBean: { current: left - given, max } };
    tellPiece(player, body, slot);
    if (given === left) player.notice(`${rowOf(piece.itemId)[ItemCol.name]}中的药力已耗尽`);
  }
}
function breathe(player: Player): boolean {
  const person = player.game.world.person(player);
  heal(player, 1, person);
  heal(player, 2, heroBeside(person));
  return wears(player);
}
const begin = (player: Player): void => void (wears(player) && whileHere(player, BREATH, breathe));
dressed.push(begin);
export const healingStonesEntering = entering('once', begin);
