// Single pieces of equipment, wherever they are.
import type { Long } from '../../src/net/Long.ts';
import type { Player } from '../game/Player.ts';
import { heroOf } from '../roles/hero.ts';
import type { Bag, Item } from './Bag.ts';
import { BODIES, type Body, wornBy } from './worn.ts';

/** Whose request it is: 2 stands for the hero, who must be there. */
export function bodyOf(player: Player, role: number): Body {
  if (role !== 2) return 1;
  return heroOf(player).career ? 2 : player.refuse('当前未激活英雄');
}
/** A piece of the bag, as the bag's copy, or a worn one with its slot. */
export function pieceOf(player: Player, bag: Bag, lid: Long, body?: Body): { piece: Item; slot: number; body: Body } {
  for (const whose of body ? [body] : BODIES)
    for (const [slot, piece] of Object.entries(wornBy(player, whose)))
      if (piece.lid.equals(lid)) return { piece, slot: Number(slot), body: whose };
  return { piece: bag.find(lid), slot: 0, body: body ?? 1 };
}
