import { itemCell, rewardList } from '../controls/cells.ts';
import { quantity } from '../controls/Quantity.ts';
import { button, image, label } from '../kit/skin.ts';
import { popSkin } from '../ui/popSkin.ts';

export const StoreBuyItemAlertSkin = popSkin(
  { title: '购 买', width: 400, height: 308 },
  {
    cell: itemCell({ x: 48, y: 64 }),
    things: rewardList({ y: 58 }),
    nameLabel: label('', { x: 124, y: 70, width: 250, size: 18 }),
    txt_limit: label('', { x: 124, width: 236, size: 14, color: 'quiet' }),
    buyNum: quantity({ x: 70, y: 144 }),
    txt_risen: label('', { x: 70, y: 220, width: 280, size: 14, color: 'quiet' }),
    txt_total: label('总价', { x: 70, y: 197 }),
    img_money: image('', { x: 112, y: 196, width: 24, height: 24 }),
    totalPrice: label('', { x: 142, y: 197 }),
    buyBtn: button('购 买', { free: true, x: 140, y: 252 }),
  },
);
