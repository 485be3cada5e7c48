import { RealBagEquipRender } from '../../controls/RealBagEquipRender.ts';
import { button, group, image, label, list } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { WareHouseBagEquipRender } from './WareHouseBagEquipRender.ts';

const WIDTH = 420;
const INNER = WIDTH - 32;
const cells = { x: 12, y: 40, columns: 5, gapX: 16, gapY: 10, virtual: false } as const;
/** One side of the table. */
const side = (y: number) => [{ x: 16, y }, image('cell', { width: INNER, height: 214, grid: 8 })] as const;
const [theirs, theirBg] = side(54);
const [own, ownBg] = side(278);
const name = { x: 12, y: 10, width: 240, color: 'heading' } as const;
const state = { x: INNER - 112, y: 10, width: 100, align: 'right' } as const;

export const TradePopSkin = popSkin(
  { title: '交易', width: WIDTH, height: 560 },
  {
    theirGro: group(theirs, {
      theirBg,
      txt_name0: label('', name),
      txt_state0: label('', state),
      itemList0: list(WareHouseBagEquipRender, cells),
      img_gold0: image('', { x: 12, y: 180, width: 24, height: 24 }),
      txt_gold0: label('', { x: 42, y: 182, width: 200 }),
    }),
    ownGro: group(own, {
      ownBg,
      txt_name1: label('', name),
      txt_state1: label('', state),
      itemList1: list(RealBagEquipRender, cells),
      img_gold1: image('', { x: 12, y: 180, width: 24, height: 24 }),
      txt_gold1: label('', { x: 42, y: 182, width: 180 }),
      btn_money: button('出 价', { x: INNER - 92, y: 176, width: 80, height: 30 }),
    }),
    btn_lock: button('锁 定', { x: 56, y: 506, width: 140, height: 38 }),
    btn_agree: button('确认交易', { main: true, x: WIDTH - 196, y: 506, width: 140, height: 38 }),
  },
);
