// Boxes and packed rewards as item cells.
import type { ItemGridData } from '../data/items/GridData.ts';
import { GridFactory } from '../data/items/GridFactory.ts';
import { cm, gd } from '../globals.ts';
import { ItemCol, ItemKind, type ItemRow } from '../tables/items.ts';
import { type Pair, splitNum } from './packed.ts';
import { checkCondition } from './rules/conditions.ts';

/** Whose box it is. */
type Owner = { career: number; sex: number; heroCareer: number };
/** Careers of player and hero, for entries that are for a pair. */
const PAIRS: Record<number, readonly [career: number, heroCareer: number]> = {
  4: [1, 2],
  5: [1, 3],
  6: [2, 3],
  7: [1, 1],
  8: [2, 2],
  9: [3, 3],
};
/** Items of this use type open into others. */
const BOX = 2;

function isFor(entry: readonly number[], { career, sex, heroCareer }: Owner): boolean {
  const [, , , forCareer = 0, forSex = 0, , , condition = 0] = entry;
  const [one, other] = PAIRS[forCareer] ?? [forCareer];
  if (forCareer > 0 && forCareer < 10 && (one !== career || (other && other !== heroCareer))) return false;
  if (forSex > 0 && forSex !== (forSex > 2 ? gd.hero.sex : sex)) return false;
  return !(condition > 0) || checkCondition(String(condition));
}
/** What a box gives to its owner; `opens` says which boxes in it are shown by what they hold. */
function unpack(boxId: number, sign: string, owner: Owner, opens: (row: ItemRow) => boolean, within: readonly number[] = []): Pair[] {
  if (within.includes(boxId)) return [];
  return (cm.box[boxId]?.items ?? '').split(sign).flatMap((packed): Pair[] => {
    const entry = splitNum(packed, '-');
    const [itemId = 0, count = 0] = entry;
    const row = cm.item[itemId];
    if (!row || !isFor(entry, owner)) return [];
    return row[ItemCol.useType] === BOX && opens(row) ? unpack(itemId, sign, owner, opens, [...within, boxId]) : [[itemId, count]];
  });
}

export const BoxUtil = {
  /** −1 stands for the player's own career and sex, and for the hero's career. Nothing when there is no such box. */
  getBoxList(boxId: number, sign = ';', career = -1, sex = -1, wayLimit = -1, heroCareer = -1): ItemGridData[] | undefined {
    if (!cm.box[boxId]) return undefined;
    const who = career === -1 || sex === -1 ? gd.player : { career, sex };
    const owner = { career: who.career, sex: who.sex, heroCareer: heroCareer === -1 ? gd.hero.career : heroCareer };
    return unpack(boxId, sign, owner, (row) => row[ItemCol.id] in cm.box).map(([itemId, count]) => {
      const cell = GridFactory.createItemGridVo(itemId, undefined, count);
      if (wayLimit !== -1 && cell.config?.[ItemCol.kind] === ItemKind.equipment) cell.waylimit = wayLimit;
      return cell;
    });
  },
  getBoxList2: (boxId: string | number): ItemGridData[] => BoxUtil.getBoxList(Number(boxId)) ?? [],
  /** Adds items and counts to `drops`. */
  getDrops(boxId: number, career: number, sex: number, drops: Pair[], heroCareer: number): void {
    drops.push(...unpack(boxId, ';', { career, sex, heroCareer }, (row) => row[ItemCol.listContents] === 1));
  },
  /** "id#n&id#n", a single item, or a box by what it holds. */
  getItemOrBox: (packed: string | number | null | undefined): ItemGridData[] =>
    String(packed ?? '')
      .split('&')
      .flatMap((entry) => {
        const [id = 0, count = 1] = splitNum(entry, '#');
        return cm.item[id] ? [GridFactory.createItemGridVo(id, undefined, count)] : BoxUtil.getBoxList2(id);
      }),
};
