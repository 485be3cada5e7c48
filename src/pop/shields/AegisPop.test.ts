import { expect, test, vi } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { AegisPop } from './AegisPop.ts';
import type { RefineEquip } from './RefineEquip.ts';
import type { RefineEquipUp } from './RefineEquipUp.ts';

const [BLANK, OIL, SHIELD, BRACER] = [93408, 93410, 2852101, 2000302];

test('a shield needs its blank; what is added raises the chance, up to eight things and to its ceiling', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const page = me.open<AegisPop>(UIType.shields).page as RefineEquip;
  me.tap(page.btn_syn);
  expect(me.texts).toContain('请选择消耗的物品');
  const picker = () => uim.getUI(UIType.shieldPicker) as RefineEquipUp;
  me.tap(page.item_yuan);
  me.wait(50);
  me.tap(picker().offered.row(0) as never);
  me.tap(picker().btn_sure);

  const look = () => {
    me.tap(page.up_list.row(0) as never);
    me.wait(50);
  };
  look();
  me.tap(picker().offered.row(0) as never);
  const chances = [page.txt_chance.text];
  uim.hide(UIType.shieldPicker);
  expect([...chances, page.txt_chance.text]).toEqual(['合成成功率：75%', '合成成功率：60%']);

  look();
  const oils = picker().offered.items.source.flatMap((cell, at) => (cell?.itemId === OIL ? [at] : []));
  for (const at of oils.slice(0, 6)) me.tap(picker().offered.row(at) as never);
  me.wait(300);
  expect(me.texts).toContain('合成成功率达到上限');
  expect(me.texts).toContain('合成成功率：95%');
  me.tap(picker().btn_sure);

  const before = [gd.bag.getCount(BLANK), gd.bag.getCount(OIL)] as const;
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.94);
  me.tap(page.btn_syn);
  me.wait(200);
  luck.mockRestore();
  expect([gd.bag.getCount(SHIELD), before[0] - gd.bag.getCount(BLANK), before[1] - gd.bag.getCount(OIL), page.txt_count.text]).toEqual([
    1,
    1,
    5,
    '已成功合成 1次',
  ]);
});

test('the best shield can be made of a bracer, but not of an insured one', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd, net, uim } = me.game;
  const page = me.open<AegisPop>(UIType.shields).page as RefineEquip;
  me.tap(page.page_list.row(2) as never);
  me.tap(page.item_yuan);
  me.wait(50);
  const picker = uim.getUI(UIType.shieldPicker) as RefineEquipUp;
  const bracer = picker.offered.items.source.find((one) => one?.itemId === BRACER);
  net.InsureequipModel.ins().insure(1, bracer?.lid as never);
  me.wait(100);
  me.tap(picker.offered.row(picker.offered.items.source.indexOf(bracer)) as never);
  me.wait(300);
  expect(me.texts).toContain('已投保的装备无法用于此合成，请先解保');
  expect([gd.bag.getCount(BRACER), picker.offered.items.source.some((one) => one?.selected)]).toEqual([2, false]);
});
