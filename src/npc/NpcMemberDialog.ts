// Tells of the privileges of members, and hands out those of the highest card that the player owns.
import { gd, net } from '../globals.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

export class NpcMemberDialog extends NpcTalk {
  protected greet(): void {
    this.checkDialogShow(0);
  }
  /** `depiction` and `button` hold a text and a link for each step, joined by "&"; the last link claims. */
  private checkDialogShow(step: number): void {
    const texts = (this.npcCfg.depiction ?? '').split('&');
    const [first = '', second = '', claim = ''] = (this.npcCfg.button ?? '').split('&');
    const links: Choice[] = [first, second].map((text, i) => ({ text, act: () => this.checkDialogShow(i + 1) }));
    const card = gd.player.getMaxGMTQ();
    const buttons: Choice[] = card ? [{ text: claim, act: () => net.VipModel.ins().send2(card) }] : [];
    this.say({ text: texts[step], links: step ? [this.back()] : links, buttons });
  }
}
