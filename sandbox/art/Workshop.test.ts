import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { Workshop } from './Workshop.ts';

test('whoever asks for hundreds of pictures at once holds nobody else up; a name that can’t be drawn fails alone', async () => {
  const script = join(mkdtempSync(join(tmpdir(), 'shop-')), 'draws.mjs');
  writeFileSync(
    script,
    `process.on('message', (name) => name === 'bad' ? process.exit(1) : setTimeout(() => process.send({ files: { type: name, body: Buffer.from(name) } }), 5));`,
  );
  const shop = new Workshop(script);
  const drawn: string[] = [];
  const ask = (name: string, from?: string) => shop.draw(name, from).then(({ body }) => drawn.push(String(body)));
  const prepared = ask('prepared');
  const many = Array.from({ length: 200 }, (_, i) => ask(`a${i}`, 'a'));
  await expect(ask('bad', 'c')).rejects.toThrow('has ended');
  const before = drawn.length;
  await ask('b', 'b');
  expect(drawn.length - before).toBeLessThan(40);
  await Promise.all([...many, prepared]);
  expect(drawn).toHaveLength(202);
});
