// Rewards that were just claimed fly from their cells into the bag.
import { cm, itemEffects } from '../globals.ts';
import type { List } from '../kit/list.ts';
import { ItemCol } from '../tables/items.ts';
import type { Cell } from './BagEquipRender.ts';

export function flyItems(cells: List<Cell>): void {
  for (const [at, cell] of cells.items.source.entries()) {
    const row = cells.row(at);
    const icon = cm.item[cell?.itemId ?? 0]?.[ItemCol.icon];
    if (!row || !icon) continue;
    const { x, y } = row.toGlobal({ x: row.width / 2, y: row.height / 2 });
    itemEffects.add({ icon: String(icon), x, y });
  }
}
