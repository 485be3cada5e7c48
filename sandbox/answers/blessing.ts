// The dragon's blessing: once a day, for half an hour.
import { Role } from '../../src/net/modules/role.ts';
import { ATTACKS } from '../../src/utils/careers.ts';
import { answers, entering, part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { bonuses } from '../roles/attributes.ts';
import { tellAttributes } from '../roles/growth.ts';

const LASTS = 1800_000;
const GAIN = ATTACKS.map((attack) => `1#800|6#30|7#60|${attack}#80`).join('&');
const blessing = part('blessing', () => ({ day: 0, until: 0 }));

const runs = (player: Player): boolean => player.game.now < blessing(player).until;
bonuses.push((player, body) => [body === 1 && runs(player) ? GAIN : undefined]);

const tell = (player: Player): void =>
  player.send(Role, 8047, { shenlong: Number(runs(player)), endTime: Math.ceil(blessing(player).until / 1000) });
function changed(player: Player): void {
  tell(player);
  tellAttributes(player);
}
/** It ends for whoever has left and come back, too. */
function expire(player: Player): boolean {
  if (runs(player)) return true;
  changed(player);
  return false;
}
export const blessingAnswers = answers(Role, {
  askBlessing(player) {
    const { now } = player.game;
    const own = blessing(player);
    if (own.day === dayOf(now)) player.refuse('今日已受过神龙庇佑，明日再来');
    Object.assign(own, { day: dayOf(now), until: now + LASTS });
    changed(player);
    player.notice('神龙庇佑：三十分钟内攻防提升');
    whileHere(player, 1000, expire);
  },
});
export const blessingEntering = entering('features', (player) => {
  tell(player);
  if (runs(player)) whileHere(player, 1000, expire);
});
