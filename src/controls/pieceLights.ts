// What shines on a worn piece, as effects of the scene: its animated icon or what divine casting puts in its place, and how far nirvana has brought its slot.
import type { GridData } from '../data/items/GridData.ts';
import { cm, gd } from '../globals.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';

/** The first levels are not shown. */
const HIDDEN = 2;

/** By the `from` of a cell: what lies in other windows is shown as the viewed player's. */
function nirvana(from: number, slot: number): [level: number, amplified: number] {
  const { niepan } = gd;
  const levels = { 8: niepan.NiePanDic, 9: niepan.heroNiePanDic, 1: niepan.otherHeroNiePanDic }[from] ?? niepan.otherNiePanDic;
  const amplified = { 8: niepan.zengfuDic, 9: niepan.zengfuDicHero, 1: niepan.otherZengfuDicHero }[from] ?? niepan.otherZengfuDic;
  return [levels[slot]?.level ?? 0, amplified[slot] ?? 0];
}
/** Always as many, 0 for none. */
export function lightsOf({ from = 0, index = 0, hideGridEff }: Partial<GridData>, row: ItemRow | undefined): number[] {
  const [level, amplified] = row && !hideGridEff ? nirvana(from, index) : [0, 0];
  const cast = row && !hideGridEff ? gd.forge.isShenZhuAndNeedShowEff(from, index) : 0;
  return [
    cast || (row?.[ItemCol.animatedIcon] ?? 0),
    (level > HIDDEN && cm.niepan[index]?.[level]?.effect) || 0,
    (amplified > HIDDEN && cm.niepanZengfu[index]?.[amplified]?.effect) || 0,
  ];
}
