// Crafts: a button for each window of the row's `param`, "window#a#b&window", named in `button`.
import { uim } from '../globals.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

export class NpcMingWenDialog extends NpcTalk {
  protected greet(): void {
    const { depiction, button = '', param = '' } = this.npcCfg;
    const names = button.split('&');
    const buttons = param.split('&').flatMap((link, at): Choice[] => {
      const open = () => {
        this.closeUI();
        Logic.checkLinkOpen(link);
      };
      return uim.has(splitNum(link, '#')[0] ?? 0) ? [{ text: names[at] ?? '', act: open }] : [];
    });
    this.say({ text: depiction, links: [this.leave()], buttons });
  }
}
