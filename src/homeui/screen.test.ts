// Nothing covers anything: on both layouts, on all screens, whatever goes on.
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { Bag } from '../../sandbox/bag/Bag.ts';
import type { Player } from '../../sandbox/game/Player.ts';
import { Client, clashes, UIData } from '../../test/client.ts';
import { Long } from '../net/Long.ts';
import type { ActiveButtonsUICtrl } from '../pop/activity/bar/ActiveButtonsUICtrl.ts';
import type { ChatMaxCtrl } from '../pop/chat/ChatMaxCtrl.ts';
import type { HomeNewFakeVip } from '../pop/divineStars/HomeNewFakeVip.ts';
import { QuestionId } from '../tables/names/questions.ts';
import type { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { Entity } from '../world/Entity.ts';
import type { H5HeroCtrl } from './H5HeroCtrl.ts';
import type { HomeUIDownBase } from './HomeUIDownBase.ts';
import type { ButtonLine } from './line/ButtonLine.ts';
import type { MainUICtrlB } from './MainUICtrlB.ts';

/** Width and height of the stage, and how much a notch takes at both sides. */
const SCREENS = [
  [1136, 640, 0],
  [1386, 640, 44],
  [1280, 720, 0],
  [1136, 852, 0],
] as const;
/** A round of the nation war has begun. */
const NOW = 200_000 * 600_000 + 1000;
beforeAll(() => {
  vi.useFakeTimers({ now: NOW, toFake: ['Date'] });
});
afterAll(() => {
  vi.useRealTimers();
});

type Play = { me: Client; player: Player; main: MainUICtrlB; touch: boolean };
type Doing = (play: Play) => void;
const bar = ({ me, touch }: Play) =>
  me.game.uim.getUI(touch ? UIType.touchBar : UIType.desktopBar) as HomeUIDownBase & { grp_sysBtns: { line: ButtonLine } };
const grow =
  (level: number): Doing =>
  ({ me, player }) => {
    me.game.gd.player.level = player.role.level = level;
    me.game.gd.player.sendNotif('level');
    me.wait(1500);
  };
const select = ({ me }: Play, list: Record<string, Entity | undefined>) => {
  me.game.emIns.selectEntity(Object.values(list)[0]?.uid);
  me.wait(200);
};

const beast: Doing = (play) => {
  play.me.game.net.HeroModel.ins().callOut(true);
  play.me.wait(100);
  select(play, play.me.game.emIns.getAllMonster());
};
const fight: Doing = ({ me }) => {
  me.game.gd.arpgInst.sendNotif('captureBar', { totalTime: 60, limitTime: 60, typeStr: '挖宝中', digType: 1 });
  me.game.gd.arpgInst.setAutoFight(1);
  me.wait(100);
};
const battle: Doing = ({ me }) => {
  const { cm, gd } = me.game;
  const { curMapId } = gd.map;
  Object.assign(cm.mapPlay, { [curMapId]: { id: curMapId, mapType: 24 } });
  Object.assign(cm.guwu, { [curMapId]: Object.values(cm.guwu)[0] });
  gd.arpgInst.sendNotif('mapEntered');
  me.wait(100);
};
const prompts: Doing = ({ me, player }) => {
  const { uim, gd } = me.game;
  const bag = new Bag(player);
  bag.give(3032, 1);
  bag.tell();
  me.wait(100);
  uim.show(UIType.bossPrompt, new UIData(gd.map.curMapId, 1));
  const call = { seekerName: '一个名字很长的人', assistMonsterId: 101, seekerId: Long.from(1) };
  uim.show(UIType.callForHelp, new UIData(call));
  me.wait(100);
};
const event: Doing = ({ me }) => {
  const ask = me.game.alertDlgManager.showAlertById(QuestionId.joinGodsWar);
  if (!ask) throw new Error('no question');
  ask.overtime = (me.game.gd.serv.servertime + me.game.clock.now) / 1000 + 600;
  me.tap(ask.btn_cancel);
  me.wait(300);
};
const countdown: Doing = ({ me }) => {
  me.game.gd.guozhan.curEndTime = me.game.gd.serv.servertime + me.game.clock.now + 60_000;
  me.open(UIType.warCountdown);
};
const lent: Doing = ({ me }) => {
  Object.defineProperty(me.game.gd.honourbattle, 'randomSkill', { value: Number(Object.keys(me.game.cm.skill)[0]) });
  me.open(UIType.lentSkill);
};
/** The next one of the day that isn't over. */
const notice: Doing = ({ me }) => {
  const { uim, cm } = me.game;
  // News comes one after the other; this one keeps its turn.
  const greeting = uim.getUI(UIType.news);
  if (greeting) greeting.visible = false;
  for (const row of Object.values(cm.dailyActivityTime)) {
    if (uim.getUI(UIType.eventNotice)) break;
    uim.show(UIType.eventNotice, new UIData(row));
    me.wait(50);
  }
  expect(uim.getUI(UIType.eventNotice)).toBeDefined();
};
/** A list that stands above everything else. */
const unfold =
  (button: (play: Play) => unknown): Doing =>
  (play) => {
    play.me.tap(button(play) as UIBase);
    play.me.wait(50);
    expect(play.me.game.zorlGame.baseLayer.unfolded.children.some(({ visible }) => visible)).toBe(true);
  };
const leader: Doing = ({ me }) => {
  const task = Object.values(me.game.cm.task).find((row) => row?.showboss);
  me.open(UIType.taskBoss, new UIData({ id: task?.id }));
};
const praise: Doing = ({ me }) => {
  const { ncm, gd, clock, uim } = me.game;
  ncm.showOstelTime((gd.serv.servertime + clock.now) / 1000 + 60);
  ncm.announce(5, '荒原的风，你已经习惯了。');
  // News that stands there has its turn first.
  for (const news of [UIType.news, UIType.stageAlert]) uim.hide(news);
  me.wait(300);
  me.find('荒原的风');
};
const tallChat: Doing = ({ me, touch }) => {
  if (touch) return;
  me.tap((me.game.uim.getUI(UIType.chat) as ChatMaxCtrl).btn_chat);
};

const STATES: Record<string, { new?: true; doing?: readonly Doing[] }> = {
  newcomer: { new: true },
  'new buttons': { new: true, doing: [grow(12)] },
  'level 30': { new: true, doing: [grow(30)] },
  veteran: {},
  'a beast as target, drops around': { doing: [beast] },
  'another player as target': {
    doing: [
      (play) => {
        play.me.meet('路人甲');
        play.me.wait(200);
        select(play, play.me.game.emIns.getAllPlayer());
      },
    ],
  },
  'nation war': {
    doing: [
      ({ me, player }) => {
        player.role.parts.nationWar = { attends: true, camp: 3, score: 0 };
        me.game.net.CountryModel.ins().enterWar();
        me.wait(1000);
        expect(me.game.gd.map.curMapId).toBe(8008);
      },
      countdown,
      ({ me }) => me.game.ncm.showkfyjTime(),
    ],
  },
  'dice tower': {
    doing: [
      ({ me }) => {
        me.open(UIType.diceTower);
        me.tap('进入玲珑塔');
        me.wait(3000);
        expect(me.game.uim.getUI(UIType.towerInvestment)).toBeDefined();
      },
    ],
  },
  'treasure dig': {
    doing: [
      ({ me, player }) => {
        const bag = new Bag(player);
        bag.give(39057, 1);
        bag.tell();
        me.wait(100);
        me.game.gd.bag.sendReqUseItem(1, 39057);
        me.wait(1000);
        expect(me.game.gd.cangbaotu.bookItemid).toBeDefined();
      },
    ],
  },
  'help and encouragement': { doing: [battle] },
  'fighting while digging': { doing: [fight] },
  prompts: { doing: [prompts] },
  'an event put aside': { doing: [event] },
  'an event to come': { doing: [notice] },
  'the leader of a task, and two countdowns': { doing: [leader, praise, ({ me }) => me.game.ncm.showkfyjTime()] },
  'tall chat': { doing: [tallChat] },
  'the end of a main task': { doing: [beast, praise] },
  'more activities': { doing: [unfold(({ me }) => (me.game.uim.getUI(UIType.activityButtons) as ActiveButtonsUICtrl).line.btn_more)] },
  'more windows': { doing: [unfold((play) => bar(play).grp_sysBtns.line.btn_more)] },
  'attack modes': { doing: [unfold(({ main }) => main.up.btn_ms)] },
  upgrades: { doing: [({ me }) => me.wait(3000), unfold((play) => bar(play).grp_up.btn_upgrade)] },
  'orders of the hero': { doing: [unfold(({ me }) => (me.game.uim.getUI(UIType.heroStrip) as H5HeroCtrl).btn_ms)] },
  goals: { doing: [unfold(({ me }) => (me.game.uim.getUI(UIType.goals) as HomeNewFakeVip).btn_toggle)] },
  'all at once': { doing: [beast, leader, battle, countdown, event, lent, fight, prompts, notice, tallChat] },
};

test('whatever lies over a button or a text is found', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  const { up } = me.open<MainUICtrlB>(UIType.mainScreen);
  me.wait(1500);
  expect(clashes(me.game)).toEqual([]);
  // Attack modes over the skill keys.
  const bar = me.game.uim.getUI(UIType.touchBar) as UIBase;
  bar.addChild(up.msGro).position.set(880, 400);
  up.msGro.visible = true;
  expect(clashes(me.game).join('\n')).toContain('takes the tap on "野蛮冲撞"');
});

