// What a role and its hero have learned, on the server.
import { Skill } from '../../src/net/modules/skill.ts';
import { combinedSkill } from '../../src/utils/rules/roles.ts';
import type { Body } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { wokenBy } from './arrayEyes.ts';
import { gifts } from './attributes.ts';
import { levelled } from './growth.ts';
import { heroOf } from './hero.ts';
import { BREAKTHROUGHS, type Lesson, lessons, levelFor, SKILL_LEVELS } from './lessons.ts';

/** Skill → its level. */
type Learned = Record<number, number>;

const FAR = 80;
/** Places among a career's skills that one who has come far could still raise. */
const READY = [1, 2, 4];
/** Classes above it are those of player and hero together. */
const COMBINED = 100;

const ofCareer = (career: number) => lessons.filter(({ cls, beyond }) => cls === career && !beyond);
/** Nobody has to learn how to strike. */
const shared = lessons.filter(({ cls, from }) => cls === 0 && from > 0);
const taughtTo = (body: Body, career: number) => [...ofCareer(career), ...(body === 1 ? shared : [])];
const reached = (lesson: Lesson, level: number): number => {
  let most = 0;
  while (most < SKILL_LEVELS && levelFor(lesson, most + 1) <= level) most++;
  return most;
};
function first(body: Body, career: number, level: number): Learned {
  const known = taughtTo(body, career).map((lesson, place): [number, number] => {
    const most = reached(lesson, level);
    return [lesson.id, level >= FAR && READY.includes(place) ? most - 1 : Math.min(most, level >= FAR ? most : 1)];
  });
  return Object.fromEntries(known.filter(([, skillLevel]) => skillLevel > 0));
}

export const learned = part('skills', (player): Record<Body, Learned> => {
  const hero = heroOf(player);
  const own = first(1, player.role.career, player.role.level);
  const pair = combinedSkill(player.role.career, hero.career);
  if (hero.career && pair) own[pair] = 1;
  return { 1: own, 2: first(2, hero.career, hero.level) };
});

/** Places that were broken through, where the present career has nothing beyond its skill. */
const broken = part('brokenPlaces', (): Record<Body, number[]> => ({ 1: [], 2: [] }));
/** After a change of career each place holds what it held before: its level, and its breakthrough. The answer tells what became of the player's skills. */
export function relearn(player: Player, body: Body, old: number): Map<number, number> {
  const hero = heroOf(player);
  const known = learned(player);
  const heirs = ofCareer(body === 1 ? player.role.career : hero.career);
  const became = new Map<number, number>();
  const own: Learned = {};
  const waits: number[] = [];
  for (const [place, { id }] of ofCareer(old).entries()) {
    const beyond = BREAKTHROUGHS[id] ?? 0;
    const skill = known[body][beyond] ? beyond : id;
    const heir = heirs[place]?.id ?? 0;
    const level = known[body][skill];
    if (!heir || !level) continue;
    const isBroken = skill === beyond || broken(player)[body].includes(place);
    const now = (isBroken && BREAKTHROUGHS[heir]) || heir;
    if (isBroken && now === heir) waits.push(place);
    own[now] = level;
    if (body === 1) for (const one of [id, beyond]) if (one) became.set(one, now);
  }
  broken(player)[body] = waits;
  for (const { id } of shared) if (known[body][id]) own[id] = known[body][id];
  const pair = combinedSkill(player.role.career, hero.career);
  const before = lessons.find(({ id, cls }) => cls > COMBINED && known[1][id])?.id ?? 0;
  const level = known[1][before] ?? 1;
  delete known[1][before];
  known[body] = own;
  if (hero.career && pair) {
    known[1][pair] = level;
    if (before) became.set(before, pair);
  }
  return became;
}

/** What passive skills give. */
gifts.push((player, body) =>
  shared.flatMap(({ id, passive, does }) => {
    const level = learned(player)[body][id];
    return passive && level && does ? does(level) : [];
  }),
);

