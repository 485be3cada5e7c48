// The main screen of the desktop layout. Windows lie over the scene, which stays in view.
import { gd, uim } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { MainUICtrlBase } from '../MainUICtrlBase.ts';
import { HomeUIUpCtrl } from './HomeUIUpCtrl.ts';
import { bindHotkeys } from './hotkeys.ts';

/** Opened in this order, the first lies lowest: small map, activity buttons, side panel, chat, bottom bar. */
const PIECES = [UIType.smallMap, UIType.activityButtons, UIType.desktopPanel, UIType.chat, UIType.desktopBar];
/** They come later: target, goal, hero. */
const LATER = [UIType.targetBar, UIType.goals, UIType.heroStrip];

export class MainUICtrl extends MainUICtrlBase {
  readonly up = new HomeUIUpCtrl();

  protected override myCreated(): void {
    super.myCreated();
    this.addChild(this.up);
    this.owns(bindHotkeys(this.up));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.up.show();
    for (const uiType of PIECES) if (uim.has(uiType)) this.open(uiType);
  }
  protected override closed(): void {
    for (const uiType of [...PIECES, ...LATER]) uim.hide(uiType);
  }
}
