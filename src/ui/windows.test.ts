import { expect, test, vi } from 'vitest';
import { Client, SAMPLES, UIData } from '../../test/client.ts';
import type { InnerTabsPage, SamplesPop } from '../../test/samples.ts';
import type { RulesPop } from '../alert/RulesPop.ts';
import type { Note } from '../data/notifications.ts';
import type { ActivityDaTing } from '../pop/calendar/ActivityDaTing.ts';
import { TextId } from '../tables/names/texts.ts';
import type { PopCommon } from './PopCommon.ts';
import type { UIBase } from './UIBase.ts';
import { UIType } from './uiTypes.ts';

const STACKED = SAMPLES + 1;
const beside = (Sample: new () => SamplesPop) =>
  class extends Sample {
    static readonly traits = { besideScene: true } as const;
  };
function start() {
  const me = new Client();
  const { uim, gd } = me.game;
  const Sample = uim.bindingrelation[SAMPLES] as new () => SamplesPop;
  uim.bindingrelation[STACKED] = Sample;
  return { me, uim, gd, Sample };
}

test('tabs: the first open one is shown, a tap changes the page, opening again keeps the window', () => {
  const { me, uim } = start();
  const window = me.open<SamplesPop>(SAMPLES);
  expect(window.txt_title.text).toBe('部件');
  const { page } = window;
  me.tap('列\n表');
  me.wait(20);
  expect([page?.destroyed, window.txt_title.text, me.texts.includes('物品1 0')]).toEqual([true, '列表', true]);
  expect(uim.show(SAMPLES, new UIData(null, 3))).toBe(window);
  expect(window.txt_title.text).toBe('龙皇装备');
  uim.show(SAMPLES, new UIData(null, 99));
  expect([window.currSelectRadioIndex, window.txt_title.text]).toEqual([0, '部件']);
});

/** Closes tabs of the sample window, or of its page with tabs. */
function closed(me: Client, key: number, ...tabs: number[]) {
  const row = { openCondition: '1', tips: '未开启' };
  Object.assign(me.game.cm, {
    conditions: { 1: { conditionType: 1, conditionParam: '999' } },
    open_level: { [key]: Object.fromEntries(tabs.map((tab) => [tab, row])) },
  });
}

test('closed tabs: the first open one is shown, a tap on a closed one tells why and changes nothing', () => {
  const { me } = start();
  closed(me, SAMPLES, 0, 3);
  const told: string[] = [];
  me.game.ncm.err = (text) => told.push(text);
  expect(me.game.uim.show(SAMPLES)).toBeNull();
  expect(told.splice(0)).toEqual(['未开启']);
  const window = me.game.uim.show(SAMPLES, null, false) as SamplesPop;
  me.wait(20);
  expect(window.currSelectRadioIndex).toBe(1);
  me.tap('龙\n皇\n装\n备');
  expect([window.currSelectRadioIndex, window.tabButton(1)?.selected, window.tabButton(3)?.selected, told]).toEqual([
    1,
    true,
    false,
    ['未开启'],
  ]);
});

test('a page with tabs of its own lists the open ones first and names the window', () => {
  const { me } = start();
  closed(me, SAMPLES * 100 + 5, 0, 2);
  const window = me.open<SamplesPop>(SAMPLES, new UIData(null, 5, 3));
  const page = window.page as InnerTabsPage;
  expect([page.tabNumbers, page.currSelectRadioIndex, window.txt_title.text]).toEqual([[1, 3, 0, 2], 3, '四']);
  me.tap('二');
  expect([page.currSelectRadioIndex, window.txt_title.text]).toEqual([1, '二']);
});

test('without a hero the switch goes back to the player', () => {
  const { me } = start();
  const window = me.open<SamplesPop>(SAMPLES);
  me.tap('英\n雄');
  expect([window.heroType, window.btnRadioGrp?.selectedValue]).toEqual([1, 1]);
  expect(me.open<SamplesPop>(SAMPLES, new UIData(null, 0, 2)).heroType).toBe(1);
});

test('a tab that opens while the window is there is bright at once', () => {
  const { me, gd } = start();
  closed(me, SAMPLES, 1);
  const window = me.open<SamplesPop>(SAMPLES);
  const alpha = () => window.tabButton(1)?.alpha;
  expect(alpha()).toBe(0.6);
  Object.assign(me.game.cm, { open_level: {} });
  gd.player.sendNotif('gatesChanged');
  expect([alpha(), window.tabButton(0)?.selected]).toEqual([1, true]);
});

test('a stacked window hides the one below it and brings it back', () => {
  const { me, uim, gd } = start();
  const below = me.open(SAMPLES);
  const heard: Note[] = [];
  gd.player.addObserver({ update: (id) => heard.push(id) });
  me.open(STACKED);
  expect(below.visible).toBe(false);
  uim.hide(STACKED);
  expect([below.visible, heard]).toEqual([true, ['windowClosed']]);
});

