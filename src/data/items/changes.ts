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
  const lines = (word: string, sign: 1 | -1) =>
    changes
      .filter(([, difference]) => difference * sign > 0)
      .map(([itemId, difference]) => `${word}${cm.item[itemId]?.[ItemCol.name]}${countOf(difference * sign)}`);
  const came = lines(Html.str('获得 ', Logic.getCol(50)), 1);
  const went = lines(Html.str('消耗 ', Logic.getCol(49)), -1);
  if (came.length && !found) ncm.gain(came, went);
  else if (came.length + went.length) ncm.mention([...came, ...went]);
}
