// What settings, keys and orders make of a fight.
import { expect, test, vi } from 'vitest';
import { Client } from '../../test/client.ts';
import { SettingId, settingsIn } from '../data/settings.ts';
import type { H5HomeUIDownCtrl } from '../homeui/H5HomeUIDownCtrl.ts';
import type { H5Shortcutkey } from '../homeui/keys/H5Shortcutkey.ts';
import { Long } from '../net/Long.ts';
import { Fight } from '../net/modules/fight.ts';
import { MapModule } from '../net/modules/map.ts';
import { Skill } from '../net/modules/skill.ts';
import type { MapRow } from '../tables/maps.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { AnimalEntity } from './AnimalEntity.ts';
import { Action } from './animation/actions.ts';
import { Part } from './animation/SkinSorts.ts';
import type { Entity } from './Entity.ts';

const [WARRIOR, MAGE, TAOIST] = [1, 2, 3];
const [CHARGE, THRUST, FOX, DOUBLE, BOLT, SHIELD, WALL, HALF_MOON] = [11051, 11031, 13061, 12161, 12011, 12031, 12051, 11041];
const [PET, MINION] = [7, 9];

/** A role who knows some skills, on a field with a single hare that holds still. */
function stage({ career = WARRIOR, skills = [] as number[], veteran = false } = {}) {
  const me = new Client();
  const player = veteran ? me.enterVeteran() : me.enter('测试员', career);
  // Out of the safe place, where nobody is hurt.
  player.game.world.travel(player, { mapId: 2, x: 62, y: 74 });
  me.wait(500);
  const { emIns, gd, net } = me.game;
  const person = player.game.world.person(player);
  const { scene } = person;
  for (const one of [...scene.monsters]) scene.dismiss(one);
  person.life.mp = 500;
  const own = () => emIns.firstPlayer as Entity;
  own().fighterObject.trueMp = 500;
  gd.player.mp = 500;
  for (const skillId of skills) {
    Object.assign((player.role.parts.skills as Record<number, object>)[1] ?? {}, { [skillId]: 1 });
    player.send(Skill, 9004, { type: 1, skillBean: { skillId, level: 1, skillState: 1 } });
  }
  me.wait(100);
  return {
    ...{ me, player, person, scene, emIns, gd, net, own },
    cell: () => [own().gameObject.gridX, own().gameObject.gridY] as const,
    set(id: number, state: number, value = 0) {
      net.RoleModel.ins().keepSetting(id, state, 0, value, 0);
      me.wait(100);
    },
    hare(dx: number, dy: number) {
      const hare = scene.call(101, person.spot);
      if (!hare) throw new Error('there are no hares');
      Object.assign(hare, { think: () => {} });
      Object.assign(hare.spot, { x: person.spot.x + dx, y: person.spot.y + dy });
      hare.life.hp = 1e6;
      scene.tell(MapModule, 67005, { lid: hare.id, ...hare.spot });
      me.wait(50);
      return hare;
    },
    until(holds: () => unknown, seconds = 20) {
      for (let i = 0; i < seconds * 10 && !holds(); i++) me.wait(100);
      if (!holds()) throw new Error(`after ${seconds} s still not: ${holds}`);
    },
  };
}

test('a called beast is a pet and takes all four orders; a double is none', () => {
  const { me, own, emIns, person, hare, until } = stage({ career: TAOIST, skills: [FOX] });
  me.open(UIType.mainScreen);
  own()._entityAI?.WaiuseSkill(FOX);
  me.wait(1500);
  const [fox] = person.companions;
  expect([emIns.firstPet?.uid, emIns.firstPet?.entityType]).toEqual([fox?.id.toString(), PET]);
  const prey = hare(4, 0);
  person.prey = prey;
  const strikes = () => {
    const before = prey.life.hp;
    me.wait(5000);
    return prey.life.hp < before;
  };
  const { grp_pet } = me.game.uim.getUI<H5HomeUIDownCtrl>(UIType.touchBar) as H5HomeUIDownCtrl;
  const struck = (['btn_pet_flow', 'btn_pet_fight', 'btn_pet_rest', 'btn_pet_suo'] as const).map((order) => {
    if (!grp_pet.petStateBtnGro.visible) me.tap(grp_pet.btn_pet);
    me.wait(300);
    me.tap(grp_pet[order]);
    me.wait(100);
    return strikes();
  });
  expect(struck).toEqual([false, true, false, true]);
  fox?.end();
  until(() => !emIns.firstPet);
  expect(me.texts).not.toContain('召唤兽');

  const mage = stage({ career: MAGE, skills: [DOUBLE] });
  mage.own()._entityAI?.WaiuseSkill(DOUBLE);
  mage.me.wait(1000);
  expect([Object.values(mage.emIns.getAllMinion())[0]?.entityType, mage.emIns.firstPet]).toEqual([MINION, null]);
});

