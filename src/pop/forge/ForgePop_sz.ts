// Divine casting of the slots: it names the piece anew, and some levels bring a skill.
import { audioManager, cm, gd, net } from '../../globals.ts';
import type { ShenZhuRow } from '../../tables/forge.ts';
import { TextId } from '../../tables/names/texts.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { pairs } from '../../utils/packed.ts';
import { CastPage, SPECIAL } from './CastPage.ts';
import type { CastSkill } from './CastRow.ts';

const SOUND = 2000;

export class ForgePop_sz extends CastPage<ShenZhuRow> {
  protected override readonly table = cm.shenZhu;
  protected override readonly changed = 'divineCast';
  protected override readonly rulesText = TextId.divineCasting;
  protected override readonly full = '已经满级';
  protected override readonly act = '神 铸';

  protected override levels() {
    return gd.forge.godCasts(this.heroType);
  }
  protected override canRise(type: number): boolean {
    return gd.forge.checkShenZhuUp(type, this.heroType);
  }
  protected override raise(type: number): void {
    net.GodcastModel.ins().cast(type, this.heroType);
  }
  protected override prefixOf(row: ShenZhuRow | undefined): string {
    return row?.prefix ?? '';
  }
  protected override attributesOf(row: ShenZhuRow, isCur: boolean): string {
    const [[, share] = [0, 0]] = pairs(row.specialAtt);
    return `${super.attributesOf(row, isCur)}\n${Html.wrap(`${row.miniTips}${share / 100}%`, SPECIAL)}`;
  }
  protected override skillsOf(rows: readonly ShenZhuRow[], level: number): CastSkill[] {
    return rows.flatMap((row) =>
      row.skillCondition
        ? [{ icon: row.specialIcon ?? '', text: row.conditionTxt ?? '', tips: row.specialTxt ?? '', isOpen: level >= row.level }]
        : [],
    );
  }
  /** The condition's words without "需要" and their last character. */
  protected override conditionText(next: ShenZhuRow): string {
    const text = cm.conditions[Number(this.conditionOf(next))]?.txt?.slice(2, -1);
    if (!text) return '';
    return `需要 ${Html.str(byRole(this.heroType, `主角${text}`, text), this.conditionColor(next))} 转可继续升级`;
  }
  protected override playRise(): void {
    audioManager.playSound(SOUND);
    CommonUtils.burst('succEff2', this, 564, 98);
    CommonUtils.burst('succEff3', this, 564, 262);
  }
}
