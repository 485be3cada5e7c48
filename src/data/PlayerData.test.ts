import { expect, test, vi } from 'vitest';
import { Data, skillRow } from '../../test/data.ts';
import { ports } from '../engine/ports.ts';
import { gameVars } from '../host/gameVars.ts';
import { Long } from '../net/Long.ts';
import { Bag } from '../net/modules/bag.ts';
import { Role } from '../net/modules/role.ts';
import { User } from '../net/modules/user.ts';
import { Vip } from '../net/modules/vip.ts';
import { Capability } from '../shell/Capability.ts';
import { Entity } from '../world/Entity.ts';
import { type EntityAI, EntityType } from '../world/types.ts';
import { SettingId } from './settings.ts';

const equipment = (id: number, slot: number, more = {}) => ({ 0: id, 1: 2, 2: `装备${id}`, 23: slot, ...more });
const item = { 11: { 0: 11, 1: 1, 2: '修为' }, 101: equipment(101, 1), 105: equipment(105, 5), 199: equipment(199, 199) };
const worn = (index: number, itemId: number, lid = itemId) => ({ index, itemId, lid: Long.from(lid) });

test('experience is stored and told; the next of a running buff is announced 2.1 s before', () => {
  const data = new Data();
  const { gd, clock } = data;
  const ids = data.heard('player');
  const gain = { roleType: 1, logAction: 61, curExp: Long.from(2 ** 40), nextAddExpTime: Math.floor(gd.serv.servertime / 1000) + 60 };
  data.receive(Role, 8003, gain);
  expect(gd.player.exp.toNumber()).toBe(2 ** 40);
  clock.step(60_000);
  expect(ids).toEqual(['experience']);

  gd.player.setExpBuff(true);
  data.receive(Role, 8003, { ...gain, nextAddExpTime: gain.nextAddExpTime + 60 });
  clock.step(57_800);
  expect(ids).toEqual(['experience', 'experienceBuff', 'experience']);
  clock.step(200);
  expect(ids).toEqual(['experience', 'experienceBuff', 'experience', 'nextExperience']);
});

test('a rebirth tells of the rise and, once the login is complete, of the points gained', () => {
  const data = new Data({ item, rein: { 3: { id: 3, reinLevel: 1, pointLevel: 0 } } });
  const { player } = data.gd;
  const ids = data.heard('player');
  data.receive(Role, 8005, { roleType: 1, cfgId: 3, reinNum: 50 });
  expect(ids).toEqual(['playerRebirth', 'rebirth', 'gatesChanged', 'functionsOpened', 'rebirthPoints']);
  expect(data.notices).toEqual([]);
  data.receive(User, 1009);
  data.receive(Role, 8005, { roleType: 1, cfgId: 3, reinNum: 70 });
  expect(ids.slice(5)).toEqual(['rebirthPoints']);
  expect(player).toMatchObject({ reinLevel: 1, curRepair: 70 });
  expect(data.notices).toEqual([expect.stringContaining('修为*20')]);
});

test('a new level runs what hangs on it', () => {
  const data = new Data({ global: { 21801: { value: '40' }, 21001: { value: '41' } } });
  const ids = data.heard('player', 'task');
  for (const curLevel of [39, 40, 41]) data.receive(Role, 8004, { roleType: 1, curLevel });
  expect(ids).toEqual([
    'level',
    'experienceDrawn',
    'gatesChanged',
    'functionsOpened',
    'vipIconLevel',
    'level',
    'experienceDrawn',
    'gatesChanged',
    'functionsOpened',
    'guide',
    'level',
    'experienceDrawn',
    'gatesChanged',
    'functionsOpened',
  ]);
});

test('the VIP level is kept on the device, also when it is the same', () => {
  const data = new Data();
  gameVars.username = 'me';
  gameVars.serverid = 3;
  const set = vi.spyOn(ports.storage, 'setItem');
  data.receive(Role, 8007, { level: 4, exp: 10 });
  data.receive(Role, 8007, { level: 4, exp: 10 });
  expect(set.mock.calls).toEqual([
    ['3_me_vip', '4'],
    ['3_me_vip', '4'],
  ]);
  set.mockRestore();
});

test('privilege cards: what their owner may do', () => {
  const data = new Data({
    global: { 37201: { value: '5#900&8#901' } },
    monthCard: { 5: { id: 5, name: '月卡', use: '77&78' }, 8: { id: 8, name: '霸主会员', role: 1, pet: 1 } },
  });
  const { player } = data.gd;
  const ids = data.heard('player');
  data.receive(Vip, 225001, [{ cardId: 5 }]);
  expect([player.getMaxGMTQ(), player.autoPet(), player.TQAutoUse]).toEqual([5, false, { 77: true, 78: true }]);
  player.checkCanAutoTakeBackHero();
  expect([player.canAutoTakeBackHero, player.canAutoTakeBackHeroTQName]).toEqual([false, '霸主会员']);
  data.receive(Vip, 225003, { cardId: 8 });
  player.checkCanAutoTakeBackHero();
  expect([player.getMaxGMTQ(), player.autoPet(), player.canAutoTakeBackHero]).toEqual([8, true, true]);
  data.receive(Vip, 225001, []);
  expect(player.getMaxGMTQ()).toBe(0);
  expect(ids).toEqual(['privilegeCards', 'privilegeCard', 'privilegeCards']);
});

