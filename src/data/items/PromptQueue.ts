// Prompts that wait for their turn: one is shown, the next when its window says that it is done.
import { gd, uim } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import type { UIData } from '../../ui/UIData.ts';

type Prompt = { lid: string; data: UIData };

export class PromptQueue {
  private waiting: Prompt[] = [];
  private readonly uiType: number;
  constructor(uiType: number) {
    this.uiType = uiType;
  }
  /** The window opens with the data, as long as that piece lies in the bag. */
  add(lid: Long, data: UIData): void {
    if (!uim.has(this.uiType)) return;
    const prompt = { lid: lid.toString(), data };
    const known = this.waiting.findIndex(({ lid }) => lid === prompt.lid);
    this.waiting[known < 0 ? this.waiting.length : known] = prompt;
    if (this.waiting[0] === prompt) uim.show(this.uiType, prompt.data);
  }
  /** The shown prompt has closed; whatever has left the bag meanwhile is skipped. */
  done(): void {
    this.waiting = this.waiting.slice(1).filter(({ lid }) => lid in gd.bag.bagDic);
    if (this.waiting[0]) uim.show(this.uiType, this.waiting[0].data);
  }
}
