import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { Long } from '../../net/Long.ts';

test.each([
  ['soul-refined', 11, 20, 20],
  ['伏羲', 21, 24, 24],
  ['主宰', 25, 28, 28],
  ['trigrams', 145, 152, 152],
])('%s pieces: the veteran wears all but one, and the last one completes the set', (_name, from, to, last) => {
  const me = new Client();
  me.enterVeteran();
  me.wait(500);
  const { gd, cm } = me.game;
  const worn = () => Array.from({ length: to - from + 1 }, (_, i) => from + i).filter((slot) => gd.player.equipInfo[slot]?.itemId);
  expect(worn()).toHaveLength(to - from);
  const piece = gd.bag.equipList.find(({ itemId }) => cm.item[itemId]?.[23] === last);
  const before = gd.player.attribute[1] ?? 0;
  gd.bag.wearEquip(cm.item[piece?.itemId ?? 0], piece?.lid as Long, piece ?? { itemId: 0 });
  me.wait(500);
  expect(worn()).toHaveLength(to - from + 1);
  expect(gd.player.attribute[1]).toBeGreaterThan(before);
});
