// What the side panel's controls of scenes are made of.
import type { Box } from '../../engine/box.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import type { Label } from '../../kit/label.ts';
import { button, image, label, type Props, skin } from '../../kit/skin.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import type { TextId } from '../../tables/names/texts.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const LEAVE = QuestionId.leave;
export const AIR = 8;
/** What is reached, and what can be done. */
export const MET = 'good';
export const WIDTH = ROOM.width - 2 * AIR;

export const line = (y: number, more: Props<Label> = {}) => label('', { x: AIR, y, width: WIDTH, size: 14, ...more });
export const bright = (text: string | number, color = 50): string => Html.str(text, Logic.getCol(color));
/** The lower row holds two buttons, or three small ones. */
export const small = (text: string, x = AIR, width = 86, y = 124) => button(text, { x, y, width, height: 32, size: 14 });

/** A row of a ranking: place or medal, name, score. */
export const ROW = { width: WIDTH, height: 24 };
export const middle = { height: ROW.height, valign: 'middle', size: 13 } as const;
export const RankRowSkin = skin(ROW, {
  img_rank: image('', { x: 2, y: 2, width: 20, height: 20 }),
  txt_rank: label('', { width: 24, align: 'center', ...middle }),
  txt_name: label('', { x: 28, width: 90, ...middle }),
  txt_score: label('', { x: 118, width: 60, align: 'right', ...middle }),
});
/** How many are left of something. */
const LINE = { width: WIDTH, height: 34 };
export const CountRowSkin = skin(LINE, {
  bg: image('tip-plate', { ...LINE, grid: 8 }),
  txt_name: label('', { x: 8, width: 130, height: LINE.height, valign: 'middle', size: 14 }),
  txt_num: label('', { x: 138, width: 34, height: LINE.height, valign: 'middle', align: 'right', size: 14, color: MET }),
});
/** The first places have a medal. */
export const MEDALS = 3;

export const nowSeconds = (): number => DateUtil.serverNow() / 1000;
/** In server seconds. */
export const instanceEnd = (): number => gd.arpgInst.createTime + (cm.duplicate[gd.arpgInst.cfgId ?? 0]?.totalTime ?? 0);
/** When the round is over, or today's hours of the event where none runs, in server seconds. */
export const eventEnd = (id: number): number =>
  gd.arpgInst.cfgId ? instanceEnd() : nowSeconds() + DateUtil.getActivityForeshow(cm.dailyActivityTime[id], 1) / 1000;

export const toggles = (part: Box, window: number, data: () => UIData | null = () => null): void => {
  part.visible = uim.has(window);
  part.on(TP, () => uim.showOrHide(window, data()));
};
export const explains = (part: Box, text: () => TextId): void => toggles(part, UIType.rules, () => new UIData(text()));
export const leaveInstance = (): void => net.DuplicateModel.ins().leave();
export const leavePlay = (): void => net.PlayModel.ins().leave();
export const askLeave = (leave: () => void, question: QuestionId = LEAVE): void =>
  void alertDlgManager.showAlertById(question, (answer) => answer === 'AGREE' && leave());
