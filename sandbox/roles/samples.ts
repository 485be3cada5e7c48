// An account that has come far: two roles of level 80 with a hero each, to see what a new one has not yet.
import { Long } from '../../src/net/Long.ts';
import type { Role, Saved } from '../game/save.ts';

export const VETERAN = 'veteran';
const DAY = 86_400_000;
/** So long ago they were here last. */
const AWAY = DAY / 4;
const ROLES = [
  [1, '风无痕', 1, 1],
  [2, '白芷', 2, 2],
] as const;
export const isSample = (role: Role): boolean => ROLES.some(([id]) => role.id.equals(Long.from(id)));

export function sampleAccounts(now: number): Saved['accounts'][number][] {
  const roles = ROLES.map(([id, name, career, sex]): Role => {
    return { id: Long.from(id), name, career, sex, level: 80, created: now - 20 * DAY, left: now - AWAY, parts: {} };
  });
  return [{ name: VETERAN, token: '', roles }];
}
