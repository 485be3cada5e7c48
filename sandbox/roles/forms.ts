// What a role has turned into: one form at a time, which everybody sees.
import type { Player } from '../game/Player.ts';
import { Buffs } from '../world/buffs.ts';

/** Who lends forms takes back its own when another one begins. */
export const lenders: ((player: Player) => void)[] = [];
const formOf = (player: Player) => [...(player.game.world.find(player)?.buffs.values() ?? [])].find(({ id }) => id === Buffs.form.id);
export const hasForm = (player: Player): boolean => !!formOf(player);

/** Without a model the role looks like itself again. */
export function turnInto(player: Player, model: number | undefined): void {
  const person = player.game.world.find(player);
  if (!person || person.dead) player.refuse('当前无法化形');
  const old = formOf(player);
  if (old) person.drop(old.bid);
  for (const takeBack of lenders) takeBack(player);
  if (model) person.put({ ...Buffs.form, param: model }, person);
}