test('a thrust that would suit makes the warrior step to where it reaches, if she wants that', () => {
  const { me, own, hare, set, cell, person } = stage({ skills: [THRUST] });
  const { spot, id } = hare(2, 1);
  const [x, y] = cell();
  const ai = own()._entityAI as unknown as { isAttackPos(...args: unknown[]): number };
  const entity = me.game.emIns.getEntity(id.toString()) as Entity;
  own()._entityTargetId = entity.uid;
  expect([ai.isAttackPos(x, y, spot.x, spot.y, entity), ai.isAttackPos(x, y, x + 2, y, entity)]).toEqual([0, 1]);
  set(SettingId.thrustPlace, 1);
  own()._entityAI?.attack(entity.uid, false);
  me.wait(1500);
  const [dx, dy] = [Math.abs(cell()[0] - spot.x), Math.abs(cell()[1] - spot.y)];
  expect([person.ready.has(THRUST), !dx || !dy || dx === dy]).toEqual([true, true]);
});

test('where it is safe a skill says so, unless somebody is there to walk to; friends are never taken for the nearest foe', () => {
  const { me, player, scene, gd, emIns, own, hare, person } = stage({ skills: [THRUST] });
  const casts = () => person.ready.get(THRUST) ?? 0;
  const stand = (x: number, y: number) => {
    player.game.world.travel(player, { mapId: 2, x, y });
    me.wait(300);
  };
  stand(48, 84);
  own()._entityAI?.WaiuseSkill(THRUST);
  me.wait(100);
  expect([casts(), me.texts.includes('安全区内无法攻击')]).toEqual([0, true]);
  // Somebody else is faster.
  const gone = hare(12, -4);
  emIns.selectEntity(gone.id.toString());
  own()._entityAI?.WaiuseSkill(THRUST);
  scene.dismiss(gone);
  me.wait(1000);
  expect(casts()).toBe(0);
  stand(55, 81);
  const prey = hare(5, -1);
  emIns.selectEntity(prey.id.toString());
  own()._entityAI?.WaiuseSkill(THRUST);
  me.wait(5000);
  expect([casts() > 0, gd.map.isSafe(person.spot.x, person.spot.y)]).toEqual([true, false]);

  for (const uid of [...Object.keys(emIns.getAllMonster()), ...Object.keys(emIns.getAllPlayer())])
    if (uid !== own().uid) emIns.destoryEntity(uid);
  const other = me.meet('路人');
  for (const { role } of [player, other.player]) role.level = 30;
  gd.player.level = 30;
  gd.arpgInst.fightModel = 4;
  other.player.game.world.travel(other.player, { mapId: 2, x: person.spot.x + 1, y: person.spot.y });
  me.wait(200);
  gd.player.level = 29;
  own()._entityAI?.stop();
  emIns.selectEntity(other.player.role.id.toString());
  gd.player.useSkill(THRUST);
  me.read('双方达到30级后才能交手');
  me.wait(4000);
  expect(me.texts).not.toContain('双方达到30级后才能交手');
  own()._entityAI?.attack(other.player.role.id.toString(), false);
  me.read('双方达到30级后才能交手');
  gd.player.level = 30;
  // Somebody who may not be struck gives way to the nearest foe, if there is one.
  const chosen = (uid: string) => {
    emIns.selectEntity(uid);
    gd.player.useSkill(THRUST);
    return own()._entityTargetId;
  };
  const herself = other.player.role.id.toString();
  gd.arpgInst.fightModel = 0;
  expect([chosen(herself), me.texts.includes('附近没有可攻击的目标')]).toEqual([herself, true]);
  const foe = hare(4, 0);
  expect(chosen(herself)).toBe(foe.id.toString());
  own()._entityAI?.stop();
  scene.dismiss(foe);
  me.wait(300);
  gd.arpgInst.fightModel = 4;
  const nearest = () => own()._entityAI?.findAttEnemy(own())?.uid;
  expect(nearest()).toBe(other.player.role.id.toString());
  gd.friend.friendList = [{ uid: other.player.role.id }] as never;
  expect(nearest()).toBeUndefined();
});

