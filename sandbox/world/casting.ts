// Skills of roles: who may cast what, and what comes of it.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import type { MonsterRow } from '../../src/tables/monsters.ts';
import { SkillKind } from '../../src/tables/skills.ts';
import { DirectionUtil, STEP } from '../../src/world/Direction.ts';
import type { Spot } from '../maps/types.ts';
import { wokenBy } from '../roles/arrayEyes.ts';
import { Attr } from '../roles/attributes.ts';
import { type Lesson, lessons, QUELLS, strengthAt } from '../roles/lessons.ts';
import { learned, practise } from '../roles/skills.ts';
import { DOUBLES } from '../tables/skillSpecial/combined.ts';
import { sampleTables } from '../tables.ts';
import { Buffs, FIRE, POISON, stronger } from './buffs.ts';
import { Minion } from './Companion.ts';
import { distance, type Fighter } from './Fighter.ts';
import type { Person } from './Person.ts';
import { isRaging, spendRage } from './rage.ts';
import { summoned } from './summoned.ts';
import { breakOff } from './working.ts';

const byId = new Map(lessons.map((lesson) => [lesson.id, lesson]));
const levels = sampleTables().skills_condition;
const PLAIN = 10101;
/** Classes of skills beyond it take player and hero together. */
const COMBINED = 100;
/** So much earlier than due, or further than it reaches, a cast may be: messages take their time, and targets walk. */
const HASTE = 250;
const STRETCH = 2;

/** `strength`: what the skill's level makes of it. */
type Cast = { person: Person; lesson: Lesson; target: Fighter | undefined; at: Spot; level: number; strength: number };

/** What some skills do beside hurting, or instead. */
const SPECIAL: Record<number, (cast: Cast) => void> = {
  11051: charge,
  11091: draw,
  12031: ({ person, strength }) => person.put(stronger(Buffs.shield, strength), person),
  12051: ({ person, at, target }) => person.scene.ignite(person, at, target),
  12151: ({ person, at }) => jump(person, at),
  12161: ({ person, strength }) => call(person, person.player.role.sex === 2 ? summoned.herDouble : summoned.hisDouble, 0.4 * strength),
  13021: ({ person, target, strength }) => target?.put(stronger(Buffs.poison, strength), person),
  13031: heal,
  13041: ({ person, strength }) => person.put(stronger(Buffs.ghosts, strength), person),
  13051: ({ person, strength }) => person.put(stronger(Buffs.armour, strength), person),
  13061: ({ person, strength }) => call(person, summoned.fox, 0.5 * strength),
  13071: ({ person, strength }) => person.put(stronger(Buffs.breath, strength), person),
  13081: throwBack,
  13141: ({ person, strength }) => call(person, summoned.dragon, 0.9 * strength),
  14031: ({ person, strength }) => person.put(stronger(Buffs.shadow, strength), person),
  15001: cleanse,
};

/** False when it came to nothing; the caster then learns how long the skill really still cools. */
export function cast(person: Person, skillId: number, targetId: Long, x: number, y: number): boolean {
  breakOff(person);
  const { scene, life } = person;
  const { now } = scene.game;
  const lesson = byId.get(skillId);
  const lent = person.lent?.scene === scene && person.lent.skillId === skillId ? person.lent.level : 0;
  const level = skillId === PLAIN ? 1 : learned(person.player)[1][skillId] || lent;
  if (!lesson || !level || lesson.passive || person.dead || person.isNumb || scene.round?.waits(person)) return false;
  const target = targetId.isZero() ? undefined : scene.find(targetId);
  const at = target ? { x: target.spot.x, y: target.spot.y } : { x, y };
  const { mp = 0, cd = 0, hurt = 0 } = levels[skillId]?.[level] ?? {};
  const left = (person.ready.get(skillId) ?? 0) - now;
  const helps = lesson.kind === SkillKind.help;
  const reaches = (helps && lesson.range === 0) || distance(person.spot, at) <= lesson.range + STRETCH;
  const isCombined = lesson.cls > COMBINED;
  if ((isCombined && !isRaging(person.player)) || left > HASTE || person.nextCast - now > HASTE || life.mp < mp || !reaches) {
    person.player.send(Fight, 69005, { skillId, left: Math.max(0, Math.round(left)) });
    return false;
  }
  const middle = lesson.range <= 1 && lesson.area ? person.spot : at;
  const struck = helps && !hurt ? [] : lesson.area ? scene.around(middle, lesson.area) : target ? [target] : [];
  const targets = struck.filter((one) => person.mayHit(one, target));
  if (!helps && !targets.length && (target || isCombined)) return false;

  life.mp -= mp;
  // What came early takes nothing off the next wait.
  person.ready.set(skillId, Math.max(now, person.ready.get(skillId) ?? 0) + cd);
  person.nextCast = Math.max(now, person.nextCast) + 1e6 / (1000 + (person.traits[Attr.speed] ?? 0));
  if (target && person.mayHurt(target)) person.prey = target;
  const doubles = isCombined ? DOUBLES[wokenBy(person.player)] : undefined;
  const hurtList = scene.hurt(person, targets, doubles && 100 * Math.random() < doubles ? 2 * hurt : hurt);
  scene.tell(Fight, 69002, { attackerId: person.id, skillId, level, targetId: target?.id ?? Long.Zero, ...at, hurtList });
  if (cd) person.player.send(Fight, 69005, { skillId, left: cd });
  if (mp) person.tellLife();
  if (isCombined) spendRage(person.player);
  if (learned(person.player)[1][skillId]) practise(person.player, skillId);
  const strength = strengthAt(level);
  SPECIAL[skillId]?.({ person, lesson, level, strength, target: target && (helps || person.mayHurt(target)) ? target : undefined, at });
  scene.bury(targets, person);
  return true;
}

