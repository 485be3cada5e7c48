// The main screen for mouse and keyboard.
import { expect, test, vi } from 'vitest';
import { Bag } from '../../../sandbox/bag/Bag.ts';
import type { Player } from '../../../sandbox/game/Player.ts';
import { post } from '../../../sandbox/mail/letters.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { Button } from '../../kit/button.ts';
import type { ChatMaxCtrl } from '../../pop/chat/ChatMaxCtrl.ts';
import type { ChatPagePanel } from '../../pop/chat/ChatPagePanel.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { HomeUiDownCtrl } from './HomeUiDownCtrl.ts';
import type { MainUICtrl } from './MainUICtrl.ts';

function start(enter = (me: Client) => me.enterVeteran()) {
  const me = new Client();
  me.capability.mobileUI = false;
  enter(me);
  me.open(UIType.mainScreen);
  me.wait(500);
  const { uim, gd, mStage } = me.game;
  const press = (key: string, more = {}) => {
    mStage.key('keydown', { key, keyCode: 0, ctrlKey: false, shiftKey: false, ...more });
    me.wait(200);
  };
  return { me, uim, gd, press, bar: uim.getUI<HomeUiDownCtrl>(UIType.desktopBar) as HomeUiDownCtrl };
}

test('letters open windows, numbers cast, and Escape closes what was opened last', () => {
  const { me, uim, gd, press } = start();
  const open = () => [547, 518].map((uiType) => !!uim.getUI(uiType));
  press('m');
  press('i');
  press('m', { ctrlKey: true });
  expect(open()).toEqual([true, true]);
  press('Escape');
  expect(open()).toEqual([true, false]);
  press('Escape');
  press('z');
  expect(gd.arpgInst.autoFightType).toBe(1);
  press('z');
  const used = vi.spyOn(gd.player, 'usehandyKey');
  press('5');
  press('w');
  expect(used.mock.calls).toEqual([[4], [9]]);
  press('x', { altKey: true });
  expect(me.texts).toContain('确认离开游戏，重新选择角色吗？');
  press('i');
  press('5');
  expect([uim.getUI(UIType.compound), used.mock.calls.length]).toEqual([undefined, 2]);
  me.page.apiReloadGame2 = vi.fn();
  me.tap('确 定');
  me.wait(200);
  expect(me.page.apiReloadGame2, 'no lost connection is asked about').toHaveBeenCalledOnce();
});

test('Enter begins a line of chat and sends it, and the keys belong to the game again', () => {
  const { me, uim, press, gd } = start();
  const { txt_input } = uim.getUI<ChatMaxCtrl>(UIType.chat) as ChatMaxCtrl;
  press('Enter');
  expect(txt_input.focused).toBe(true);
  txt_input.type('大家好');
  press('Enter');
  expect([txt_input.focused, txt_input.text, gd.chat.sendMsgHistory]).toEqual([false, '', ['大家好']]);
  me.game.alertDlgManager.showAlert('何去何从？');
  press('Enter');
  expect(txt_input.focused).toBe(false);
});

test('Enter presses the golden button of what lies on top, Escape leaves it, one thing a press', () => {
  const { me, uim, press } = start();
  const { txt_input } = uim.getUI<ChatMaxCtrl>(UIType.chat) as ChatMaxCtrl;
  const answers: string[] = [];
  for (const text of ['往东？', '往西？'])
    me.game.alertDlgManager.showAlert(text, '', undefined, (answer) => answers.push(`${text}${answer}`));
  press('Enter');
  press('Enter', { repeat: true });
  expect([answers, txt_input.focused]).toEqual([['往西？AGREE'], false]);
  press('Escape');
  expect(answers).toEqual(['往西？AGREE', '往东？CLOSE']);
  // A result has no close button.
  me.open(UIType.fightResult);
  press('Escape');
  expect(uim.getUI(UIType.fightResult)).toBeUndefined();
  const { msGro } = uim.getUI<MainUICtrl>(UIType.mainScreen)?.up ?? {};
  press('h');
  expect(msGro?.visible).toBe(true);
  press('Escape');
  expect(msGro?.visible).toBe(false);
});

