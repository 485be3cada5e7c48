// The base of every NPC dialog: a window at the left edge, made when it opens and ended when it closes.
import { mStage, npcDialogManager } from '../globals.ts';
import { Logic } from '../utils/Logic.ts';
import { UIBase } from './UIBase.ts';

export class NpcDialogBase extends UIBase {
  /** The kind under which it was asked for. */
  tipsType = 0;

  get data(): unknown {
    return this.opd.data;
  }
  get from(): unknown {
    return this.opd.args[0];
  }
  override closeUI(): void {
    npcDialogManager.closeTip();
  }
  override onResize(): void {
    this.position.set(Logic.getMiniGameSafeAreaTop() || mStage.safeLeft, 0);
  }
}
