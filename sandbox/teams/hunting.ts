// Whoever hunts beside her team mates advances with them.
import { teach } from '../roles/growth.ts';
import { chased, hunts } from '../roles/tasks.ts';
import { beastOf } from '../world/beasts.ts';
import { distance } from '../world/Fighter.ts';
import type { Person } from '../world/Person.ts';
import { teamOf } from './teams.ts';

/** So many cells apart one still hunts together. */
const NEAR = 16;
/** Nobody is pulled up by a mate so many levels above her. */
const APART = 10;
/** Of what a beast teaches whoever has felled it. */
const SHARE = 0.5;

const areTogether = (one: Person, mate: Person | undefined): boolean =>
  !!mate && one !== mate && !mate.dead && one.scene === mate.scene && distance(one.spot, mate.spot) <= NEAR;
hunts.push((player, monsterId) => {
  const { world } = player.game;
  const exp = SHARE * (beastOf(monsterId)?.exp ?? 0);
  for (const mate of teamOf(player)?.members ?? []) {
    if (player.role.level - mate.role.level >= APART || !areTogether(world.person(player), world.find(mate))) continue;
    teach(mate, exp);
    chased(mate, monsterId);
  }
});
