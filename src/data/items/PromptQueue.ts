// Prompts that wait for their turn: one is shown, the next when its window says that it is done.
import { gd, uim } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import type { UIData } from '../../ui/UIData.ts';

type Prompt = { lid: string; data: UIData };

export class PromptQueue {
  private waiting: Prompt[] = [];
  private readonly uiType: number;
  private readonly best: (all: readonly UIData[]) => readonly UIData[];
  /** `best`: those that are still worth an answer beside each other. */
  constructor(uiType: number, best: PromptQueue['best'] = (all) => all) {
    this.uiType = uiType;
    this.best = best;
  }
  /** What waits or is shown for a piece. */
  find(lid: Long): UIData | undefined {
    return this.waiting.find((one) => one.lid === lid.toString())?.data;
  }
  /** The window opens with the data, as long as that piece lies in the bag. */
  add(lid: Long, data: UIData): void {
    if (!uim.has(this.uiType)) return;
    const prompt = { lid: lid.toString(), data };
    const known = this.waiting.findIndex(({ lid }) => lid === prompt.lid);
    this.waiting[known < 0 ? this.waiting.length : known] = prompt;
    if (this.waiting[0] === prompt) uim.show(this.uiType, prompt.data);
  }
  /** The shown prompt has closed; whatever has left the bag meanwhile is skipped, and so is what others outdo. */
  done(): void {
    const [shown] = this.waiting;
    const left = this.waiting.filter((one) => one === shown || one.lid in gd.bag.bagDic);
    const best = this.best(left.map(({ data }) => data));
    this.waiting = left.filter((one) => one !== shown && best.includes(one.data));
    if (this.waiting[0]) uim.show(this.uiType, this.waiting[0].data);
  }
}
