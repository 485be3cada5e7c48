import { gd, mStage, net, uim, zorlGame } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { showonceEffect } from '../common/effects.ts';

/** Full windows of the touch layout that stand beside the scene and hide nothing. */
export const specialUI = (uiType: number): boolean => !!uim.traits(uiType).besideScene;

/** The height of a full window with some air. */
const FULL = 540;
/** How large full windows are drawn: for fingers and on small screens larger, and never higher than the game. */
export const fullScale = (): number =>
  Math.min(Capability.mobileUI || mStage.isSmall ? Capability.androidScale : 1, zorlGame.getStageHeight() / FULL);

/** They belong to the main screen, though they stand among the windows. */
const STAYS = new Set<number>([UIType.chatPages, UIType.goals]);
/** `kept` is one more that stays. */
export function hideAllPopup(kept = 0): void {
  const { popLayer, storyLayer } = zorlGame.baseLayer;
  for (const layer of [popLayer, storyLayer]) {
    for (const window of layer.children.toReversed() as UIBase[])
      if (window.uiType && window.uiType !== kept && window.visible && window.isInit() && !STAYS.has(window.uiType))
        uim.hide(window.uiType);
  }
}

const NATION_WAR = 188;
const NATION_WAR_TASKS = 10;
export function showReliveDialog(data: unknown): void {
  uim.show(UIType.relive, new UIData(data));
  const panel = uim.getUI(UIType.sidePanel);
  if (panel) panel.visible = false;
  if (gd.map.config?.cls === NATION_WAR) net.TaskModel.ins().askErrands(NATION_WAR_TASKS);
}
export const hideReliveDialog = (): void => uim.hide(UIType.relive);

/** A set of equipment is complete. */
export const showSuitEff = (): void => showonceEffect('suitEff', zorlGame.baseLayer.getLayerByUIType(UIType.alerts), 500, 300);
/** A text effect that plays once at a place of the stage. */
export const showFontEffect = (name: string, x: number, y: number, scale = 1): void =>
  showonceEffect(name, zorlGame.baseLayer.getLayerByUIType(UIType.alerts), x, y, scale);
