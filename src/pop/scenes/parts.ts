// What the side panel's controls of scenes are made of.
import type { Box } from '../../engine/box.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/H5RightActiveCtrl.skin.ts';
import type { Label } from '../../kit/label.ts';
import { button, label, type Props } from '../../kit/skin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

const LEAVE = 70;
const AIR = 8;
export const WIDTH = ROOM.width - 2 * AIR;

export const line = (y: number, more: Props<Label> = {}) => label('', { x: AIR, y, width: WIDTH, size: 14, ...more });
/** The lower row holds two buttons, or three small ones. */
export const small = (text: string, x = AIR, width = 86, y = 124) => button(text, { x, y, width, height: 32, size: 14 });

/** In server seconds. */
export const instanceEnd = (): number => gd.arpgInst.createTime + (cm.duplicate[gd.arpgInst.cfgId ?? 0]?.totalTime ?? 0);
export const toggles = (part: Box, window: number, data: () => UIData | null = () => null): void => {
  part.visible = uim.has(window);
  part.on(TP, () => uim.showOrHide(window, data()));
};
export const explains = (part: Box, text: () => number): void => toggles(part, UIType.rules, () => new UIData(text()));
export const askLeave = (leave: () => void, question = LEAVE): void =>
  void alertDlgManager.showAlertById(question, (answer) => answer === 'AGREE' && leave());
