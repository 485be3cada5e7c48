// Codes that bring a gift, once for each role.
import { Welfare } from '../../src/net/modules/welfare.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

/** The platform names it to whoever binds a phone. */
export const PHONE_CODE = 'SHOUJI888';
const GIFTS = new Map([
  ['CUIGU666', '1#20000&3001#20&3002#20'],
  [PHONE_CODE, sampleTables().global[GlobalId.phoneReward]?.value ?? ''],
]);
const redeemed = part('codes', (): { known: string[] } => ({ known: [] }));

function tellPhone(player: Player): void {
  if (redeemed(player).known.includes(PHONE_CODE)) player.send(Welfare, 27009, 1);
}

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
    tellPhone(player);
  },
});
export const codesEntering = entering('features', tellPhone);
