import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { Long } from '../net/Long.ts';
import { Shenmo } from '../net/modules/shenmo.ts';
import { GlobalId } from '../tables/names/global.ts';

test('camps: everybody is coloured and marked by the own one', () => {
  const me = new Client();
  const player = me.enter();
  me.wait(500);
  const { emIns, gd, cm } = me.game;
  Object.assign(cm.global, { [GlobalId.godsWarTitles]: { value: '11#12#13' } });
  const others = Object.values(emIns.getAllPlayer()).filter((one) => one !== emIns.firstPlayer);
  const [friend, foe] = others;
  if (!friend || !foe) throw new Error('nobody is there');
  player.send(Shenmo, 194005, { groupDemon: [foe.id], groupGod: [player.role.id, friend.id, Long.from(99)] });
  me.wait(50);
  expect([gd.arpgInst.shenmoMyGroup, friend.playerObject.league, foe.playerObject.league]).toEqual([2, 2, 1]);
  expect([friend.playerObject.titleId, foe.playerObject.titleId]).toEqual([13, 12]);
  player.send(Shenmo, 194006, 1);
  me.wait(50);
  expect(emIns.firstPlayer?.fighterObject.titleId).toBe(12);
});
