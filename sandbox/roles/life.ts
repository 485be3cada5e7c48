// How much life and magic a role has left, how often it fell today and didn't go home, and whom it attacks: 0 leaves other players alone.
import { part } from '../game/answers.ts';
import { Attr, attributesOf } from './attributes.ts';

export const lifeOf = part('life', (player) => {
  const attributes = attributesOf(player);
  return { hp: attributes[Attr.hp] ?? 1, mp: attributes[Attr.mp] ?? 0, day: 0, deaths: 0, mode: 0 };
});
