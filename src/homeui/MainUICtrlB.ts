// The main screen of the touch layout. Full windows hide it together with the scene.
import { gameSceneManager, gd, uim } from '../globals.ts';
import { UIType } from '../ui/uiTypes.ts';
import { H5HomeUIUpCtrl } from './H5HomeUIUpCtrl.ts';
import { MainUICtrlBase } from './MainUICtrlBase.ts';

/** Opened in this order, the first lies lowest: small map, stick, activity buttons, chat, side panel, bottom bar. */
const PIECES = [UIType.smallMap, UIType.stick, UIType.activityButtons, UIType.chatLines, UIType.sidePanel, UIType.touchBar];
/** They come later, and are hidden with the others: target, goal, hero, side panels. */
const LATER = [UIType.targetBar, UIType.goals, UIType.heroStrip, UIType.taskBoss];

export class MainUICtrlB extends MainUICtrlBase {
  readonly up = new H5HomeUIUpCtrl();

  protected override myCreated(): void {
    super.myCreated();
    this.addChild(this.up);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.up.show();
    for (const uiType of PIECES) if (uim.has(uiType)) this.open(uiType);
  }
  protected override closed(): void {
    for (const uiType of [...PIECES, ...LATER]) uim.hide(uiType);
    uim.someTipsShowOrHinde(true);
  }

  /** Ground and numbers stay; everything that moves on them goes with the main screen. */
  showOrHideforMB(visible: boolean): void {
    const { staticLayer, shadowLayer, effectBelowLayer, roleLayer, effectAboveLayer, infoLayer, txtInfoLayer } = gameSceneManager;
    if (staticLayer.visible && visible) return;
    for (const layer of [staticLayer, shadowLayer, effectBelowLayer, roleLayer, effectAboveLayer, infoLayer, txtInfoLayer])
      layer.visible = visible;
    this.visible = visible;
    for (const uiType of [...PIECES, ...LATER]) {
      const piece = uim.getUI(uiType);
      if (piece) piece.visible = visible;
    }
    uim.someTipsShowOrHinde(visible);
  }
}
