import { button, image, label, skin } from '../kit/skin.ts';

export const AlertDialogSkin = skin(
  { width: 450, height: 190 },
  {
    bg: image('panel', { width: 450, height: 190, grid: 48, touchEnabled: true }),
    txt_title: label('', { y: 14, width: 450, size: 20, bold: true, color: 0xf7d187, align: 'center' }),
    txt_decs: label('', { x: 22, y: 44, width: 405, height: 84, align: 'center', valign: 'middle' }),
    btn_cancel: button('', { x: 75, y: 134 }),
    btn_agree: button('', { x: 255, y: 134 }),
  },
);
