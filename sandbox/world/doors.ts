// The ways into places apart: instances, plays and maps share one table, in which each place enters itself by its number.
import type { Player } from '../game/Player.ts';

/** Lets a role in, or refuses and says why. */
type Door = (player: Player) => void;
const doors = new Map<number, Door>();

export function door(ids: number | readonly number[], open: (player: Player, id: number) => void): void {
  for (const id of [ids].flat()) {
    if (doors.has(id)) throw new Error(`two doors have the number ${id}`);
    doors.set(id, (player) => open(player, id));
  }
}
export function enter(player: Player, id: number): void {
  const open = doors.get(id) ?? player.refuse('此地尚未开放');
  open(player);
}
