// Mates whom nobody plays: whoever looks for company finds them, they fight beside her, and make room for players.
import { assign } from '../../src/engine/assign.ts';
import { facesFor } from '../battles/faces.ts';
import { Player } from '../game/Player.ts';
import { isPlayed, NOBODY } from '../roles/everybody.ts';
import { membership } from '../roles/members.ts';
import { tierOf } from '../world/beasts.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import { helps } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import type { Scene } from '../world/Scene.ts';
import { arm, Stroller } from '../world/Stroller.ts';
import { tellJoined, tellLeft } from './teams.ts';

/** So many stand together: those whom nobody plays take the places that players leave. */
const TOGETHER = 3;
/** When one comes by, and another. */
const COME = [3000, 7000];
/** So many times as strong as whom they help. */
const STRENGTH = 0.6;
/** So many cells from her they stand about. */
const BESIDE = 2;

/** Who goes to a fight together: the first leads. `scene`: where they fight, or did last. */
export type Party = { members: Player[]; scene?: Scene };
/** After a defeat nobody is inside any more, and it can be tried again. */
export const fights = ({ scene }: Party): boolean => !!scene?.isWatched;
export const playersOf = ({ members }: Party): Player[] => members.filter(isPlayed);

/** Players come first, and take the places of whom nobody plays. */
export function admit(party: Party, player: Player): void {
  tellJoined(player, party.members);
  const all = [...party.members, player];
  const players = all.filter(isPlayed);
  const mates = all.filter((one) => !isPlayed(one));
  const spare = mates.splice(Math.max(0, TOGETHER - players.length));
  party.members = [...players, ...mates];
  for (const one of spare) tellLeft(one, party.members, false);
}
/** With the last player they go, too. */
export function quit(party: Party, player: Player): void {
  const [leader] = party.members;
  party.members = party.members.filter((one) => one !== player);
  if (!playersOf(party).length) party.members = [];
  tellLeft(player, party.members, leader === player);
}

/** Of about her level, and famous: that is whose names one knows. */
function mateFor({ game, role }: Player, known: readonly Player[]): Player {
  const face = facesFor(game).find((one) => !known.some(({ role: { id } }) => id.equals(one.role.id))) as Player;
  const level = role.level + Math.floor(3 * Math.random());
  const mate = new Player(game, { ...face.role, level, parts: {} }, NOBODY);
  assign(membership(mate), membership(face));
  arm(mate, tierOf(level));
  return mate;
}
/** She looks for company: within seconds somebody comes and does what a player would, who may be refused like one. */
export function seek<P extends Party>(
  player: Player,
  teamOf: (player: Player) => P | undefined,
  come: (mate: Player, team?: P) => void,
): void {
  for (const ms of COME)
    player.game.clock.after(ms, () => {
      const team = teamOf(player);
      if (!player.game.has(player) || (team && (fights(team) || team.members.length >= TOGETHER))) return;
      const mate = mateFor(player, team?.members ?? []);
      mate.attempt(() => come(mate, team));
    });
}

/** Follows her, fights whom she fights, and lies where it falls. */
export class Mate extends Stroller {
  protected override readonly fallen = Number.POSITIVE_INFINITY;
  private readonly friend: Person;

  constructor(player: Player, friend: Person) {
    const { scene, spot } = friend;
    super(scene, { ...player.role, ...spot, radius: 2 }, player);
    this.friend = friend;
    this.person.match(friend, STRENGTH);
    // What it fells is hers.
    helps.set(this.person, friend);
    scene.join(this);
  }
  override think(now: number): void {
    if (now < this.waits) return;
    const { person, friend } = this;
    const { scene } = person;
    const isIdle = !person.dead && !friend.dead && !this.choose();
    if (!scene.people.has(friend)) {
      this.waits = Number.POSITIVE_INFINITY;
      scene.after(0, () => scene.part(this));
    } else if (isIdle && distance(person.spot, friend.spot) > BESIDE) this.go(friend.spot, now);
    else super.think(now);
  }
  protected override choose(): Fighter | undefined {
    return this.friend.prey ?? this.friend.striker;
  }
}