test('the clever charge: a tap runs ahead at once, a swipe up first comes into line', async () => {
  const { me, own, hare, set, cell, gd, until } = stage({ skills: [CHARGE] });
  me.open(UIType.mainScreen);
  gd.player.setHandKey(2, 1, CHARGE);
  set(SettingId.smartCharge, 1);
  const bar = me.game.uim.getUI<H5HomeUIDownCtrl>(UIType.touchBar) as H5HomeUIDownCtrl;
  const key = bar.grp_control.skillBtnsDic[2] as H5Shortcutkey;
  expect(key.mid).toBe(CHARGE);
  const prey = hare(3, 1);
  own()._entityTargetId = prey.id.toString();
  const before = prey.life.hp;
  const start = cell();
  me.drag(key, 0, -60, 100);
  me.wait(2500);
  expect(prey.life.hp).toBeLessThan(before);
  expect(cell()).not.toEqual(start);
  me.wait(8000);
  Object.assign(prey.spot, { x: cell()[0] - 10, y: cell()[1] });
  me.game.emIns.selectEntity();
  own().dir = 4;
  const [x, y] = cell();
  const figure = own() as AnimalEntity;
  await me.until(() => !!figure.animal?.still(Part.body));
  me.tap(key);
  // She leaves pictures of herself behind, which fade.
  const trail = () => figure.huanying?.length ?? 0;
  until(() => trail() > 1, 3);
  me.wait(1500);
  expect([cell(), trail()]).toEqual([[x, y - 4], 0]);
});

test('wounded, a player drinks again when the pause is over; a weak hero comes back', () => {
  const { me, gd, person, set, player, until } = stage({ veteran: true });
  for (const { id } of settingsIn('potions')) set(id, 0);
  set(SettingId.potion1, 1);
  const drinks = vi.spyOn(gd.bag, 'sendReqUseItem').mockImplementation(() => {});
  person.life.hp = person.most.hp * 0.3;
  person.tellLife();
  me.wait(9000);
  expect(drinks.mock.calls.length).toBeGreaterThan(2);

  set(SettingId.takeHeroBack, 1, 30);
  me.game.net.HeroModel.ins().callOut(true);
  until(() => gd.hero.fightstate && me.game.emIns.firstHero);
  Object.assign(gd.player, { canAutoTakeBackHero: true });
  const [hero] = person.companions;
  player.send(Fight, 69004, { lid: hero?.id, hp: Long.from((hero?.most.hp ?? 0) * 0.2) });
  until(() => !gd.hero.fightstate, 3);
});

test('the called hero comes in a flash', () => {
  const { me, until } = stage({ veteran: true });
  const { emIns, net, sceneEffectManager } = me.game;
  net.HeroModel.ins().callOut(false);
  until(() => !emIns.firstHero);
  me.wait(11_000);
  const shown = vi.spyOn(sceneEffectManager, 'addEffect');
  net.HeroModel.ins().callOut(true);
  until(() => emIns.firstHero);
  const flash = shown.mock.calls.findIndex(([effect]) => effect === 10451);
  expect(shown.mock.results[flash]?.value).toBeTruthy();
});

test('whoever strikes the innocent has a grey name for a while, whoever kills them a red one for longer', () => {
  const { me, person, emIns, gd } = stage();
  const other = me.meet('路人');
  me.wait(200);
  other.player.game.world.travel(other.player, { mapId: 2, x: 63, y: 74 });
  const victim = person.scene.find(other.player.role.id);
  if (!victim) throw new Error('nobody came');
  const own = () => {
    const { punishmentNum, criminal } = emIns.firstPlayer?.fighterObject ?? {};
    return [punishmentNum, criminal];
  };
  victim.lose(1, person);
  me.wait(200);
  expect(own()).toEqual([0, true]);
  // Back from the one who was struck: that costs nothing.
  person.lose(1, victim);
  victim.life.hp = 0;
  person.scene.bury([victim], person);
  me.wait(200);
  expect([own(), gd.player.punishmentNum]).toEqual([[100, true], 100]);
  expect(victim.master && 'figure' in victim.master && victim.master.figure.gray).toBe(false);
  expect(person.figure).toMatchObject({ punishmentNum: 100, gray: true });
  me.wait(125_000);
  expect(own()).toEqual([98, false]);
});

