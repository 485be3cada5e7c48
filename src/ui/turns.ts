// The place of news is shared: announcements and the story's lines come there one after the other, and where it is narrow also after its cards.
import { fresh } from '../utils/fresh.ts';

export type Turn = { readonly isShown: boolean; next(): void };
/** The one that has waited longest comes first. */
const place = fresh(() => ({ turns: new Set<Turn>() }));

/** Whether the place is free for that one. */
export function isFree(one: Turn): boolean {
  place.turns.add(one);
  return ![...place.turns].some((other) => other !== one && other.isShown);
}
/** It has had its turn: the others come first. */
export function queueUp(one: Turn): void {
  place.turns.delete(one);
  place.turns.add(one);
  for (const other of [...place.turns]) other.next();
}
