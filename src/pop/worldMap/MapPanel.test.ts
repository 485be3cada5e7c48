import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { MapPanel } from './MapPanel.ts';

function tapCell(me: Client, window: MapPanel, x: number, y: number): void {
  const { width, height } = me.game.gd.map.config ?? { width: 1, height: 1 };
  const { x: left, y: top } = window.mapImg.toGlobal({ x: ((x + 0.5) * 48 * 604) / width, y: ((y + 0.5) * 32 * 442) / height });
  for (const type of ['pointerdown', 'pointerup']) me.pointer(type, left, top);
}

test('a tap on the world map sends the player there on foot, or at once for a charm', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, emIns } = me.game;
  const at = () => [emIns.firstPlayer?.gameObject.gridX, emIns.firstPlayer?.gameObject.gridY];
  let window = me.open<MapPanel>(UIType.worldMap, new UIData(true));
  const charms = gd.bag.getCount(407);
  // A second tap on the same place costs nothing.
  tapCell(me, window, 49, 70);
  tapCell(me, window, 49, 71);
  me.wait(500);
  expect([at(), gd.bag.getCount(407), window.visible]).toEqual([[49, 70], charms - 1, false]);
  window = me.open<MapPanel>(UIType.worldMap, new UIData(true));
  tapCell(me, window, 49, 70);
  me.wait(500);
  expect([gd.bag.getCount(407), window.visible]).toEqual([charms - 1, true]);
  me.tap(window.sel5);
  tapCell(me, window, 49, 66);
  me.wait(3000);
  expect([at(), gd.bag.getCount(407)]).toEqual([[49, 66], charms - 1]);
  expect(player.game.world.person(player).spot).toMatchObject({ x: 49, y: 66 });
  window = me.open<MapPanel>(UIType.worldMap);
  const lacking = window.items.items.source.findIndex((id) => id !== 407 && !gd.bag.getCount(id, { merge: true }));
  me.tap(window.items.row(lacking) ?? window);
  expect(me.game.uim.getUI(UIType.itemSources)).toBeDefined();
});

test.each([
  [0, -2],
  [1, 2],
])('a tap on the mark of a person, %i beside it, leads to her side, not onto her', (aside, stands) => {
  const me = new Client();
  me.enter();
  const { gd, emIns, cm } = me.game;
  const { x = 0, y = 0 } = Object.values(cm.mapnpc).findLast((one) => one?.mapId === gd.map.curMapId) ?? {};
  const window = me.open<MapPanel>(UIType.worldMap, new UIData(true));
  tapCell(me, window, x + aside, y);
  me.wait(500);
  const { gridX, gridY } = emIns.firstPlayer?.gameObject ?? {};
  expect([gridX, gridY]).toEqual([x + stands, y]);
});

test('whoever flies to a leader ten levels above her is asked first, and reads on the map what awaits her', () => {
  const me = new Client();
  me.enter();
  const { gd, emIns } = me.game;
  const home = emIns.firstPlayer?.gameObject.gridX;
  const fly = () => {
    tapCell(me, me.open<MapPanel>(UIType.worldMap, new UIData(true)), 82, 18);
    me.wait(500);
    return emIns.firstPlayer?.gameObject.gridX;
  };
  gd.player.level = 40;
  expect(fly()).toBe(home);
  me.find('沉睡者·赤鳞 50级');
  me.tap('取 消');
  expect(fly()).toBe(home);
  me.tap('确 定');
  me.wait(500);
  // There she fights, and takes a step for it.
  expect(Math.abs((emIns.firstPlayer?.gameObject.gridX ?? 0) - 82)).toBeLessThan(4);
  gd.arpgInst.setAutoFight();
  gd.map.gotoStagePoint(82, 26);
  me.wait(5000);
  gd.player.level = 41;
  fly();
  expect(me.texts).not.toContain('确 定');
});

test('a tap on the name of a leader leads into the fight with him, on that of a person to his talk', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const { gd, npcDialogManager } = me.game;
  const follow = (name: string, hasCome: () => boolean) => {
    me.open(UIType.worldMap);
    me.wait(100);
    me.tap(name);
    for (let second = 0; second < 60 && !hasCome(); second++) me.wait(1000, 50);
    return hasCome();
  };
  expect(follow('狼王·啸月', () => gd.arpgInst.autoFightType === 1)).toBe(true);
  player.game.world.travel(player, { mapId: 1, x: 36, y: 40 });
  me.wait(500);
  expect(follow('铁匠', () => npcDialogManager.isOpen)).toBe(true);
});

test('team mates stand on the map where they are, until they leave; a tap on a name leads to her side', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const other = me.meet('路人甲');
  other.say('GroupModel.found');
  other.say('GroupModel.invite', player.role.id);
  me.wait(200);
  me.tap('同 意');
  player.game.world.travel(other.player, { mapId: 2, x: 58, y: 70 });
  me.wait(200);
  const { emIns, uim } = me.game;
  me.open<MapPanel>(UIType.worldMap);
  me.wait(200);
  me.tap('路人甲');
  for (let second = 0; second < 60 && uim.getUI(UIType.worldMap); second++) me.wait(1000);
  const { gridX = 0, gridY } = emIns.firstPlayer?.gameObject ?? {};
  expect([Math.abs(gridX - 58), gridY]).toEqual([2, 70]);
  const window = me.open<MapPanel>(UIType.worldMap);
  me.wait(200);
  const mates = () => window.grp_team.children.length;
  expect(mates()).toBe(1);
  other.say('GroupModel.leave');
  me.wait(200);
  expect(mates()).toBe(0);
});

test('the open map goes with the player, and closes where a tap has led her', () => {
  const me = new Client();
  me.enter();
  me.wait(300);
  const { gd, emIns, uim } = me.game;
  const window = me.open<MapPanel>(UIType.worldMap);
  const name = window.txt_mapName.text;
  gd.map.gotoStagePoint(36, 14, 1);
  for (let i = 0; i < 900 && gd.map.curMapId !== 1; i++) me.wait(100);
  me.wait(200);
  expect([gd.map.curMapId, window.txt_mapName.text === name]).toEqual([1, false]);
  expect(window.txt_mapName.text).toBe(gd.map.config?.name);
  me.tap(window.mapImg);
  expect(window.grp_endP.children).toHaveLength(1);
  for (let i = 0; i < 300 && emIns.firstPlayer?.pathArr?.length; i++) me.wait(100);
  me.wait(1000);
  expect(uim.getUI(UIType.worldMap)).toBeUndefined();
});

test('a mouse that rests on a stone beside the map hears what it does', () => {
  const me = new Client();
  me.capability.mobileUI = false;
  me.enter();
  const window = me.open<MapPanel>(UIType.worldMap);
  const { x, y } = window.items.toGlobal({ x: 20, y: 20 });
  const [stone = 0] = window.items.items.source;
  const told = me.game.cm.item[stone]?.[ItemCol.description] ?? '';
  expect(me.texts).not.toContain(told);
  me.pointer('pointermove', x, y);
  me.wait(100);
  expect(me.texts).toContain(told);
});
