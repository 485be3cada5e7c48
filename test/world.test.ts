// One world, one server: who may open the save, and whose lock was only left behind.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { afterEach, beforeEach, expect, test } from 'vitest';

const tools = pathToFileURL(resolve('tools/world.mjs')).href;
let cwd: string;
beforeEach(() => {
  cwd = mkdtempSync(join(tmpdir(), 'world-'));
});
afterEach(() => rmSync(cwd, { recursive: true }));

/** A program that starts in that folder, and what it says first. */
async function start(then = '') {
  const script = `import { needsWorld, takeWorld } from '${tools}'; await needsWorld(); takeWorld(); ${then}; console.log('free');`;
  const program = spawn(process.execPath, ['--input-type=module', '-e', script], { cwd });
  const said = await Promise.race([program.stdout, program.stderr].map((from) => once(from, 'data')));
  return { program, said: String(said).trim() };
}
const STAYS = 'setInterval(() => {}, 1000)';

test('while one server starts or runs no other opens its world; a lock that was left behind counts for nothing', async () => {
  const first = await start(STAYS);
  expect([first.said, (await start()).said]).toEqual(['free', 'the game is being started already']);
  first.program.kill('SIGKILL');
  await once(first.program, 'exit');
  expect((await start()).said).toBe('free');

  const lock = join(cwd, '.save/world.json.lock');
  const page = createServer((_, answer) => answer.end()).listen(0, '127.0.0.1');
  await once(page, 'listening');
  const url = `http://127.0.0.1:${(page.address() as AddressInfo).port}/`;
  const text = JSON.stringify({ pid: process.pid, url });
  writeFileSync(lock, text);
  expect([(await start()).said, readFileSync(lock, 'utf8')]).toEqual([`the game runs already: play at ${url}`, text]);
  page.closeAllConnections();
  page.close();
  // The number is another program's now.
  expect((await start()).said).toBe('free');
});
