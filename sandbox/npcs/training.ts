// Somebody trains in one of the rooms.
import { MapModule } from '../../src/net/modules/map.ts';
import { Notice } from '../../src/net/modules/notice.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { spend } from '../bag/pay.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { earned, From, gainExp } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';
import { letIn, letOut, measure, needsFeet } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { resumed } from '../world/World.ts';
import { PAUSE, type rooms, SECONDS } from './rooms.ts';

const { liangongfang } = sampleTables();

/** Milliseconds until its beasts are back. */
const SOON = 3000;

/** Until when each trains, and what she has learnt there. */
const trainings = new WeakMap<Player, { mapId: number; end: number; learnt: number }>();
function tellEnd(player: Player): void {
  const { mapId, end } = trainings.get(player) ?? {};
  if (end && player.game.world.person(player).scene.map.id === mapId) player.send(MapModule, 67082, end);
}
resumed.push(tellEnd);
function learn(player: Player, exp: number): void {
  const training = trainings.get(player);
  if (training && player.game.world.person(player).scene.map.id === training.mapId) training.learnt += exp;
}
earned.push(learn);

export function train(player: Player, { id, mapId, price }: (typeof rooms)[number]): void {
  needsFeet(player);
  spend(player, price);
  measure(player, mapId, (beast) => ({ ...beast, relive: SOON }));
  letIn(player, mapId);
  const visit = visitOf(player);
  const end = Math.ceil(player.game.now / 1000) + SECONDS;
  const training = { mapId, end, learnt: 0 };
  trainings.set(player, training);
  tellEnd(player);
  const steps = (liangongfang[id]?.pointXp ?? '').split('|').map((step) => splitNum(step, '#'));
  whileHere(player, PAUSE * 1000, () => {
    const isOver = player.game.now / 1000 >= end;
    if (visitOf(player) === visit) {
      const exp = steps.findLast(([from = 0]) => from <= player.role.level)?.[2] ?? 0;
      gainExp(player, exp, From.training);
      learn(player, exp);
      if (!isOver) return true;
      letOut(player);
    }
    const told = `练功结束，共获得经验${Math.round(training.learnt)}`;
    if (isOver) player.send(Notice, 7004, told);
    else player.notice(told);
    return false;
  });
}