test('Enter does what one has come for: in a talk, beside the bag, with the whole team there', () => {
  const { me, uim, gd, press } = start();
  const { txt_input } = uim.getUI<ChatMaxCtrl>(UIType.chat) as ChatMaxCtrl;
  const { cm, npcDialogManager, net } = me.game;
  const talk = (id: number) => {
    npcDialogManager.showTips(cm.npc[id]?.dialog ?? 0, cm.npc[id]);
    me.wait(50);
  };
  const [GIVER, HUNTER] = [300073, 300025];
  talk(GIVER);
  press('Enter');
  press('Enter');
  expect([gd.weeklyBoss.taskData.cfgId, npcDialogManager.isOpen]).toEqual([1, false]);
  talk(HUNTER);
  press('Enter');
  expect([npcDialogManager.isOpen, !!uim.getUI(UIType.diceTower)]).toEqual([false, true]);
  uim.hide(UIType.diceTower);

  net.WeektaskModel.ins().found(cm.yishoutiaozhan[1]?.duplicate ?? 0);
  me.wait(200);
  const { duplicateId = 0 } = gd.weeklyBoss.myTeam ?? {};
  me.open(UIType.huntTeam, new UIData({ dupId: duplicateId }));
  const golden = () => uim.main?.button.label;
  expect(golden()).toBeUndefined();
  for (const name of ['路人甲', '路人乙']) {
    const other = me.meet(name);
    other.player.role.level = 60;
    other.say('WeektaskModel.joinAny', duplicateId);
  }
  me.wait(200);
  expect(golden()).toBe('开始挑战');
  uim.hide(UIType.huntTeam);

  me.open(UIType.recycling);
  // Until something is chosen the button rests, and the key with it.
  press('Enter');
  expect([uim.topmost?.uiType, txt_input.focused]).toEqual([UIType.bag, false]);
  const [lid, thing] =
    Object.entries(gd.bag.bagDic).find(([, { itemId }]) => Object.values(gd.bag.recycleCfg).some((group) => group?.has(itemId))) ?? [];
  if (!lid || !thing) throw new Error('the bag holds nothing to recycle');
  gd.bag.recycleLids = { [lid]: thing.lid };
  gd.bag.sendNotif('recycleSelection');
  press('Enter');
  expect([lid in gd.bag.bagDic, txt_input.focused]).toEqual([false, false]);
});

test('Enter spends no 灵符, but takes what a letter brings', () => {
  const gift = (me: Client) => {
    const player = me.enterVeteran();
    post(player, { title: '一份谢礼', text: '', items: '2#30' });
    return player;
  };
  const { me, press, gd } = start(gift);
  me.open(UIType.social);
  me.wait(200);
  const money = gd.bag.money;
  press('Enter');
  expect(gd.bag.money).toBeGreaterThanOrEqual(money + 30);
  me.game.uim.hide(UIType.social);
  const answers: string[] = [];
  for (const text of ['是否花费20灵符打开箱子？', '是否打开箱子？'])
    me.game.alertDlgManager.showAlert(text, '', undefined, (answer) => answers.push(text + answer));
  press('Enter');
  press('Enter');
  expect(answers).toEqual(['是否打开箱子？AGREE']);
});

test.each([
  ['first purchases', UIType.firstPurchase, undefined],
  ['a gift for a coin', UIType.oneYuanGift, undefined],
  ['in place of a voucher', UIType.rechargeByItem, new UIData({ rcfg: { id: 101, cost: '3001#1' } })],
  ['a page of offers', UIType.activities, new UIData(undefined, 5, 2209)],
])('Enter orders nothing for real money: %s', (_, uiType, data) => {
  const { me, press } = start();
  const order = vi.spyOn(me.game.platformManager, 'reqOrderInfo');
  me.open(uiType, data);
  me.wait(500);
  expect(me.game.uim.main?.button.isGolden).toBe(true);
  press('Enter');
  expect(order).not.toHaveBeenCalled();
});

test('the hint of a button leaves it free', () => {
  const { me, bar } = start();
  for (const button of [bar.grp_auto, bar.btn_out]) {
    const { x, y, width, height } = button.getBounds();
    me.pointer('pointermove', x + width / 2, y + height - 4);
    const [hint] = me.game.tipsManager.shown;
    const there = hint?.getBounds().rectangle;
    expect([there && there.width > 0, there?.intersects(button.getBounds().rectangle)]).toEqual([true, false]);
  }
});

test('an emoji is chosen above the chat, and one writes on', () => {
  const { me, uim, press } = start();
  const chat = uim.getUI<ChatMaxCtrl>(UIType.chat) as ChatMaxCtrl;
  me.tap(chat.btn_emoji);
  me.wait(100);
  const pages = uim.getUI<ChatPagePanel>(UIType.chatPages) as ChatPagePanel;
  expect(pages.y + pages.height).toBeLessThan(chat.y);
  press('Escape');
  expect([pages.grpPageIsShow, uim.isBare]).toEqual([false, true]);
  me.tap(chat.btn_emoji);
  me.tap(pages.list_emoji.row(3) as never);
  expect([chat.txt_input.text, chat.txt_input.focused]).toEqual(['#003', true]);
});

test('a key whose window has no button yet says from which level on', () => {
  const { me, uim, press } = start((other) => other.enter());
  press('i');
  me.read('合成15级开启');
  expect(uim.getUI(UIType.compound)).toBeUndefined();
  press('d');
  me.read('还没有坐骑');
  press(' ');
  me.read('还没有英雄');
});

test('every key has an answer, also for a newcomer with nobody to fight', () => {
  const { me, press } = start((other) => {
    const player = other.enter();
    player.game.world.travel(player, { mapId: 1, x: 36, y: 30 });
    return player;
  });
  const shown = () => me.texts.map((text) => text.replace(/\d/g, '')).join();
  for (const key of 'MOPIFGJKLNUHYAD ') {
    me.wait(3000);
    const before = shown();
    press(key);
    expect(shown(), `after ${key}`).not.toBe(before);
    press('Escape');
  }
});

