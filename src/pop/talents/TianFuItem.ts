// One talent: its icon and level, lit once it is learned.
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, ncm, net, tipsManager, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { TianfuRow } from '../../tables/roles.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

const ICON = 9;
const TIP = 16;
export const CELL = { width: 150, height: 76 };
const SIGN = 56;

/** Its first level, and whose it is. */
export type Talent = { cfg: TianfuRow; RoleType: number };

const TianfuItemSkin = skin(CELL, {
  /** Lit for talents of the chosen class. */
  img_mark: image('btn-glow', { x: -8, y: -8, width: SIGN + 16, height: SIGN + 16 }),
  bg: image('cell', { width: SIGN, height: SIGN, grid: 8 }),
  img: image('', { x: 6, y: 6, width: SIGN - 12, height: SIGN - 12 }),
  txt_name: label('', { x: -32, y: SIGN + 2, width: SIGN + 64, align: 'center', size: 14 }),
  txt_lv: label('', { x: SIGN + 14, height: SIGN, valign: 'middle', size: 18 }),
  img_hint: image('hint', { x: SIGN - 12, y: -4, width: 16, height: 16 }),
});
export class TianFuItem extends skinned(Renderer<Talent>, TianfuItemSkin) {
  private tipEnds = () => {};

  protected override createChildren(): void {
    super.createChildren();
    // On the touch layout its tooltip has the button.
    if (Capability.mobileUI) {
      this.on(TP, ({ global }) => this.explain(global.x, global.y));
      return;
    }
    this.on('pointerover', ({ global }) => this.explain(global.x, global.y)).on('pointerout', () => this.tipEnds());
    const looks = () => this.explain(mStage.pointer.x, mStage.pointer.y);
    const tapped = tapRule<Talent & { lid?: never }>(this, looks, () => this.onUpgrade(), { quick: false });
    this.on(TP, () => tapped(this.data));
  }
  private get curLv(): number {
    return gd.tianfuData.levels(this.data.RoleType)[this.data.cfg.group] ?? 0;
  }
  private rowAt(level: number): TianfuRow | undefined {
    const { cls, group } = this.data.cfg;
    return cm.tianfu[cls]?.[group]?.[level];
  }
  protected override dataChanged(): void {
    const { cfg, RoleType } = this.data;
    const { curLv } = this;
    this.img.source = ResUrl.url((this.rowAt(curLv) ?? cfg).icon, ICON);
    this.img.filters = curLv ? null : [grey()];
    this.txt_name.text = cfg.name;
    this.txt_lv.text = `${curLv}级`;
    this.txt_lv.color = curLv ? 'good' : 'faded';
    this.bg.source = curLv ? 'cell-on' : 'cell';
    this.img_mark.visible = curLv > 0 && gd.tianfuData.classOf(RoleType) === cfg.cls;
    this.img_hint.visible = gd.tianfuData.checkUpgrade(cfg.cls, cfg.group, RoleType);
  }
  private explain(x: number, y: number): void {
    tipsManager.showTips(TIP, this.rowAt(this.curLv) ?? this.data.cfg, this.data.RoleType, x, y);
    this.tipEnds = this.owns(() => tipsManager.closeTip());
  }
  onUpgrade(): void {
    const { curLv } = this;
    const { cfg, RoleType } = this.data;
    const next = this.rowAt(curLv + 1);
    if (!next) ncm.err('当前已升到最高等级！');
    else if (!gd.tianfuData.checkUpgrade(cfg.cls, cfg.group, RoleType)) ncm.err('尚未达到升级条件！');
    else if (gd.tianfuData.points(RoleType) > 1) uim.show(UIType.batchTalents, new UIData(RoleType, cfg.cls, cfg.group, curLv));
    else net.GeniusModel.ins().raise(RoleType, next.id);
  }
}
