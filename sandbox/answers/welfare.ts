// Signing in: one day after the other, once a day.
import { assign } from '../../src/engine/assign.ts';
import { Welfare } from '../../src/net/modules/welfare.ts';
import { Trial } from '../activities/trialIds.ts';
import { advance } from '../activities/trials.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const { qiandao, qiandaoLeiji } = sampleTables();
const today = ({ game }: Player) => dayOf(game.now);
const calendar = part('signIn', ({ role }) => ({
  signed: role.level < 80 ? 0 : 8,
  last: 0,
  drawn: role.level < 80 ? [] : ([1] as number[]),
}));

function tell(player: Player): void {
  const { signed, last, drawn } = calendar(player);
  const done = last === today(player);
  const signBeanList = Object.keys(qiandao)
    .map(Number)
    .map((day) => ({ day, state: day <= signed ? 3 : day === signed + 1 && !done ? 1 : 0 }));
  player.send(Welfare, 27001, { signDaysForever: signed, todayHasSign: done, drawDaysList: drawn, signBeanList });
}
export const signInEntering = entering('features', tell);
export const welfareAnswers = answers(Welfare, {
  signIn(player, day) {
    const own = calendar(player);
    if (own.last === today(player)) player.refuse('今日已签到');
    const row = qiandao[day];
    if (!row || day !== own.signed + 1) return player.refuse('这一天还不能签到');
    giveAll(player, row.reward);
    assign(own, { signed: day, last: today(player) });
    tell(player);
    advance(player, Trial.signIn);
  },
  claimTotal(player, id) {
    const own = calendar(player);
    const row = qiandaoLeiji[id] ?? player.refuse('没有这个奖励');
    if (own.drawn.includes(id)) player.refuse('奖励已领取');
    if (own.signed < row.day) player.refuse('累计签到天数不足');
    giveAll(player, row.reward);
    own.drawn = [...own.drawn, id];
    tell(player);
  },
});
