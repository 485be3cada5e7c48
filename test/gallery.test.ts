import { expect, test } from 'vitest';
import { Client, drawFeature, FEATURES } from './client.ts';

// The pictures lie in .cache/gallery, one a feature.
test.each(Object.keys(FEATURES))(
  'every window of %s opens, is drawn and leaves nothing behind',
  async (feature) => {
    expect(await drawFeature(new Client(), feature)).toEqual([]);
  },
  60_000,
);