test('settings come whole and one by one; they hold the keys, and a missing one is off', () => {
  const data = new Data();
  const { player } = data.gd;
  const ids = data.heard('player');
  data.receive(Role, 8008, [
    { id: SettingId.names, state: 1 },
    { id: 3001, value: 11031, value2: 1 },
    { id: 3100, value: 500, value2: 2 },
  ]);
  expect(ids).toEqual(['keys', 'heroCallable']);
  expect([player.getSetState(SettingId.names), player.getSetState(SettingId.hideHurts)]).toEqual([1, 0]);
  expect(player.mSkillHandDic[1]).toEqual({ index: 1, type: 1, param: 11031 });
  expect(player.handyKeys[0]).toEqual({ index: 0, type: 2, param: 500 });
  data.receive(Role, 8024, { id: SettingId.names, value: 3 });
  expect(player.settingDic[SettingId.names]).toEqual({ state: 0, state1: 0, value: 3, value2: 0 });
  expect(ids.slice(2)).toEqual(['setting', 'keys']);
});

test('the pick-up filter lets through what has no row or no record', () => {
  const data = new Data({ pickup: { 1: { 900: { id: 900, type: 1, typeName: '药水', itemid: 500 } } } });
  const { player } = data.gd;
  const answers = () => [500, 501].flatMap((id) => [player.checkPinkuUp(id), player.checkShowDropName(id)]);
  expect(answers()).toEqual([true, true, true, true]);
  data.receive(Role, 8008, [{ id: 900, state: 1, state1: 0 }]);
  expect(answers()).toEqual([false, true, true, true]);
});

test('worn equipment: item id 0 empties a slot, and so does a full list that leaves it out', () => {
  const failed = vi.spyOn(console, 'error').mockImplementation(() => {});
  const data = new Data({ item });
  const { player } = data.gd;
  const ids = data.heard('player');
  player.setGodXuanEquipInfo([worn(199, 199)]);
  player.setEquipInfo([worn(1, 101), worn(5, 105)]);
  expect(ids).toEqual(['godXuanWorn', 'worn', 'look']);
  const sword = player.getEquipByPos(1);
  player.changeEquip([{ equipIndex: 1, changeEquip: worn(1, 101, 7) }, { equipIndex: 5 }]);
  expect(player.getEquipByPos(1)).toBe(sword);
  expect(sword?.lid?.toNumber()).toBe(7);
  expect(Object.keys(player.equipInfo)).toEqual(['1', '199']);

  player.setEquipInfo([worn(5, 105)]);
  expect(Object.keys(player.equipInfo)).toEqual(['5', '199']);
  player.setEquipInfo([worn(5, 0), worn(1, 12345)]);
  expect(Object.keys(player.equipInfo)).toEqual(['199']);
  expect(failed).toHaveBeenCalledOnce();
  failed.mockRestore();
});

test('families of both roles land with their owner', () => {
  const { gd } = new Data({ item: { 301: equipment(301, 301, { 39: 50 }) } });
  gd.player.uid = Long.from(1);
  gd.hero.uid = Long.from(2);
  gd.player.changeShiShenEquip({ equipIndex: 408, changeEquip: worn(408, 301) }, gd.hero.uid);
  gd.player.getLWEquip([worn(301, 301)]);
  expect([Object.keys(gd.player.equipInfo), Object.keys(gd.hero.equipInfo)]).toEqual([['301'], ['408']]);
  expect(gd.player.lwEquipsAll).toMatchObject({ 1: { equips: { 301: { itemId: 301 } } }, 2: { equips: {} } });
});

test('a buff that keeps its item starts on its cool-down, gets ready once, and stays with its piece', () => {
  const data = new Data({
    item: { 301: equipment(301, 301, { 41: 9 }), 302: equipment(302, 302) },
    buff: { 9: { id: 9, name: '无损', buffeffect: 0, bufferType: 3154, parameter: '500', cdTime: 10_000 } },
  });
  const { player } = data.gd;
  player.getLWEquip([worn(301, 301), worn(302, 302)]);
  const ids = data.heard('player');
  player.checkNotCostBuff();
  expect(player.lwBuffStaticByItemid).toMatchObject({ 500: { buffId: 9, endTime: 0 } });
  for (let i = 0; i < 25; i++) data.clock.step(500);
  player.checkNotCostBuff();
  expect(player.lwBuffStaticByItemid[500]).toEqual({ buffId: 9, endTime: -1, cdEndTime: 0 });
  expect(ids).toEqual(['buffTimes', 'buffTimes', 'buffTimes']);
  expect(data.clock.pending).toBe(0);
});

