import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { RolePop_shenxuan } from './RolePop_shenxuan.ts';
import type { SpiritEquip, SpiritEquipPop } from './SpiritEquip.ts';
import type { shenxuan_soul } from './shenxuan_soul.ts';
import type { shenxuanAlert } from './shenxuanAlert.ts';

function beasts(tab: number) {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const window = me.open<SpiritEquip>(UIType.beastEquipment, new UIData(undefined, 0, tab));
  // A window, its page and that one's page open one after the other.
  me.wait(50);
  const page = () => (window.page as SpiritEquipPop).page;
  return { me, player, window, page, levels: () => me.texts.filter((text) => /^\+\d+$/.test(text)) };
}

test('a slot keeps its level without a piece, and rises for the role that is shown', () => {
  const { me, page, levels } = beasts(4);
  const { gd, uim } = me.game;
  const own = page() as RolePop_shenxuan;
  expect([own.btnlist.items.length, levels()]).toEqual([3, ['+4', '+3', '+3', '+1']]);
  gd.player.put('godXuan', 171);
  gd.shenxuan.sendNotif('beastStrengthened');
  expect(levels()).toEqual(['+4', '+3', '+3', '+1']);

  me.tap(own.btn_qh);
  me.wait(50);
  const alert = uim.getUI(UIType.beastStrengthening) as shenxuanAlert;
  me.tap(alert.extremelist.row(0) as never);
  me.tap(alert.upBtn);
  me.wait(100);
  expect([gd.shenxuan.levelOf(1, 141, 1), alert.extremelist.selectedIndex, alert.lists.selectedIndex]).toEqual([3, 0, -1]);
  me.tap(alert.btn_close);
  me.tap('英');
  me.wait(50);
  expect(levels()).toEqual(['+1']);
});

test('what the next beast wants is hunted; then its trials are done and its equipment may be worn', () => {
  const { me, page } = beasts(4);
  const { gd } = me.game;
  const own = page() as RolePop_shenxuan;
  me.tap('玄武');
  expect([own.btn_go.visible, own.txt_goal1.text, gd.equiptask.checkEquipClear(191)]).toEqual([true, '击败营地骷髅(4/10)', false]);
  me.tap('朱雀');
  expect([own.btn_go.visible, own.txt_goal1.text, gd.equiptask.checkEquipClear(190)]).toEqual([false, '', true]);

  const piece = gd.bag.equipList.find(({ itemId }) => itemId === 2820176);
  const wear = (slot: number) => {
    if (piece) gd.player.wearEquip(1, gd.player.uid, slot, piece.lid);
    me.wait(100);
    return gd.player.equipInfo[slot]?.itemId;
  };
  me.tap('青龙');
  expect([wear(176), own.equipItems.items.source.filter((cell) => cell?.itemId).length]).toEqual([2820176, 8]);
});

test('souls of player and hero rise apart, the chosen one stays chosen', () => {
  const { me, page } = beasts(5);
  const { gd } = me.game;
  const souls = page() as shenxuan_soul;
  me.tap('玄武魂元+0');
  expect(souls.nextData.text).toMatch(/\d/);
  me.tap(souls.btn_up);
  me.wait(100);
  expect([me.texts.includes('玄武魂元+1'), souls.hzList.selectedIndex]).toEqual([true, 2]);
  me.tap('英');
  me.wait(50);
  me.tap(souls.btn_up);
  me.wait(100);
  expect([1, 2].map((role) => gd.shenxuan.getShenxuanZfInfo(role, 1).level)).toEqual([6, 2]);
});

test.each([
  [0, '青龙领域', [251]],
  [6, '四圣绝境', [251, 252, 253, 254]],
])('page %s leads into %s, where those wait who are on it, and one can leave', (tab, name, guardians) => {
  const { me, player } = beasts(tab);
  const { gd, uim } = me.game;
  me.open(UIType.mainScreen);
  me.tap('立即前往');
  me.wait(500);
  const waiting = player.game.world.person(player).scene.monsters.map(({ beast }) => beast.look.id);
  expect([gd.map.config?.name, waiting, uim.getUI(UIType.beastEquipment)]).toEqual([name, guardians, undefined]);
  me.tap('退 出');
  me.wait(500);
  expect(gd.map.curMapId).toBe(2);
});
