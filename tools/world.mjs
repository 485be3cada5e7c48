// The local world is kept in one file, and one server at a time writes it: whoever listens at the world's own port. A program that was
// only stopped keeps its port; of one that has ended, however it came to that, the system takes it back.
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { createServer } from 'node:http';

export const SAVE = '.save/world.json';
/** By the number that the disk gives to this folder: it stays when the folder is moved, or the save thrown away beside a running server. */
const PORT = 11_000 + Number(statSync('.', { bigint: true }).ino % 20_000n);

/** Ends here when the world is played elsewhere, or is about to be. What comes back takes the address at which others may play. */
export async function takeWorld() {
  let says = 'the game is being started already';
  const keeper = createServer((_, answer) => answer.end(says)).listen(PORT, '127.0.0.1');
  try {
    await once(keeper, 'listening');
  } catch {
    const asked = fetch(`http://127.0.0.1:${PORT}`, { signal: AbortSignal.timeout(3000) });
    const said = await asked.then((answer) => answer.text()).catch(() => '');
    const silent = `the game runs already, but keeps silent: "fg" wakes it if it was stopped; else end the program at port ${PORT}`;
    console.error(said.startsWith('the game ') ? said : silent);
    process.exit(1);
  }
  keeper.unref();
  return (url) => {
    says = `the game runs already: play at ${url}`;
  };
}
