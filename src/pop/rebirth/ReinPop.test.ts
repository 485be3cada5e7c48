import { afterEach, expect, test, vi } from 'vitest';
import { growth } from '../../../sandbox/roles/growth.ts';
import { rise, tellRebirth } from '../../../sandbox/roles/rebirth.ts';
import { advance } from '../../../sandbox/roles/tasks.ts';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { MaterialBatch } from './ReinLianZhiAlert.ts';
import type { ReinPop } from './ReinPop.ts';
import type { ReinTask } from './ReinTask.ts';

afterEach(() => vi.restoreAllMocks());
const MATERIAL = 91602;
/** The daily task's kind. */
const PATROL = 101;

test('ten stars are lit for their price, and the next step of the trial follows', () => {
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const window = me.open<ReinPop>(UIType.rebirth);
  me.wait(200);
  expect(me.texts).toEqual(expect.arrayContaining(['2转2星', '转生条件：等级需达到80级']));
  me.tap('前往试炼');
  me.wait(100);
  const page = window.page as ReinTask;
  me.tap(page.btn_dt);
  const light = () => {
    me.tap(page.btn3);
    me.wait(200);
  };
  light();
  expect([pointOf(me, gd.player.reinId), gd.bag.getCount(MATERIAL)]).toEqual([3, 87]);

  for (let lit = 3; lit < 8; lit++) light();
  random.mockReturnValue(0.99);
  const before = gd.bag.getCount(MATERIAL);
  light();
  expect([pointOf(me, gd.player.reinId), gd.bag.getCount(MATERIAL) < before]).toEqual([8, true]);
  random.mockReturnValue(0);
  light();
  light();
  expect(page.upGroup.visible).toBe(false);
  me.tap('完成试炼');
  me.wait(200);
  expect(me.texts).toEqual(expect.arrayContaining(['斩断旧尘', '前往完成']));
  expect(me.texts.some((text) => text.includes('(0/20)'))).toBe(true);
});
test('the step that one looks at stays while other tasks go on', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const page = me.open<ReinPop>(UIType.rebirth, new UIData(undefined, 1)).page as ReinTask;
  me.tap(page.btn1);
  advance(player, PATROL);
  me.wait(100);
  expect([page.steps.selectedValue, page.taskGroup.visible]).toEqual([1, true]);
});
test('it opens for the hero when only she has something to do, but not where the player is meant', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  for (const [asked, shown] of [
    [0, 2],
    [1, 1],
  ]) {
    Object.assign(me.game.gd.angler, { role_rein_levelup: 0, hero_rein_levelup: 1 });
    const window = me.open<ReinPop>(UIType.rebirth, new UIData(undefined, 1, asked));
    expect(window.heroRadioIndex).toBe(shown);
    me.game.uim.hide(UIType.rebirth);
  }
});
const pointOf = (me: Client, reinId: number) => me.game.cm.rein[reinId]?.pointLevel;

test('a rebirth shows its light over the scene, and then in the window what one is now, unless one has turned to something else', () => {
  const turns: [turn: (me: Client) => unknown, comes: boolean][] = [
    [() => {}, true],
    [(me) => me.open(UIType.bag), false],
    [(me) => me.game.alertDlgManager.showAlert('是否组队？'), false],
    [(me) => me.pointer('pointerdown', 700, 200), false],
  ];
  for (const [turn, comes] of turns) {
    const me = new Client();
    const player = me.enter();
    me.open(UIType.mainScreen);
    growth(player).rein = 11;
    tellRebirth(player, 1);
    me.open(UIType.rebirth);
    rise(player, 1);
    me.wait(200);
    expect(me.game.uim.getUI(UIType.rebirth)).toBeUndefined();
    me.find('转生成功：一转');
    turn(me);
    me.wait(2000);
    expect(me.texts.some((text) => text.includes('行走江湖，人称「1转」'))).toBe(comes);
  }
});

test('essence is won from materials and spent on others', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  me.open(UIType.rebirthMaterials);
  const batch = (button: string, count: number) => {
    me.tap(button);
    me.wait(100);
    const dialog = me.game.uim.getUI(UIType.batchRebirthMaterials) as MaterialBatch;
    dialog.count.value = count;
    me.tap(dialog.btn_sure);
    me.wait(200);
  };
  batch('分解 +15', 20);
  expect(me.texts).toEqual(expect.arrayContaining(['修为：620', '拥有：70']));
  batch('炼制 -90', 3);
  expect(me.texts).toEqual(expect.arrayContaining(['修为：350', '拥有：15']));
});

test('without a rebirth tab and a trial the trial page stays, its steps not begun', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { cm, gd } = me.game;
  const LEVEL_150 = '10150';
  Object.assign(cm.open_level, { [UIType.rebirth]: { 0: { ...cm.open_level[UIType.rebirth]?.[0], showCondition: LEVEL_150 } } });
  gd.task.dailyTaskDic = {};
  const window = me.open<ReinPop>(UIType.rebirth);
  expect([window.currSelectRadioIndex, me.texts.filter((text) => text === '未开启').length]).toEqual([1, 3]);
});
