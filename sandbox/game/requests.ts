// Every request that a client may send, with what the server does on it.
import type { AnyField } from '../../src/net/fields.ts';
import { type Module, requestId } from '../../src/net/module.ts';
import { modules } from '../../src/net/net.ts';
import { Answers, Entering, STAGES } from './answers.ts';
import type { Player } from './Player.ts';

export type Request = {
  readonly module: Module;
  readonly name: string;
  readonly fields: readonly AnyField[];
  answer?: Answers['table'][string];
};
export const requests = new Map<number, Request>();
for (const module of modules as readonly Module[]) {
  for (const [name, fields] of Object.entries<readonly AnyField[]>(module.requests)) {
    requests.set(requestId(module, name), { module, name, fields });
  }
}

const files = import.meta.glob<object>(['../answers/*.ts', '!../answers/*.test.ts'], { eager: true });
const brought = Object.entries(files).flatMap(([path, file]) => Object.values(file).map((it) => ({ path, it: it as unknown })));

for (const { path, it } of brought) {
  if (!(it instanceof Answers)) continue;
  for (const [name, answer] of Object.entries(it.table)) {
    const request = requests.get(requestId(it.module, name)) as Request;
    if (request.answer) throw new Error(`${it.module.name}.${name} is answered twice, the second time by ${path}`);
    request.answer = answer;
  }
}

const entries = brought.map(({ it }) => it).filter((it) => it instanceof Entering);
entries.sort((a, b) => STAGES.indexOf(a.stage) - STAGES.indexOf(b.stage));
/** Sends a role its data, stage after stage. */
export function sendAll(player: Player): void {
  for (const entry of entries) entry.run(player);
}
