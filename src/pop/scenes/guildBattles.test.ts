// Battles of the guilds, from the way in to the way out.
import { expect, test } from 'vitest';
import { letters } from '../../../sandbox/mail/letters.ts';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';

/** In the battle with that number, or that to which an NPC leads; seen on the main screen. */
function enter(way: number | string) {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  me.open(UIType.mainScreen);
  if (typeof way === 'string') {
    const { cm, gd, emIns } = me.game;
    gd.map.gotoStagePoint(30, 30, 1);
    for (let i = 0; i < 20 && gd.map.curMapId !== 1; i++) me.wait(200);
    const guide = Object.values(emIns.getAllNpc()).find((npc) => npc.npcObject.config?.little === way);
    if (!guide || !cm.map[1]) throw new Error(`nobody leads to ${way}`);
    gd.arpgInst.openNPCDialog(guide);
    me.wait(100);
    me.tap(`前往${way}`);
  } else me.game.net.DuplicateModel.ins().enter(way);
  me.wait(1000);
  const person = player.game.world.person(player);
  const { scene } = person;
  const { round } = scene;
  if (!round) throw new Error('no battle is fought here');
  const stand = (x: number, y: number, seconds: number, until: () => unknown) => {
    for (let i = 0; i < seconds && !until(); i++) {
      Object.assign(person.spot, { x, y });
      Object.assign(person.life, person.most);
      me.wait(1000);
    }
  };
  /** Fights by itself, and sees the end of a round that is over sooner than it would be. */
  const fight = (seconds: number) => {
    Object.assign(round, { until: player.game.now + seconds * 1000 });
    me.game.gd.arpgInst.setAutoFight(1);
    for (let i = 0; i < seconds + 4 && round.runs; i++) me.wait(1000);
    me.wait(1200);
  };
  /** The result leads out. */
  const leave = () => {
    me.tap('离 开');
    me.wait(300);
    return person.scene !== scene && !me.game.gd.arpgInst.cfgId;
  };
  return { me, player, person, scene, round, stand, fight, leave, ...me.game };
}

test('the prize is taken by standing on it, brings points, is dropped with its bearer, and stages are claimed once', () => {
  const { me, person, round, scene, stand, fight, leave, gd, uim, net, emIns } = enter(8601);
  expect([gd.map.config?.cls, scene.people.size, round.teams.length]).toEqual([86, 16, 4]);
  me.find('鸿蒙灵气无人持有');
  me.find('帮会排名：');
  const carries = () => gd.arpgInst.gangFightingWNFCOwner?.equals(gd.player.uid);
  // Nobody else is near.
  for (const one of scene.people) {
    if (one === person) continue;
    one.busyUntil = Number.POSITIVE_INFINITY;
    Object.assign(one.spot, { x: 1, y: 1 });
  }
  stand(15, 15, 30, carries);
  expect([carries(), uim.getUI(UIType.guildFightCarrier)]).toEqual([true, undefined]);
  expect((emIns.firstPlayer as unknown as { worn: Map<string, unknown> }).worn.has('owner')).toBe(true);
  const before = gd.arpgInst.wnfsource;
  Object.assign(round, { seconds: 28 });
  stand(15, 15, 5, () => gd.arpgInst.wnfbuffcount);
  expect(gd.arpgInst.wnfbuffcount).toBe(1);
  expect(gd.arpgInst.wnfsource).toBeGreaterThan(before);
  me.find('当前属性加成：30%');

  const stones = gd.bag.getCount(3041);
  round.score(person, 100);
  me.tap('领 取');
  me.wait(100);
  const won = gd.bag.getCount(3041) - stones;
  expect([won, gd.arpgInst.wnfalreadyStage]).toEqual([10, 1]);

  const foe = [...scene.people].find((one) => person.mayHurt(one));
  if (!foe) throw new Error('nobody to fight');
  person.life.hp = 0;
  scene.bury([person], foe);
  me.wait(2000);
  expect(carries()).toBe(false);
  expect(uim.getUI(UIType.guildFightCarrier)).toBeTruthy();
  fight(6);
  expect([round.runs, gd.bag.getCount(3041) > stones + won]).toEqual([false, true]);
  expect(gd.chat.chatMsgDic[0]?.at(-1)?.content).toContain('的带领下夺得了胜利');
  // Nothing is left to claim, neither now nor in the next round of the day.
  const after = gd.bag.getCount(3041);
  net.WnfcModel.ins().claim();
  me.wait(100);
  expect([gd.bag.getCount(3041), leave()]).toEqual([after, true]);
});

