import { expect, test } from 'vitest';
import { distance } from '../../../sandbox/world/Fighter.ts';
import { Client, UIData } from '../../../test/client.ts';
import { SettingId } from '../../data/settings.ts';
import type { HomeUIDownBase } from '../../homeui/HomeUIDownBase.ts';
import { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Assist, AssistRender, AssistTip } from './Assist.ts';

/** Two members of a guild on the same map. */
function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const other = me.meet('路人甲');
  const { gd } = me.game;
  other.player.role.level = 60;
  other.say('UnionModel.askToJoin', gd.union.unionInfo?.unionId);
  me.wait(50);
  me.game.net.UnionModel.ins().answerApplicant(other.player.role.id, true);
  me.wait(50);
  const ask = (monster: Long | null = null, monsterId = 0) => {
    other.say('UnionModel.callForHelp', 10, gd.map.curMapId, monsterId, monster);
    me.wait(50);
  };
  return { me, player, other, ask, ...me.game };
}

test('a call of another member shows itself, and whoever goes is rewarded when the leader falls', () => {
  const { me, player, other, ask, gd, uim } = start();
  const { scene } = player.game.world.person(player);
  const leader = scene.monsters.find(({ beast }) => beast.leads);
  if (!leader) throw new Error('nobody lives here');
  ask(leader.id, leader.beast.look.id);
  expect(gd.union.assistList.map(({ seekerName }) => seekerName)).toEqual(['路人甲']);
  me.find(`${leader.beast.look.name} ${leader.beast.level}级`);
  me.tap((uim.getUI(UIType.callForHelp) as AssistTip).btn_go);
  me.wait(100);
  expect([uim.getUI(UIType.callForHelp), gd.union.myAssistPlayerName, gd.arpgInst.findMonsterid]).toEqual([
    undefined,
    '路人甲',
    leader.beast.look.id,
  ]);
  expect(me.texts).toContain('开始协助路人甲，攻击BOSS的伤害将计入到他的伤害中');
  // All around see who helps whom.
  const states = () => [player, other.player].map(({ role }) => me.game.emIns.getAllPlayer()[role.id.toString()]?.playerObject.assistState);
  expect(states()).toEqual([1, 2]);
  const own = player.game.world.person(player);
  leader.lose(5, own);
  expect(leader.owner?.player).toBe(other.player);
  scene.burn(leader, own, leader.life.hp);
  me.wait(50);
  expect(states()).toEqual([0, 0]);
  expect([uim.getUI(UIType.assistResult) === undefined, gd.union.renownList[1], gd.union.assistList.length]).toEqual([false, 1, 0]);
  other.leave();
});

test('nobody is called to a leader far above her own level', () => {
  const { player, other, ask, gd } = start();
  const leader = player.game.world.person(player).scene.monsters.find(({ beast }) => beast.level === 50 && beast.leads);
  player.role.level = 40;
  ask(leader?.id, leader?.beast.look.id);
  expect([other.heard(23091).length, gd.union.assistList]).toEqual([1, []]);
});

test('nobody sets out for a call that ended while she was asked', () => {
  const { me, player, other, gd, uim } = start();
  player.game.world.travel(other.player, { mapId: 1, x: 36, y: 40 });
  other.say('UnionModel.callForHelp', 1, 1, 0, null);
  me.wait(100);
  me.tap((uim.getUI(UIType.callForHelp) as AssistTip).btn_go);
  other.leave();
  me.wait(100);
  me.tap('前 往');
  me.find('该求援已结束');
  me.wait(20_000);
  expect(gd.map.curMapId).toBe(2);
});

test('in the domain of a sacred beast stands the button that calls the guild, and whoever answers it comes in', () => {
  const { me, player, other, uim, gd } = start();
  const { world } = player.game;
  other.say('DeliverModel.travel', 61);
  other.say('UnionModel.callForHelp', 10, 31, 0, null);
  me.wait(100);
  me.tap((uim.getUI(UIType.callForHelp) as AssistTip).btn_go);
  me.wait(50);
  me.tap('前 往');
  me.wait(500);
  expect(world.person(player).scene).toBe(world.person(other.player).scene);
  me.open(UIType.mainScreen);
  me.wait(100);
  me.find('求援');
  const [call] = gd.union.assistList;
  me.game.net.UnionModel.ins().help(call?.recordId);
  me.read('开始协助路人甲');
  other.leave();
});

