// One world, one server: who may open the save, however a second start meets the first.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { afterEach, beforeEach, expect, test } from 'vitest';

const tools = pathToFileURL(resolve('tools/world.mjs')).href;
let cwd: string;
const programs: ChildProcess[] = [];
beforeEach(() => {
  cwd = mkdtempSync(join(tmpdir(), 'world-'));
});
afterEach(() => {
  for (const one of programs.splice(0)) one.kill('SIGKILL');
  rmSync(cwd, { recursive: true });
});

/** A program that starts in that folder, and what it says first. */
async function start(then = '') {
  const script = `import { takeWorld } from '${tools}'; const tellOthers = await takeWorld(); ${then}; console.log('free');`;
  const program = spawn(process.execPath, ['--input-type=module', '-e', script], { cwd });
  programs.push(program);
  const said = await Promise.race([program.stdout, program.stderr].map((from) => once(from, 'data')));
  return { program, said: String(said).trim() };
}
const STAYS = 'setInterval(() => {}, 1000)';

test('while one server starts, runs or was stopped no other opens its world; one that was killed holds nobody up', async () => {
  const both = await Promise.all([start(STAYS), start(STAYS)]);
  expect(both.map(({ said }) => said).sort()).toEqual(['free', 'the game is being started already']);
  const first = both.find(({ said }) => said === 'free')?.program;
  first?.kill('SIGSTOP');
  expect((await start()).said).toContain('the game runs already, but keeps silent');
  first?.kill('SIGKILL');
  if (first) await once(first, 'exit');

  const next = await start(`tellOthers('http://127.0.0.1:8080/'); ${STAYS}`);
  expect([next.said, (await start()).said]).toEqual(['free', 'the game runs already: play at http://127.0.0.1:8080/']);
  next.program.kill();
  await once(next.program, 'exit');
  expect((await start()).said).toBe('free');
});