/** A share of life in battles of players, where strikes take no more. */
const HEALS = 0.09;
function heal({ person, target, strength }: Cast): void {
  const { attack } = person;
  const who = target?.master && !target.dead ? target : person;
  who.life.hp = Math.min(who.most.hp, who.life.hp + Math.round((person.round ? who.most.hp * HEALS : attack[1]) * strength));
  who.tellLife();
}
function cleanse({ person, level }: Cast): void {
  for (const { bid, buffeffect } of [...person.buffs.values()])
    if (buffeffect === POISON || (buffeffect === FIRE && level >= QUELLS)) person.drop(bid);
}
function jump(person: Person, { x, y }: Spot): void {
  const { scene, spot, id } = person;
  if (!scene.ground.grid.isFree(x, y)) return;
  assign(spot, scene.roomNear({ x, y }, person));
  scene.tell(MapModule, 67005, { lid: id, ...pick(spot) });
}
function call(person: Person, what: MonsterRow, share: number): void {
  for (const one of [...person.companions]) if (one instanceof Minion && one.monsterId === what.id) one.end();
  const minion = new Minion(person, what, share);
  person.companions.add(minion);
  minion.show();
}

/** As far as the way is open, at most so many cells. */
function slide(person: Person, from: Spot, direction: number, cells: number): Spot {
  const { grid } = person.scene.ground;
  const [dx, dy] = STEP[direction] ?? [0, 0];
  let at = { x: from.x, y: from.y };
  for (let i = 0; i < cells && grid.ways(grid.at(at.x, at.y)) & (1 << direction); i++) at = { x: at.x + dx, y: at.y + dy };
  return at;
}
const towards = (from: Spot, to: Spot) => DirectionUtil.getForwardByGridXY(from.x, from.y, to.x, to.y);
function mayMove({ person, target }: Cast, one: Fighter): boolean {
  if (!person.mayHit(one, target)) return false;
  if (one.rooted) one.withstands();
  return !one.rooted;
}
/** Head down and on: whoever stands in the way is pushed along. */
function charge(cast: Cast): void {
  const { person, at, lesson } = cast;
  const { scene, spot } = person;
  const direction = towards(spot, at);
  if (direction < 0) return;
  const [dx, dy] = STEP[direction] ?? [0, 0];
  const way = Array.from({ length: lesson.range + 1 }, (_, i) => ({ x: spot.x + dx * i, y: spot.y + dy * i }));
  const pushed = scene.around(spot, lesson.range).filter((one) => way.some((cell) => !distance(cell, one.spot)) && mayMove(cast, one));
  assign(spot, scene.roomNear(slide(person, spot, direction, lesson.range), person, ...pushed));
  const targetList = pushed.map((one) => {
    drive(one, slide(person, spot, direction, 1));
    return { targetId: one.id, ...pick(one.spot) };
  });
  scene.tell(Fight, 69003, { attackerId: person.id, ...pick(spot), targetList });
}
const pick = ({ x, y }: Spot) => ({ x, y });
/** As near as there is room; nobody is driven where it may not go, so no beast into shelter. */
function drive(one: Fighter, to: Spot): void {
  const spot = one.scene.roomNear(to, one);
  if (one.fits(spot)) assign(one.spot, spot);
}
function draw(cast: Cast): void {
  const { person, target } = cast;
  if (!target || !mayMove(cast, target)) return;
  const { scene, spot } = person;
  drive(target, slide(person, spot, Math.max(0, towards(spot, target.spot)), 1));
  scene.tell(Fight, 69013, { lid: target.id, ...pick(target.spot) });
}
function throwBack(cast: Cast): void {
  const { person, at, lesson } = cast;
  const { scene } = person;
  const targetList = scene
    .around(at, lesson.area)
    .filter((one) => mayMove(cast, one))
    .map((one) => {
      drive(one, slide(person, one.spot, Math.max(0, towards(person.spot, one.spot)), 2));
      return { targetId: one.id, ...pick(one.spot) };
    });
  if (targetList.length) scene.tell(Fight, 69007, { attackerId: person.id, targetList });
}
