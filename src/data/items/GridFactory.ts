import { cm } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { BagEquipGridData, type GridData, ItemGridData } from './GridData.ts';
import { Extra, extraOf, type ItemRecord } from './records.ts';

const show = <G extends GridData>(grid: G, itemId: number, lid?: Long, count?: number): G =>
  Object.assign(grid, { itemId, lid, count, config: cm.item[itemId] });

/** What the bag knows of a single piece. */
type Piece = Partial<Omit<ItemRecord, 'lid' | 'itemId' | 'count' | 'gridIndex'>> & { index?: number };

export const GridFactory = {
  /** An item that nobody needs to own: a reward, a cost, a preview. */
  createItemGridVo: (itemId: number, lid?: Long, count?: number): ItemGridData => show(new ItemGridData(), itemId, lid, count),
  createEquipGridVo: (itemId: number, lid?: Long, count?: number): BagEquipGridData => show(new BagEquipGridData(), itemId, lid, count),

  createEquipGridVoBag(itemId: number, lid?: Long, count = 0, from = -1, piece: Piece = {}): BagEquipGridData {
    const grid = show(new BagEquipGridData(), itemId, lid, count);
    Object.assign(grid, { time: 0, bind: 0, business: 0, jingLianLevel: 0, refineSoulLevel: 0, index: 0 }, piece, { from });
    if (grid.config?.[ItemCol.kind] === ItemKind.equipment) {
      const extra = (kind: number) => extraOf(piece.extraType, piece.extraValue, kind);
      grid.starArm = extra(Extra.starArm);
      grid.mohun = extra(Extra.enchant);
      grid.shenbingBox = extra(Extra.divineBox);
      grid.shenbingPercent = extra(Extra.divineShare);
      grid.shenbingTeshu = extra(Extra.divineSpecial);
    }
    return grid;
  },
  /** A record of the server without what only its owner sees: best attributes and goals. */
  getEquipGrid(record: ItemRecord | null | undefined, from: number): BagEquipGridData | undefined {
    if (!record) return undefined;
    const { itemId, lid, count, gridIndex: _place, bestAttBean: _best, goals: _goals, ...piece } = record;
    return GridFactory.createEquipGridVoBag(itemId, lid, count, from, piece);
  },
};
