// What stands over heads: who is named, and where the marks stand.
import { expect, test, vi } from 'vitest';
import { equipmentId } from '../../sandbox/tables/tiers.ts';
import * as drops from '../../sandbox/world/drops.ts';
import { Client } from '../../test/client.ts';
import { Long } from '../net/Long.ts';
import { Fight } from '../net/modules/fight.ts';
import { MapModule } from '../net/modules/map.ts';
import type { MapRow } from '../tables/maps.ts';
import { GlobalId } from '../tables/names/global.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Action } from './animation/actions.ts';
import type { BloodMovie } from './BloodMovie.ts';
import type { EntityInfo } from './EntityInfo.ts';
import type { Room } from './info/rooms.ts';
import type { Monster } from './Monster.ts';
import type { Player } from './Player.ts';

const [NAME, GUILD, RANK, LIFE] = [4, 5, 7, 2] as const;
const GOLD = 1;
type Line = typeof NAME | typeof GUILD | typeof RANK | typeof LIFE;

/** A new role in a throng on open ground without beasts; everybody stands so many cells away from her. */
function throng(...cells: [dx: number, dy: number][]) {
  const me = new Client();
  const player = me.enter();
  me.toOpenGround(player);
  const { x, y } = player.game.world.person(player).spot;
  const others = cells.map(([dx, dy], i) => {
    const { player: other } = me.meet(`路人${i}`);
    player.game.world.travel(other, { mapId: 2, x: x + dx, y: y + dy });
    me.wait(300);
    return me.game.emIns.getAllPlayer()[other.role.id.toString()] as Player;
  });
  const own = me.game.emIns.firstPlayer as Player;
  const named = () => [own, ...others].map((one) => one._entityInfo?.getText(NAME)?.visible);
  return { me, player, own, others, named };
}

test('names never lie over each other, nor over the bars of others; in a throng the target comes first, then friends', () => {
  const { me, others, named, own } = throng(...Array.from({ length: 8 }, (): [number, number] => [1, 0]), [8, 0]);
  // The server finds a free cell for each; here they are crowded.
  for (const other of others.slice(0, -1)) Object.assign(other, { x: own.x + 48, y: own.y });
  me.wait(1000);
  const before = named();
  expect(before.at(-1)).toBe(true);
  const lines = [own, ...others].flatMap((one) => {
    const line = one._entityInfo?.getText(NAME);
    return line?.visible ? [{ x: one.x, y: one.y - line.up, width: line.width }] : [];
  });
  for (const [i, a] of lines.entries())
    for (const b of lines.slice(i + 1)) expect(Math.abs(a.y - b.y) >= 16 || Math.abs(a.x - b.x) >= (a.width + b.width) / 2).toBe(true);
  const bars = [own, ...others].flatMap((one) => one._entityInfo?.barRoom ?? []);
  expect(bars).toHaveLength(1 + others.length);
  const over = ({ x, y, width }: (typeof lines)[number]) =>
    bars.filter((bar) => y - 8 < bar.bottom && y + 8 > bar.top && x - width / 2 < bar.right && x + width / 2 > bar.left);
  expect(lines.flatMap(over)).toEqual([]);
  const [friend, hidden] = others.filter((_, i) => !before[i + 1]) as [Player, Player];
  vi.spyOn(me.game.gd.group, 'isTeamMenber').mockImplementation((uid) => uid === friend.uid);
  me.wait(300);
  expect([friend, hidden].map((one) => one._entityInfo?.named)).toEqual([true, false]);
  me.game.emIns.selectEntity(hidden.uid);
  me.wait(300);
  expect(hidden._entityInfo?.named).toBe(true);
  for (const other of others) me.game.emIns.destoryEntity(other.uid);
  me.wait(300);
  expect(own._entityInfo?.getText(NAME)?.visible).toBe(true);
});

