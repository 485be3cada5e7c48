// The two towers on the server: one fights alone on each floor, and what was won is written down.
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import { Tianguan } from '../../src/net/modules/tianguan.ts';
import type { TrialStageRow } from '../../src/tables/contests.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { type Pair, packPairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { whenPickedUp } from '../bosses/ends.ts';
import { part } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { waiting } from '../maps/halls.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { hunts } from '../roles/tasks.ts';
import { sampleTables } from '../tables.ts';
import { door } from '../world/doors.ts';
import { letInAlone, letOut, needsFeet } from '../world/entering.ts';
import { visitOf } from '../world/visits.ts';
import { FLOORS, KEY, type Kind, PRIZES } from './floors.ts';

const { global, tianguan } = sampleTables();
const SECONDS = 300;
/** How long one may stay to pick up what lies there. */
const STAY = 30_000;

function leaveSoon(player: Player): void {
  const { scene } = player.game.world.person(player);
  scene.after(STAY, () => player.game.world.find(player)?.scene === scene && visitOf(player) && letOut(player));
}

// The magic tower

const won = part('magicTower', (): Record<Kind, boolean[]> => ({ 1: [], 2: [] }));
const isKind = (kind: number): kind is Kind => kind in FLOORS;

export function tellPrizes(player: Player, type: number): void {
  const kind = isKind(type) ? type : player.refuse('魔塔尚未开启');
  player.send(Duplicate, 71063, {
    type: kind,
    gMTreasureItemBeans: PRIZES[kind].map(([itemId, count], i) => ({ itemId, count, state: won(player)[kind][i] ? 1 : 0 })),
  });
}

/** Every day one of the floors that the player can reach has a welfare beside its prize. */
const WELFARE: Pair = [3041, 20];
const welfare = today('towerWelfare', (player) => {
  const kinds = (global[GlobalId.magicTowers]?.value ?? '').split('&').map((entry) => entry.split('#'));
  const kind = Number(kinds.findLast(([, condition]) => conditionHolds(player, condition))?.[0] ?? 0);
  if (!isKind(kind)) return { floor: 0 };
  const reached = FLOORS[kind].slice(0, won(player)[kind].filter(Boolean).length + 1);
  return { floor: reached[new Date(player.game.now).getDate() % reached.length]?.id ?? 0 };
});
export const tellWelfare = (player: Player): void => player.send(Duplicate, 71061, welfare(player).floor);
/** It comes when the beast has fallen already. */
function giveWelfare(player: Player): void {
  prize(player, packPairs([WELFARE]), '魔塔福利');
  welfare(player).floor = 0;
  player.send(Duplicate, 71064);
  tellWelfare(player);
}
const isFloor = (id: number): boolean => Object.values(FLOORS).some((floors) => floors.some((floor) => floor.id === id));
/** False when it is no floor of the tower. */
for (const [key, floors] of Object.entries(FLOORS))
  for (const [at, { id, keys, monsterId }] of floors.entries())
    door(id, (player) => {
      const cleared = won(player)[Number(key) as Kind].filter(Boolean).length;
      if (at > cleared) player.refuse('请先通过前面的关卡');
      const visit = visitOf(player);
      const goesOn = visit && isFloor(visit.duplicateId);
      if (!goesOn) needsFeet(player);
      const bag = new Bag(player);
      bag.take(KEY, keys);
      bag.tell();
      letInAlone(player, id, waiting(monsterId), SECONDS, goesOn ? visit.from : undefined);
    });
function clearFloor(player: Player, id: number): void {
  for (const kind of [1, 2] as const) {
    const at = FLOORS[kind].findIndex((floor) => floor.id === id);
    const [itemId, count] = PRIZES[kind][at] ?? [];
    if (!itemId || !count) continue;
    if (!won(player)[kind][at]) {
      won(player)[kind][at] = true;
      prize(player, packPairs([[itemId, count]]), '魔塔奖励');
    }
    tellPrizes(player, kind);
    player.send(Duplicate, 71064);
    if (welfare(player).floor === id) giveWelfare(player);
    leaveSoon(player);
  }
}

// The trial tower

const TRIAL = 61001;
const TIMES = Number(global[GlobalId.trialTowerClears]?.value);
/** Seconds for three stars, and for two. */
const [FAST, SLOW] = [30, 90];
const stages = (Object.values(tianguan) as TrialStageRow[][]).flat();
const tower = part('trialTower', ({ role }): { stars: number[] } => ({ stars: role.level < 80 ? [] : [3, 3, 2, 3, 1, 3, 3, 2, 3, 2] }));
const full = today('trialTowerClears', () => ({ left: TIMES }));
const running = new WeakMap<Player, { stage: TrialStageRow; began: number }>();

export const stagesCleared = (player: Player): number => tower(player).stars.length;
export function tellTower(player: Player): void {
  const { stars } = tower(player);
  player.send(Tianguan, 174001, { storey: stars.length + 1, leftCount: full(player).left, stars });
}
export function enterStage(player: Player, id: number): void {
  const stage = stages.find((one) => one.id === id) ?? player.refuse('没有这一关');
  if (id > tower(player).stars.length + 1) player.refuse('请先通过前面的关卡');
  const group = (Object.values(tianguan) as TrialStageRow[][]).find((rows) => rows.includes(stage));
  if (!conditionHolds(player, group?.[0]?.condition)) player.refuse(group?.[0]?.txt ?? '尚未开启');
  const visit = visitOf(player);
  // Whoever has cleared one goes on from there.
  const goesOn = visit?.duplicateId === TRIAL && !running.has(player);
  if (!goesOn) needsFeet(player);
  letInAlone(player, TRIAL, waiting(stage.monsterId), SECONDS, goesOn ? visit.from : undefined);
  running.set(player, { stage, began: player.game.now });
}
function clearStage(player: Player): void {
  const { stage, began } = running.get(player) ?? {};
  if (!stage || !began) return;
  running.delete(player);
  const seconds = (player.game.now - began) / 1000;
  const star = seconds <= FAST ? 3 : seconds <= SLOW ? 2 : 1;
  const { stars } = tower(player);
  const before = stars[stage.id - 1] ?? 0;
  stars[stage.id - 1] = Math.max(before, star);
  const more = star === 3 && before < 3 && full(player).left > 0;
  if (more) full(player).left--;
  // A stage that was cleared before brings nothing new.
  const gains = [before ? '' : stage.reward, more ? stage.reward3 : ''].filter(Boolean).join('&');
  const itemList = prize(player, gains, '试炼奖励');
  tellTower(player);
  whenPickedUp(player.game.world.person(player), () => player.send(Tianguan, 174004, { storey: stage.id, star, itemList }));
  leaveSoon(player);
}
hunts.push((player) => {
  const id = visitOf(player)?.duplicateId ?? 0;
  if (id === TRIAL) clearStage(player);
  else if (id) clearFloor(player, id);
});
