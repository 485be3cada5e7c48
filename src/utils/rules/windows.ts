// Windows and effects that rules open and close.
import type { Container } from 'pixi.js';
import { Box } from '../../engine/box.ts';
import { gd, net, uim, zorlGame } from '../../globals.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { showonceEffect } from '../common/effects.ts';

const SPECIAL = new Set([542, 541, 501, 671, 543, 797, 630, 609]);
/** Full windows of the touch layout that stand beside the scene and hide nothing. */
export const specialUI = (uiType: number): boolean => SPECIAL.has(uiType);

/** They belong to the main screen, though they stand among the windows. */
const STAYS = new Set([669, 218]);
export function hideAllPopup(): void {
  const { popLayer, storyLayer } = zorlGame.baseLayer;
  for (const layer of [popLayer, storyLayer]) {
    for (const window of layer.children.toReversed() as UIBase[])
      if (window.uiType && window.visible && window.isInit() && !STAYS.has(window.uiType)) uim.hide(window.uiType);
  }
}

const RELIVE = 992;
const SIDE_PANEL = 226;
const NATION_WAR = 188;
const NATION_WAR_TASKS = 10;
export function showReliveDialog(data: unknown): void {
  uim.show(RELIVE, new UIData(data));
  const panel = uim.getUI(SIDE_PANEL);
  if (panel) panel.visible = false;
  if (gd.map.config?.cls === NATION_WAR) net.TaskModel.ins().send6(NATION_WAR_TASKS);
}
export const hideReliveDialog = (): void => uim.hide(RELIVE);

const ALERTS = 2001;
/** A set of equipment is complete. */
export const showSuitEff = (): void => showonceEffect('suitEff', zorlGame.baseLayer.getLayerByUIType(ALERTS), 500, 300);
/** A text effect that plays once at a place of the stage. */
export const showFontEffect = (name: string, x: number, y: number, scale = 1): void =>
  showonceEffect(name, zorlGame.baseLayer.getLayerByUIType(ALERTS), x, y, scale);

/** Ends parts that a view made beside its skin. */
export const removeNew = (parts: readonly (Container | null | undefined)[]): void => {
  for (const part of parts) {
    if (part instanceof Box) part.dispose();
    else part?.destroy();
  }
};
