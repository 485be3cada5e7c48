// Dragon patterns: six round a middle, joined by a line each. Worn together they light up.
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { showRules } from '../../ui/showRules.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { RoleLongWenPopSkin } from './SlotsPop.skin.ts';
import { SlotsPop } from './SlotsPop.ts';

const WHOLE = 'longwen_all_eff';

export class LongWenAlert extends skinned(SlotsPop, RoleLongWenPopSkin) {
  static readonly traits = { besideScene: true } as const;
  protected readonly slots = [301, 302, 303, 304, 305, 306];
  protected override readonly redraws: readonly Note[] = ['dragonPatternsWorn'];
  protected override readonly takesDrops = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_attr.on(TP, () => this.showSum(!this.grp_attr.visible));
    this.grp_attr.on(TP, () => this.showSum(false));
    this.btn_gz.on(TP, () => {
      this.showSum(false);
      showRules(TextId.dragonPatterns);
    });
  }
  /** With a dot where nirvana can raise the slot. */
  protected override get pieces(): EquipGridData[] {
    const role = byRole(this.heroType, gd.player, gd.hero);
    return super.pieces.map((piece) => {
      piece.showHint = !piece.isNull && role.checkArmNiepanUp({ index: piece.index ?? 0 });
      return piece;
    });
  }
  protected override draw(): void {
    super.draw();
    const worn = this.pieces.map(({ isNull }) => !isNull);
    for (const [i, line] of [this.line0, this.line1, this.line2, this.line3, this.line4, this.line5].entries())
      line.visible = worn[i] ?? false;
    loopEffect(this.grp_eff, WHOLE, worn.every(Boolean));
    this.showSum(false);
  }
  /** What the worn ones give together. */
  private showSum(on: boolean): void {
    this.grp_attr.visible = on;
    if (!on) return;
    const { career } = byRole(this.heroType, gd.player, gd.hero);
    const lists = this.pieces.map(({ config }) => CommonUtils.getAttributeBycareer(config?.[ItemCol.attributes], career));
    const color = Logic.getCol(46);
    this.txt_attrTitle.text = `${byRole(this.heroType, '主角', '英雄')}符石属性加成统计：`;
    this.txt_attr.markup = CommonUtils.getAttr(CommonUtils.getNewAttr(lists), { nameColor: color, valueColor: color, padTo: 25 });
    this.img_attr.height = this.txt_attr.y + this.txt_attr.textHeight + 20;
  }
}
