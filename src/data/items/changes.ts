// Tells the player what came and went: "获得 金币 *50".
import { cm, ncm } from '../../globals.ts';
import { ItemCol } from '../../tables/items.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

export type Change = [itemId: number, difference: number];

/** Of a single card its name is enough. */
export const showCards = (changes: readonly Change[]): void => showChanges(changes, false, (count) => (count > 1 ? `*${count}` : ''));
/** All lines of one message come as one notice. Nobody has asked for what is `found`, nor for what is only used up. */
export function showChanges(changes: readonly Change[], found = false, countOf = (count: number) => ` *${count}`): void {
  const lines = changes
    .filter(([, difference]) => difference)
    .map(([itemId, difference]) => {
      const word = difference > 0 ? Html.str('获得 ', Logic.getCol(50)) : Html.str('消耗 ', Logic.getCol(49));
      return `${word}${cm.item[itemId]?.[ItemCol.name]}${countOf(Math.abs(difference))}`;
    });
  if (!lines.length) return;
  if (found || changes.every(([, difference]) => difference <= 0)) ncm.mention(lines);
  else ncm.gain(lines);
}
