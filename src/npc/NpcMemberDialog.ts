// Tells of the privileges of members, and hands out those of the highest card that the player owns.
import type { Note } from '../data/notifications.ts';
import { gd, net } from '../globals.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

export class NpcMemberDialog extends NpcTalk {
  private step = 0;

  protected override refr(): void {
    this.bindSubject(gd.player);
    super.refr();
  }
  override update(id: Note): void {
    if (id === 'privilegeCard') this.checkDialogShow(this.step);
  }
  protected greet(): void {
    this.checkDialogShow(0);
  }
  /** `depiction` and `button` hold a text and a link for each step, joined by "&"; the last link claims. */
  private checkDialogShow(step: number): void {
    this.step = step;
    const texts = (this.npcCfg.depiction ?? '').split('&');
    const [first = '', second = '', claim = ''] = (this.npcCfg.button ?? '').split('&');
    const links: Choice[] = [first, second].map((text, i) => ({ text, act: () => this.checkDialogShow(i + 1) }));
    const card = gd.player.getMaxGMTQ();
    const off = !!gd.player.TQData[card]?.paid;
    const buttons: Choice[] = card ? [{ text: claim, off, act: () => net.VipModel.ins().claimWage(card) }] : [];
    this.say({ text: texts[step], links: step ? [this.back()] : links, buttons });
  }
}
