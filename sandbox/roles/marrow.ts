// Washing the marrow: each time the main equipment asks for one level less.
import { Xisui } from '../../src/net/modules/xisui.ts';
import { effects, UseType } from '../bag/effects.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const MOST = 10;
const marrow = part('marrow', () => ({ washed: 0 }));

/** How many levels a slot is easier to fill. */
export const easedBy = (player: Player, slot: number): number => (slot >= 1 && slot <= 10 ? marrow(player).washed : 0);
export function tellMarrow(player: Player): void {
  const { washed } = marrow(player);
  player.send(Xisui, 195002, { xiSuiLevel: washed, downLevel: washed });
}
effects.set(UseType.marrow, (player, _row, count) => {
  const own = marrow(player);
  if (own.washed + count > MOST) player.refuse(own.washed < MOST ? `最多还能使用${MOST - own.washed}颗` : '洗髓已至圆满');
  own.washed += count;
  tellMarrow(player);
});