test('on the touch layout no window comes to lie over the dialog that has darkened it', () => {
  const { me, uim } = start();
  me.enterVeteran();
  const below = me.open(UIType.character);
  me.tap('神 器');
  me.wait(100);
  const above = uim.topmost;
  me.tap('角 色');
  expect([above === below, uim.topmost === above]).toEqual([false, true]);
});

test('a prompt hides no window, and the bag brings none back that another one hides', () => {
  const { me, uim } = start();
  me.enterVeteran();
  const [below, above] = [me.open(UIType.rankings), me.open(UIType.store)];
  const seen = () => [below.visible, above.visible];
  me.open(UIType.bag);
  uim.hide(UIType.bag);
  expect(seen()).toEqual([false, true]);
  for (const prompt of [UIType.stageAlert, UIType.warCountdown]) {
    uim.show(prompt, new UIData({}), false);
    expect(seen()).toEqual([false, true]);
    uim.hide(prompt);
  }
  uim.hide(UIType.rankings);
  uim.hide(UIType.store);
});

test('behind a question nothing is heard, and Escape closes what lies on top, one thing a press', () => {
  const { me, uim } = start();
  me.enterVeteran();
  const window = me.open<PopCommon>(UIType.rankings);
  me.open(UIType.rules, new UIData(TextId.siege));
  const press = () => me.game.mStage.key('keydown', { key: 'Escape', keyCode: 27, ctrlKey: false, shiftKey: false });
  const open = () => [UIType.rankings, UIType.rules].map((uiType) => !!uim.getUI(uiType));
  const question = me.game.alertDlgManager.showAlert('何去何从？');
  me.wait(50);
  me.tap(window.btn_close);
  expect([open(), question?.destroyed]).toEqual([[true, true], false]);
  press();
  expect([open(), question?.destroyed]).toEqual([[true, true], true]);
  const { tipsManager, cm } = me.game;
  tipsManager.showTips(0, { itemId: 3001, config: cm.item[3001] });
  press();
  expect([open(), tipsManager.shown]).toEqual([[true, true], []]);
  press();
  expect(open()).toEqual([true, false]);
  press();
  expect(open()).toEqual([false, false]);
});

test('what explains a window closes when that is touched, and what tells of ways when its tab changes', () => {
  const { me, uim } = start();
  me.enterVeteran();
  const window = me.open<SamplesPop>(SAMPLES);
  window.position.set(0, 0);
  const rules = me.open(UIType.rules, new UIData(TextId.siege));
  rules.position.set(700, 200);
  me.tap('规则说明');
  me.wait(50);
  expect(uim.getUI(UIType.rules)).toBe(rules);
  me.open(UIType.itemSources, new UIData(undefined, 3041)).position.set(700, 200);
  me.tap('列\n表');
  me.wait(50);
  expect([UIType.rules, UIType.itemSources, SAMPLES].map((uiType) => !!uim.getUI(uiType))).toEqual([false, false, true]);
});

test('what is refused hides nothing', () => {
  const { me, uim, gd } = start();
  const below = me.open(SAMPLES);
  Object.assign(gd.map, { config: { id: 62001 } });
  expect([uim.show(UIType.consignment), uim.show(330), below.visible]).toEqual([null, null, true]);
  expect(uim.show(UIType.consignment, null, false)).not.toBeNull();
});

test('on the touch layout full windows hide the main screen until the last one closes', () => {
  const { me, uim, Sample } = start();
  const shown: boolean[] = [];
  const Page = me.open<SamplesPop>(SAMPLES).page?.constructor as new () => UIBase;
  uim.hide(SAMPLES);
  uim.bindingrelation[202] = class extends Page {
    showOrHideforMB = (show: boolean) => shown.push(show);
    showOrHideMoney() {}
  };
  uim.bindingrelation[UIType.bag] = beside(Sample);
  uim.show(UIType.mainScreen);
  for (const uiType of [541, UIType.spiritPower, SAMPLES]) me.open(uiType);
  expect([uim.getUI(UIType.bag)?.visible, uim.checkHasPopUI()]).toEqual([false, true]);
  uim.hide(UIType.spiritPower);
  uim.hide(SAMPLES);
  expect([shown, uim.getUI(UIType.bag)?.visible, uim.checkHasPopUI()]).toEqual([[false, false, true], true, false]);
});

test('on the touch layout the scene is seen beside a chat that was opened from a full window, and goes when that is back', () => {
  const { me, uim } = start();
  me.enterVeteran();
  me.open(UIType.mainScreen);
  const isSeen = () => me.game.gameSceneManager.roleLayer.visible;
  me.open(UIType.social);
  const seen = [isSeen()];
  me.open(UIType.touchChat);
  seen.push(isSeen());
  uim.hide(UIType.touchChat);
  seen.push(isSeen());
  uim.hide(UIType.social);
  expect([...seen, isSeen()]).toEqual([false, true, false, true]);
});