test('a key uses its item unless that cools down; a free one does nothing', () => {
  const data = new Data({ item: { 500: { 0: 500, 1: 3, 2: '药水' } } });
  const { player, bag } = data.gd;
  data.receive(Role, 8008, [{ id: 3000, value: 500, value2: 2 }]);
  player.usehandyKey(0);
  player.usehandyKey(1);
  bag.itemCDs[500] = data.clock.now + 1000;
  player.usehandyKey(0);
  expect(data.sent.map(([request]) => request)).toEqual(['BagModel.use']);
  Capability.mobileUI = false;
  player.usehandyKey(0);
  expect(data.sent).toHaveLength(1);
});

test('a skill key aims before it casts', () => {
  const data = new Data({
    skill: { 1: skillRow(1), 2: skillRow(2, { releaseType: 2 }), 11051: skillRow(11051, { releaseType: 2 }) },
  });
  const { gd, emIns } = data;
  data.receive(
    Role,
    8008,
    [1, 2, 11051].map((value, i) => ({ id: 3000 + i, value, value2: 1 })),
  );
  const enemy = new Entity(Long.from(9), EntityType.MONSTER);
  const cast = vi.fn();
  const findAttEnemy = vi.fn(() => enemy);
  emIns.firstPlayer = new Entity(Long.from(1), EntityType.PLAYER);
  Object.assign(emIns.firstPlayer, {
    _entityAI: { WaiuseSkill: cast, findAttEnemy } as unknown as EntityAI,
    gameObject: { gridX: 1, gridY: 1 },
  });
  const selected = vi.spyOn(emIns, 'selectEntity').mockImplementation(() => {});

  for (const key of [0, 1, 2]) gd.player.usehandyKey(key);
  expect(cast.mock.calls).toEqual([[1], [11051]]);
  expect(gd.skill.usingSkillid).toBe(2);
  expect(selected.mock.calls).toEqual([['9'], ['9']]);
});

test('wearing: another career is refused, and a better piece may inherit', () => {
  const rows = { 101: equipment(101, 1, { 39: 10 }), 102: equipment(102, 1, { 39: 90 }), 103: equipment(103, 1, { 52: 2 }) };
  const data = new Data({ item: rows });
  const { gd } = data;
  data.receive(Role, 8001, { uid: Long.from(1), name: '我', career: 1, sex: 1, level: 80 });
  data.receive(Bag, 10002, { itemList: [102, 103].map((id) => ({ lid: Long.from(id), itemId: id, count: 1 })) });
  const wear = (lid: number) => gd.player.wearEquip(1, gd.player.uid, 1, Long.from(lid));
  wear(103);
  wear(999);
  expect([data.notices, data.sent]).toEqual([['职业不符合！'], []]);
  wear(102);
  gd.player.setEquipInfo([{ ...worn(1, 101), extraType: [1], extraVlaue: [4] }]);
  data.answer = 'CANCEL';
  wear(102);
  data.answer = 'AGREE';
  wear(102);
  expect(data.sent.map((request) => request.at(-1))).toEqual([false, false, true]);
  expect(data.questions).toHaveLength(2);
});

test('the combined skill needs a hero that fights and full rage', () => {
  const data = new Data({ skill: { 45011: skillRow(45011, { cls: 101 }) } });
  const { gd } = data;
  const info = { skillId: 45011, level: 1, breakthrough: 0, skillState: 1, skilledPoint: 0, skillSpecIds: [] };
  gd.player.checkUseNuQiSkill();
  gd.skill.setSkillnfo({ role: { skillList: [info], fightValue: 0 }, hero: undefined });
  gd.skill.hejiskillID = 45011;
  gd.player.checkUseNuQiSkill();
  gd.hero.fightstate = true;
  gd.player.checkUseNuQiSkill();
  expect(data.notices).toEqual(['英雄未出战，无法释放', '怒气值未满无法释放合击技能']);
  const rage = { curAnger: 9, angerTop: 9, curRoundAngerTop: 9, eachAddAnger: 1, recoverAngerFullTime: Long.Zero };
  gd.player.updateNuQi(rage);
  expect(gd.player.isNqCd()).toBe(false);
  gd.player.updateNuQi({ ...rage, recoverAngerFullTime: Long.from(gd.serv.servertime + data.clock.now + 5000) });
  expect(gd.player.isNqCd()).toBe(true);
});

test('another player: lists that a record leaves out are kept until the view ends', () => {
  const { player } = new Data().gd;
  player.otherPlayer = {
    name: '甲',
    career: 1,
    godCastList: [{ type: 3, level: 2 }],
    equipItemBeanList: [undefined, { subtype: 1, itemId: 9 }],
  };
  player.otherPlayer = { name: '乙', career: 1, godCastList: [] };
  expect([player.otherPlayShenZhuData?.[3]?.level, player.otherPlayerEquip?.[1]?.itemId]).toEqual([2, 9]);
  player.otherPlayer = undefined;
  expect([player.otherPlayShenZhuData, player.otherPlayerEquip]).toEqual([undefined, undefined]);
});
