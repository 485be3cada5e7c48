// Inscription stones that were cut: how many, and which milestones have brought their reward.
import { cm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Hunt } from '../net/modules/hunt.ts';
import { DataBase } from './DataBase.ts';

const FIRST = 1000;
const STONES = 4;
/** What `judgestone` answers beside the count that comes next. */
export const Milestone = { due: 10001, allTaken: 10002 } as const;

export abstract class StoneCuts extends DataBase<'xunbao'> {
  stoneTime = 0;
  /** Milestones whose reward was taken, and those that can be taken now. */
  stoneRecord: number[] = [];
  stonerewardArr: number[] = [];

  setStoneRecord({ cutCount, drawRecord }: Payload<typeof Hunt, 11031>): void {
    this.stoneTime = cutCount;
    this.stoneRecord = drawRecord;
    this.sendNotif('cutStones');
  }
  /** The next number of cuts that brings something, or all that there were. */
  get nextGoal(): number {
    const goals = Object.values(cm.xunbaoNum).flatMap((row) => (row?.type === STONES && row.num > this.stoneTime ? [row.num] : []));
    return goals.length ? Math.min(...goals) : this.stoneTime;
  }
  /** The count that the next reward wants, or that one is due, or that none is left. */
  judgestone(): number {
    const left = Object.values(cm.xunbaoNum).filter((row) => row?.type === STONES && !this.stoneRecord.includes(row.num));
    const next = left.sort((a, b) => (a?.id ?? 0) - (b?.id ?? 0))[0];
    this.stonerewardArr = left.flatMap((row) => (row && row.num <= this.stoneTime ? [row.num] : []));
    if (!next) return cm.xunbaoNum[FIRST] ? Milestone.allTaken : 0;
    return this.stonerewardArr.length ? Milestone.due : next.num;
  }
}
