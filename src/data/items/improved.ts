// What the player is told of all that was built into a piece, and is asked before it goes.
import { alertDlgManager, cm, gd } from '../../globals.ts';
import { ItemCol } from '../../tables/items.ts';
import { forgedInto, fusedInto, type Improvable, isImproved } from '../../utils/rules/improved.ts';
import type { GridData } from './GridData.ts';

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
/** Whoever gives up a piece by hand hears what goes with it. `always` asks for plain ones, too. */
export function askToLose(piece: Improvable & { itemId?: number }, deed: string, run: () => void, always = false): void {
  const losses = lossesOf(piece);
  const question = `确定${deed}${cm.item[piece.itemId ?? 0]?.[ItemCol.name]}？`;
  if (!losses.length && !always) run();
  else
    alertDlgManager.showAlert(
      losses.length ? `${question}\n将一并失去：${losses.join('、')}` : question,
      '提示',
      undefined,
      (answer) => answer === 'AGREE' && run(),
    );
}
