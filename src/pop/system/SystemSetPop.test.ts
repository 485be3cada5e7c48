/*
 * Plays through the settings window and the windows around it as a player would: a test client
 * enters, opens a page by its tab number, taps rows and buttons, and compares the recorded
 * settings and the visible texts. Most tests share start(), which returns the client, the page and
 * helpers. Requests are answered with a delay, so a wait or a condition stands between an action
 * and a check that depends on its answer. Each test builds its own client, so none relies on what
 * another has changed.
 */
import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { SettingId } from '../../data/settings.ts';
import type { List } from '../../kit/list.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { AgreementView } from './AgreementView.ts';
import type { IdentityPop } from './IdentityPop.ts';
import type { SecondaryCode, SecondaryPop } from './SecondaryCode.ts';
import type { SystemSet_bh } from './SystemSet_bh.ts';
import type { SystemSet_jc } from './SystemSet_jc.ts';
import type { SystemSet_sq } from './SystemSet_sq.ts';
import type { SystemSet_zd } from './SystemSet_zd.ts';
import type { SystemSetPop } from './SystemSetPop.ts';

/**
 * `prepare` runs before the player enters, so host variables and tables are in place when the game
 * and the page first read them. The role is the career; 1 is the mage.
 */
function start<Page>(tab: number, prepare: (me: Client) => void = () => {}, role = 0) {
  const me = new Client();
  prepare(me);
  me.enterVeteran(role);
  const page = me.open<SystemSetPop>(UIType.settings, new UIData(undefined, tab)).page as unknown as Page;
  me.wait(100);
  const { gd } = me.game;
  // Finds a row by its data and not by its place, so a changed order of the settings breaks no
  // test. With `part` the named child is tapped, else the row itself. The wait lets the answer
  // come in before the next check.
  const tapRow = <T>(list: List<T>, fits: (item: T) => boolean, part?: string) => {
    const row = list.row(list.items.source.findIndex(fits)) as unknown as Record<string, Parameters<Client['tap']>[0]>;
    me.tap(part ? (row[part] as never) : (row as never));
    me.wait(100);
  };
  // `state` looks the record up on each call, so the same expression can be compared before and
  // after a tap.
  return { me, page, tapRow, ...me.game, state: (id: number) => gd.player.settingDic[id] };
}

// Names begin as on, so one tap must record 0. The other two taps check that a setting also
// reaches the scene, not just the record.
test('switches show what the server has taken over; the world follows at once', () => {
  const { page, tapRow, state, gameSceneManager } = start<SystemSet_jc>(0);
  expect(state(SettingId.names)?.state).toBe(1);
  tapRow(page.list_switches, ({ id }) => id === SettingId.names);
  expect(state(SettingId.names)?.state).toBe(0);
  tapRow(page.list_switches, ({ id }) => id === SettingId.hideHurts);
  expect(gameSceneManager.hurtEffectLayer.visible).toBe(false);
  tapRow(page.list_sliders, ({ id }) => id === SettingId.zoom, 'bar');
  // The zoom is kept in percent: 110 in the record is a scale of 1.1.
  expect([state(SettingId.zoom)?.value, gameSceneManager.curscale]).toEqual([110, 1.1]);
});

test('thresholds: a tap on the bar sets them; taking the hero back asks for a card', () => {
  const { me, page, tapRow, gd, state } = start<SystemSet_bh>(1);
  const row = page.list_player.row(0) as unknown as {
    bar: Parameters<Client['tap']>[0] & { toGlobal(at: object): { x: number; y: number } };
  };
  // The bar is 257 wide, so 128 lies at 49.8 percent, and the slider's Math.floor makes 49 of it.
  const { x, y } = row.bar.toGlobal({ x: 128, y: 12 });
  // Both halves of the tap are needed, since the slider sends its value when the change ends.
  for (const touch of ['pointerdown', 'pointerup']) me.pointer(touch, x, y);
  me.wait(100);
  // The state is still 0: moving the bar sends the recorded state along and does not switch the
  // setting on.
  expect(state(SettingId.randomStone)).toMatchObject({ state: 0, value: 49 });
  expect(me.texts).toContain('角色生命低于49%, 自动使用随机石');

  // Takes the card away, so the tap must show what is required and return before anything is sent;
  // the state checked last is therefore still 0.
  Object.assign(gd.player, { TQData: {}, canAutoTakeBackHero: false, needCheckAutoTakeBackHero: true });
  tapRow(page.list_hero, ({ id }) => id === SettingId.takeHeroBack, 'img_select');
  expect(me.texts.some((text) => text.startsWith('需要：'))).toBe(true);
  expect(state(SettingId.takeHeroBack)?.state).toBe(0);
});

