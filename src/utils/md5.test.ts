import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { md5 } from './md5.ts';

test('digests of any length', () => {
  for (const text of ['', 'a', 'abc', '侠客行', ...[54, 55, 56, 57, 63, 64, 65, 200].map((n) => 'x'.repeat(n))])
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
});
