// Teleports, ways to get items, and texts to ask for.
import { cm, uim } from '../globals.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

/** Hidden by editions that hide purchases. */
const SELLS = /充值|首充/;

export class NpcDeliverAndWaygetDialog extends NpcTalk {
  protected greet(): void {
    const [text, texts] = this.texts();
    this.say({ text, links: [this.leave(), ...this.ways(), ...texts], buttons: this.deliveries() });
  }
  private ways(): Choice[] {
    const entries = uim.has(UIType.itemSources) && this.npcCfg.wayGet ? this.npcCfg.wayGet.split('&') : [];
    return entries.map((entry) => {
      const [way = 0, item = 0] = splitNum(entry, '#');
      return {
        text: cm.wayGeter[way]?.name ?? String(item),
        act: () => void uim.showOrHide(UIType.itemSources, new UIData(undefined, item)),
      };
    });
  }
  /** What it says by itself, and a line for each text that it answers. */
  private texts(): [said: string, more: Choice[]] {
    const { button = '', depiction = '' } = this.npcCfg;
    if (!button.includes('&')) return [depiction, []];
    const [said = '', ...answers] = depiction.split('&');
    const more = button
      .split('&')
      .slice(1)
      .map((text, i): Choice => {
        const answer = answers[i] ?? '';
        return { text, act: () => this.say({ text: answer, links: [this.back()] }) };
      });
    return [said, more.filter((_, i) => !(!Logic.mayBuy() && SELLS.test(answers[i] ?? '')))];
  }
}