test('a window is dragged by its panel, stays within reach and opens there again', () => {
  const { me, uim, Sample } = start();
  uim.bindingrelation[UIType.bag] = beside(Sample);
  const { x, topBg } = me.open<SamplesPop>(UIType.bag);
  me.drag(topBg, -100, -20);
  expect(uim.getUI(UIType.bag)?.x).toBe(x - 100);
  uim.hide(UIType.bag);
  expect(me.open(UIType.bag).x).toBe(x - 100);
  uim.uiPoint[541] = [5000, 5000];
  uim.hide(UIType.bag);
  expect(me.open(UIType.bag)).toMatchObject({ x: 1136 - 80, y: 640 - 80 });
});

test('a window that closes before its first drawing leaves nothing behind', () => {
  const { me, uim } = start();
  const before = me.game.clock.pending;
  uim.show(UIType.rules, new UIData(TextId.siege));
  uim.hide(UIType.rules);
  me.wait(100);
  expect(me.game.clock.pending).toBe(before);
  me.open<RulesPop>(UIType.rules, new UIData(0, '甲方 < 乙方'));
  expect(me.texts).toContain('甲方 < 乙方');
  me.game.mStage.key('keydown', { key: 'Escape', keyCode: 27, ctrlKey: false, shiftKey: false });
  expect(uim.getUI(UIType.rules)).toBeUndefined();
});

test('a window that cannot be drawn closes and says so, and one that fails to end is gone all the same', () => {
  const { me, uim } = start();
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  const told: string[] = [];
  me.game.ncm.err = (text) => told.push(text);
  uim.show(UIType.tradeInvitation);
  me.wait(50);
  expect([uim.getUI(UIType.tradeInvitation), told]).toEqual([undefined, ['该面板暂时无法打开']]);
  const window = me.open<SamplesPop>(SAMPLES);
  window.preDis = () => {
    throw new Error('no end');
  };
  uim.hide(SAMPLES);
  expect([window.parent, uim.getUI(SAMPLES)]).toEqual([null, undefined]);
  expect(logged).toHaveBeenCalled();
  logged.mockRestore();
});

test('on the desktop, the key of a window that another one hides brings it to the front', () => {
  const { uim } = start();
  const first = uim.show(UIType.rankings) as UIBase;
  uim.show(UIType.social);
  expect(first.visible).toBe(false);
  expect(uim.showOrHide(UIType.rankings)).toBe(first);
  expect(first.visible).toBe(true);
  expect(uim.showOrHide(UIType.rankings)).toBeNull();
});

test('a change of map closes only what leads to maps', () => {
  const { me, uim } = start();
  me.enterVeteran();
  for (const uiType of [UIType.store, UIType.bosses]) uim.show(uiType);
  uim.hideArpgEnterUI();
  expect([UIType.store, UIType.bosses].map((uiType) => !!uim.getUI(uiType))).toEqual([true, false]);
});

test('after a lost connection the player reads on where she was', () => {
  const { me, uim } = start();
  me.enterVeteran();
  me.wait(300);
  const window = me.open<PopCommon>(UIType.bosses, new UIData(undefined, 9));
  const { occupation } = window.page as ActivityDaTing;
  const day = (occupation.selectedValue % 7) + 1;
  occupation.select(day);
  me.game.zorlGame.connection.doReConnect();
  me.wait(1000);
  expect([uim.getUI(UIType.bosses) === window, occupation.selectedValue]).toEqual([true, day]);
});

test('whoever enters a battle sees the battle, and its buttons fold', () => {
  const { me, uim, gd } = start();
  me.enterVeteran();
  me.open(UIType.mainScreen);
  me.open(UIType.store);
  me.open(UIType.guild);
  me.game.net.DuplicateModel.ins().enter(37001);
  me.wait(500);
  expect([uim.getUI(UIType.store), uim.getUI(UIType.guild), gd.boss.actBtnState]).toEqual([undefined, undefined, false]);
});

test('an edition without purchases has no way to pay, and shops for the game’s own money stay', () => {
  const { me, uim } = start();
  me.enterVeteran();
  me.gameVars.banshu = true;
  const told: string[] = [];
  me.game.ncm.err = (text) => told.push(text);
  expect([UIType.recharge, UIType.firstPurchase, UIType.rechargeRewards].map((uiType) => uim.show(uiType))).toEqual([null, null, null]);
  expect(told).toEqual(['暂未开放', '暂未开放', '暂未开放']);
  const store = me.open<PopCommon>(UIType.store);
  expect(store.tabNumbers).toEqual([0, 2, 3]);
  expect(me.texts.filter((text) => /充\s*值/.test(text))).toEqual([]);
  me.open(UIType.activities, new UIData(undefined, 1));
  expect(me.texts.filter((text) => /充值|累充/.test(text))).toEqual([]);
});
