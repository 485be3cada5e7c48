// The way into instances, beside links to windows in which one grows strong enough for them.
import type { AnglerData } from '../data/AnglerData.ts';
import type { Note } from '../data/notifications.ts';
import { cm, gd, net, uim } from '../globals.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { splitNum } from '../utils/packed.ts';
import type { Choice } from './choices.ts';
import { NpcTalk } from './NpcTalk.ts';

/** `args` say which of its parts the window shows. */
type Link = { text: string; hint: (dots: AnglerData) => boolean; args?: readonly number[] };

abstract class NpcDuplicateDialog extends NpcTalk {
  /** The window that its links open: beside it the list makes room. */
  protected abstract readonly opens: number;
  protected abstract readonly offers: readonly Link[];
  /** The instances are listed. */
  private listed = true;
  /** The one for which the player has come. */
  private wanted = 0;

  protected override refr(): void {
    this.bindSubject(gd.player, gd.angler, gd.bag);
    this.wanted = gd.arpgInst.wantedPlay;
    gd.arpgInst.wantedPlay = 0;
    super.refr();
  }
  override update(id: Note): void {
    if (id === 'treasureNpcClosed') this.listed = true;
    if (id === 'bag' || id === 'dots' || id === 'treasureNpcClosed') this.draw();
  }
  protected greet(): void {
    if (uim.getUI(this.opens)) uim.hide(this.opens);
    this.listed = true;
    this.draw();
  }
  private draw(): void {
    const { listed } = this;
    const offers = uim.has(this.opens) && listed ? this.offers : [];
    const links = offers.map(({ text, hint, args = [] }): Choice => ({ text, hint: hint(gd.angler), act: () => this.open(args) }));
    this.say({
      text: this.npcCfg.depiction,
      links: [...links, listed ? this.leave() : this.back()],
      buttons: listed ? this.instances() : [],
    });
  }
  private open(args: readonly number[]): void {
    this.listed = false;
    uim.show(this.opens, new UIData(undefined, ...args));
    this.draw();
  }
  private instances(): Choice[] {
    const { wanted } = this;
    const ids = splitNum(this.npcCfg.duplicateId, '#');
    const sorted = ids.includes(wanted) ? [wanted, ...ids.filter((id) => id !== wanted)] : ids;
    return sorted.flatMap((id): Choice[] => {
      const enter = cm.duplicate[id] ? () => net.DuplicateModel.ins().enter(id) : () => net.PlayModel.ins().enter(id);
      const row = cm.duplicate[id] ?? cm.mapPlay[id];
      return row ? [{ text: row.name ?? '进入', main: id === wanted, act: () => this.enter(enter) }] : [];
    });
  }
  private enter(ask: () => void): void {
    ask();
    this.closeUI();
  }
}

export class NpcDuplicateDialog1 extends NpcDuplicateDialog {
  protected readonly opens = UIType.temperedBody;
  protected readonly offers: readonly Link[] = [
    { text: '血魔圣体', args: [1], hint: (dots) => dots.treasureMoAnger || dots._treasureMoAnger },
    { text: '金刚神体', args: [2], hint: (dots) => dots.treasureShenAnger || dots._treasureShenAnger },
  ];
}
export class NpcDuplicateDialog2 extends NpcDuplicateDialog {
  protected readonly opens = UIType.cuttingPage;
  protected readonly offers: readonly Link[] = [{ text: '强身术', hint: (dots) => dots.qiegeAnger }];
}