test('whoever leaves before the end has what her points have brought, once', () => {
  const { person, round, gd, net, me } = enter(8601);
  const before = gd.bag.getCount(3041);
  round.score(person, 100);
  for (let i = 0; i < 2; i++) {
    me.tap('退 出');
    me.wait(300);
    expect([gd.arpgInst.cfgId ?? 0, gd.bag.getCount(3041)]).toEqual([0, before + 10]);
    net.DuplicateModel.ins().enter(8601);
    me.wait(1000);
  }
});

test('what a player wins while she is away waits in a letter', () => {
  const { person, round } = enter(8601);
  round.score(person, 100);
  person.player.leave();
  expect(letters(person.player).list[0]).toMatchObject({ title: '积分奖励', items: expect.stringContaining('3041#10') });
});

test('a guide leads to the island, where strongholds are taken in their ring and bring points to the guild', () => {
  const { me, person, scene, round, stand, fight, leave, gd, cm, uim } = enter('仙岛');
  const site = cm.xiandao[2];
  if (!site) throw new Error('no stronghold');
  const mine = () => gd.xdRace.XdRaceInfo[2]?.unionId.equals(gd.player.unionid);
  stand(site.posX, site.posY + 1, 2, () => uim.getUI(UIType.captureProgress));
  me.find('正在占领听雪亭');
  stand(site.posX, site.posY + 1, 15, mine);
  me.wait(1000);
  expect([mine(), uim.getUI(UIType.captureProgress)]).toEqual([true, undefined]);
  me.find('仙岛争夺剩余时间：');
  const own = () => gd.xdRace.unionInfos.find((one) => one?.unionName === '青锋会');
  expect(own()?.pointMum).toBeGreaterThan(0);
  expect(gd.xdRace.personScore).toBeGreaterThanOrEqual(30);
  // Whoever fights by herself stays in the ring, though all enemies are elsewhere.
  for (const one of scene.people) if (one !== person) Object.assign(one.spot, { x: 32, y: 50 });
  // Somebody may have drawn her out of it.
  const { player } = person;
  player.game.world.travel(player, { mapId: scene.map.id, x: site.posX, y: site.posY + 1 });
  me.wait(300);
  gd.arpgInst.setAutoFight(1);
  me.wait(8000);
  expect(Math.max(Math.abs(person.spot.x - site.posX), Math.abs(person.spot.y - site.posY))).toBeLessThanOrEqual(3);
  fight(6);
  expect([round.runs, !!uim.getUI(UIType.raceResult)]).toEqual([false, true]);
  expect(leave()).toBe(true);
});

test('guilds strike the lord of a territory, who is out of reach for a while; the best owns the land', () => {
  const { me, person, scene, fight, leave, gd, uim } = enter(6901);
  const lord = scene.monsters.find(({ name }) => name.startsWith('矿原领主'));
  if (!lord) throw new Error('nobody guards the land');
  expect(person.mayHurt(lord)).toBe(true);
  gd.arpgInst.setAutoFight(1);
  lord.lose(Math.ceil(lord.life.hp * 0.55), person);
  me.wait(1100);
  const { hp } = lord.life;
  me.find('领主无敌');
  expect([person.mayHurt(lord), gd.union.checkIsUnionLzBoss(lord.beast.look.id)]).toEqual([false, true]);
  me.wait(10_000);
  expect([lord.life.hp, gd.union.getUnionBossTrueHp(lord.most.hp)]).toEqual([hp, hp]);
  me.wait(6000);
  expect([person.mayHurt(lord), uim.getUI(UIType.invincibility)]).toEqual([true, undefined]);
  fight(4);
  me.find('行会占领了这片领地');
  expect([gd.union.territory?.unionName, gd.email.lettersOf(1)[0]?.title, leave()]).toEqual(['青锋会', '领地供奉', true]);
});

test('an empty ranking of guilds keeps the last one', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const rank = (unionName: string) => [{ rank: 1, unionName, unionId: gd.player.uid, score: 10 }];
  me.open(UIType.guildFightRanks, new UIData(rank('青锋会')));
  gd.arpgInst.updateGangFightingUnionRankInfo([]);
  me.find('青锋会');
  gd.arpgInst.updateGangFightingUnionRankInfo(rank('听雨楼'));
  me.find('听雨楼');
});