const BROKEN = new Set(Object.values(BREAKTHROUGHS));
/** Whether the combined skill is cast by itself: at first it isn't, like the setting that follows it. */
const combined = part('combinedSkill', () => ({ inUse: 0 }));
const isCombined = (skillId: number): boolean => lessons.some(({ id, cls }) => id === skillId && cls > COMBINED);
export function switchCombined(player: Player, skillId: number): void {
  if (!isCombined(skillId)) player.refuse('该技能无需使用');
  combined(player).inUse = 1 - combined(player).inUse;
  sendSkill(player, 1, skillId);
}
/** How often each skill was cast; what lies beyond one goes on with it. */
const casts = part('skillCasts', (): Record<number, number> => ({}));
const LESSON = 100;
const rootOf = (skillId: number): number => lessons.find(({ id }) => id === skillId)?.beyond ?? skillId;
const skilledPoint = (player: Player, skillId: number): number => LESSON * Math.floor((casts(player)[rootOf(skillId)] ?? 0) / LESSON);
/** Practice counts by the hundred. */
export function practise(player: Player, skillId: number): void {
  const own = casts(player);
  const root = rootOf(skillId);
  own[root] = (own[root] ?? 0) + 1;
  if (own[root] % LESSON === 0) player.send(Skill, 9008, { type: 1, skillId, addSkillPoint: LESSON, skillPoint: own[root] });
}
/** Of the combined skill, and which the player has read of. */
const specials = (player: Player): number[] => [wokenBy(player)].filter(Boolean);
const read = new WeakMap<Player, number>();
export function tellSpecials(player: Player): void {
  const woken = wokenBy(player);
  if (woken === (read.get(player) ?? 0)) return;
  read.set(player, woken);
  for (const id of Object.keys(learned(player)[1]).map(Number))
    if (isCombined(id)) player.send(Skill, 9006, { type: 1, skillId: id, skillSpecIds: specials(player) });
}
const bean =
  (player: Player, body: Body) =>
  ([key, level]: [string | number, number]) => {
    const skillId = Number(key);
    const skillState = isCombined(skillId) ? combined(player).inUse : 1;
    const skilled = body === 1 ? skilledPoint(player, skillId) : 0;
    return {
      ...{ skillId, level, skillState },
      ...(isCombined(skillId) && { skillSpecIds: specials(player) }),
      ...(skilled > 0 && { skilledPoint: skilled }),
      ...(BROKEN.has(skillId) && { breakthrough: 1 }),
    };
  };
export const beans = (player: Player, body: Body) => Object.entries(learned(player)[body]).map(bean(player, body));
const worth = (skills: Learned) => Object.values(skills).reduce((sum, n) => sum + n * 50, 0);
const list = (player: Player, body: Body) => ({ skillList: beans(player, body), fightValue: worth(learned(player)[body]) });

export function sendSkills(player: Player): void {
  player.send(Skill, 9002, { role: list(player, 1), hero: list(player, 2) });
}
/** A hero that was just summoned knows what belongs to its career, and with the player a combined skill. */
export function teachHero(player: Player): void {
  const hero = heroOf(player);
  const known = learned(player);
  known[2] = first(2, hero.career, hero.level);
  const pair = combinedSkill(player.role.career, hero.career);
  if (pair) known[1][pair] = 1;
  sendSkills(player);
}
/** One skill has changed. */
export function sendSkill(player: Player, body: Body, skillId: number): void {
  const known = learned(player)[body];
  player.send(Skill, 9004, { type: body, skillBean: bean(player, body)([skillId, known[skillId] ?? 0]), fightValue: worth(known) });
}
/** Whoever reaches the level of a skill has learned it. */
levelled.push((player, body) => {
  const known = learned(player)[body];
  const { career, level } = body === 1 ? player.role : heroOf(player);
  for (const lesson of taughtTo(body, career)) {
    if (known[lesson.id] || known[BREAKTHROUGHS[lesson.id] ?? 0] || lesson.from > level) continue;
    known[lesson.id] = 1;
    sendSkill(player, body, lesson.id);
  }
});
