// The rules text: a configured text by id, or with id 0 the text given as the first argument, and its title as the second.
import { cm } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { PopCommon } from '../ui/PopCommon.ts';
import { HIGHEST, RulesPopSkin } from './RulesPop.skin.ts';

export class RulesPop extends skinned(PopCommon, RulesPopSkin) {
  static readonly traits = { besideScene: true } as const;

  protected override refr(): void {
    super.refr();
    const id = Number(this.opd.data ?? 0);
    this.txt_desc.markup = id ? (cm.lang[id]?.text ?? '暂无说明') : String(this.opd.args[0] ?? '');
    this.txt_title.text = String(this.opd.args[1] ?? '规则说明');
    this.scro.scrollV = 0;
    // As high as its text, until that must be scrolled.
    this.scro.height = Math.min(this.txt_desc.textHeight + 8, HIGHEST);
    this.topBg.height = this.height = this.scro.y + this.scro.height + 24;
  }
}
