import { button, checkBox, image, label, skin } from '../kit/skin.ts';

export const AlertDialogSkin = skin(
  { width: 450, height: 204 },
  {
    bg: image('panel', { width: 450, height: 204, grid: 48, touchEnabled: true }),
    txt_title: label('', { y: 14, width: 450, size: 20, bold: true, color: 0xf7d187, align: 'center' }),
    txt_decs: label('', { x: 22, y: 44, width: 405, height: 72, align: 'center', valign: 'middle' }),
    checkbox: checkBox('本次登录不再提示', { x: 146, y: 118, visible: false }),
    btn_close: button('', { x: 410, y: 8, width: 32, height: 32, up: 'btn-close' }),
    btn_cancel: button('', { x: 75, y: 150 }),
    btn_agree: button('', { x: 255, y: 150 }),
  },
);
