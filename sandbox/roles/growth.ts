// Experience and levels of a role and its hero.
import { Long } from '../../src/net/Long.ts';
import { Role } from '../../src/net/modules/role.ts';
import { type Body, dressed, powerOf } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { type Attributes, attributeLists, attributesOf, fightPower } from './attributes.ts';
import { growth } from './grown.ts';
import { heroOf } from './hero.ts';

const levels = sampleTables().level;
/** What the client is told about where the experience came from. */
export const From = { monster: 1, item: 2, task: 3, incense: 61, training: 553 } as const;

export { growth };

export const powerOfAll = (player: Player, body: Body = 1): number => fightPower(attributesOf(player, body)) + powerOf(player, body);
const read = new WeakMap<Player['role'], number>();
/** Worked out for its player to read. */
export function measure(player: Player): number {
  const power = powerOfAll(player);
  read.set(player.role, power);
  return power;
}
/** The power that its player reads: goals ask for it so often that it isn't worked out each time. */
export const powerRead = (player: Player): number => read.get(player.role) ?? measure(player);
/** Those who hear that a body is stronger or weaker now. */
export const strengthened: ((player: Player, body: Body) => void)[] = [];
const had = new WeakMap<Player, Partial<Record<Body, Attributes>>>();
/** For its player to read: whatever is gone altogether since the last time is 0. */
export function attributesRead(player: Player, body: Body = 1): ReturnType<typeof attributeLists> {
  const all = attributesOf(player, body);
  const before = had.get(player);
  had.set(player, { ...before, [body]: all });
  return attributeLists({ ...Object.fromEntries(Object.keys(before?.[body] ?? {}).map((id) => [id, 0])), ...all });
}
export function tellAttributes(player: Player, body: Body = 1): void {
  const power = body === 1 ? measure(player) : powerOfAll(player, body);
  player.send(Role, 8002, { roleType: body, attr: attributesRead(player, body), power: Long.from(power) });
  for (const heard of strengthened) heard(player, body);
}
dressed.push(tellAttributes);

/** Those who hear of a new level, and which it was `before`: skills that open, the world that shows it. */
export const levelled: ((player: Player, body: Body, before: number) => void)[] = [];

/** Those who hear what fights have taught. */
export const earned: ((player: Player, amount: number) => void)[] = [];

const askedOf = (level: number, body: Body): number => levels[level]?.[body === 1 ? 'upgrade' : 'heroUpgrade'] ?? Number.POSITIVE_INFINITY;
/** What so many gifts teach: each one at most that share of what the level asks by then, so that none lifts by whole levels. */
export function giftOf(player: Player, exp: number, share = 0.2, count = 1, body: Body = 1): number {
  let { level } = body === 1 ? player.role : heroOf(player);
  let { exp: kept } = body === 1 ? growth(player) : heroOf(player);
  let sum = 0;
  for (let i = 0; i < count; i++) {
    const asked = askedOf(level, body);
    const each = Math.min(exp, asked * share);
    sum += each;
    kept += each;
    if (kept < asked) continue;
    kept -= asked;
    level++;
  }
  return sum;
}

export function gainExp(player: Player, amount: number, logAction: number = From.monster, body: Body = 1, nextAddExpTime = 0): void {
  const grows = body === 1 ? growth(player) : heroOf(player);
  const grown = body === 1 ? player.role : heroOf(player);
  const need = () => askedOf(grown.level, body);
  const before = grown.level;
  if (logAction === From.monster && body === 1) for (const heard of earned) heard(player, amount);
  grows.exp += Math.max(0, Math.round(amount));
  while (levels[grown.level + 1] && grows.exp >= need()) {
    grows.exp -= need();
    grown.level++;
  }
  player.send(Role, 8003, { roleType: body, logAction, curExp: Long.from(grows.exp), nextAddExpTime });
  if (grown.level === before) return;
  player.send(Role, 8004, { roleType: body, curLevel: grown.level, curExp: Long.from(grows.exp), levelPower: powerOfAll(player, body) });
  tellAttributes(player, body);
  for (const heard of levelled) heard(player, body, before);
}
/** A fight teaches a role, and the hero who is out with it. */
export function teach(player: Player, exp: number): void {
  gainExp(player, exp);
  if (heroOf(player).out) gainExp(player, exp, From.monster, 2);
}
