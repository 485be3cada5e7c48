// Buttons of a page that open small windows with more slots. Those close with the page, and when it shows another role.
import { TP } from '../../engine/touch.ts';
import { uim } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { Logic } from '../../utils/Logic.ts';

/** `gate` is the function that must be open. The answer closes them. */
export function slotWindows(page: UIBase, ...buttons: readonly (readonly [button: Button, opens: number, gate: number])[]): () => void {
  const close = () => {
    for (const [, window] of buttons) if (uim.getUI(window)) uim.hide(window);
  };
  for (const [button, window, gate] of buttons) {
    button.visible = uim.has(window) && Logic.checkOpenLevel(gate);
    button.on(TP, () => uim.showOrHide(window, new UIData(undefined, undefined, page.heroType)));
  }
  page.owns(close);
  return close;
}
