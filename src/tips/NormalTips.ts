// Tooltips that are a text, as wide as it needs to be.
import { cm } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { TipBase } from '../ui/TipBase.ts';
import { Html } from '../utils/Html.ts';
import { escapeMarkup } from '../utils/markup.ts';
import { NormalTipsSkin } from './NormalTips.skin.ts';

export abstract class TextTips<T> extends skinned(TipBase<unknown>, NormalTipsSkin) {
  /** As marked-up text. */
  protected abstract textOf(data: T): string;

  protected override dataChanged(): void {
    if (this.data === undefined) return;
    const { txt, bg } = this;
    txt.markup = this.textOf(this.data as T);
    this.width = bg.width = Math.ceil(txt.textWidth) + 2 * txt.x;
    this.height = bg.height = Math.ceil(txt.textHeight) + 2 * txt.y;
  }
}
export class NormalTips extends TextTips<string> {
  protected textOf(markup: string): string {
    return markup;
  }
}
/** A name, shown as it is written. */
export class NormalTips2 extends TextTips<string> {
  protected textOf(name: string): string {
    return escapeMarkup(name);
  }
}
/** A skill of a guardian; with the guardian's row, its talent, which is a buff. */
export class ShouHuTips extends TextTips<{ id: number; cfg?: object }> {
  protected textOf({ id, cfg }: { id: number; cfg?: object }): string {
    const [name, text] = cfg ? [cm.buff[id]?.name, cm.buff[id]?.txt] : [cm.skill[id]?.name, cm.skills_condition[id]?.[1]?.show];
    return [Html.str(name ?? '', 'heading', false, 16), text].filter(Boolean).join('\n');
  }
}
