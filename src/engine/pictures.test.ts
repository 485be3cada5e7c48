import { afterEach, expect, test, vi } from 'vitest';
import { bind } from '../globals.ts';
import { Clock } from './clock.ts';
import { pageSource } from './pictures.ts';

afterEach(() => void vi.unstubAllGlobals());
const settle = () => new Promise((done) => setTimeout(done));

test('a request is given up after 15 seconds in which nothing at all has come, however long it waits for its turn', async () => {
  const clock = new Clock();
  bind({ clock });
  const source = pageSource({ canvas: { addEventListener() {} } } as never);
  const { readable, writable } = new TransformStream();
  const slow = writable.getWriter();
  vi.stubGlobal('fetch', async (address: string, { signal }: RequestInit) => {
    const silent = new Promise<never>((_, refuse) => signal?.addEventListener('abort', () => refuse(signal.reason)));
    if (address === 'silent') return silent;
    return new Response(readable);
  });
  const told: string[] = [];
  const ask = (name: string) =>
    Promise.resolve(source.bytes(name, 'bytes')).then(
      (bytes) => told.push(`${name}: ${bytes.length}`),
      (error) => told.push(`${name}: ${error.message}`),
    );
  void ask('silent');
  void ask('slow');
  for (let i = 0; i < 4; i++) {
    await settle();
    clock.step(10_000);
    void slow.write(new Uint8Array(5));
  }
  expect(told).toEqual([]);
  void slow.close();
  await settle();
  clock.step(14_000);
  await settle();
  expect(told).toEqual(['slow: 20']);
  clock.step(2000);
  await settle();
  expect([told[1], clock.pending]).toEqual(['silent: no answer', 0]);
});
