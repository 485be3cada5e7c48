import { afterAll, expect, test } from 'vitest';
import { byLot, Client, drawFeature, FEATURES } from './client.ts';

// The pictures lie in .cache/gallery, one a feature.
test.each(Object.keys(FEATURES))(
  'every window of %s opens, is drawn and leaves nothing behind',
  async (feature) => {
    expect(await drawFeature(new Client(), feature)).toEqual([]);
  },
  60_000,
);
afterAll(() => {
  if (byLot.size) console.log(`No word in these names says what to draw, so their signs say nothing: ${[...byLot].sort().join(', ')}`);
});
