// Codes that bring a gift, once for each account; money among it can't be handed on.
import { Welfare } from '../../src/net/modules/welfare.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { rolesBeside } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';

/** The platform names it to whoever binds a phone. */
export const PHONE_CODE = 'SHOUJI888';
const GIFTS = new Map([
  ['CUIGU666', '499#20000&3001#20&3002#20'],
  [PHONE_CODE, sampleTables().global[GlobalId.phoneReward]?.value ?? ''],
]);
type Redeemed = { known: string[] };
const redeemed = part('codes', (): Redeemed => ({ known: [] }));
const isUsed = (player: Player, code: string): boolean =>
  rolesBeside(player).some(({ parts }) => (parts.codes as Redeemed | undefined)?.known.includes(code));

function tellPhone(player: Player): void {
  if (isUsed(player, PHONE_CODE)) player.send(Welfare, 27009, 1);
}

export const codeAnswers = answers(Welfare, {
  redeem(player, written) {
    const code = written.trim().toUpperCase();
    const gift = GIFTS.get(code) ?? player.refuse('激活码无效');
    if (isUsed(player, code)) player.refuse('该激活码已使用');
    giveAll(player, gift);
    redeemed(player).known.push(code);
    player.notice('兑换成功');
    tellPhone(player);
  },
});
export const codesEntering = entering('features', tellPhone);
