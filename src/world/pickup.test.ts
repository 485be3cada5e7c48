// What lies on the ground while the bag has no free cell.
import { expect, test } from 'vitest';
import { Bag } from '../../sandbox/bag/Bag.ts';
import { type Drop, gather, lying } from '../../sandbox/world/drops.ts';
import { Client } from '../../test/client.ts';
import { MapModule } from '../net/modules/map.ts';
import { UIType } from '../ui/uiTypes.ts';

/**
 * Plays a client against the sandbox world: pieces are laid on the ground, then taps, automatic
 * fighting or a pet collect them, and several tests compare what still lies in the sandbox with
 * what the client said. `stage` fills the bag with swords first, so a test that wants room takes
 * some out again. Changes to the bag are told, and time passes, before the client is questioned.
 */
const [GOLD, POTION, SWORD] = [1, 3001, 2010401];
/** The line of `EntityInfoType`. */
const NAME = 4;

function stage() {
  const me = new Client();
  const player = me.enter();
  me.toOpenGround(player);
  const { gd, ncm, gameSceneManager } = me.game;
  const person = player.game.world.person(player);
  const { scene } = person;
  const told: string[] = [];
  // Error texts are collected here in order instead of shown, so that tests can count repeats.
  ncm.err = (text) => void told.push(text);
  const bag = new Bag(player);
  while (bag.hasRoomFor(SWORD, 1)) bag.give(SWORD, 1);
  bag.tell();
  me.wait(100);
  return {
    ...{ me, player, person, gd, told },
    /** They lie so many cells to the right. */
    lay(dx: number, ...items: number[]): Drop[] {
      const drops = items.map((itemId, i) => {
        const spot = { x: person.spot.x + dx, y: person.spot.y + i };
        return { lid: player.game.nextId(), itemId, count: 1, spot, from: spot, owner: person.id, at: player.game.now - 2000 };
      });
      // The sandbox has to hold the pieces before the client hears of them, since `left` and the
      // gathering work on `scene.drops`.
      for (const drop of drops) scene.drops.set(drop.lid.toString(), drop);
      scene.tell(MapModule, 67002, { addItems: drops.map(lying) });
      me.wait(300);
      return drops;
    },
    left: () => [...scene.drops.values()].map(({ itemId }) => itemId),
    tap({ spot }: Drop, up = 0) {
      const { scrollX, scrollY, curscale } = gameSceneManager;
      // Cells are 48 by 32. At scale 1 without scrolling, cell (10, 5) is tapped at (504, 170); an
      // `up` of 24 makes that 146, which lies in the row above.
      const at = [(spot.x * 48 + 24 + scrollX) * curscale, (spot.y * 32 + 10 - up + scrollY) * curscale] as const;
      me.pointer('pointerdown', ...at);
      me.pointer('pointerup', ...at);
    },
  };
}

test('automatic fighting gathers what still fits, and says once that the rest does not', () => {
  const { me, player, gd, told, lay, left } = stage();
  lay(2, SWORD, GOLD, POTION);
  gd.arpgInst.setAutoFight(1);
  // Nothing to hunt leads away.
  gd.arpgInst.findMonsterid = 999;
  me.wait(8000);
  expect(left()).toEqual([SWORD]);
  expect(told).toEqual(['背包已满']);
  // Room for one, and then there are two.
  const bag = new Bag(player);
  bag.take(SWORD, 1);
  bag.tell();
  lay(1, SWORD);
  // Stops as soon as the second message arrives, after sixty seconds at the latest.
  for (let second = 0; second < 60 && told.length < 2; second++) me.wait(1000);
  expect(left()).toEqual([SWORD]);
  expect(told).toEqual(['背包已满', '背包已满']);
});

test('a tap on what does not fit says so each time; a pet brings the rest', () => {
  const { me, person, told, lay, left, tap } = stage();
  const drops = lay(1, SWORD, GOLD, SWORD, POTION);
  for (const times of [1, 2]) {
    // This is the second sword, two rows below the first. `told` keeps growing, so each tap has to
    // add exactly one message.
    tap(drops[2] as Drop);
    me.wait(2500);
    expect(told).toHaveLength(times);
  }
  gather(
    person,
    drops.map(({ lid }) => lid),
  );
  expect(left()).toEqual([SWORD, SWORD]);
});

