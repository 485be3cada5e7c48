// Rewards for points, stage by stage, each once a day: one claims them during the battle, the rest comes at its end.
import { today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';

type Stage = { point: number; reward?: string };

/** A battle that goes on past midnight belongs to the day on which it began. */
const began = (player: Player): number => player.game.world.find(player)?.round?.since ?? player.game.now;

export type Stages = ReturnType<typeof stagesOf>;
export function stagesOf(name: string, all: readonly Stage[]) {
  const kept = today(name, () => ({ claimed: 0 }), began);
  return {
    all,
    /** How many have been claimed today. */
    claimed: (player: Player): number => kept(player).claimed,
    /** What the next one brings, which counts as claimed then; `stage` is the one that was asked for. */
    claim(player: Player, points: number, stage?: number): string {
      const own = kept(player);
      if (stage && stage <= own.claimed) player.refuse('该奖励已领取');
      const next = all[own.claimed] ?? player.refuse('今日的积分奖励已全部领取');
      if (points < next.point) player.refuse('积分不足');
      own.claimed++;
      return next.reward ?? '';
    },
    /** What those points bring besides. */
    rest(player: Player, points: number): string[] {
      const own = kept(player);
      const due = all.slice(own.claimed).filter(({ point }) => points >= point);
      own.claimed += due.length;
      return due.map(({ reward = '' }) => reward);
    },
  };
}
