// The hero's cutting level.
import { Cut } from '../../src/net/modules/cut.ts';
import { payStep } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { answers, entering } from '../game/answers.ts';
import { cutOf } from '../roles/cultivation.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { qiege } = sampleTables();

export const cutAnswers = answers(Cut, {
  raise(player) {
    const body = bodyOf(player, 2);
    const own = cutOf(player);
    payStep(player, qiege[own.level]?.cost, '已满阶');
    own.level++;
    player.send(Cut, 216005, own.level);
    tellAttributes(player, body);
  },
});
export const cuttingEntering = entering('features', (player) => player.send(Cut, 216001, cutOf(player).level));