test('automatic fighting leaves people alone until the war of gods and demons begins', () => {
  const { me, gd, emIns, until } = stage();
  const other = me.meet('路人');
  other.player.game.world.travel(other.player, { mapId: 2, x: 64, y: 74 });
  me.wait(200);
  for (const uid of Object.keys(emIns.getAllMonster())) emIns.destoryEntity(uid);
  const now = Math.floor((gd.serv.servertime + me.game.clock.now) / 1000);
  gd.map.config = { ...(gd.map.config as MapRow), cls: 88 };
  Object.assign(gd.arpgInst, { cfgId: 41001, shenmostate: 2, shenmosytime: now + 270 + 5, fightModel: 4 });
  gd.arpgInst.setAutoFight(1);
  me.wait(3000);
  expect(emIns.lastSelect).toBe(null);
  // Others hunt there, too, and may be nearer.
  until(() => emIns.getAllPlayer()[emIns.lastSelect ?? ''], 5);
});

test('a leader is chosen on sight, unless somebody else is', () => {
  const { me, person, scene, emIns, until } = stage();
  const far = scene.call(110, { x: person.spot.x - 40, y: person.spot.y - 50 });
  me.wait(200);
  expect([!!emIns.getEntity(far?.id.toString() ?? ''), emIns.lastSelect]).toEqual([true, null]);
  const [wolf, other] = [111, 112].map((id) => scene.call(id, person.spot));
  until(() => emIns.lastSelect, 2);
  expect(emIns.lastSelect).toBe(wolf?.id.toString());
  expect(emIns.lastSelect).not.toBe(other?.id.toString());
});

test('what was called says a word now and then; beasts go easy on newcomers', () => {
  const { me, own, emIns, person, hare, player } = stage({ career: TAOIST, skills: [FOX] });
  own()._entityAI?.WaiuseSkill(FOX);
  me.wait(1500);
  const spoken = vi.spyOn((emIns.firstPet as Entity)._entityInfo as NonNullable<Entity['_entityInfo']>, 'rolespeak');
  me.wait(26_000);
  expect(spoken.mock.calls[0]?.[0]).toBeTruthy();

  const beast = hare(1, 0);
  const lost = (level: number) => {
    player.role.level = level;
    let sum = 0;
    for (let i = 0; i < 400; i++) {
      person.life.hp = 1e6;
      for (const { hurt } of person.scene.hurt(beast, [person], 1e5)) sum += hurt?.toNumber() ?? 0;
    }
    return sum;
  };
  expect(lost(20) / lost(21)).toBeCloseTo(0.8, 1);
});

test('one thumb steers while the other fights; whoever is left behind is the target no more', () => {
  const { me, emIns, gd, hare, cell, own, person, scene } = stage({ career: MAGE, skills: [BOLT] });
  const prey = hare(3, 0);
  emIns.mouseRole = emIns.getEntity(prey.id.toString()) ?? null;
  const [x] = cell();
  const { curInstance } = me.game.gameSceneManager;
  curInstance?.moveByVirtual(6);
  me.wait(300);
  gd.player.useSkill(BOLT);
  me.wait(1200);
  expect(person.ready.has(BOLT)).toBe(true);
  expect(cell()[0]).toBeLessThan(x - 2);
  expect(emIns.lastSelect).toBe(prey.id.toString());
  me.wait(6000);
  expect([emIns.lastSelect, own()._entityTargetId, emIns.mouseRole]).toEqual([null, null, null]);
  curInstance?.moveByVirtual(-1);
  // From here she sees nobody.
  const [stood, hp] = [cell(), prey.life.hp];
  gd.player.useSkill(BOLT);
  me.wait(1500);
  expect([cell(), prey.life.hp, scene.monsters.length]).toEqual([stood, hp, 1]);
});

