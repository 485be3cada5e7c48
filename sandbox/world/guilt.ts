// What it costs to strike those who have done nobody any harm: a grey name for a while, and a red one for whoever kills.
import { assign } from '../../src/engine/assign.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { heroOf } from '../roles/hero.ts';
import type { Person } from './Person.ts';

/** `sum` as it was at `since`: one less each minute. */
type Guilt = { sum: number; since: number; greyUntil: number };
const [GREY, MINUTE] = [120_000, 60_000];
/** What a death adds; from so much on the name is red. */
const DEATH = 100;
const guilt = part('guilt', (): Guilt => ({ sum: 0, since: 0, greyUntil: 0 }));

/** As it stands in the record that others see. */
export function guiltOf(player: Player): { punishmentNum: number; gray: boolean } {
  const { sum, since, greyUntil } = guilt(player);
  const { now } = player.game;
  return { punishmentNum: Math.max(0, sum - Math.floor((now - since) / MINUTE)), gray: now < greyUntil };
}
function isClean(player: Player): boolean {
  const { punishmentNum, gray } = guiltOf(player);
  return punishmentNum < DEATH && !gray;
}
/** Somebody strikes another role outside of any battle, or has killed it. */
export function offend(by: Person, victim: Person, killed = false): void {
  const { player, scene } = by;
  if (by === victim || by.imposedMode !== undefined || !isClean(victim.player)) return;
  const { now } = scene.game;
  const mine = guilt(player);
  if (killed) assign(mine, { sum: guiltOf(player).punishmentNum + DEATH, since: now });
  mine.greyUntil = now + GREY;
  tellGuilt(by);
}
/** All who see it hear when its name changes. */
export function tellGuilt(person: Person): void {
  const { player, scene, id } = person;
  const { punishmentNum: curNum, gray: isGray } = guiltOf(player);
  const name = `${curNum} ${isGray}`;
  if (name === person.judged) return;
  person.judged = name;
  scene.tell(MapModule, 67015, { rid: id, hid: heroOf(player).id, curNum, isGray });
}
