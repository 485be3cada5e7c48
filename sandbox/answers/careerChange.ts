// A new career without a card: so many times, with a pause in between.
import { assign } from '../../src/engine/assign.ts';
import { Role } from '../../src/net/modules/role.ts';
import { answers, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { changeCareer, checkCareer } from '../roles/career.ts';

const PAUSE = 600;
const kept = part('careerChanges', () => ({ left: 3, until: 0 }));
const now = (player: Player) => Math.floor(player.game.now / 1000);
function tell(player: Player): void {
  const { left, until } = kept(player);
  player.send(Role, 8054, { leftConvertCount: left, cdEndTime: until });
}
export const careerChangeAnswers = answers(Role, {
  changeCareer(player, career) {
    const own = kept(player);
    checkCareer(player, 1, career);
    if (!own.left) player.refuse('剩余转职次数不足！');
    if (own.until > now(player)) player.refuse('还在冷却中！');
    assign(own, { left: own.left - 1, until: now(player) + PAUSE });
    changeCareer(player, 1, career);
    tell(player);
  },
  askCareerChange: tell,
});