test('at the desk a key strikes whom it can: who is chosen or pointed at, else who bites', () => {
  const { me, emIns, gd, hare, own, until } = stage({ skills: [THRUST] });
  me.capability.mobileUI = false;
  // First she goes there.
  const prey = hare(6, 0);
  gd.player.useSkill(THRUST);
  expect(own().isBusy).toBe(false);
  until(() => prey.life.hp < 1e6, 3);
  own()._entityAI?.stop();
  const [near, far] = [hare(1, 0), hare(4, 0)].map(({ id }) => id.toString());
  const [talker] = Object.keys(emIns.getAllNpc());
  const struck = (chosen?: string) => {
    emIns.selectEntity(chosen);
    gd.skill.skillCDs = {};
    gd.player.useSkill(THRUST);
    return own()._entityTargetId;
  };
  expect([struck(), struck(far), struck(talker)]).toEqual([near, far, near]);
  gd.arpgInst.struckBy = { uid: far ?? '', at: me.game.clock.now };
  expect(struck(talker)).toBe(far);
  emIns.mouseRole = emIns.getEntity(near ?? '') ?? null;
  expect(struck(talker)).toBe(near);
});

test('by hand, too, a mage waits for her next spell where she stands', () => {
  const { me, own, hare, cell, gd, person } = stage({ career: MAGE, skills: [BOLT] });
  const prey = hare(4, 0);
  const stood = cell();
  own()._entityAI?.attack(prey.id.toString(), false);
  me.wait(3000);
  expect([prey.life.hp < 1e6, cell()]).toEqual([true, stood]);
  // Who can't pay for a spell strikes all the same.
  person.life.mp = 0;
  gd.player.mp = 0;
  me.wait(2000);
  expect(cell()).not.toEqual(stood);
});

test('a wall of fire burns under a target within reach, else it waits for a tap on the ground', () => {
  const { me, emIns, gd, hare, person } = stage({ career: MAGE, skills: [WALL] });
  gd.player.useSkill(WALL);
  expect([gd.skill.usingSkillid, me.texts.includes('点击地面施放')]).toEqual([WALL, true]);
  gd.skill.usingSkillid = -1;
  const prey = hare(4, 0);
  gd.player.useSkill(WALL);
  me.wait(1500);
  expect([gd.skill.usingSkillid, person.ready.has(WALL), emIns.lastSelect]).toEqual([-1, true, prey.id.toString()]);
});

test.each([true, false])('the combined skill goes for whoever is chosen, however far (touch layout: %s)', (mobileUI) => {
  const { me, emIns, gd, net, hare, until } = stage({ veteran: true });
  me.capability.mobileUI = mobileUI;
  net.HeroModel.ins().callOut(true);
  until(() => gd.hero.fightstate && !gd.player.isNqCd());
  const foe = hare(-12, 0);
  emIns.selectEntity(foe.id.toString());
  gd.player.checkUseNuQiSkill();
  until(() => gd.player.isNqCd());
  expect(foe.life.hp).toBeLessThan(1e6);
});

test('a skill that waits is cast where the finger lies, and nobody walks there; without magic it waits no longer', () => {
  const { me, gd, cell, own } = stage({ career: MAGE, skills: [WALL] });
  const { gameSceneManager: view } = me.game;
  const tap = () => {
    const at = (dx: number) => [(own().x + dx + view.scrollX) * view.curscale, (own().y + view.scrollY) * view.curscale] as const;
    me.pointer('pointerdown', ...at(190));
    me.pointer('pointermove', ...at(192));
    me.pointer('pointerup', ...at(192));
    me.wait(1000);
  };
  const stood = cell();
  gd.player.useSkill(WALL);
  tap();
  expect([gd.skill.isCd(WALL), cell()]).toEqual([true, stood]);
  me.wait(6000);
  gd.player.useSkill(WALL);
  gd.player.mp = 0;
  tap();
  me.find('法力不足');
  expect(cell()).toEqual(stood);
  tap();
  expect(cell()).not.toEqual(stood);
});