test('where there is no room for a title, it goes alone', () => {
  const { me, own, others, named } = throng([0, -2], [6, 0]);
  const [above, far] = others as [Player, Player];
  const titles = () => {
    me.wait(300);
    const { children } = me.game.gameSceneManager.txtInfoLayer;
    const over = ({ x, y }: Player) => children.find((one) => one.x === x && one.y === y)?.children;
    return [own, far].map((one) => over(one)?.every(({ renderable }) => renderable));
  };
  for (const one of [own, far]) one.updateTitle(1401, -1, -1);
  // Another's name lies where the own title would.
  expect(titles()).toEqual([false, true]);
  expect(named()).toEqual([true, true, true]);
  above.x -= 200;
  expect(titles()).toEqual([true, true]);
});

test('the own title reaches up to the buttons, and is seen', async () => {
  const me = new Client();
  Object.assign(me, { figures: true });
  me.capability.mobileUI = true;
  me.toOpenGround(me.enterVeteran());
  me.open(UIType.mainScreen);
  const trimmed = vi.spyOn(me.game.emIns.firstPlayer?._entityInfo as EntityInfo, 'trim');
  // How high she is the pictures tell, which come when they are drawn.
  await vi.waitFor(() => {
    me.wait(500);
    expect(trimmed.mock.results.at(-1)?.value).toHaveLength(1);
  }, 20_000);
});

test('at the upper edge names show where no button is', () => {
  const { me, named } = throng([-2, -6], [10, -6]);
  me.open(UIType.mainScreen);
  me.wait(1000);
  // The second one stands behind the map.
  expect(named()).toEqual([true, true, false]);
});

test('names give way to lines that tell what was gained', () => {
  const { me, named } = throng([4, -1], [-4, -1]);
  me.wait(1000);
  expect(named()).toEqual([true, true, true]);
  me.game.ncm.gain(['获得 金币*20', '获得 破军刀*1', '获得 玄铁*3']);
  me.wait(1000);
  expect(named()).toEqual([true, false, true]);
  me.wait(4000);
  expect(named()).toEqual([true, true, true]);
});

test('in a fight foes and friends of the own team are named, others only when they are chosen; names come back when the hunt is over', () => {
  const { me, player, own, others } = throng([4, 0], [-4, 0], [-4, -3]);
  const [mate, rival, stranger] = others as [Player, Player, Player];
  const { emIns, gd } = me.game;
  const { scene, spot, id } = player.game.world.person(player);
  const beast = scene.call(101, { x: spot.x, y: spot.y + 3 });
  if (!beast) throw new Error('there are no hares');
  beast.think = () => {};
  const lying = [GOLD, equipmentId(1, 3, 1)].map((itemId, i) => {
    const lid = player.game.nextId();
    const drop = { lid, itemId, count: 1, spot: { x: spot.x + 2, y: spot.y + 4 + i }, from: spot, owner: id, at: player.game.now };
    scene.drops.set(lid.toString(), drop);
    return drop;
  });
  scene.tell(MapModule, 67002, { addItems: lying.map(drops.lying) });
  // A rival is told from friends by the colour of the name.
  gd.arpgInst.fightModel = 1;
  gd.player.level = rival.playerObject.level = 60;
  vi.spyOn(gd.group, 'isTeamMenber').mockImplementation((uid) => uid === mate.uid);
  const seen = () => {
    me.wait(400);
    const things = lying.map(({ lid }) => emIns.getEntity(lid.toString()));
    return [own, mate, rival, stranger, ...things].map((one) => !!one?._entityInfo?.getText(NAME)?.visible);
  };
  const strike = () => gd.arpgInst.exchangeBlows(emIns.getEntity(beast.id.toString()) as Player);
  expect(seen()).toEqual([true, true, true, true, true, true]);
  strike();
  expect(seen()).toEqual([false, true, true, false, false, true]);
  emIns.selectEntity(stranger.uid);
  expect(seen()).toEqual([false, true, true, true, false, true]);
  emIns.selectEntity();
  emIns.destoryEntity(beast.id.toString());
  expect(seen()).toEqual([false, true, true, false, true, true]);
  me.wait(8000);
  expect(seen()).toEqual([true, true, true, true, true, true]);
});

