import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { H5RightActiveCtrl } from '../../homeui/side/H5RightActiveCtrl.ts';
import type { Label } from '../../kit/label.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BossChallengePop } from '../bosses/BossChallengePop.ts';
import type { ActivityDaTing } from '../calendar/ActivityDaTing.ts';
import type { WeeklyBossTeam } from './WeeklyBossTeam.ts';

function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  me.game.net.WeektaskModel.ins().accept(1);
  me.wait(200);
  return { me, player, ...me.game };
}

/** Taps the hunt's row on the tracker. */
function follow(me: Client) {
  const { tasks } = (me.game.uim.getUI(UIType.sidePanel) as H5RightActiveCtrl).tasks;
  tasks.items.source.find(({ name }) => name === '赤瞳狼王')?.tap();
}

test('the wandering hunter stands on his map only, and speaks to whoever comes for the beast', () => {
  const { me, player, gd, emIns } = start();
  const seen = () => Object.values(emIns.getAllNpc()).filter(({ npcObject }) => npcObject.npcid === 300025).length;
  const { randNpcData } = gd.weeklyBoss;
  player.game.world.travel(player, { mapId: 1, x: 36, y: 30 });
  me.wait(500);
  expect([randNpcData?.mapId, seen()]).toEqual([2, 0]);
  player.game.world.travel(player, { mapId: 2, x: 40, y: 64 });
  me.wait(500);
  expect(seen()).toBe(1);
  // Whoever comes from elsewhere steps out right beside him, and he speaks.
  player.game.world.travel(player, { mapId: 1, x: 36, y: 30 });
  me.wait(500);
  me.open(UIType.mainScreen);
  follow(me);
  me.wait(1000);
  expect([gd.map.curMapId, me.texts.includes('围剿异兽')]).toEqual([2, true]);
});

test('the calendar leads to whoever knows the beasts of the week, and he leads whoever has his task already on to the hunter', () => {
  const me = new Client();
  me.enterVeteran();
  const go = () => {
    const page = me.open<BossChallengePop>(UIType.bosses, new UIData(undefined, 9)).page as ActivityDaTing;
    me.wait(100);
    page.list.items = page.list.items.source.filter(({ cfg }) => cfg.name === '围剿异兽');
    me.tap('前 往');
    me.wait(1000);
  };
  go();
  me.tap('领取任务');
  me.find('听说又出现了异兽');
  me.tap('明白了');
  me.wait(500);
  go();
  me.tap('继续围剿');
  me.wait(1000);
  expect([me.game.gd.map.curMapId, me.texts.includes('围剿异兽')]).toEqual([2, true]);
});

test('on the same map one walks up to the hunter, and he speaks, also right after the task was taken', () => {
  const me = new Client();
  me.enterVeteran();
  me.open(UIType.mainScreen);
  me.game.net.WeektaskModel.ins().accept(1);
  me.wait(300);
  follow(me);
  me.wait(30_000);
  me.tap('围剿异兽');
  me.wait(300);
  me.find('开始挑战');
});

test('a team of two is asked first, and goes when both are ready; the beast brings the step its first reward', () => {
  const { me, player, gd, uim } = start();
  uim.show(UIType.diceTower, new UIData(undefined, 3));
  me.wait(200);
  me.find('赤瞳狼王');
  me.tap('开始挑战');
  me.find('没有组建队伍！');
  me.tap('确 定');
  me.tap('创建队伍');
  me.wait(200);
  const team = gd.weeklyBoss.myTeam;
  if (!team) throw new Error('there is no team');
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  other.say('WeektaskModel.joinAny', team.duplicateId);
  me.wait(200);
  expect(gd.weeklyBoss.myTeam?.num).toBe(2);
  me.tap('开始挑战');
  me.tap('接受');
  me.wait(200);
  expect(other.heard(190021).length).toBe(1);
  other.say('WeektaskModel.answer', team.duplicateId, team.teamId, 1);
  me.wait(500);
  const renown = gd.bag.getCount(3024353);
  const person = player.game.world.person(player);
  // Nobody stands there and waits for the others.
  expect([gd.arpgInst.cfgId, person.scene.people.size, gd.arpgInst.autoFightType]).toEqual([team.duplicateId, 2, 1]);
  me.open(UIType.mainScreen);
  me.wait(500);
  me.find('击败赤瞳狼王');
  for (const beast of person.scene.monsters) beast.lose(1e9, person);
  person.scene.bury(person.scene.monsters, person);
  me.wait(300);
  expect([gd.weeklyBoss.taskData, gd.bag.getCount(3024353) - renown]).toEqual([{ cfgId: 1, state: 1 }, 50]);
  // The next task needs a team of its own.
  expect([gd.weeklyBoss.myTeam, other.heard(190015).length]).toEqual([undefined, 1]);
});

