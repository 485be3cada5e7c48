import { itemCell } from '../controls/cells.ts';
import { runningText } from '../controls/RunningText.ts';
import { PROMPT } from '../homeui/Prompt.ts';
import { button, group, image, label, type SkinParts, skin } from '../kit/skin.ts';

const promptSkin = <P extends SkinParts>(title: string, parts: P) =>
  skin(PROMPT, {
    bg: image('card', { ...PROMPT, grid: 16, touchEnabled: true }),
    txt_title: label(title, { x: 14, y: 10, color: 'heading' }),
    txt_time: label('', { x: 106, y: 10, width: 56, align: 'right', color: 'quiet' }),
    group_close: group(
      { x: 164, width: 40, height: 36, touchEnabled: true },
      { btn_close: button('', { x: 4, y: 8, width: 28, height: 28, up: 'btn-close' }) },
    ),
    cell: itemCell({ x: 12, y: 44 }),
    txt_name: runningText({ x: 80, y: 40, width: 114, size: 14 }),
    ...parts,
  });
export const NoticeUseItemViewSkin = promptSkin('快捷使用', {
  txt_count: label('', { x: 80, y: 62, size: 13 }),
  btn_sure: button('使 用', { main: true, x: 80, y: 86, width: 112, height: 26 }),
});
export const NoticeWearEquipViewSkin = promptSkin('快捷装备', {
  txt_power: label('', { x: 80, y: 62, size: 13, color: 'good' }),
  btn_sure: button('穿 戴', { main: true, x: 80, y: 86, width: 112, height: 26 }),
});
