// The lands of the world's hub: the server's records, escorts, and the beast-taming manual.
import { Long } from '../../src/net/Long.ts';
import { Cross } from '../../src/net/modules/cross.ts';
import { Escort } from '../../src/net/modules/escort.ts';
import { FunctionOpen } from '../../src/net/modules/functionOpen.ts';
import { Yushoupu } from '../../src/net/modules/yushoupu.ts';
import { spend } from '../bag/pay.ts';
import { keepCarriers } from '../escorts/carriers.ts';
import { begin, choose, tellEscorts } from '../escorts/escorts.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { bonuses } from '../roles/attributes.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { yushoupu } = sampleTables();
/** The highest power that anybody has reached with each sacred beast. */
const RECORDS = { 72: 4820, 73: 3960, 74: 4410, 75: 5230 };

/** This server stands alone, and has the shared maps for itself. */
export const crossAnswers = answers(Cross, { ask: () => {}, askOpen: (player) => player.send(Cross, 213002, true) });
export const escortAnswers = answers(Escort, { chooseCart: choose, start: begin, ask: tellEscorts });

const taming = part('taming', () => ({ active: false }));
bonuses.push((player, body) => (body === 1 && taming(player).active ? [yushoupu[1]?.attribute] : []));
export const tamingAnswers = answers(Yushoupu, {
  activate(player) {
    const own = taming(player);
    if (own.active) player.refuse('驭兽谱已激活');
    spend(player, yushoupu[1]?.cost);
    own.active = true;
    player.send(Yushoupu, 227001, true);
    tellAttributes(player, 1);
  },
});
const tellAllEscorts = (player: Player) => {
  for (const type of [1, 2]) tellEscorts(player, type);
};
export const landsEntering = entering('features', (player) => {
  tellAllEscorts(player);
  player.send(FunctionOpen, 17005, {
    type: Object.keys(RECORDS).map(Number),
    value: Object.values(RECORDS).map((power) => Long.from(power)),
  });
  player.send(Yushoupu, 227001, taming(player).active);
});
export const carriersEntering = entering('features', ({ game }) => keepCarriers(game));
