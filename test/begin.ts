// Runs before every test: each begins at the same minute, with the same chance and on a new device, whatever ran before it in its thread.
import { beforeEach, vi } from 'vitest';
import { ports, remembering } from '../src/engine/ports.ts';
import { newDevice } from './client.ts';

const { NOW = '2030-05-08 10:00', DICE = '1' } = process.env;
function begin(): void {
  vi.setSystemTime(new Date(NOW));
  let state = Number(DICE);
  Math.random = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  Object.assign(ports, { storage: remembering(), session: remembering() });
  newDevice();
}
begin();
beforeEach(begin);