test('after a skill of her own automatic fighting goes on with all it knows, first against who strikes her', () => {
  const { me, gd, emIns, hare, own, person, scene } = stage({ career: MAGE, skills: [BOLT, SHIELD] });
  const [near, far] = [hare(2, 0), hare(5, 0)];
  const cast = vi.spyOn(person.scene, 'tell');
  gd.arpgInst.struckBy = { uid: far.id.toString(), at: me.game.clock.now };
  gd.arpgInst.setAutoFight(1);
  me.wait(500);
  expect(emIns.lastSelect).toBe(far.id.toString());
  gd.player.useSkill(BOLT);
  me.wait(1500);
  // The shield has worn off, and can be cast again.
  person.ready.clear();
  gd.skill.skillCDs[SHIELD] = 0;
  own().fighterObject.arpgBuffList = {};
  cast.mockClear();
  me.wait(6000);
  const skills = cast.mock.calls.flatMap(([, id, payload]) => (id === 69002 ? [(payload as { skillId: number }).skillId] : []));
  expect(skills).toContain(SHIELD);
  expect([near.dead, scene.monsters.length]).toEqual([false, 2]);
});

test('the hero who shall fight goes for whoever strikes her master', () => {
  const { me, net, hare, person } = stage({ veteran: true });
  net.HeroModel.ins().callOut(true);
  me.wait(500);
  const foe = hare(3, 0);
  me.wait(3000);
  expect(foe.life.hp).toBe(1e6);
  person.lose(1, foe);
  me.wait(4000);
  expect(foe.life.hp).toBeLessThan(1e6);
});

test('the fallen lie still, though blows that were on their way still land', () => {
  const { me, person, scene, own, hare } = stage();
  const foe = hare(8, 0);
  const hurtList = [{ targetId: person.id, hp: Long.Zero, hurt: Long.from(9), type: 0 }];
  for (let blow = 0; blow < 2; blow++)
    scene.tell(Fight, 69002, { attackerId: foe.id, skillId: BOLT, level: 1, targetId: person.id, ...person.spot, hurtList });
  scene.tell(Fight, 69004, { lid: person.id, hp: Long.Zero });
  me.wait(3000);
  expect((own() as AnimalEntity).action).toBe(Action.die);
});

test('a fight lasts until the last foe has fallen, one with a leader through his longest breath', () => {
  const { me, gd, hare, person, scene } = stage();
  const state = () => [gd.arpgInst.fights, gd.arpgInst.fightsLeader];
  const [first, second] = [hare(1, 0), hare(0, 1)];
  me.wait(100);
  expect(state()).toEqual([false, false]);
  const strike = (from: typeof first | typeof person, to: typeof first | typeof person) => {
    const hurtList = scene.hurt(from, [to], 1);
    scene.tell(Fight, 69002, { attackerId: from.id, skillId: 10101, level: 1, targetId: to.id, ...to.spot, hurtList });
    scene.bury([to], from);
    me.wait(1000);
  };
  strike(person, first);
  strike(second, person);
  for (const one of [first, second]) {
    expect(state()).toEqual([true, false]);
    one.life.hp = 1;
    strike(person, one);
  }
  expect(state()).toEqual([false, false]);
  const leader = scene.call(110, person.spot);
  if (!leader) throw new Error('there is no leader');
  Object.assign(leader, { think: () => {} });
  me.wait(100);
  strike(person, leader);
  me.wait(9000);
  expect(state()).toEqual([true, true]);
  me.wait(6000);
  expect(state()).toEqual([false, false]);
});

test('the ground that a leader is about to strike is heard by those who see it', () => {
  const { me, person, scene } = stage();
  const heard = vi.spyOn(me.game.audioManager, 'playSound');
  const warn = (away: number) => {
    heard.mockClear();
    scene.mark(31_901, { x: person.spot.x + away, y: person.spot.y }, 1000);
    me.wait(100);
    return heard.mock.calls.length;
  };
  expect([warn(2), warn(60)]).toEqual([1, 0]);
});

test("a woman's blow sounds unlike a man's", () => {
  const { me, net, own } = stage({ skills: [HALF_MOON] });
  const heard = vi.spyOn(me.game.audioManager, 'playSound');
  for (const sex of [1, 2]) {
    own().fighterObject.sex = sex;
    net.FightModel.ins().cast(HALF_MOON, undefined, 62, 75);
    me.wait(3000);
  }
  expect(heard.mock.calls).toEqual([[6], [7]]);
});
