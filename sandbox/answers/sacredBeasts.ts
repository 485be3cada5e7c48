// Trials, strengthened slots and souls of the sacred beasts.
import { BeastTasks } from '../../src/net/modules/beastTasks.ts';
import { ShenxuanEquip } from '../../src/net/modules/shenxuanEquip.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, type Body, closed } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { TRIALS } from '../roles/beasts.ts';
import { conditionHolds, demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { beastOfSlot, beastsOf } from '../roles/sacredBeasts.ts';
import { hunts } from '../roles/tasks.ts';
import { did } from '../story/deeds.ts';
import { sampleTables } from '../tables.ts';

const { activebuttons, global, goals, shenxuanstrengthen, shenxuantask, shenxuanzengfu } = sampleTables();
const trials = Object.values(shenxuantask).flatMap((row) => row ?? []);
/** It leads to them. */
const BUTTON = 106;
const [LOCKED, RUNNING, DONE] = [1, 2, 3];

function tellTrials(player: Player): void {
  const { trials: done, counts } = beastsOf(player);
  const taskList = trials.map(({ id, goals: asked }, at) => ({
    taskId: id,
    state: at < done ? DONE : at === done ? RUNNING : LOCKED,
    goalDataList: splitNum(asked, '#').map((goalId, i) => ({
      goalId,
      curCount: at < done ? (goals[goalId]?.count ?? 0) : at === done ? (counts[i] ?? 0) : 0,
    })),
  }));
  player.send(BeastTasks, 240001, { nowTaskId: trials[done]?.id ?? 0, taskList });
}
hunts.push((player, monsterId) => {
  // Nobody is tried before hearing of the beasts.
  if (!conditionHolds(player, activebuttons[BUTTON]?.showCondition)) return;
  const own = beastsOf(player);
  const asked = splitNum(trials[own.trials]?.goals, '#');
  const needed = (at: number) => goals[asked[at] ?? 0]?.count ?? 0;
  const at = asked.findIndex((goal, i) => goals[goal]?.monsterId === monsterId && (own.counts[i] ?? 0) < needed(i));
  if (at < 0) return;
  own.counts[at] = (own.counts[at] ?? 0) + 1;
  if (asked.every((_, i) => (own.counts[i] ?? 0) >= needed(i))) {
    Object.assign(own, { trials: own.trials + 1, counts: [] });
    did(player, 'beastTrial');
  }
  tellTrials(player);
});

/** A beast lends its equipment after its last trial. */
const isBeastSlot = (slot: number) => (slot >= 141 && slot <= 144) || (slot >= 171 && slot <= 210);
closed.push((player, slot) =>
  isBeastSlot(slot) && beastsOf(player).trials < beastOfSlot(slot) * TRIALS ? '完成神兽任务后才能穿戴' : undefined,
);

const soulsOf = (player: Player, type: Body) => ({
  type,
  increaseBeans: Object.entries(beastsOf(player).souls[type]).map(([group, level]) => ({ group: Number(group), level })),
});
/** The role must meet the condition of the next step and pay its price. */
function step(player: Player, condition: string | undefined, cost: string): void {
  demand(player, condition);
  spend(player, cost);
}

export const beastAnswers = answers(ShenxuanEquip, {
  raiseSoul(player, role, beast) {
    const body = bodyOf(player, role);
    const own = beastsOf(player).souls[body];
    const level = (own[beast] ?? 0) + 1;
    const next = shenxuanzengfu[beast]?.[level] ?? player.refuse('已满级');
    step(player, body === 1 ? next.condition : next.condition1, body === 1 ? next.cost : next.cost1);
    own[beast] = level;
    player.send(ShenxuanEquip, 169011, soulsOf(player, body));
    tellAttributes(player, body);
  },
  strengthen(player, role, group, slot) {
    const body = bodyOf(player, role);
    const own = beastsOf(player).slots[body];
    const level = (own[slot] ?? 0) + 1;
    const next = shenxuanstrengthen[group]?.[slot]?.[level] ?? player.refuse('已满级');
    demand(player, global[GlobalId.beastStrengthening]?.value.split('#')[group - 1]);
    step(player, body === 1 ? next.condition : next.condition2, next.cost);
    own[slot] = level;
    player.send(ShenxuanEquip, 169014, { roleType: body, group, holyBeastBean: { subType: slot, level } });
    tellAttributes(player, body);
  },
});

/** They go out before what is worn: that asks for them. */
export const trialsEntering = entering('settings', tellTrials);
export const beastsEntering = entering('features', (player) => {
  for (const body of BODIES) {
    const slots = Object.entries(beastsOf(player).slots[body]).map(([slot, level]) => ({ subType: Number(slot), level }));
    const HolyBeastStrengthenBean = [0, 1, 2, 3].map((type) => ({
      type,
      list: slots.filter(({ subType }) => beastOfSlot(subType) === type + 1),
    }));
    player.send(ShenxuanEquip, 169012, { roleType: body, HolyBeastStrengthenBean });
    player.send(ShenxuanEquip, 169011, soulsOf(player, body));
  }
});
