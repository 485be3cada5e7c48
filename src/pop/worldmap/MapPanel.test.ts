import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { MapPanel } from './MapPanel.ts';

test('a tap on the world map sends the player there on foot, or at once for a charm', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, emIns } = me.game;
  const at = () => [emIns.firstPlayer?.gameObject.gridX, emIns.firstPlayer?.gameObject.gridY];
  const window = me.open<MapPanel>(UIType.worldMap, new UIData(true));
  const tapCell = (x: number, y: number) => {
    const { width, height } = gd.map.config ?? { width: 1, height: 1 };
    const { x: left, y: top } = window.mapImg.toGlobal({ x: ((x + 0.5) * 48 * 604) / width, y: ((y + 0.5) * 32 * 442) / height });
    for (const type of ['pointerdown', 'pointerup']) me.pointer(type, left, top);
  };
  const charms = gd.bag.getCount(407);
  tapCell(49, 70);
  me.wait(500);
  expect([at(), gd.bag.getCount(407)]).toEqual([[49, 70], charms - 1]);
  me.tap(window.sel5);
  tapCell(49, 66);
  me.wait(3000);
  expect([at(), gd.bag.getCount(407)]).toEqual([[49, 66], charms - 1]);
  expect(player.game.world.person(player).spot).toMatchObject({ x: 49, y: 66 });
});

test('team mates stand on the map where they are, until they leave', () => {
  const me = new Client();
  const player = me.enterVeteran();
  const other = me.meet('路人甲');
  other.say('GroupModel.send1');
  other.say('GroupModel.send2', player.role.id);
  me.wait(200);
  me.tap('同 意');
  me.wait(200);
  const window = me.open<MapPanel>(UIType.worldMap);
  me.wait(200);
  const mates = () => window.grp_team.children.length;
  expect(mates()).toBe(1);
  other.say('GroupModel.send6');
  me.wait(200);
  expect(mates()).toBe(0);
});
