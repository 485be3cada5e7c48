import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { NiepanAllPop } from './NiepanAllPop.ts';
import type { NiepanPop2 } from './NiepanPop2.ts';

test('a slot rises as far as its conditions let it, and the chosen piece stays; other kinds have their own slots', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<NiepanAllPop>(UIType.nirvana).page as NiepanPop2;
  const slots = (shown = page) => shown.lists.items.source.map(({ index = 0 }) => index);
  expect(slots().every((slot) => slot <= 10)).toBe(true);
  me.tap(page.lists.row(slots().indexOf(4)) as never);
  const [stones, power] = [gd.bag.getCount(93402), gd.player.attribute[7] ?? 0];
  me.tap(page.upBtn);
  me.wait(200);
  expect([gd.niepan.levelOf(4, 1), stones - gd.bag.getCount(93402), page.chosen?.index, page.starList.items.length]).toEqual([4, 16, 4, 4]);
  expect(gd.player.attribute[7]).toBeGreaterThan(power);

  me.tap(page.lists.row(slots().indexOf(5)) as never);
  me.tap(page.upBtn);
  me.wait(200);
  expect([gd.niepan.levelOf(5, 1), page.upBtn.enabled]).toEqual([8, false]);

  const artifacts = me.open<NiepanAllPop>(UIType.nirvana, new UIData(null, 2)).page as NiepanPop2;
  expect(slots(artifacts).every((slot) => slot >= 159 && slot <= 170)).toBe(true);
});