test('automatic fighting: the own career’s rows, of those with a condition only what is open', () => {
  const { me, page, tapRow, state, gd } = start<SystemSet_zd>(2);
  const names = ({ list_career }: SystemSet_zd) => list_career.items.source.map(({ str }) => str);
  // These rows must be among those listed; others may stand beside them.
  expect(names(page)).toEqual(expect.arrayContaining(['移动刺杀', '自动十步一杀', '自动擒龙手', '自动阴阳神决']));
  tapRow(page.list_general, ({ id }) => id === SettingId.keepMoving, 'img_select');
  expect(state(SettingId.keepMoving)?.state).toBe(1);

  // The rows fit at first, so there is nothing to scroll. Three times as many make the list
  // overflow, and at the end of the scroll its last row must still stand above the hint.
  expect(page.scroller.maxV).toBe(0);
  const { source } = page.list_career.items;
  page.list_career.items = [...source, ...source, ...source];
  page.scroller.scrollV = 1000;
  // Rows count from 0, so the last of three copies is 3n - 1.
  const last = page.list_career.row(3 * source.length - 1);
  expect(last?.getBounds().bottom).toBeLessThanOrEqual(page.txt_hint.getBounds().y);

  // The condition is read when the page is filled, so the window is opened anew after the skill is
  // gone.
  delete gd.skill.roleSkillObject.skillDic[15001];
  const anew = me.open<SystemSetPop>(UIType.settings, new UIData(undefined, 2)).page as SystemSet_zd;
  expect(names(anew)).not.toContain('自动阴阳神决');
});

// Role 1 makes the client a mage, whose list has the row tapped here. The picture must open the
// choice, and the choice must not be empty.
test('a mage chooses the skill that automatic fighting casts', () => {
  const { page, tapRow } = start<SystemSet_zd>(2, undefined, 1);
  tapRow(page.list_career, ({ id }) => id === SettingId.mageSingle, 'img_skill');
  expect([page.grp_skillSel.visible, page.list_skills.items.length > 0]).toEqual([true, true]);
});

test('the filter: a kind is on when any of its things is, and a tap changes all of them', () => {
  const { page, tapRow, gd, state } = start<SystemSet_sq>(3);
  const potions = [4001, 4002, 4003, 4004, 4005, 4006];
  // Five of the six are switched off and 4001 is left as it was. The kind still counts as on, so a
  // single tap turns all six to 0 instead of switching the five back on.
  for (const id of potions.slice(1)) Object.assign(state(id) ?? {}, { state1: 0 });
  tapRow(page.list_types, ({ type }) => type === 1, 'img_pick');
  expect(potions.map((id) => state(id)?.state1)).toEqual([0, 0, 0, 0, 0, 0]);
  // Picking up and showing the name are separate: the filter stops the first and leaves the
  // second.
  expect(gd.player.checkPinkuUp(3001)).toBe(false);
  expect(gd.player.checkShowDropName(3001)).toBe(true);
});

test('the privacy policy leads to the list and back; its end offers to withdraw the consent', () => {
  const told: string[] = [];
  // The host function is set as well, because without it the button for withdrawing stays hidden.
  const { me, page } = start<SystemSet_jc>(0, ({ gameVars, page: host }) => {
    gameVars.thirdParty = '共享方：无';
    // Sixty repetitions make the text much longer than its window, so its end is out of reach at
    // first and the button starts hidden.
    gameVars.privacyProtect = `《第三方信息共享清单》${'<br>我们重视您的隐私。'.repeat(60)}`;
    host.call = (code) => told.push(code);
  });
  const view: AgreementView = page.agreement;
  me.tap(page.btn7);
  expect([view.visible, view.btn9.visible]).toEqual([true, false]);
  // The link is emitted directly, which spares the test from finding the words on the screen.
  view.txt_xy.link.emit('thirdParty');
  expect(view.txt_xy.text).toBe('共享方：无');
  // The list was opened from the policy, so this first close leads back to it; the one near the
  // end of the test hides the view.
  me.tap(view.btn_close);
  expect(view.txt_xy.text).toContain('我们重视您的隐私');
  view.scro_xy.scrollV = view.scro_xy.maxV;
  // The button is reconsidered on scrollEnd, so the test emits it after moving the text to its
  // end.
  view.scro_xy.scrollEnd.emit();
  me.tap(view.btn9);
  me.tap(view.btn_disagreePrivacy);
  expect(told).toContain('1097');
  me.tap(view.btn_close);
  expect(view.visible).toBe(false);
  expect(page.btn4.visible).toBe(false);
});

