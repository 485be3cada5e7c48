// The local world is kept in one file, and one server at a time writes it.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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
/** Ends here when the world is played elsewhere. A lock whose process is gone, or whose number is another program's now, was left behind. */
export async function needsWorld() {
  try {
    const { pid, url } = JSON.parse(readFileSync(LOCK, 'utf8'));
    if (!lives(pid)) return;
    await fetch(url, { signal: AbortSignal.timeout(3000) });
    console.error(`the game runs already: play at ${url}`);
  } catch {
    return;
  }
  process.exit(1);
}
export function takeWorld(url) {
  mkdirSync(dirname(LOCK), { recursive: true });
  writeFileSync(LOCK, JSON.stringify({ pid: process.pid, url }));
  process.once('exit', () => rmSync(LOCK, { force: true }));
}
