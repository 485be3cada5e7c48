// A charm that brings luck: as long as it works, leaders leave more.
import { effects, UseType } from '../bag/effects.ts';
import { part } from '../game/answers.ts';
import { Buffs } from '../world/buffs.ts';
import type { Person } from '../world/Person.ts';
import { arrivals } from '../world/World.ts';

const luck = part('luck', () => ({ until: 0 }));

/** Also on every map that the player comes to. */
function shine(person: Person): void {
  const lasts = luck(person.player).until - person.scene.game.now;
  if (lasts > 0) person.put({ ...Buffs.luck, lasts }, person);
}
arrivals.push(shine);

effects.set(UseType.luck, (player, _row, count) => {
  const own = luck(player);
  own.until = Math.max(own.until, player.game.now) + count * Buffs.luck.lasts;
  const person = player.game.world.find(player);
  if (person) shine(person);
});
