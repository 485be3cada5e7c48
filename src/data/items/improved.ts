// What the player is told of all that was built into a piece, and is asked before it goes.
import { alertDlgManager, cm, gd } from '../../globals.ts';
import { ItemCol } from '../../tables/items.ts';
import { forgedInto, fusedInto, type Improvable, isImproved, leastFirst } from '../../utils/rules/improved.ts';
import type { GridData } from './GridData.ts';
import type { ItemRecord } from './records.ts';

/** Nothing was built into it, and it isn't insured: only such pieces go without a question. */
export const isPlain = (piece: Improvable & Pick<GridData, 'lid'>): boolean =>
  !isImproved(piece) && !(piece.lid && gd.insure.isInsureEquip(piece.lid));

/** What the piece has gained: by the forge (1), or fused into it (2). */
export function gainsOf(piece: Improvable | undefined, kind: number): string[] {
  const { stars, refined, soul, washed } = forgedInto(piece ?? {});
  const fused = fusedInto(piece ?? {});
  const [star, enchant] = [cm.star[fused.starArm], cm.mohun[fused.enchant]];
  const all =
    kind === 1
      ? [stars && `强星 ${stars}星`, refined && `精炼 ${refined}级`, soul && `炼魂 ${soul}级`, washed && `洗炼属性 ${washed}条`]
      : [star && `星武 ${star.name.replace('·', '')}`, enchant && `附魔 ${enchant.name.replace('·', '')}`];
  return all.filter((one) => typeof one === 'string');
}
function lossesOf(piece: Improvable): string[] {
  const { weapon, holes } = fusedInto(piece);
  return [...gainsOf(piece, 1), ...gainsOf(piece, 2), ...(weapon ? ['神兵'] : []), ...(holes ? [`铭文孔 ${holes}个`] : [])];
}
type Losable = Improvable & { readonly itemId?: number };
/** Whoever gives up pieces by hand hears what goes with them. `always` asks for plain ones, too. */
export function askToLose(pieces: Losable | readonly Losable[], deed: string, run: () => void, always = false): void {
  const all = [pieces].flat();
  const improved = all.filter((piece) => lossesOf(piece).length);
  const asked = improved.length || !always ? improved : all;
  const question = `确定${deed}${asked.map(({ itemId = 0 }) => cm.item[itemId]?.[ItemCol.name]).join('、')}？`;
  const losses = improved.flatMap(lossesOf).join('、');
  if (!asked.length) run();
  else
    alertDlgManager.showAlert(
      losses ? `${question}\n将一并失去：${losses}` : question,
      '提示',
      undefined,
      (answer) => answer === 'AGREE' && run(),
    );
}
/** Which pieces go when only their kind and number are named: plain ones first, and none that is insured. */
export const chosenOf = (itemId: number, count: number): ItemRecord[] =>
  leastFirst(
    cm,
    gd.bag.equipList.filter((piece) => piece.itemId === itemId && !gd.insure.isInsureEquip(piece.lid)),
  ).slice(0, count);