test('help walks to the very beast that it was called against, past others of its kind, and fights it', () => {
  const { me, player, other, ask, uim, gd } = start();
  const { world } = player.game;
  for (const [one, x] of [
    [player, 64],
    [other.player, 88],
  ] as const)
    world.travel(one, { mapId: 2, x, y: 74 });
  me.wait(500);
  const { scene } = world.person(player);
  scene.monsters.length = 0;
  // Others hunt here, too.
  Object.assign(scene, { strollers: [] });
  const SOUND = 1e7;
  const [near, called] = [74, 90].map((x) => {
    const beast = scene.call(110, { x, y: 62 }) as (typeof scene.monsters)[0];
    Object.assign(beast, { think: () => {} });
    beast.life.hp = SOUND;
    return beast;
  }) as [(typeof scene.monsters)[0], (typeof scene.monsters)[0]];
  me.wait(100);
  ask(called.id, 110);
  me.tap((uim.getUI(UIType.callForHelp) as AssistTip).btn_go);
  for (let second = 0; second < 30 && called.life.hp === SOUND; second++) me.wait(1000);
  expect([called.life.hp < SOUND, near.life.hp]).toEqual([true, SOUND]);
  expect(called.owner?.name).toBe('路人甲');
  scene.burn(called, world.person(player), 1e9);
  me.wait(100);
  expect([called.dead, gd.arpgInst.findMonsterid]).toEqual([true, 0]);
  other.leave();
});

test('a hunter of the guild calls every ten minutes: to the first call one walks, to the second one is taken', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const { world } = player.game;
  world.travel(player, { mapId: 1, x: 36, y: 24 });
  me.wait(300);
  const answer = () => {
    player.game.clock.step(600_000);
    me.wait(200);
    uim.hide(UIType.callForHelp);
    const { calls } = me.open<Assist>(UIType.calls);
    expect(gd.union.assistList.map(({ seekerName }) => seekerName)).toEqual(['踏歌行']);
    me.tap((calls.row(0) as AssistRender).btn_assist);
    me.wait(200);
  };
  answer();
  me.tap('前 往');
  me.wait(100);
  expect([!!uim.getUI(UIType.calls), gd.union.myAssistPlayerName]).toEqual([false, '']);
  expect(gd.map.curMapId).toBe(1);
  answer();
  const own = world.person(player);
  const hunter = [...own.scene.people].find(({ name }) => name === '踏歌行');
  expect([gd.union.myAssistPlayerName, gd.map.curMapId]).toEqual(['踏歌行', 2]);
  expect(distance(own.spot, hunter?.spot ?? { x: 0, y: 0 })).toBeLessThan(4);
  // Whoever is there already sees the next one come.
  player.game.clock.step(600_000);
  me.wait(200);
  expect(me.game.emIns.getAllPlayer()[String(hunter?.id)]?.playerObject.name).toBe('踏歌行');
});

test('whoever would be taken to where worn pieces may be lost is asked first', () => {
  const { me, gd, player } = start();
  const { id } = player.role;
  const call = { recordId: id, assistType: 8, seekerId: Long.from(9), seekerName: '路人甲', assistMapId: 71, x: 15, y: 18 };
  gd.union.assistList = [{ ...call, assistMonsterId: 0, uniqueMid: id }];
  const asks = () => {
    me.tap((me.open<Assist>(UIType.calls).calls.row(0) as AssistRender).btn_assist);
    me.find('在无间炼狱倒下，可能掉落一件穿戴中的装备');
  };
  asks();
  me.tap('取 消');
  me.wait(200);
  expect(me.texts).not.toContain('该求援已结束');
  asks();
  me.tap('确 定');
  me.read('该求援已结束');
});

