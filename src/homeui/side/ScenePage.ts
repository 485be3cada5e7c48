// What the scene has to tell, on the side panel of both layouts: the control of its kind, made anew for every scene.
import { Box } from '../../engine/box.ts';
import { gd, scenePanels } from '../../globals.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { isCrossSiege, HomeRightActiveType as Kind } from './scenes.ts';

/** What a scene's control has for itself. */
export const ROOM = { width: 196, height: 162 };

const panelOf = (kind: number) => {
  const escorts = kind === Kind.ysValley && gd.yabiao.lid && !gd.yabiao.lid.isZero();
  return scenePanels[escorts ? Kind.escort : kind];
};
/** There is something to show of a scene of that kind. */
export const tellsOf = (kind: number): boolean => !!panelOf(kind);

export class ScenePage extends Box {
  ui: UIBase | null = null;

  /** `first` tells apart the two controls that some scenes have. */
  tell(kind: number, first = true): void {
    this.clear();
    const make = panelOf(kind);
    if (!make) return;
    this.ui = this.addChild(make(first));
    this.ui.show(kind === Kind.vosk ? new UIData(undefined, isCrossSiege() ? 1 : 0) : null);
  }
  clear(): void {
    this.ui?.preDis();
    this.ui = null;
  }
}
