import { expect, test } from 'vitest';
import { itemRows } from '../../../sandbox/tables/itemRow.ts';
import { Data } from '../../../test/data.ts';
import { Long } from '../../net/Long.ts';
import { Bag } from '../../net/modules/bag.ts';
import { EquipGridData } from './EquipGridData.ts';
import { GridFactory } from './GridFactory.ts';

test('slots stand in their pages, and pages know their slots', () => {
  const slots: [position: number, family: number, slot: number][] = [
    [4, 1, 3],
    [6, 1, 2],
    [402, 1, 402],
    [10, 5, 131],
    [7, 6, 152],
    [46, 4, 46],
    [10, 1, 0],
    [3, 11, 0],
  ];
  for (const [position, family, slot] of slots) expect(EquipGridData.getServerIndexByClientIndex(position, family)).toBe(slot);
  const positions = { 10: 5, 36: 9, 176: 9, 404: 404, 46: 46, 430: 430 };
  for (const [slot, position] of Object.entries(positions)) expect(EquipGridData.getClientIndexByServerIndex(Number(slot))).toBe(position);
});

test('a cell knows what was built into a piece, and nothing of the one that it showed before', () => {
  const data = new Data({
    item: itemRows([
      { id: 1, kind: 2, name: '剑' },
      { id: 2, kind: 3, name: '药' },
    ]),
  });
  const lid = Long.from(5);
  const rolled = { attributeType: [4], attributeValue: [9] };
  const piece = { lid, itemId: 1, count: 1, bind: 1, extraType: [5, 1], extraValue: [8, 9], bestAttBean: rolled, jiPinBean: rolled };
  data.receive(Bag, 10002, { itemList: [piece] });
  const [record] = data.gd.bag.equipList;
  const shown = GridFactory.getEquipGrid(record, 2);
  expect(shown).toMatchObject({ from: 2, bind: 1, starArm: 9, mohun: 8, shenbingBox: 0, jiPinBean: rolled });
  expect(shown?.bestAttBean).toBeUndefined();
  expect(GridFactory.createEquipGridVoBag(1, lid)).toMatchObject({ starArm: 0, mohun: 0 });
  expect(GridFactory.createEquipGridVoBag(2, lid)).not.toHaveProperty('starArm');
  expect(GridFactory.getEquipGrid(undefined, 0)).toBeUndefined();

  const copy = data.gd.forge.cloneEquip(record ?? {});
  copy.extraType?.push(3);
  expect([copy.config, record?.extraType]).toEqual([data.cm.item[1], [5, 1]]);
});