test.each(['touch', 'desktop'])('the pages of all scenes, %s', (layout) => {
  const me = new Client();
  me.capability.mobileUI = layout === 'touch';
  me.enterVeteran();
  me.open(UIType.mainScreen);
  me.wait(1500);
  const { gd, cm, scenePanels } = me.game;
  const faults = Object.keys(scenePanels).flatMap((kind) => {
    (cm as { duplicate: object }).duplicate = { 900: { id: 900, mapId: gd.map.curMapId, duplicateType: Number(kind) } };
    gd.arpgInst.cfgId = 900;
    gd.arpgInst.sendNotif('mapChanged');
    me.wait(100);
    return clashes(me.game).map((fault) => `${kind}: ${fault}`);
  });
  expect(faults).toEqual([]);
});

const cases = Object.keys(STATES).flatMap((name) => (['touch', 'desktop'] as const).map((layout) => ({ name, layout })));
test.each(cases)('$name, $layout', ({ name, layout }) => {
  const { new: isNew, doing = [] } = STATES[name] as (typeof STATES)[string];
  const me = new Client();
  const touch = layout === 'touch';
  me.capability.mobileUI = touch;
  const player = isNew ? me.enter() : me.enterVeteran();
  const main = me.open<MainUICtrlB>(UIType.mainScreen);
  me.wait(1500);
  for (const make of doing) make({ me, player, main, touch });
  me.game.ncm.mention(Array.from({ length: 4 }, () => '获得 九转还元丹 *1000'));
  me.wait(1000);
  const faults = SCREENS.flatMap(([width, height, notch]) => {
    me.gameVars.safeTop = `0:0:${notch}:${notch}`;
    me.game.mStage.resize(width, height);
    me.wait(50);
    return clashes(me.game).map((fault) => `${width}×${height}: ${fault}`);
  });
  expect(faults).toEqual([]);
});
