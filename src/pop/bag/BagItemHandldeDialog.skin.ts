import { itemCell } from '../../controls/cells.ts';
import { quantity } from '../../controls/Quantity.ts';
import { button, label } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';

export const BagItemHandldeDialogSkin = popSkin(
  { title: '数量', width: 400, height: 260 },
  {
    cell: itemCell({ x: 44, y: 68 }),
    txt_name: label('', { x: 120, y: 72, width: 240, size: 18 }),
    txt_0: label('', { x: 120, y: 100, width: 240 }),
    count: quantity({ x: 70, y: 146 }),
    btn_cancel: button('取 消', { x: 64, y: 204 }),
    btn_agree: button('确 定', { main: true, x: 216, y: 204 }),
  },
);
