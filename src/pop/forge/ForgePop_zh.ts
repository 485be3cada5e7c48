// Awakening of the slots: each level wakes a little more of what sleeps in the piece.
import { audioManager, cm, gd, net } from '../../globals.ts';
import type { ZhuhunRow } from '../../tables/forge.ts';
import { TextId } from '../../tables/names/texts.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { CastPage, SPECIAL } from './CastPage.ts';
import type { CastSkill } from './CastRow.ts';

const SOUND = 2000;
const SHOWN = 5;

export class ForgePop_zh extends CastPage<ZhuhunRow> {
  protected override readonly table = cm.zhuhun;
  protected override readonly changed = 'soulCast';
  protected override readonly rulesText = TextId.awakening;
  protected override readonly full = '已满级';
  protected override readonly act = '觉 醒';

  protected override levels() {
    return gd.forge.soulCasts(this.heroType);
  }
  protected override canRise(type: number): boolean {
    return gd.forge.checkZhuHunUp(type, this.heroType);
  }
  protected override raise(type: number): void {
    net.CastsoulModel.ins().cast(type, this.heroType);
  }
  protected override order(types: number[]): number[] {
    const place = (type: number) => this.table[type]?.[1]?.sort ?? 0;
    return types.sort((a, b) => place(a) - place(b));
  }
  protected override offers(next: ZhuhunRow | undefined): boolean {
    return !next || Logic.checkCondition(byRole(this.heroType, next.showCondition, next.showCondition1));
  }
  protected override attributesOf(row: ZhuhunRow, isCur: boolean): string {
    const more = row.specialTips ? `\n${Html.wrap(row.specialTips, SPECIAL)}` : '';
    return super.attributesOf(row, isCur) + more;
  }
  protected override skillsOf(rows: readonly ZhuhunRow[], level: number): CastSkill[] {
    // Those around the level that has been reached.
    const from = Math.max(0, Math.min(level - 2, rows.length - SHOWN));
    return rows
      .slice(from, from + SHOWN)
      .flatMap((row) =>
        row.specialIcon
          ? [{ icon: row.specialIcon, text: `${row.level}级觉醒`, tips: row.specialTips ?? '', isOpen: level >= row.level }]
          : [],
      );
  }
  protected override conditionText(next: ZhuhunRow): string {
    const needed = cm.conditions[Number(this.conditionOf(next))]?.conditionParam;
    if (!needed) return '';
    return `${byRole(this.heroType, '主角', '英雄')}等级达到 ${Html.str(needed, this.conditionColor(next))} 可继续升级`;
  }
  protected override playRise(): void {
    audioManager.playSound(SOUND);
    CommonUtils.burst('zhuhunEff', this, 564, 98);
  }
}