test('numbers that come at once can all be read: losses right of the head, gains left of it, and nothing covers a bar', () => {
  const { me, own, others } = throng([1, 0]);
  const { emIns, gameSceneManager } = me.game;
  const hurt = [own, ...others];
  // More than have room one above the other.
  const losses = [-92, -54, -31, -77, -18];
  for (const value of [...losses, 500]) for (const one of hurt) one.showBloodEffect(value);
  const numbers = gameSceneManager.hurtEffectLayer.children.map((one) => (one as BloodMovie).room);
  expect(numbers).toHaveLength(12);
  const aside = numbers.map(({ left, right }, i) => (left + right) / 2 - (hurt[i % 2] as Player).x);
  expect(aside.map(Math.sign)).toEqual([...losses.flatMap(() => [1, 1]), -1, -1]);
  const bars = hurt.flatMap((one) => one._entityInfo?.barRoom ?? []);
  const cross = (a: Room, b: Room) => a.left < b.right && b.left < a.right && a.top < b.bottom && b.top < a.bottom;
  numbers.forEach((one, i) => {
    expect([...numbers.slice(i + 1), ...bars].filter((other) => cross(one, other))).toEqual([]);
    expect(one.top).toBeGreaterThanOrEqual(emIns.names.ceiling);
  });
  me.wait(1000);
  expect(gameSceneManager.hurtEffectLayer.children).toHaveLength(0);
});

test('the first blow leaves room for the name that comes with it', () => {
  const { me, player } = throng();
  const { emIns, gameSceneManager } = me.game;
  const { scene, spot } = player.game.world.person(player);
  const beast = scene.call(101, { x: spot.x + 2, y: spot.y });
  if (!beast) throw new Error('there are no hares');
  beast.think = () => {};
  me.wait(1000);
  const hare = emIns.getEntity(beast.id.toString()) as Monster;
  hare.showBloodEffect(-20);
  hare.setBlood(30, 54, true);
  me.wait(300);
  const [number] = gameSceneManager.hurtEffectLayer.children.map((one) => (one as BloodMovie).room);
  const { named, room = [] } = hare._entityInfo ?? {};
  expect([named, room.length]).toEqual([true, 1]);
  expect(number?.bottom).toBeLessThanOrEqual(room[0]?.top ?? 0);
});

test('lines slip aside from a bar that reaches into them, but not from one on each side, and come back', () => {
  const { me, own } = throng();
  me.wait(300);
  const info = own._entityInfo as EntityInfo;
  const [line] = info.room as [Room];
  const after = { ...line, left: line.right - 6, right: line.right + 40 };
  const before = { ...line, left: line.left - 40, right: line.left + 6 };
  const slipped = [[after], [before], [after, before], []].map((bars) => {
    info.slip(bars);
    return Math.round((info.room[0]?.left ?? 0) - line.left);
  });
  expect(slipped).toEqual([-6, 6, 0, 0]);
});

test('names and bars stay where they are while their figure strikes out', () => {
  const { me, own } = throng();
  const { animal } = own;
  if (!animal) throw new Error('no figure');
  vi.spyOn(animal, 'tall', 'get').mockImplementation(() => (animal._currentActionType === Action.attack ? 150 : 110));
  const head = () => own._entityInfo?.barRoom[0]?.top;
  me.wait(300);
  const before = head();
  own.setAction(Action.attack, own.dir, true);
  me.wait(100);
  expect([animal._currentActionType, head()]).toEqual([Action.attack, before]);
});

test('what stands over a giant comes down from under the buttons', () => {
  const { own } = throng();
  const info = own._entityInfo as EntityInfo;
  info.place(own.x, own.y);
  const top = () => Math.min(...info.room.map((room) => room.top));
  info.setBloodY(60);
  info.locateY();
  const small = top();
  info.sink(own.y - 40);
  expect(top()).toBe(small);
  info.setBloodY(190);
  info.locateY();
  info.sink(own.y - 100);
  expect(top()).toBeGreaterThan(own.y - 190);
});

