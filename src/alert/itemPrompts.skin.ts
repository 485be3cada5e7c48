import { itemCell } from '../controls/cells.ts';
import { runningText } from '../controls/RunningText.ts';
import { button, group, image, label, type SkinParts, skin } from '../kit/skin.ts';

/** Small enough to stand beside the main screen. */
const SIZE = { width: 256, height: 124 };
const promptSkin = <P extends SkinParts>(title: string, parts: P) =>
  skin(SIZE, {
    bg: image('panel', { ...SIZE, grid: 48, touchEnabled: true }),
    txt_title: label(title, { x: 16, y: 10, color: 0xf7d187 }),
    txt_time: label('', { x: 150, y: 10, width: 60, align: 'right', color: 0x958d76 }),
    group_close: group(
      { x: 216, width: 40, height: 36, touchEnabled: true },
      { btn_close: button('', { x: 4, y: 6, width: 28, height: 28, up: 'btn-close' }) },
    ),
    cell: itemCell({ x: 16, y: 44 }),
    txt_name: runningText({ x: 88, y: 42, width: 120 }),
    ...parts,
  });
export const NoticeUseItemViewSkin = promptSkin('快捷使用', {
  txt_count: label('', { x: 88, y: 64, size: 14 }),
  btn_sure: button('使 用', { x: 88, y: 84, width: 100, height: 30 }),
});
export const NoticeWearEquipViewSkin = promptSkin('快捷装备', {
  txt_power: label('', { x: 88, y: 64, size: 14, color: 0x01f801 }),
  btn_sure: button('穿 戴', { x: 88, y: 84, width: 100, height: 30 }),
});
