// Rewards that were just claimed fly from their cells into the bag.
import type { Box } from '../engine/box.ts';
import { cm, itemEffects } from '../globals.ts';
import type { List } from '../kit/list.ts';
import { ItemCol } from '../tables/items.ts';
import type { Cell } from './BagEquipRender.ts';

export function flyItem(cell: Box, itemId: number): void {
  const icon = cm.item[itemId]?.[ItemCol.icon];
  if (!icon) return;
  const { x, y } = cell.toGlobal({ x: cell.width / 2, y: cell.height / 2 });
  itemEffects.add({ icon: String(icon), x, y });
}
export function flyItems(cells: List<Cell>): void {
  for (const [at, cell] of cells.items.source.entries()) {
    const row = cells.row(at);
    if (row) flyItem(row, cell?.itemId ?? 0);
  }
}
