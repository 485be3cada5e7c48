// What can be done with a part of a stack, by the mode in which the quantity dialog opens.
import { GridFactory } from '../../data/items/GridFactory.ts';
import { gd, net } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';

export type Stack = { itemId: number; lid: Long; place: number; most: number };
type Handling = {
  button: string;
  prompt: string;
  /** Begins with all of it. */
  all?: true;
  /** How many there are now. */
  owned(stack: Stack): number;
  run(stack: Stack, count: number): void;
};

const HUNT_STORE = 2;
const inBag = ({ lid }: Stack) => gd.bag.bagDic[lid.toString()]?.count ?? 0;
const inWarehouse = ({ lid }: Stack) => gd.bag.storageList.find((one) => one.lid.equals(lid))?.count ?? 0;
const offered = (lid: Long) => gd.bag.myTradeItemByLid[lid.toString()]?.count ?? 0;

export const HANDLINGS: Readonly<Record<1 | 2 | 3 | 4 | 5 | 6, Handling>> = {
  1: {
    button: '存仓库',
    prompt: '请输入存入道具的数量',
    all: true,
    owned: inBag,
    run({ lid, place }, count) {
      gd.bag.updatecck(lid);
      net.BagModel.ins().takeOut(lid, place, count);
    },
  },
  2: {
    button: '取 出',
    prompt: '请输入取出道具的数量',
    all: true,
    owned: inWarehouse,
    run: ({ lid, place }, count) => net.BagModel.ins().store(lid, place, count),
  },
  3: {
    button: '丢 弃',
    prompt: '请输入丢弃道具的数量',
    owned: inBag,
    run({ lid }, count) {
      gd.bag.updatecck(lid);
      net.MapModel.ins().drop(lid, count);
    },
  },
  4: {
    button: '取 出',
    prompt: '',
    owned: ({ most }) => most,
    run: ({ itemId, lid }, count) => net.HuntModel.ins().takeOut(HUNT_STORE, lid, itemId, count, 0),
  },
  5: {
    button: '交 易',
    prompt: '请输入交易道具的数量',
    all: true,
    owned: (stack) => inBag(stack) - offered(stack.lid),
    run: ({ itemId, lid }, count) => gd.bag.sendReqTradeItem(lid, itemId, count + offered(lid)),
  },
  6: {
    button: '确 定',
    prompt: '请输入吞噬道具的数量',
    owned: inBag,
    run: ({ itemId }, count) => gd.devourdata.PutDevItem(GridFactory.createItemGridVo(itemId, undefined, count)),
  },
};