test('the bar offers the combined skill to whoever has a hero, and the windows that are there', () => {
  const { me, uim, bar } = start();
  expect([uim.getUI(UIType.touchBar), bar.hejiBtn.visible]).toEqual([undefined, true]);
  // In another career it is another one.
  me.game.net.RoleModel.ins().changeCareer(3);
  me.wait(500);
  expect(bar.hejiBtn.allGroup.visible).toBe(true);
  me.tap(bar.grp_sysBtns.button('btn_bag') as Button);
  expect(uim.getUI(UIType.bag)).toBeDefined();
  expect(start((other) => other.enter()).bar.hejiBtn.visible).toBe(false);
});

test('in a scene its page stands beside the tasks, and the way out with it', () => {
  const { me, gd } = start();
  me.game.net.DuplicateModel.ins().enter(37001);
  me.wait(500);
  me.find('剩余魔塔密匙');
  me.tap('任务');
  expect(me.texts.join()).not.toContain('剩余魔塔密匙');
  me.tap('退 出');
  me.wait(500);
  expect([gd.arpgInst.cfgId ?? 0, me.texts.includes('退 出')]).toEqual([0, false]);
});

test('a reminder that comes leaves the others where they are', () => {
  const { me, gd, bar } = start((other) => other.enter());
  const at = (name: string) => bar.remindGro.children.find((one) => (one as { name?: string }).name === name)?.x;
  const other = me.meet('路人甲');
  other.say('FriendModel.askToBeFriends', 1, gd.player.uid);
  me.wait(200);
  const before = at('friend');
  other.say('ChatModel.say', gd.player.uid, 100, '在吗？', [], []);
  me.wait(200);
  expect([before, at('siliao')]).not.toContain(undefined);
  expect(at('friend')).toBe(before);
});

test('the reminder of a private message opens the chat with whoever wrote last', () => {
  const { me, gd, uim, bar } = start();
  const other = me.meet('路人甲');
  other.say('ChatModel.say', gd.player.uid, 100, '在吗？', [], []);
  me.wait(200);
  me.tap(bar.remindGro.children.find((one) => (one as { name?: string }).name === 'siliao') as Button);
  me.wait(100);
  expect([gd.chat.talkToName, gd.chat.noticeSiliao, uim.getUI(UIType.touchChat)]).toEqual(['路人甲', false, undefined]);
  me.find('对路人甲说:');
});

test('system lines are only read, other servers are reached by a horn', () => {
  const { me, uim } = start();
  const chat = uim.getUI<ChatMaxCtrl>(UIType.chat) as ChatMaxCtrl;
  const choose = (channel: 'radio_system' | 'radio_kuafu' | 'radio_world') => {
    me.tap(chat.btn_channel);
    me.tap(chat[channel]);
    me.wait(50);
    return chat.grp_input.visible;
  };
  expect([choose('radio_system'), choose('radio_kuafu')]).toEqual([false, false]);
  me.tap(chat.btn_horn);
  me.wait(100);
  expect(uim.getUI(UIType.horn) ?? uim.getUI(UIType.itemSources)).toBeDefined();
  uim.hide(UIType.horn);
  uim.hide(UIType.itemSources);
  expect(choose('radio_world')).toBe(true);
});

test('the shovel digs at the nearest marked place, and rests as long as that takes', () => {
  const { me, bar, gd, uim } = start();
  const shovel = bar.btn_wa;
  expect(shovel.visible).toBe(false);
  const player = [...(me.server?.players.values() ?? [])][0] as Player;
  const bag = new Bag(player);
  bag.give(39057, 1);
  bag.tell();
  me.wait(100);
  gd.bag.sendReqUseItem(1, 39057);
  me.wait(1000);
  expect([shovel.visible, shovel.btn_dig.enabled]).toEqual([true, true]);
  // What lies there shows on the way in, and leaves the shovel alone.
  expect(uim.getUI(UIType.digPrizes)).toBeTruthy();
  // News has its turn first.
  uim.hide(UIType.news);
  me.wait(200);
  expect(me.game.guim.target).toBe(shovel.btn_dig);
  me.tap(shovel.btn_dig);
  for (let i = 0; i < 100 && !gd.arpgInst.diging; i++) me.wait(100);
  expect([gd.arpgInst.diging, shovel.btn_dig.enabled]).toEqual([true, false]);
  me.wait(3500);
  expect([gd.cangbaotu.bookDugIndexs.length, shovel.btn_dig.enabled]).toEqual([1, true]);
});

test('a click on the ground walks, though Shift was let go outside the page', () => {
  const { me, press } = start((client) => client.enter());
  const { emIns, gameSceneManager } = me.game;
  const { scrollX, scrollY, curscale } = gameSceneManager;
  const { gridX = 0, gridY = 0 } = emIns.firstPlayer?.gameObject ?? {};
  press('Shift', { shiftKey: true });
  const at = [((gridX - 1.5) * 48 + scrollX) * curscale, ((gridY + 0.5) * 32 + scrollY) * curscale] as const;
  me.pointer('pointerdown', ...at);
  me.pointer('pointerup', ...at);
  me.wait(1000);
  expect(emIns.firstPlayer?.gameObject.gridX).toBe(gridX - 1);
});
