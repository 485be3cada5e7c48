import { UseConsumption } from '../controls/UseConsumption.ts';
import { button, checkBox, image, label, partOf, skin } from '../kit/skin.ts';

/** What stands below the text is placed by the dialog, which grows with it. */
export const AlertDialogSkin = skin(
  { width: 450, height: 200 },
  {
    bg: image('panel', { width: 450, grid: 48, touchEnabled: true }),
    titleBg: image('panel-title', { x: 8, y: 8, width: 434, height: 32 }),
    txt_title: label('', { x: 48, y: 11, width: 354, size: 20, bold: true, color: 'heading', align: 'center' }),
    txt_decs: label('', { x: 24, width: 402, align: 'center', lineHeight: 24 }),
    group_cost: partOf(UseConsumption)({ visible: false }),
    txt_overtime: label('', { width: 450, align: 'center', color: 'bad', visible: false }),
    checkbox: checkBox('本次登录不再提示', { visible: false }),
    btn_close: button('', { x: 406, y: 8, width: 36, height: 36, up: 'btn-close' }),
    btn_cancel: button('', { x: 85 }),
    btn_agree: button('', { main: true, x: 245 }),
  },
);
