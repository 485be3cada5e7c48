// One of the guild that has always been there hunts: every ten minutes it goes for a leader of the field and calls for help.
import { leadersOn } from '../bosses/leaders.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { field } from '../maps/field.ts';
import { famousNamed } from '../roles/everybody.ts';
import { type Monster, watchers } from '../world/Monster.ts';
import { Stroller } from '../world/Stroller.ts';
import { call } from './calls.ts';

const NAME = '踏歌行';
const PAUSE = 600_000;
/** Once one walks there, once one is taken there. */
const KINDS = [1, 8] as const;
/** So much of its own strength: a fight that is won at once needs no help. */
const STRENGTH = 0.03;
/** Until it has picked up what is its own. */
const LINGERS = 15_000;

class Hunter extends Stroller {
  readonly leader: Monster;

  constructor(player: Player, leader: Monster) {
    super(leader.scene, { ...player.role, ...leader.spot, radius: 3 }, player);
    this.leader = leader;
    this.person.match(this.person, STRENGTH);
  }
  protected override choose(): Monster | undefined {
    return this.leader.dead ? undefined : this.leader;
  }
}
const hunters = new WeakMap<Game, Hunter | undefined>();
function goHome(game: Game): void {
  const hunter = hunters.get(game);
  hunter?.leader.scene.part(hunter);
  hunters.set(game, undefined);
}
function hunt(game: Game, time: number): void {
  goHome(game);
  const player = famousNamed(game, NAME);
  const [leader] = leadersOn(game, field.id)
    .filter(({ dead }) => !dead)
    .sort((a, b) => b.beast.hp - a.beast.hp);
  if (player && leader) {
    const hunter = new Hunter(player, leader);
    hunters.set(game, hunter);
    leader.scene.join(hunter);
    call(hunter.person, KINDS[time % 2] as number, leader.beast.look.id, leader.id);
  }
  game.clock.after(PAUSE, () => hunt(game, time + 1));
}
watchers.push((leader) => {
  const { game } = leader.scene;
  const hunter = hunters.get(game);
  if (leader.dead && hunter?.leader === leader) game.clock.after(LINGERS, () => hunters.get(game) === hunter && goHome(game));
});
export function startHunts(game: Game): void {
  if (hunters.has(game)) return;
  hunters.set(game, undefined);
  game.clock.after(PAUSE, () => hunt(game, 0));
}
