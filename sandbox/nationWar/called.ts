// Leaders that are called into 皇城, one after the other, each to a new place: whoever fells one wins points.
import { Country } from '../../src/net/modules/country.ts';
import { capital } from '../maps/capital.ts';
import type { Spot } from '../maps/types.ts';
import { type Beast, beastOf } from '../world/beasts.ts';
import { type Monster, watchers } from '../world/Monster.ts';
import type { Scene } from '../world/Scene.ts';
import { lasting } from '../world/suited.ts';
import { arrivals } from '../world/World.ts';
import { win } from './evening.ts';

const EVERY = 3 * 60_000;
/** How long it lies there. */
const FALLEN = 2500;
const POINTS = 100;
const LEADERS = [152, 153, 154];
const PLACES: readonly Spot[] = [
  { x: 12, y: 17 },
  { x: 52, y: 17 },
  { x: 14, y: 50 },
  { x: 50, y: 50 },
  { x: 32, y: 20 },
];
/** `turn` counts them. */
type Calls = { turn: number; there: Monster | undefined };
const calls = new WeakMap<Scene, Calls>();
const wire = ({ id, beast, spot }: Monster) => ({ mUid: id, mid: beast.look.id, ...spot });

function dismiss(scene: Scene, leader: Monster): void {
  const own = calls.get(scene);
  if (own?.there !== leader) return;
  own.there = undefined;
  scene.dismiss(leader);
  scene.tell(Country, 201020, leader.id);
}
function call(scene: Scene): void {
  const own = calls.get(scene) ?? { turn: 0, there: undefined };
  calls.set(scene, own);
  if (own.there) dismiss(scene, own.there);
  const [first] = scene.people;
  // Nobody is there to meet it; the next who comes begins anew.
  if (!first) {
    calls.delete(scene);
    return;
  }
  const at = own.turn++;
  const leader = beastOf(LEADERS[at % LEADERS.length] as number) as Beast;
  own.there = scene.call(leader.look.id, PLACES[at % PLACES.length] as Spot, lasting(1)(leader, first));
  if (own.there) scene.tell(Country, 201019, wire(own.there));
  scene.after(EVERY, () => call(scene));
}
arrivals.push(({ scene, player }) => {
  if (scene.map.id !== capital.id) return;
  if (!calls.has(scene)) call(scene);
  const there = calls.get(scene)?.there;
  player.send(Country, 201018, there && !there.dead ? [wire(there)] : []);
});
watchers.push((leader, owner) => {
  const { scene, dead } = leader;
  if (!dead || calls.get(scene)?.there !== leader) return;
  if (owner) win(owner.player, POINTS);
  scene.after(FALLEN, () => dismiss(scene, leader));
});
