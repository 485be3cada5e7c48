// Trigrams: three of one rank for one of the next.
import type { Note } from '../../data/notifications.ts';
import { gd, net } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ComposeDialog } from './ComposeDialog.ts';

const MADE = 31007;

export class EightComposeDialog extends ComposeDialog {
  protected readonly recipeType = 13;
  protected readonly texts = {
    title: '八卦升级',
    desc: '消耗3个低级可置换1个高级，最高可到5级',
    tips: '选择要置换的八卦',
    button: '八卦置换',
    missing: '请先放置八卦装备',
  };
  protected get candidates() {
    return gd.player.getEightEquipFromBag();
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(net.CompoundModel.ins());
  }
  override update(id: Note | number, payload?: unknown): void {
    super.update(id as Note);
    if (id === MADE) this.showSuccess(Number(payload));
  }
  protected compose(recipe: number, lids: readonly Long[]): void {
    net.CompoundModel.ins().composeTrigram(recipe, lids);
  }
}
