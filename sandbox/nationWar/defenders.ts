// Soldiers of other nations who stand in 皇城: whoever comes has to pass them, and wins merit by it.
import type { Player } from '../game/Player.ts';
import { capital } from '../maps/capital.ts';
import type { Spot } from '../maps/types.ts';
import { isPlayed } from '../roles/everybody.ts';
import { distance } from '../world/Fighter.ts';
import { type Person, slain } from '../world/Person.ts';
import type { Scene } from '../world/Scene.ts';
import { arm, Stroller } from '../world/Stroller.ts';
import { arrivals } from '../world/World.ts';
import { campOf, garrison } from './camps.ts';
import { win } from './evening.ts';

/** On the way to the keeper, beside the guards and behind him: whoever fights him has only him to fight. */
const POSTS: readonly Spot[] = [
  { x: 28, y: 46 },
  { x: 36, y: 46 },
  { x: 22, y: 38 },
  { x: 42, y: 38 },
  { x: 32, y: 22 },
];
const SIGHT = 7;
/** Beside whoever comes first: one alone is no match for her, all together are. */
const STRENGTH = 0.4;
const POINTS = 20;
const PATIENCE = 400;
/** Of a soldier's arms. */
const TIER = 2;

class Defender extends Stroller {
  protected override readonly fallen = 20_000;
  private readonly post: Spot;

  constructor(scene: Scene, player: Player, post: Spot) {
    super(scene, { name: player.role.name, career: 1, sex: 1, level: player.role.level, radius: 1, ...post }, player);
    this.post = post;
    arm(player, TIER);
  }
  override think(now: number): void {
    if (now < this.waits || this.lay(now)) return;
    const { person, post } = this;
    const far = ({ spot }: Person) => distance(spot, person.spot);
    const [foe] = [...person.scene.people]
      .filter((one) => isPlayed(one.player) && person.mayHurt(one) && distance(one.spot, post) <= SIGHT)
      .sort((a, b) => far(a) - far(b));
    const acts = foe ? this.fight(foe, now) : distance(person.spot, post) > 1 && this.go(post, now);
    if (!acts) this.waits = now + PATIENCE;
  }
}

/** Who stands there, and since when the one has been there for whom they were chosen. */
const posted = new WeakMap<Scene, { since: number; all: Defender[] }>();
arrivals.push((first) => {
  const { scene, player, came } = first;
  if (scene.map.id !== capital.id || posted.get(scene)?.since === came) return;
  if ([...scene.people].some((one) => one !== first && isPlayed(one.player))) return;
  for (const one of posted.get(scene)?.all ?? []) scene.part(one);
  const foes = garrison(scene.game).filter((one) => campOf(one) !== campOf(player));
  const all = POSTS.map((post, i) => {
    const defender = new Defender(scene, foes[(i * 9) % foes.length] as Player, post);
    defender.person.match(first, STRENGTH);
    scene.join(defender);
    return defender;
  });
  posted.set(scene, { since: came, all });
});
slain.push((victim, by) => {
  if (by.game.world.find(by)?.scene.map.id === capital.id && !isPlayed(victim)) win(by, POINTS);
});
