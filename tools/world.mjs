// The local world is kept in one file, and one server at a time writes it.
import { mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

export const SAVE = '.save/world.json';
const LOCK = `${SAVE}.lock`;

const lives = (pid) => {
  try {
    process.kill(pid, 0);
    return true;
  } catch ({ code }) {
    return code === 'EPERM';
  }
};
const holder = () => JSON.parse(readFileSync(LOCK, 'utf8'));
/** Milliseconds: whoever hasn't got an address by then has given up. */
const STARTING = 120_000;
/**
 * Ends here when the world is played elsewhere, or is about to be. A lock whose process is gone, or whose number is another program's now,
 * was left behind.
 */
export async function needsWorld() {
  try {
    const { pid, url } = holder();
    if (pid === process.pid || !lives(pid)) return;
    if (url) await fetch(url, { signal: AbortSignal.timeout(3000) });
    else if (Date.now() - statSync(LOCK).mtimeMs > STARTING) return;
    console.error(url ? `the game runs already: play at ${url}` : 'the game is being started already');
  } catch {
    return;
  }
  process.exit(1);
}
/** Without an address as long as nothing answers there. Of two who start at once the later one holds it: ask again before the world is opened. */
export function takeWorld(url) {
  mkdirSync(dirname(LOCK), { recursive: true });
  writeFileSync(LOCK, JSON.stringify({ pid: process.pid, url }));
  if (!url) process.once('exit', leaveWorld);
}
function leaveWorld() {
  try {
    if (holder().pid === process.pid) rmSync(LOCK);
  } catch {
    // It has gone with its folder.
  }
}
