import { UseConsumption } from '../controls/UseConsumption.ts';
import { button, image, label, partOf, skin } from '../kit/skin.ts';

/** What stands below the title is placed by the dialog. */
export const AlertReliveDialogSkin = skin(
  { width: 400, height: 240 },
  {
    bg: image('panel', { width: 400, grid: 48, touchEnabled: true }),
    titleBg: image('panel-title', { x: 8, y: 8, width: 384, height: 32 }),
    txt_title: label('你已阵亡', { y: 11, width: 400, size: 20, bold: true, color: 0xff6b5a, align: 'center' }),
    btn_close: button('', { x: 358, y: 6, width: 36, height: 36, up: 'btn-close' }),
    txt_decs: label('', { width: 352, align: 'center', lineHeight: 24 }),
    txt_outtime: label('', { width: 400, size: 44, bold: true, color: 'heading', align: 'center' }),
    txt_force: label('秒后自动复活', { width: 400, align: 'center' }),
    group_cost: partOf(UseConsumption)(),
    txt_free: label('', { color: 'good' }),
    btn_cancel: button('', { free: true, width: 136 }),
    btn_agree: button('', { main: true, width: 136 }),
  },
);