test('whoever hunts alone joins somebody who looks for mates, too, and the week’s task is done', () => {
  const { me, player, gd, uim } = start();
  uim.show(UIType.diceTower, new UIData(undefined, 3));
  me.wait(200);
  me.tap('加入队伍');
  me.wait(4000);
  // 快速加入 is golden for whoever has no team.
  me.game.mStage.key('keydown', { key: 'Enter', keyCode: 13, ctrlKey: false, shiftKey: false });
  me.wait(200);
  me.tap('世界邀请');
  me.wait(8000);
  expect([gd.weeklyBoss.imCaptain, gd.weeklyBoss.myTeam?.num]).toEqual([true, 3]);
  uim.hide(UIType.huntTeam);
  me.tap('开始挑战');
  me.wait(500);
  const { scene } = player.game.world.person(player);
  const [beast] = scene.monsters;
  const mate = [...scene.people].find((one) => one.player !== player);
  if (beast && mate) scene.burn(beast, mate, beast.life.hp);
  me.wait(11_000);
  expect([gd.weeklyBoss.taskData, uim.has(UIType.lairResult)]).toEqual([{ cfgId: 1, state: 1 }, true]);
});

test('a mate who leaves instead of answering is told at once; a hunt that is fought is offered to nobody', () => {
  const { me, player, gd, net } = start();
  net.WeektaskModel.ins().found(40001);
  me.wait(100);
  const id = gd.weeklyBoss.myTeam?.teamId;
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  other.say('WeektaskModel.join', 40001, id);
  net.WeektaskModel.ins().start(40001, id);
  me.wait(100);
  other.say('WeektaskModel.leave', 40001, id);
  me.read('路人甲离开了队伍', 1000);
  const offered = () => {
    other.say('WeektaskModel.askTeams', 40001);
    return (other.heard(190004).at(-1) as unknown[]).length;
  };
  expect(offered()).toBe(1);
  net.WeektaskModel.ins().start(40001, id);
  me.wait(300);
  expect([gd.arpgInst.cfgId, offered()]).toEqual([40001, 0]);
  player.game.world.wake(player.game.world.person(player));
  expect(offered()).toBe(1);
});

test('an ignored question of readiness closes by itself and answers nothing', () => {
  const { me, uim } = start();
  uim.show(UIType.huntReady, new UIData({ duplicateId: 40001, teamId: undefined }));
  me.wait(100);
  me.find('是否前往 赤瞳狼王【任务一】');
  for (let i = 0; i < 11; i++) me.wait(1000);
  expect(uim.getUI(UIType.huntReady)).toBeUndefined();
});

test('an invitation in the chat leads into the team; the beast takes a team of three a minute', () => {
  const { me, player, gd, uim } = start();
  const other = me.meet('路人甲');
  other.player.role.level = 60;
  other.say('WeektaskModel.found', 40001);
  const [team] = other.heard(190006) as { teamId: Long }[];
  other.say('WeektaskModel.invite', 1, 40001, team?.teamId);
  me.wait(200);
  me.open(UIType.chat);
  me.wait(200);
  const line = me.find('加入队伍') as Label;
  line.link.emit(line.textFlow.findLast(({ link }) => link)?.link ?? '');
  me.wait(200);
  // Only who leads it can set out.
  const mayStart = () => (uim.getUI<WeeklyBossTeam>(UIType.huntTeam) as WeeklyBossTeam).btn_start.enabled;
  expect([gd.weeklyBoss.myTeam?.num, mayStart()]).toEqual([2, false]);
  other.say('WeektaskModel.leave', 40001, team?.teamId);
  me.wait(200);
  expect(mayStart()).toBe(true);
  gd.weeklyBoss.sendNotif('huntTeam');
  const { myTeam } = gd.weeklyBoss;
  if (!myTeam) throw new Error('the team is gone');
  me.game.net.WeektaskModel.ins().start(myTeam.duplicateId, myTeam.teamId);
  me.wait(500);
  const person = player.game.world.person(player);
  const [beast] = person.scene.monsters;
  expect([gd.map.config?.cls, (beast?.life.hp ?? 0) > 500 * person.attack[0]]).toEqual([76, true]);
  beast?.lose(1e9, person);
  person.scene.bury(beast ? [beast] : [], person);
  me.wait(11_000);
  me.find('异兽已经倒下');
});
