// Whoever leaves her role to choose another finds her roles as soon as the page has loaded anew.
import { ports } from '../engine/ports.ts';
import { gameVars } from './gameVars.ts';
import { reload } from './page.ts';

const KEY = 'Roles';
type Left = { username: string; token: string; serverid: number };

export function reloadToRoles(): void {
  const { username, token, serverid } = gameVars;
  ports.session.setItem(KEY, JSON.stringify({ username, token, serverid } satisfies Left));
  reload();
}
/** Whom and what server she has left; told once. */
export function takeLeftRole(): Left | null {
  const kept = ports.session.getItem(KEY);
  ports.session.removeItem(KEY);
  return kept ? (JSON.parse(kept) as Left) : null;
}
