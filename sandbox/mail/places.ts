// What the places of a ranking bring comes by letter when it ends, also to those who are away.
import type { Player } from '../game/Player.ts';
import { isFamous } from '../roles/everybody.ts';
import { post, type Text } from './letters.ts';

type Letter = Omit<Text, 'items'> & { items: string | undefined };
/** Nobody gets a letter without a prize, nor do those whom nobody plays. */
export function postPlaces<P extends { player: Player }>(places: readonly P[], letter: (place: P, at: number) => Letter): void {
  for (const [at, place] of places.entries()) {
    const { items, ...text } = letter(place, at);
    if (items && !isFamous(place.player.role.id)) post(place.player, { ...text, items });
  }
}
