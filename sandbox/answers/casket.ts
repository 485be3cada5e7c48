// The casket: what each storey hides is drawn when the player comes to it.
import { assign } from '../../src/engine/assign.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { CASKET, prizeId, storeyOf } from '../activities/casketPrizes.ts';
import { runningActivity } from '../activities/goals.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';

const BOXES = 24;
const CHOSEN = 3;
/** What a box holds: the way up, one of the chosen prizes by its place, or an ordinary one. */
const [WAY, SPECIAL] = [-1, -2];

const casket = part('casket', () => ({
  storey: 1,
  chosen: [] as number[],
  taken: [] as number[],
  boxes: fill(),
  opened: {} as Record<number, number>,
}));
/** The way up and the special prizes lie anywhere. */
function fill(): number[] {
  const boxes = [WAY, ...Array.from({ length: CHOSEN }, (_, i) => SPECIAL - i)];
  while (boxes.length < BOXES) boxes.push(0);
  for (let i = boxes.length - 1; i > 0; i--) {
    const at = Math.floor(Math.random() * (i + 1));
    [boxes[i], boxes[at]] = [boxes[at] as number, boxes[i] as number];
  }
  return boxes;
}
function tell(player: Player): void {
  const { storey, opened, boxes } = casket(player);
  const baoXiaBeans = Object.entries(opened).map(([index, cfgId]) => ({
    index: Number(index),
    cfgId,
    special: boxes[Number(index)] === WAY,
  }));
  player.send(Activity, 4149, { storey, baoXiaBeans });
}
function tellChosen(player: Player): void {
  const { chosen, taken } = casket(player);
  player.send(Activity, 4151, { specialBaoXiaBeans: chosen.map((cfgId) => ({ cfgId, state: taken.includes(cfgId) ? 1 : 0 })) });
}
function here(player: Player, activityId: number, storey: number) {
  const { param } = runningActivity(player, activityId);
  const own = casket(player);
  const rows = storeyOf(own.storey);
  if (activityId !== CASKET || !rows || storey !== own.storey) return player.refuse('神匣已更换层数');
  return { own, rows, cost: param };
}

export const casketAnswers = answers(Activity, {
  askCasket(player, activityId) {
    runningActivity(player, activityId);
    tell(player);
    tellChosen(player);
  },
  chooseCasketPrizes(player, activityId, storey, prizes) {
    const { own, rows } = here(player, activityId, storey);
    if (own.taken.length) player.refuse('已获得本层特殊宝物，不可更换奖励');
    const offered = rows.special.prizes.map((_, i) => prizeId(rows.special.group, i));
    const isOnce = prizes.length === CHOSEN && new Set(prizes).size === CHOSEN;
    if (!isOnce || prizes.some((id) => !offered.includes(id))) player.refuse('请先选择本层的三样特殊宝物');
    own.chosen = [...prizes];
    tellChosen(player);
  },
  openCasketBox(player, activityId, storey, slot) {
    const { own, rows, cost } = here(player, activityId, storey);
    const inside = own.boxes[slot] ?? player.refuse('没有这只宝箱');
    if (slot in own.opened) player.refuse('这只宝箱已经打开');
    if (own.chosen.length < CHOSEN) player.refuse('请先选择本层的三样特殊宝物');
    const bag = new Bag(player);
    // Every box is refused alike, or a full bag would tell what is in it.
    const chosen = rows.special.prizes.filter((_, i) => own.chosen.includes(prizeId(rows.special.group, i)));
    bag.needRoom([...rows.ordinary.prizes, ...chosen]);
    bag.spend(cost);
    let cfgId = 0;
    if (inside !== WAY) {
      const { group, prizes } = inside ? rows.special : rows.ordinary;
      cfgId = inside ? (own.chosen[SPECIAL - inside] ?? 0) : prizeId(group, Math.floor(Math.random() * prizes.length));
      const [itemId, count] = prizes[cfgId - prizeId(group, 0)] ?? player.refuse('没有这件宝物');
      bag.give(itemId, count);
    }
    bag.tell();
    own.opened[slot] = cfgId;
    if (inside < WAY) {
      own.taken.push(cfgId);
      tellChosen(player);
    }
    tell(player);
  },
  climbCasket(player, activityId) {
    const own = casket(player);
    runningActivity(player, activityId);
    if (!Object.keys(own.opened).some((slot) => own.boxes[Number(slot)] === WAY)) player.refuse('尚未找到通往上层的路');
    assign(own, { storey: own.storey + 1, chosen: [], taken: [], boxes: fill(), opened: {} });
    tellChosen(player);
    tell(player);
  },
});
