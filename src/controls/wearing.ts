// What taps and drops do to worn pieces, in every window that shows them.
import type { EquipGridData } from '../data/items/EquipGridData.ts';
import { gameEventCenter, gd, mStage, ncm, net, tipsManager } from '../globals.ts';
import type { List } from '../kit/list.ts';
import { Long } from '../net/Long.ts';
import { Capability } from '../shell/Capability.ts';
import { Drag } from '../shell/GameEventCenter.ts';
import type { DraggedItem, Drop } from '../ui/DragManager.ts';
import { tapRule } from '../ui/tapRule.ts';
import type { UIBase } from '../ui/UIBase.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import type { Cell } from './BagEquipRender.ts';
import { ASKS, HEAD, WornBy, wornPiece } from './worn.ts';

const OWN: readonly number[] = [WornBy.player, WornBy.hero];
const BAG = 2;

export const isWorn = ({ isNull, lid }: EquipGridData): boolean => !isNull && !!lid && !lid.isZero();

/** The tooltip of a worn piece, at the pointer. */
export function showWorn(piece: EquipGridData): void {
  const { index = 0, from = WornBy.nobody, heroType } = piece;
  const { x, y } = mStage.pointer;
  const over = HEAD.includes(index) ? HEAD.slice(HEAD.indexOf(index) + 1).map((slot) => wornPiece(OWN.includes(from), slot, heroType)) : [];
  const [second, third] = over.filter(({ isNull }) => !isNull);
  for (const [mode, one] of [piece, second, third].entries())
    if (one && !one.isNull) tipsManager.showTips(0, Logic.getEquipCopy(one, x, y), ASKS[from], 0, 0, (mode + 1) as 1 | 2 | 3);
}
/** False when the piece stays on. */
export function takeOff({ heroType = 1, index = 0 }: Pick<DraggedItem, 'heroType' | 'index'>): boolean {
  const comesOff = !Logic.isType511(index);
  if (comesOff) net.EquipModel.ins().wear(heroType, Long.Zero, index);
  else ncm.err('该装备无法穿脱!');
  return comesOff;
}

/** Two taps on a worn piece take it off. One shows it on the touch layout, where no pointer rests on it, or does `once`. */
export function wornTaps(
  window: UIBase,
  once = (piece: EquipGridData) => {
    if (Capability.mobileUI) showWorn(piece);
  },
  quick = true,
): (piece: EquipGridData) => void {
  const tapped = tapRule<EquipGridData>(window, once, takeOff, { quick });
  return (piece) => {
    if (isWorn(piece)) tapped(piece);
  };
}
/** Hears of everything that is let go, wherever that is. */
export function onDrop(window: UIBase, run: (drop: Drop) => void): void {
  const listener = { centerEventHandler: (_id: number, drop?: unknown) => run(drop as Drop) };
  gameEventCenter.addListener(Drag.dropped, listener);
  window.owns(() => gameEventCenter.removeListener(Drag.dropped, listener));
}
/** What is dragged from the bag onto a cell of these lists is worn there. */
function wornDrops(window: UIBase, ...lists: List<Cell>[]): void {
  onDrop(window, (drop) => {
    const { over } = drop;
    const cell = lists.some((list) => over?.parent === list) ? (over?.data as EquipGridData) : null;
    if (cell) wearDropped(drop, cell.heroType, cell.index);
  });
}
/** What was dragged from the bag is worn in that slot. */
export function wearDropped({ from, targetData }: Drop, heroType: number, slot = 0): void {
  if (from !== BAG || !slot || targetData.type !== 2 || !targetData.lid) return;
  gd.player.wearEquip(heroType, byRole(heroType, gd.player, gd.hero).uid, slot, targetData.lid);
}
/** Lists of worn pieces that answer to taps, and to drops where `takes` says so. What others wear is only looked at. */
export function wornLists(window: UIBase, own: boolean, lists: List<Cell>[], takes: List<Cell>[] = lists): void {
  const tapped = own ? wornTaps(window) : showWorn;
  for (const list of lists) list.itemTap.on((piece) => tapped(piece as EquipGridData));
  if (own) wornDrops(window, ...takes);
}