test('how often personal data was used; the filing record shows on its channels', () => {
  const { me, page } = start<SystemSet_jc>(0, ({ game, gameVars, page: host }) => {
    // The table lists channels separated by #, and the channel 8 set below is one of them, so the
    // button for the filing record appears.
    Object.assign(game.cm.global, { [GlobalId.filedChannels]: { value: '7#8' } });
    gameVars.qudao = '8';
    host.call = () => {};
  });
  expect([page.btn10.visible, page.btn6.y, page.btn10.y]).toEqual([true, 359, 402]);
  me.tap(page.btn1_1);
  me.wait(100);
  // Kind 3, then the ranges unfolded, then range 1: the ranges are hidden until their button is
  // tapped.
  me.tap(page.info.btn_pi3);
  me.tap(page.info.btn_pishowday);
  me.tap(page.info.btn_piday1);
  me.wait(100);
  expect(page.info.txt_count.text).toBe('游戏日志信息最近1天使用24次');
});

test('who plays is asked: a wrong number is refused, a right one ends the warnings', () => {
  const me = new Client();
  me.enter();
  const window = me.open<IdentityPop>(UIType.identity);
  // The window is opened as a demand without canClose, so there is no way to close it.
  expect(window.btn_close.visible).toBe(false);
  window.input_name.type('王小明');
  // This number has the right form and passes the window's own pattern, so the refusal expected
  // below is the one that comes back after sending.
  window.input_number.type('110101199003070001');
  me.tap(window.btn_submit);
  me.wait(200);
  expect(me.texts).toContain('身份证号有误，请重新填写');
  // The small x also covers the change to a capital in submit().
  window.input_number.type('11010119900307002x');
  me.tap(window.btn_submit);
  me.wait(200);
  const { fcm } = me.game.gd;
  expect([fcm.statue, fcm.isAdult, fcm.bindIdentityState]).toEqual([true, 1, 1]);
  // The window closes itself on the identityBound notification; the test taps no close button.
  expect(me.game.uim.getUI(UIType.identity)).toBeUndefined();
});

test('the bag’s lock: only its code opens it, and what is in a locked bag stays there', async () => {
  const { me, page, gd, net } = start<SecondaryCode>(5);
  page.textinput0.type('1234');
  // Two valid codes that differ in their last two digits, so the complaint is about the match and
  // not the form.
  page.textinput1.type('1243');
  me.tap(page.btn_set);
  expect(me.texts).toContain('两次输入的密码不一致');
  page.textinput1.type('1234');
  me.tap(page.btn_set);
  // Setting the first code also locks the bag, without a second request.
  await me.until(() => gd.secondaryCode.state === 1);
  expect(gd.secondaryCode.isSet).toBe(1);
  const [piece] = gd.bag.equipList;
  // Tries to smelt a piece from the locked bag; the refusal shows that the lock holds for requests
  // sent past the windows.
  net.BagModel.ins().recycle([piece?.lid as never], 1);
  me.wait(500);
  expect(me.texts).toContain('背包已上锁，请先解锁');
  const lock = me.open<SecondaryPop>(UIType.bagLock);
  // The wrong code comes first, while the bag is still locked; after the right one there would be
  // nothing left to refuse.
  for (const [code, state] of [
    ['4321', 1],
    ['1234', 0],
  ] as const) {
    lock.input_code.type(code);
    me.tap(lock.btn_do);
    // A wrong code leaves the state at 1, so waiting for the state would end at once and prove
    // nothing; the message shows that the answer has come.
    if (state) await me.until(() => me.texts.includes('密码错误'));
    else await me.until(() => gd.secondaryCode.state === 0);
    expect(gd.secondaryCode.state).toBe(state);
  }
});
