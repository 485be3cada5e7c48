// Orders for what a spell has called.
import { Slave } from '../../src/net/modules/slave.ts';
import { answers } from '../game/answers.ts';
import { Order } from '../world/Person.ts';

const NAMES = { [Order.follow]: '跟随', [Order.fight]: '战斗', [Order.lock]: '锁定', [Order.rest]: '休息' };

export const petAnswers = answers(Slave, {
  order(player, order) {
    const known = Object.values(Order).find((one) => one === order);
    if (!known) return player.refuse('没有这个指令');
    player.game.world.person(player).order = known;
    player.notice(`召唤兽：${NAMES[known]}`);
  },
});
