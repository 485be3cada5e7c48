// Windows that stand to the left of the bag and work with it.
import { uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';

/** Of the bag, from the stage's right edge. */
export const BAG_LEFT = 680;
/** The bag's tabs and a gap between the windows. */
const BETWEEN = 12;

export function topOfBag(): number {
  const top = Logic.isQuickGame() ? 110 : 50;
  return gameVars.isLM ? Math.max(top, gameVars.menuBtnBottom + 10) : top;
}
/** `tabs` is how much of the room between them the window's own tabs take. */
export const standBeside = (window: UIBase, stageWidth: number, tabs = 0): void =>
  void window.position.set(Math.max(4, stageWidth - BAG_LEFT - BETWEEN - window.width - tabs), topOfBag());
/** Whoever opens the window elsewhere, at an NPC, needs the bag too. */
export function openBag(): void {
  if (!uim.getUI(UIType.bag)) uim.show(UIType.bag);
}
