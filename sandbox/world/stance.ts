// Where to fight somebody from, so that players see themselves and whom they fight.
import { areInWay, TALL } from '../../src/utils/rules/hiding.ts';
import type { Spot } from '../maps/types.ts';
import { isPlayed } from '../roles/everybody.ts';
import { distance, type Fighter } from './Fighter.ts';

/** Those who strike from afar come so near. */
const AFAR = 3;
/** So many steps in a row it makes room; then it strikes anyway, lest whoever runs about is never struck. */
const PATIENCE = 2;
/** In cells of the way there: what hides somebody weighs more than any way round her, and nobody likes to stand close beside others. */
const PRICE = { hidden: 100, close: 1.5 };

function isInWay(one: Fighter, at: Spot, other: Fighter): boolean {
  const [deep, aside] = [at.y - other.spot.y, at.x - other.spot.x];
  // Right beside a large body one stands before its edge.
  return areInWay(deep, aside, Math.max(one.girth, other.girth)) || (!deep && Math.abs(aside) <= other.girth);
}

/** A better cell to go to; nothing when it is to strike from where it stands. */
export function betterPlace(one: Fighter, foe: Fighter, reach: number): Spot | undefined {
  const { scene, spot } = one;
  const { grid, paths } = scene.ground;
  const far = reach + foe.girth;
  const isNear = distance(spot, foe.spot) <= far && !one.sheltered;
  // Beasts are to be seen, and whoever is played; by mates also who is with her.
  const people: ReadonlySet<Fighter> = scene.people;
  const isMate = people.has(one);
  const seen = [...scene.people]
    .filter(({ player }) => isPlayed(player))
    .flatMap((person): Fighter[] => (isMate ? [person, ...person.companions] : [person]))
    .filter((other) => distance(other.spot, foe.spot) <= far + TALL && other !== one && !other.dead);
  const inWay = (at: Spot) => [...seen, ...(foe.master ? [] : [foe])].filter((other) => isInWay(one, at, other)).length;

  const here = isNear ? inWay(spot) + (scene.isTaken(spot, one) ? 1 : 0) : Number.POSITIVE_INFINITY;
  if (isNear && (!here || one.isHeld || one.asides >= PATIENCE)) {
    one.asides = 0;
    return undefined;
  }
  const ring = Math.min(far, AFAR);
  const others = scene.around(foe.spot, ring + 1).filter((other) => other !== one && other !== foe);
  const places: (Spot & { price: number })[] = [];
  for (let x = foe.spot.x - ring; x <= foe.spot.x + ring; x++)
    for (let y = foe.spot.y - ring; y <= foe.spot.y + ring; y++) {
      if (!grid.isFree(x, y) || grid.isSafe(x, y) || !distance({ x, y }, foe.spot)) continue;
      const hidden = inWay({ x, y });
      if (hidden >= here) continue;
      const close = others.filter((other) => distance({ x, y }, other.spot) <= 1).length;
      const way = Math.hypot(x - spot.x, ((y - spot.y) * 2) / 3);
      places.push({ x, y, price: PRICE.hidden * hidden + PRICE.close * close + way });
    }
  places.sort((a, b) => a.price - b.price);
  const found = places.find(({ x, y }) => {
    if (scene.isTaken({ x, y }, one)) return false;
    const way = paths.find(foe.spot.x, foe.spot.y, x, y).length;
    return way > 0 && way <= ring;
  });
  one.asides = isNear && found ? one.asides + 1 : 0;
  return found ? { x: found.x, y: found.y } : isNear ? undefined : foe.spot;
}
