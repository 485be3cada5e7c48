// Codes that bring a gift, once for each role.
import { Welfare } from '../../src/net/modules/welfare.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, part } from '../game/answers.ts';
import { sampleTables } from '../tables.ts';

const BOUND_PHONE = sampleTables().global[GlobalId.phoneReward]?.value ?? '';
const GIFTS = new Map([
  ['CUIGU666', '1#20000&3001#20&3002#20'],
  ['SHOUJI888', BOUND_PHONE],
]);
const redeemed = part('codes', (): { known: string[] } => ({ known: [] }));

export const codeAnswers = answers(Welfare, {
  redeem(player, written) {
    const code = written.trim().toUpperCase();
    const gift = GIFTS.get(code) ?? player.refuse('激活码无效');
    const { known } = redeemed(player);
    if (known.includes(code)) player.refuse('该激活码已使用');
    const bag = new Bag(player);
    for (const [itemId, count] of pairs(gift)) bag.give(itemId, count);
    bag.tell();
    known.push(code);
    player.notice('兑换成功');
  },
});
