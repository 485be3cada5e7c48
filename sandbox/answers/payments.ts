// What is paid, with money that is none or with items, and the gifts of the first charge.
import { Platform } from '../../src/net/modules/platform.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering } from '../game/answers.ts';
import { first, firstDay, order, pay, rechargeRow, tellFirst } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';

const gifts = sampleTables().firstCharge;

export const orderAnswers = answers(Platform, { order: (player, id) => order(player, rechargeRow(player, id)) });
export const firstChargeEntering = entering('features', tellFirst);
export const paymentAnswers = answers(Recharge, {
  claimFirstCharge(player, day) {
    const gift = gifts[day] ?? player.refuse('没有这个奖励');
    const own = first(player);
    if (day > firstDay(player)) player.refuse('尚未达成领取条件');
    if (own.claimed & (1 << day)) player.refuse('奖励已领取');
    giveAll(player, gift.reward);
    own.claimed |= 1 << day;
    tellFirst(player);
  },
  payByVoucher(player, id) {
    const row = rechargeRow(player, id);
    const bag = new Bag(player);
    const offered = [row.cost, row.cost2].flatMap((cost) => pairs(cost).slice(0, 1));
    const [itemId, count] = offered.find(([item, need]) => bag.count(item) >= need) ?? player.refuse('道具不足');
    bag.take(itemId, count);
    bag.tell();
    pay(player, row);
  },
});
