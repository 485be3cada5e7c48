// The adventure on the server: where the piece stands, what happens there, which rewards were taken.
import { assign } from '../../src/engine/assign.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { runningActivity } from '../activities/goals.ts';
import { CHEST, DICE, Event, laps, PRICE, places, rewardId, TRAVELS } from '../activities/travels.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const ON_WAY = 3;
const WISH = 2;
const FACES = [1, 2, 3, 4, 5, 6];
const travels = part('travels', () => ({ at: 1, event: 0, pace: 0, lap: 1, onWay: [] as number[], boxes: [] as number[] }));
/** The button that leads here glows for whoever has never played. */
const button = Object.values(sampleTables().activebuttons).find((row) => row?.data === String(UIType.adventure))?.id ?? 0;
const eventAt = (place: number): number => places[place - 1]?.event ?? 0;

export function tellTravels(player: Player): void {
  const { at, event, pace, lap, onWay, boxes } = travels(player);
  player.send(Activity, 4143, {
    curIndex: at,
    curEvent: event,
    totalPace: pace,
    curWheel: lap,
    rewardBoxList: boxes,
    paceRewardList: onWay,
  });
  if (pace || lap > 1) player.send(Activity, 4020, [{ id: button, count: 1 }]);
}
export const travelAnswers = answers(Activity, {
  rollAdventure(player, kind, wished) {
    runningActivity(player, TRAVELS);
    const own = travels(player);
    const lap = laps[own.lap - 1] ?? [];
    // After the last lap one plays on for what lies on the places.
    const isOver = lap.some((_, i) => i >= ON_WAY && own.boxes.includes(rewardId(own.lap, i)));
    if (own.event) player.refuse('请先处理眼前的奇遇');
    if (!isOver && own.pace >= (lap.at(-1)?.point ?? 0)) player.refuse('请先领取本轮的终点奖励');
    if (kind === WISH && !(wished >= 1 && wished <= 6)) player.refuse('请选择想要的点数！');
    const bag = new Bag(player);
    bag.spendOrTell(`${kind === WISH ? DICE[1] : DICE[0]}#1`);
    const there = (number: number) => (own.at + number - 1) % places.length;
    const giftAt = (number: number) => (places[there(number)] as (typeof places)[number]).gift;
    bag.needRoom((kind === WISH ? [wished] : FACES).map(giftAt));
    const number = kind === WISH ? wished : 1 + Math.floor(Math.random() * FACES.length);
    bag.give(...giftAt(number));
    own.at = there(number) + 1;
    own.pace += number;
    own.event = eventAt(own.at) ? own.at : 0;
    player.send(Activity, 4145, {
      curIndex: own.at,
      curEvent: own.event,
      totalPace: own.pace,
      plugNum: number,
      type: kind === WISH ? WISH : 1,
    });
    bag.tell();
  },
  claimLaps(player, id) {
    runningActivity(player, TRAVELS);
    const own = travels(player);
    const lap = laps[own.lap - 1] ?? [];
    const at = lap.findIndex((_, i) => rewardId(own.lap, i) === id);
    const reward = lap[at] ?? player.refuse('没有这个奖励');
    if (reward.point > own.pace) player.refuse('尚未达成领取条件');
    const taken = at < ON_WAY ? own.onWay : own.boxes;
    const ofLap = lap.map((_, i) => rewardId(own.lap, i));
    if (taken.includes(id) || (at >= ON_WAY && own.boxes.some((one) => ofLap.includes(one)))) player.refuse('奖励已领取');
    const bag = new Bag(player);
    bag.give(...reward.gift);
    bag.tell();
    taken.push(id);
    // The end is taken: the next lap begins where this one stopped.
    if (at >= ON_WAY && own.lap < laps.length) assign(own, { lap: own.lap + 1, pace: 0, onWay: [] });
    tellTravels(player);
  },
  answerEncounter(player, id, accepted) {
    const own = travels(player);
    if (!own.event || own.event !== id) player.refuse('奇遇已经结束');
    if (accepted && eventAt(id) === Event.chest) {
      const bag = new Bag(player);
      bag.spend(`2#${PRICE}`);
      bag.give(...CHEST);
      bag.tell();
    }
    if (accepted && eventAt(id) === Event.stranger) {
      const won = Math.random() < 0.5;
      own.pace = Math.max(0, own.pace + (won ? 3 : -3));
      player.notice(won ? '你赢了蒙面人，前进三步' : '蒙面人赢了，后退三步');
    }
    own.event = 0;
    tellTravels(player);
  },
});
export const travelsEntering = entering('features', tellTravels);