test('names on the ground follow the filter at once', () => {
  const { me, lay } = stage();
  const { cm, emIns, net } = me.game;
  lay(2, GOLD, POTION);
  const rows = Object.values(cm.pickup).flatMap((group) => Object.values(group ?? {}));
  const { id = 0 } = rows.find((row) => row?.itemid === POTION) ?? {};
  const names = () => Object.values(emIns.getAllDrop()).filter((drop) => drop._entityInfo?.getText(NAME)?.visible);
  // Nothing new is laid between the two rounds, so names must change on pieces already lying:
  // state 0 leaves one name, state 1 shows both.
  for (const [state, shown] of [
    [0, 1],
    [1, 2],
  ] as const) {
    net.RoleModel.ins().keepSetting(id, state, 1, -1, -1);
    me.wait(300);
    expect(names()).toHaveLength(shown);
  }
});

test('a tap on one piece, or on its name, collects what lies around it, but for what the filter leaves', () => {
  const { me, player, lay, left, tap } = stage();
  const bag = new Bag(player);
  // Three free cells hold both swords and the potion, so if the potion stays, the filter is the
  // reason and not want of room.
  bag.take(SWORD, 3);
  bag.tell();
  const { cm, net } = me.game;
  const { id = 0 } =
    Object.values(cm.pickup)
      .flatMap((group) => Object.values(group ?? {}))
      .find((row) => row?.itemid === POTION) ?? {};
  net.RoleModel.ins().keepSetting(id, 1, 0, -1, -1);
  const [first] = lay(3, GOLD, SWORD, POTION, SWORD);
  // The name stands over the picture.
  if (first) tap(first, 24);
  me.wait(6000);
  expect(left()).toEqual([POTION]);
});

test('a tap on loot that lies on a fallen leader takes it; one on the body searches it', () => {
  const { me, person, gd, left, tap } = stage();
  const { emIns } = me.game;
  const bag = new Bag(person.player);
  for (let i = 0; i < 50; i++) bag.take(SWORD, 1);
  bag.tell();
  const { scene, spot } = person;
  const leader = scene.call(111, spot);
  if (!leader) throw new Error('there is no leader');
  Object.assign(leader.spot, { x: spot.x + 4, y: spot.y });
  // The spot was changed in the sandbox alone, so the client has to be told where the leader
  // stands now.
  scene.tell(MapModule, 67005, { lid: leader.id, ...leader.spot });
  me.wait(2000);
  leader.lose(leader.life.hp, person);
  scene.bury([leader], person);
  me.wait(2500);
  expect(emIns.getEntity(leader.id.toString())?.fighterObject.canSearchCorpse).toBe(true);
  // It must lie on his very cell, so that one point on the screen meets both loot and body.
  const loot = [...scene.drops.values()].find((drop) => drop.spot.x === leader.spot.x && drop.spot.y === leader.spot.y);
  if (!loot) throw new Error('nothing lies on him');
  const lay = left().length;
  tap(loot);
  me.wait(3000);
  expect([gd.arpgInst.miningTargetUid, left().length < lay]).toEqual([undefined, true]);
  // Clears the client's pieces while the sandbox keeps its own, so the same tap now meets the body
  // without loot over it.
  for (const uid of Object.keys(emIns.getAllDrop())) emIns.destoryEntity(uid);
  tap(loot);
  me.wait(2000);
  expect(gd.arpgInst.miningTargetUid).toBe(leader.id.toString());
});

test('a full bag says so until there is room', () => {
  const { me, player } = stage();
  me.open(UIType.mainScreen);
  me.wait(100);
  const button = () => me.texts.filter((text) => text.startsWith('背包'));
  expect(button()).toEqual(['背包已满']);
  const bag = new Bag(player);
  bag.take(SWORD, 1);
  bag.tell();
  me.wait(100);
  expect(button()).toEqual(['背包 余1']);
});

test('a piece of equipment tells which beast has left it, where, and who felled that', () => {
  const me = new Client();
  const player = me.enter('甲');
  me.toOpenGround(player);
  const { gd, net } = me.game;
  const person = player.game.world.person(player);
  const { scene } = person;
  const hare = scene.call(101, person.spot);
  if (!hare) throw new Error('there are no hares');
  // The beast is copied before its finds are replaced, so the change stays with this hare; chance
  // 100 is there to make the sword certain.
  Object.assign(hare, { beast: { ...hare.beast, finds: [{ itemId: SWORD, chance: 100 }] } });
  hare.lose(1e9, person);
  scene.bury([hare], person);
  const drop = [...scene.drops.values()].find(({ itemId }) => itemId === SWORD) as Drop;
  // Puts the person on the piece's cell in the sandbox, so that no walk is needed before picking
  // it up.
  Object.assign(person.spot, drop.spot);
  net.MapModel.ins().pickUp(drop.lid);
  me.wait(100);
  const got = gd.bag.equipList.find(({ itemId }) => itemId === SWORD);
  // Place, beast and feller, in that order; the last is the name given on entering.
  expect(got?.fromBean?.params.slice(0, 3)).toEqual(['荒原猎场', '草原野兔', '甲']);
});
