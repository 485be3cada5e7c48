// Formations and footprints: steps that fill a level with blessing, and which stage is shown.
import { assign } from '../../src/engine/assign.ts';
import { Bag as BagModule } from '../../src/net/modules/bag.ts';
import { Footmark } from '../../src/net/modules/footmark.ts';
import { Wing } from '../../src/net/modules/wing.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag, rowOf } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { Kind, linesOf, showKind, shownOf, showWings } from '../roles/wardrobe.ts';
import { FIRST } from '../tables/ring/wings.ts';
import { sampleTables } from '../tables.ts';

const { ring, zuji } = sampleTables();
type LineName = 'formation' | 'foot';
const LINES = { formation: { rows: ring, first: FIRST }, foot: { rows: zuji, first: 1 } } as const;
/** One step fills so much of a level. */
const STEP = 10;
/** Of one material that is bought in passing, in 灵符. */
const [MONEY, PRICE] = [2, 2];
/** Where a change came from, as the client hears it. */
const [ENTERED, CHANGED] = [2, 1];

function tell(player: Player, name: LineName, body: Body, from: number): void {
  const line = linesOf(player)[name][body];
  const state = { illusionId: shownOf(line), blessingValue: line.blessing, canActivity: line.halo };
  const { totalLv = 0 } = LINES[name].rows[line.row] ?? {};
  const about = { fightValue: totalLv * 260, objType: body };
  if (name === 'formation') {
    const wingBean = { wingId: line.row, danNum: 0, ...state };
    if (from === ENTERED) player.send(Wing, 18001, { ...about, wingBean });
    else player.send(Wing, 18005, { ...about, wingBean, from });
  } else {
    const footmarkBean = { footmarkId: line.row, ...state };
    if (from === ENTERED) player.send(Footmark, 198001, { ...about, footmarkBean });
    else player.send(Footmark, 198004, { ...about, footmarkBean, from });
  }
}
function show(player: Player, name: LineName, body: Body): void {
  if (name === 'formation') showWings(player, body);
  else showKind(player, body, Kind.foot);
}
/** What is missing is bought at once when the player wants that. */
function pay(player: Player, cost: string, buys: boolean): void {
  const bag = new Bag(player);
  for (const [item, count] of pairs(cost)) {
    const missing = Math.max(0, count - bag.count(item));
    if (missing && !buys) {
      player.send(BagModule, 10031, item);
      player.refuse(`${rowOf(item)[ItemCol.name]}不足`);
    }
    if (missing) bag.pay(MONEY, missing * PRICE);
    if (count > missing) bag.take(item, count - missing);
  }
  bag.tell();
}
function step(player: Player, name: LineName, role: number, buys: number): void {
  const body = bodyOf(player, role);
  const line = linesOf(player)[name][body];
  const { rows, first } = LINES[name];
  const row = rows[line.row || first] ?? player.refuse('已升满');
  const asked = name === 'foot' ? zuji[line.row || first] : undefined;
  demand(player, body === 1 ? asked?.condition : asked?.condition1);
  pay(player, row.cost ?? player.refuse('已升满'), buys === 1);
  line.row ||= first;
  line.blessing += STEP;
  const rose = line.blessing >= (row.costValue ?? 0);
  if (rose) assign(line, { row: line.row + 1, blessing: 0 });
  tell(player, name, body, CHANGED);
  if (!rose) return;
  tellAttributes(player, body);
  if (rows[line.row]?.group !== row.group && !line.look) show(player, name, body);
}
/** The number of the own level, or that of a stage after the first row. */
function choose(player: Player, name: LineName, id: number, role: number): void {
  const body = bodyOf(player, role);
  const line = linesOf(player)[name][body];
  const { rows, first } = LINES[name];
  const stage = id - first;
  if (!line.halo) player.refuse('激活光环后才能幻化');
  if (id !== line.row && (stage < 1 || stage > (rows[line.row]?.group ?? 0))) player.refuse('尚未达到该阶');
  line.look = id === line.row ? 0 : Number(Object.keys(rows).find((key) => rows[key]?.group === stage));
  tell(player, name, body, CHANGED);
  show(player, name, body);
}
effects.set(UseType.halo, (player, row, _count, _bag, role = 1) => {
  const body = bodyOf(player, role);
  const name = row[ItemCol.useParam] === '1' ? 'formation' : 'foot';
  const line = linesOf(player)[name][body];
  if (line.halo) player.refuse('光环已激活');
  if (!LINES[name].rows[line.row]?.group) player.refuse('达到一阶后才能激活光环');
  line.halo = true;
  tell(player, name, body, CHANGED);
  tellAttributes(player, body);
});

export const formationAnswers = answers(Wing, {
  raise: (player, buys, role) => step(player, 'formation', role, buys),
  choose: (player, id, role) => choose(player, 'formation', id, role),
});
export const footprintAnswers = answers(Footmark, {
  raise: (player, buys, role) => step(player, 'foot', role, buys),
  choose: (player, id, role) => choose(player, 'foot', id, role),
});
export const formationsEntering = entering('features', (player) => {
  for (const body of BODIES) for (const name of ['formation', 'foot'] as const) tell(player, name, body, ENTERED);
});
