// Who can be a target of the own player.
import { inBattle } from '../../data/battlefields.ts';
import { clock, cm, emIns, gd } from '../../globals.ts';
import { MonsterKind } from '../../tables/monsters.ts';
import type { Entity } from '../Entity.ts';
import type { MonsterObject } from '../GameObject.ts';
import { isOnOwnSide, isPassedBy, isTooYoung } from '../sides.ts';
import { type Cell, type EntityDic, EntityType, OWN_SIDE } from '../types.ts';

const FIGHTERS: readonly number[] = [EntityType.MONSTER, EntityType.PLAYER, EntityType.HERO, EntityType.MINION, EntityType.PET];
/** Attack mode in which other players are left alone. */
export const PEACE = 0;
/** So long after a blow who struck it is still an enemy at hand. */
const FEUD = 4000;
/** The valley of the escorts across servers. */
export const ROBBERS_ROAD = 6077;

export const cellOf = ({ gameObject }: Entity): Cell => [gameObject.gridX, gameObject.gridY];
/** Cells from one to the other; a slant counts as one. */
export const cellsBetween = (a: Entity, b: Entity): number =>
  Math.max(Math.abs(a.gameObject.gridX - b.gameObject.gridX), Math.abs(a.gameObject.gridY - b.gameObject.gridY));
export const isDead = ({ fighterObject }: Entity): boolean => fighterObject.isDead || fighterObject.truehp <= 0;

/** True for those that are no valid target. */
export function checkContinue(entity: Entity): boolean {
  if (entity === emIns.firstPlayer || !FIGHTERS.includes(entity.entityType) || isDead(entity)) return true;
  if (entity.gameObject.group === OWN_SIDE || gd.map.isSafe(...cellOf(entity))) return true;
  if (entity.entityType !== EntityType.MONSTER) return gd.arpgInst.fightModel === PEACE || isTooYoung(entity) || isOnOwnSide(entity);
  const { config } = entity.gameObject as MonsterObject;
  // Carts are struck only where they can be robbed, by whoever doesn't keep the peace.
  if (config?.type === MonsterKind.cart) return gd.map.curMapId !== ROBBERS_ROAD || gd.arpgInst.fightModel === PEACE;
  return config?.type === MonsterKind.gathering;
}

/** The nearest of those, by the way across and down in pixels; the first of several that are equally near. */
export function nearest(from: Entity, among: Iterable<Entity>, within = 9999): Entity | undefined {
  let found: Entity | undefined;
  let least = within;
  for (const one of among) {
    const far = Math.abs(one.x - from.x) + Math.abs(one.y - from.y);
    if (far >= least || checkContinue(one) || isPassedBy(one)) continue;
    found = one;
    least = far;
  }
  return found;
}
/** The nearest whom the player can see, but for those. */
export const nearestInView = (from: Entity, among: EntityDic, except: readonly string[] = []): Entity | undefined =>
  nearest(
    from,
    Object.values(among).filter(({ inView, uid }) => inView && !except.includes(uid)),
  );
/** Whoever strikes the own player, for as long as that goes on. */
export function striker(): Entity | undefined {
  const { uid = '', at = 0 } = gd.arpgInst.struckBy ?? {};
  const one = clock.now - at < FEUD ? emIns.getEntity(uid) : undefined;
  return one && !checkContinue(one) && !isPassedBy(one) ? one : undefined;
}
/** How many enemies stand within so many cells of somebody, the one itself included. */
export const enemiesAround = (middle: Entity, cells: number): number =>
  foes().filter((one) => !checkContinue(one) && cellsBetween(one, middle) <= cells).length;
/** Whom automatic fighting goes for: beasts, and players too where they battle. */
export const foes = (): Entity[] => [...Object.values(emIns.getAllMonster()), ...(inBattle() ? Object.values(emIns.getAllPlayer()) : [])];

export const buffNames = (entity: Entity): Set<string | undefined> =>
  new Set(Object.values(entity.fighterObject.arpgBuffList ?? {}).map(({ buffId }) => cm.buff[buffId]?.name));
