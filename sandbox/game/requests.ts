// What all features bring together: the answer to each request, and what a role is sent when it enters.
import { guard } from '../../src/engine/clock.ts';
import { requestId } from '../../src/net/module.ts';
import { Answers, Daily, Entering, STAGES } from './answers.ts';
import type { Player } from './Player.ts';

/** By message id. */
export const answerTo = new Map<number, Answers['table'][string]>();

const files = import.meta.glob<object>(['../answers/*.ts', '!../answers/*.test.ts'], { eager: true });
const brought = Object.entries(files).flatMap(([path, file]) => Object.values(file).map((it) => ({ path, it: it as unknown })));

for (const { path, it } of brought) {
  if (!(it instanceof Answers)) continue;
  for (const [name, answer] of Object.entries(it.table)) {
    const id = requestId(it.module, name);
    if (answerTo.has(id)) throw new Error(`${it.module.name}.${name} is answered twice, the second time by ${path}`);
    answerTo.set(id, answer);
  }
}

const entries = brought.map(({ it }) => it).filter((it) => it instanceof Entering);
entries.sort((a, b) => STAGES.indexOf(a.stage) - STAGES.indexOf(b.stage));
/** Sends a role its data, stage after stage. */
export function sendAll(player: Player): void {
  for (const entry of entries) guard(() => entry.run(player));
}

const days = brought.map(({ it }) => it).filter((it) => it instanceof Daily);
/** Sends a role what the new day has changed. */
export function sendDay(player: Player): void {
  for (const day of days) guard(() => day.run(player));
}
