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
      { btn_close: button('', { x: 4, y: 6, width: 28, height: 28, up: 'btn-close' }) },
    ),
    cell: itemCell({ x: 12, y: 44 }),
    txt_name: runningText({ x: 80, y: 42, width: 114 }),
    ...parts,
  });
export const NoticeUseItemViewSkin = promptSkin('快捷使用', {
  txt_count: label('', { x: 80, y: 64, size: 14 }),
  btn_sure: button('使 用', { main: true, x: 80, y: 84, width: 112, height: 30 }),
});
export const NoticeWearEquipViewSkin = promptSkin('快捷装备', {
  txt_power: label('', { x: 80, y: 64, size: 14, color: 'good' }),
  btn_sure: button('穿 戴', { main: true, x: 80, y: 84, width: 112, height: 30 }),
});
