import { afterEach, expect, test } from 'vitest';
import { type Shared, share } from './sheetPages.ts';

const held: Shared[] = [];
const take = (width: number, height = width) => {
  const texture = share(width, height);
  if (texture) held.push(texture);
  return texture;
};
afterEach(() => {
  for (const texture of held.splice(0)) if (!texture.destroyed) texture.destroy();
});

test('pictures of all sizes lie on few pages, none over another, and what is given back is taken again', () => {
  let seed = 1;
  const any = () => {
    seed = (seed * 16807) % 2147483647;
    return 30 + (seed % 500);
  };
  for (let i = 0; i < 2000; i++) {
    take(any(), any());
    if (i % 3) held.splice(seed % held.length, 1)[0]?.destroy();
  }
  const pages = new Set(held.map(({ source }) => source));
  const crossing = held.filter(({ source, frame: a }, i) =>
    held.slice(i + 1).some(({ source: other, frame: b }) => {
      const [across, down] = [a.x <= b.right && b.x <= a.right, a.y <= b.bottom && b.y <= a.bottom];
      return source === other && across && down;
    }),
  );
  const outside = held.filter(({ frame }) => frame.x < 1 || frame.y < 1 || frame.right > 2047 || frame.bottom > 2047);
  expect([pages.size, crossing, outside]).toEqual([4, [], []]);
  const used = held.reduce((sum, { width, height }) => sum + width * height, 0);
  expect(used / (4 * 2048 * 2048)).toBeGreaterThan(0.6);
});

test('large ones and whatever finds no room get none; an empty page is let go', () => {
  expect(take(1100, 10)).toBeUndefined();
  while (take(1000));
  expect(held).toHaveLength(16);
  const [first] = held as [Shared];
  const { source } = first;
  for (const texture of held) if (texture.source === source) texture.destroy();
  expect(source.destroyed).toBe(true);
  expect(take(1000)?.source).not.toBe(source);
});
