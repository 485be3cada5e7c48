// The way out of a battle, and on to a window in the town.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { clock, gd, net, uim } from '../globals.ts';
import type { Button } from '../kit/button.ts';
import type { UIBase } from './UIBase.ts';
import { UIData } from './UIData.ts';

/** It is seen before the result. */
const LAST_BLOW = 1000;
export const showResult = (uiType: number, result?: unknown): void => {
  clock.after(LAST_BLOW, () => uim.show(uiType, new UIData(result)));
};
/** Once, when the next map is there: it closes windows as it comes. The answer calls it off. */
export function onNextMap(act: () => void): () => void {
  const observer = {
    update(id: Note) {
      if (id !== 'mapEntered' || gd.arpgInst.resumes) return;
      gd.arpgInst.removeObserver(observer);
      clock.after(0, act);
    },
  };
  gd.arpgInst.addObserver(observer);
  return () => gd.arpgInst.removeObserver(observer);
}
/** In an instance, or elsewhere apart. */
export const isInside = (): boolean => !!gd.arpgInst.cfgId || gd.map.isApart;
/** Another leader of this land waits for whoever has won against one. */
export const leadersWait = (): boolean => isInside() && Object.values(gd.arpgInst.mapComMonsterTime ?? {}).some((back) => !back);
/** A result stays until it is read; its button leads on to its page, before that out of the battle, unless the player `stays` in it. */
export function leadsBack(result: UIBase, button: Button, open: () => void = () => {}, stays = () => false): void {
  result.owns(
    onNextMap(() => {
      button.label = '确 定';
    }),
  );
  result.exit = button;
  button.on(TP, () => {
    const inside = isInside();
    result.closeUI();
    if (inside && stays()) return;
    if (!inside) {
      open();
      return;
    }
    onNextMap(open);
    if (gd.arpgInst.cfgId) net.DuplicateModel.ins().leave();
    else net.PlayModel.ins().leave();
  });
}
