// What shines on a worn piece, as effects of the scene: its animated icon or what divine casting puts in its place, and how far nirvana has brought its slot.
import type { GridData } from '../data/items/GridData.ts';
import { cm, gd } from '../globals.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';
import { WornBy } from './worn.ts';

/** By who wears it: what nobody wears has no slot that could shine. */
function nirvana(by: number, slot: number): [level: number, amplified: number] {
  const { niepan } = gd;
  const [levels, amplified] =
    {
      [WornBy.player]: [niepan.NiePanDic, niepan.zengfuDic] as const,
      [WornBy.hero]: [niepan.heroNiePanDic, niepan.zengfuDicHero] as const,
      [WornBy.viewedPlayer]: [niepan.otherNiePanDic, niepan.otherZengfuDic] as const,
      [WornBy.viewedHero]: [niepan.otherHeroNiePanDic, niepan.otherZengfuDicHero] as const,
    }[by] ?? [];
  return [levels?.[slot]?.level ?? 0, amplified?.[slot] ?? 0];
}
/** Always as many, 0 for none. The first levels of nirvana can be hidden. */
export function lightsOf(
  { from = WornBy.nobody, index = 0, hideGridEff }: Partial<GridData>,
  row: ItemRow | undefined,
  hidden: number,
): number[] {
  const [level, amplified] = row && !hideGridEff ? nirvana(from, index) : [0, 0];
  const cast = row && !hideGridEff ? gd.forge.isShenZhuAndNeedShowEff(from, index) : 0;
  return [
    cast || (row?.[ItemCol.animatedIcon] ?? 0),
    (level > hidden && cm.niepan[index]?.[level]?.effect) || 0,
    (amplified > hidden && cm.niepanZengfu[index]?.[amplified]?.effect) || 0,
  ];
}
