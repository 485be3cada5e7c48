// Opens the dialog of an NPC by its kind, one at a time. The side panel and the button for a talk make room for it.
import { assign } from '../engine/assign.ts';
import { gd, uim, zorlGame } from '../globals.ts';
import type { NpcDialogBase } from './NpcDialogBase.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

export type NpcDialogTable = Record<number, new () => NpcDialogBase>;

export class NpcDialogManager {
  /** Dialog classes by kind. */
  readonly classes: NpcDialogTable;
  private _curTip: NpcDialogBase | null = null;

  constructor(classes: NpcDialogTable) {
    this.classes = classes;
  }
  get isOpen(): boolean {
    return !!this._curTip;
  }
  /** A kind without a dialog opens nothing. */
  showTips(kind: number, data?: unknown, arg?: unknown): void {
    this.closeTip();
    const Made = this.classes[kind];
    if (!Made) return;
    const dialog = zorlGame.baseLayer.getLayerByUIType(UIType.npcDialogs).addChild(new Made());
    assign(dialog, { tipsType: kind, uiType: UIType.npcDialogs });
    this._curTip = dialog;
    this.checkShowH5H5RightActiveCtrl(false);
    gd.arpgInst.sendNotif('talk', true);
    dialog.show(new UIData(data, arg));
  }
  closeTip(): void {
    if (!this._curTip) return;
    this._curTip.dispose();
    this._curTip = null;
    this.checkShowH5H5RightActiveCtrl(true);
    gd.arpgInst.sendNotif('talk', false);
  }
  checkShowH5H5RightActiveCtrl(visible: boolean): void {
    const panel = uim.getUI(UIType.sidePanel);
    if (panel) panel.visible = visible && !uim.checkHasPopUI();
  }
}
