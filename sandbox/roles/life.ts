// How much life and magic a role has left, and whom it attacks: 0 leaves other players alone.
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import { Attr, attributesOf } from './attributes.ts';

export const lifeOf = part('life', (player) => {
  const attributes = attributesOf(player);
  return { hp: attributes[Attr.hp] ?? 1, mp: attributes[Attr.mp] ?? 0, mode: 0 };
});
/** How often it stood up where it lay. */
export const revivals = today('revivals', () => ({ taken: 0 }));
