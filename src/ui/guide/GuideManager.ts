// Starts guides when a task or a level has one, on both layouts.
import type { Note } from '../../data/notifications.ts';
import type { Box } from '../../engine/box.ts';
import { cm, gd } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import type { GuideRow, GuideStartRow } from '../../tables/guides.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../../utils/packed.ts';
import type { IObserver } from '../../utils/Subject.ts';
import { GuideBase } from './GuideBase.ts';

/** What newcomers are told first. */
const FIRST = 302;
export type TaskState = { id: number; state: number; type?: number | undefined };

export class GuideManager implements IObserver {
  /** Guides that wait to be started by their number. */
  guideDic: { [id: number]: GuideRow | undefined } = {};
  /** By task and its state. */
  guideCfgDic: { [task: number]: { [state: number]: GuideStartRow | undefined } | undefined } = {};
  /** By their numbers: one stands there, the others wait for their turn. */
  private readonly running = new Map<number, GuideBase>();

  private known = false;
  private waiting: unknown;

  init(): void {
    gd.task.addObserver(this);
  }
  /** Each guide waits from the beginning, and its times are counted down here. */
  private read(): void {
    if (this.known) return;
    this.known = true;
    this.guideDic = { ...cm.guide };
    this.guideCfgDic = structuredClone(cm.guideTask) as GuideManager['guideCfgDic'];
  }
  update(id: Note, payload?: unknown): void {
    if (id === 'task' && payload) this.dropFormer(payload as TaskState);
    if (id !== 'guide' || payload === undefined || payload === null || gameVars.guide) return;
    // Before the opening is over nobody is guided.
    if (gd.player.waitToStart) {
      this.waiting = payload;
      return;
    }
    this.read();
    if (typeof payload !== 'object') {
      if (!this.guideDic[Number(payload)]) return;
      this.active(Number(payload));
      this.deleteLastlGuide(payload);
      return;
    }
    const task = payload as TaskState;
    const row = this.guideCfgDic[task.id]?.[task.state];
    if (!row) return;
    if (!splitNum(cm.global[GlobalId.repeatedGuides]?.value, '#').includes(task.id)) {
      if (!row.num) return;
      if (row.num > 0) row.num--;
    }
    this.active(row.id, { id: task.id, state: task.state, type: task.type });
    this.deleteLastlGuide(payload);
  }
  /** The opening is over: the first guide begins. */
  goOn(): void {
    const { waiting = FIRST } = this;
    this.waiting = undefined;
    this.update('guide', waiting);
  }
  /** The player follows one just now. */
  get teaches(): boolean {
    return [...this.running.values()].some(({ hasBegun }) => hasBegun);
  }
  private get shown(): GuideBase | undefined {
    return [...this.running.values()].find(({ target }) => target);
  }
  /** What the guide points at. */
  get target(): Box | null {
    return this.shown?.target ?? null;
  }
  /** Ends the guide that stands there; false when there is none. */
  skip(): boolean {
    const { shown } = this;
    shown?.tiaoguoGuide();
    return !!shown;
  }
  /** Starts a guide, or begins it anew. */
  active(id: number, task?: TaskState): void {
    const row = cm.guide[id];
    if (!row) return;
    this.running.get(id)?.tiaoguoGuide();
    const guide = new GuideBase(row, () => this.running.delete(id), task);
    this.running.set(id, guide);
    guide.start();
  }
  /** The task has gone on, or made way for the next of its kind: nobody needs its hints any more. */
  private dropFormer({ id, state, type }: TaskState): void {
    for (const guide of this.running.values()) {
      const { task } = guide;
      if (task && task.type === type && (task.id !== id || task.state !== state)) guide.tiaoguoGuide();
    }
  }
  /** Forgets the guide that waited for that. */
  deleteLastlGuide(payload: unknown): void {
    if (typeof payload === 'number') delete this.guideDic[payload];
  }
}
