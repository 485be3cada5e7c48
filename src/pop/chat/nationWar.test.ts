import { expect, test } from 'vitest';
import { Data } from '../../../test/data.ts';
import type { MapRow } from '../../tables/maps.ts';
import { channelOfMap } from './nationWar.ts';

test('the nation war has its channel as long as the player stands on its map', () => {
  const { gd, sent } = new Data();
  const stand = (cls: number, fightModel: number) => {
    gd.map.config = { cls } as MapRow;
    gd.arpgInst.fightModel = fightModel;
  };
  stand(1, 4);
  expect(channelOfMap(0)).toBeUndefined();
  stand(188, 4);
  expect(channelOfMap(0)).toBe(11);
  stand(188, 10);
  expect(channelOfMap(11)).toBeUndefined();
  stand(1, 10);
  expect(channelOfMap(11)).toBe(0);
  expect(sent).toEqual([
    ['TaskModel.askErrands', 10],
    ['MapModel.leaveWar', 0],
  ]);
});
