// What an item asks of its user's level and rebirth: the client says it beforehand, the server decides.
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';

/** `rebirth` is a row of `cm.rein`; washed marrow eases main equipment by so many levels. */
export type User = { level: number; rebirth: number; eased?: number };

/** Nothing of pieces without level. */
export function needsOf(row: ItemRow, eased = 0): { level: number; rebirth: number } {
  const { [ItemCol.slot]: slot = 0, [ItemCol.needLevel]: level = 0, [ItemCol.needRebirth]: rebirth = 0 } = row;
  if (row[ItemCol.extraAttributes]) return { level: 0, rebirth: 0 };
  const isMain = row[ItemCol.kind] === ItemKind.equipment && slot >= 1 && slot <= 10;
  return { level: Math.max(0, isMain ? level - eased : level), rebirth };
}
/** Of two needs one is enough. */
export function lackOf(row: ItemRow, user: User): '等级不足' | '转生等级不足' | undefined {
  const { level, rebirth } = needsOf(row, user.eased);
  const [short, young] = [user.level < level, user.rebirth < rebirth];
  if (level > 0 && rebirth > 0) return short && young ? '等级不足' : undefined;
  return short ? '等级不足' : young ? '转生等级不足' : undefined;
}