test('whoever calls from an instance gets help in there', () => {
  const { me, player, other, gd, net, uim } = start();
  const BEAST = 1;
  net.UnionModel.ins().feedBeast(BEAST);
  net.UnionModel.ins().callBeast(BEAST);
  me.wait(100);
  expect(gd.angler.union_active).toBe(1);
  other.say('DuplicateModel.fightBeast', BEAST);
  me.wait(100);
  const person = (one: typeof player) => player.game.world.person(one);
  const { scene } = person(other.player);
  other.say('UnionModel.callForHelp', 8, scene.map.id, 0, null);
  me.wait(100);
  me.tap((uim.getUI(UIType.callForHelp) as AssistTip).btn_go);
  me.wait(200);
  expect([person(player).scene === scene, gd.union.myAssistPlayerName, gd.map.curMapId]).toEqual([true, '路人甲', scene.map.id]);
  other.leave();
});

test('from the garden of all servers the guild is called, and the same button takes help back', () => {
  const { me, player, other, gd, net, uim } = start();
  const GARDEN = 29001;
  other.say('DuplicateModel.enter', GARDEN);
  me.wait(100);
  const { scene } = player.game.world.person(other.player);
  other.say('UnionModel.callForHelp', 8, scene.map.id, 0, null);
  me.wait(100);
  me.tap((uim.getUI(UIType.callForHelp) as AssistTip).btn_go);
  me.wait(300);
  expect([player.game.world.person(player).scene === scene, gd.union.myAssistPlayerName]).toEqual([true, '路人甲']);
  net.UnionModel.ins().callForHelp(8, scene.map.id, 0, null);
  me.wait(100);
  expect([gd.union.myAssistPlayerName, gd.union.assistList.map(({ seekerName }) => seekerName)]).toEqual(['', ['路人甲']]);
  // Elsewhere she can call anew.
  other.say('DuplicateModel.leave');
  me.wait(100);
  expect(gd.union.assistList).toEqual([]);
  other.leave();
});

test('with the setting off a call only lights the hint; the own one cannot be answered', () => {
  const { me, player, other, ask, gd, uim } = start();
  gd.player.settingDic[SettingId.callsForHelp] = { ...gd.player.settingDic[SettingId.callsForHelp], state: 0 } as never;
  me.open(UIType.mainScreen);
  const { btn_more } = (uim.getUI(UIType.touchBar) as HomeUIDownBase).remindGro;
  ask();
  expect([uim.getUI(UIType.callForHelp), btn_more.hinted]).toEqual([undefined, true]);
  me.game.net.UnionModel.ins().callForHelp(10, gd.map.curMapId, 0, null);
  me.wait(50);
  const window = me.open<Assist>(UIType.calls);
  expect(btn_more.hinted).toBe(false);
  expect(window.calls.items.length).toBe(2);
  me.wait(3000);
  const at = window.calls.items.source.findIndex(({ seekerId }) => seekerId.equals(player.role.id));
  me.tap((window.calls.row(at) as unknown as { btn_assist: never }).btn_assist);
  me.wait(50);
  expect(me.texts).toContain('您无法协助自己');
  other.leave();
});

test('what help has brought is told for four seconds', () => {
  const { me, uim } = start();
  me.open(UIType.assistResult, new UIData({ itemBean: [{ itemId: 7, count: 20 }] }));
  me.wait(3500);
  expect(uim.getUI(UIType.assistResult)).toBeDefined();
  me.wait(1000);
  expect(uim.getUI(UIType.assistResult)).toBeUndefined();
});

test('a host of a stream sends gifts by letter; agreeing for good asks no more', () => {
  const { me, other, gd } = start();
  const window = me.open(UIType.liveGifts) as unknown as {
    txt_name: { type(text: string): void };
    btn_zl: never;
    btn_zl1: never;
    txt_sy1: { text: string };
  };
  const give = (part: never) => {
    me.tap(part);
    me.wait(100);
  };
  give(window.btn_zl);
  expect(me.texts).toContain('名字为空');
  window.txt_name.type('路人甲');
  give(window.btn_zl);
  me.tap('不再提示');
  me.tap('确 定');
  me.wait(100);
  expect(gd.liveassist.tips).toBe(false);
  give(window.btn_zl1);
  expect(window.txt_sy1.text).toBe('剩余助力：0个');
  const letters = other.heard(228002).at(-1) as { title: string }[];
  expect(letters.slice(0, 2).map(({ title }) => title)).toEqual(['主播的豪华助力', '主播的助力']);
});