test('marks stand beside what is written there, as high as the text, also when it comes later', () => {
  const { me, others } = throng([6, 0]);
  const [other] = others as [Player];
  const info = other._entityInfo;
  other.updateShenMo('shenmo_m');
  other.updateGuozhan(3);
  other.updateName('名字长得很的路人');
  const marks = () =>
    me.game.gameSceneManager.txtInfoLayer.children
      .filter((one) => one.x === other.x && one.y === other.y)
      .flatMap(({ children }) => children)
      .filter((one) => one.height === 20 && one.width > 0);
  me.wait(300);
  const half = (info?.getText(NAME)?.width ?? 0) / 2;
  expect(half).toBeGreaterThan(50);
  const beside = (kind: Line) => marks().filter((mark) => mark.y === -(info?.getText(kind)?.up ?? 0));
  expect(beside(NAME).length).toBeGreaterThan(1);
  for (const mark of beside(NAME)) expect(Math.abs(mark.x) - mark.width / 2).toBeGreaterThan(half);
  other.updateUnionName('听雨楼');
  me.wait(300);
  expect(beside(GUILD)).toHaveLength(1);
});

test('whoever stands up again bears the marks that she had', () => {
  const { me, player, own } = throng();
  const { gd, gameSceneManager } = me.game;
  const marks = () => {
    me.wait(300);
    const over = gameSceneManager.txtInfoLayer.children.filter(({ x, y }) => x === own.x && y === own.y);
    return over.flatMap(({ children }) => children).filter(({ height }) => height === 20).length;
  };
  gd.map.config = { ...(gd.map.config as MapRow), cls: 188 };
  const { gridX: x, gridY: y } = own.gameObject;
  const before = marks();
  player.send(MapModule, 67014, { lid: own.id, state: 1, assistTargetId: Long.from(5) });
  player.send(MapModule, 67013, { lid: own.id, campType: 2 });
  expect(marks() - before).toBe(2);
  player.send(Fight, 69006, { lid: own.id });
  expect(marks()).toBe(0);
  player.send(MapModule, 67019, { lid: own.id, hp: Long.from(50), x, y });
  expect(marks() - before).toBe(2);
});

test('whom the player hides has no name either when she stands up again', () => {
  const { me, player, others } = throng([3, 0]);
  const [other] = others as [Player];
  const { gridX: x, gridY: y } = other.gameObject;
  const isNamed = () => other._entityInfo?.getText(NAME)?.visible;
  me.wait(300);
  expect(isNamed()).toBe(true);
  other.showOrHide(true);
  player.send(Fight, 69006, { lid: other.id });
  me.wait(300);
  player.send(MapModule, 67019, { lid: other.id, hp: Long.from(50), x, y });
  me.wait(500);
  expect(isNamed()).toBe(false);
});

test('what changes is written anew', () => {
  const { me, player, own } = throng();
  const text = (kind: Line) => own._entityInfo?.getText(kind)?.text;
  const told = (updateType: number, value: number) =>
    player.send(MapModule, 67006, { lid: own.id, updateList: [{ updateType, value: Long.from(value) }] });
  told(5, 11);
  me.wait(100);
  expect(text(LIFE)).toContain('战11');
  const { junxian } = me.game.cm;
  own.updateJunX(1, junxian[3]);
  expect(text(RANK)).toBe(junxian[3]?.name);
  own.updateJunX(1, junxian[0]);
  expect(text(RANK)).toBe('');
});

test('in battles nobody wears a title but those that tell the camps of gods and demons', () => {
  const { me, others } = throng([6, 0]);
  const [other] = others as [Player];
  const { gd, cm } = me.game;
  const worn = vi.spyOn(other._entityInfo as EntityInfo, 'setTitle');
  const [, demon = 0] = String(cm.global[GlobalId.godsWarTitles]?.value).split('#').map(Number);
  const seen = (cls: number, cfgId: number, title: number) => {
    gd.map.config = { ...(gd.map.config as MapRow), cls };
    gd.arpgInst.cfgId = cfgId;
    other.updateTitle(title, -1, -1);
    return worn.mock.lastCall?.[0];
  };
  const [ISLAND, WAR] = [57, 88];
  expect([seen(0, 0, 1401), seen(ISLAND, 5, 1401), seen(WAR, 5, 1401), seen(WAR, 5, demon)]).toEqual([1401, 0, 0, demon]);
});
