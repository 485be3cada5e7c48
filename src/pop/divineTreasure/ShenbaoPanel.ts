// The divine treasure of player or hero: how it looks now, what it gives, and what the next level adds and costs.
import { nowAndNext } from '../../controls/nowAndNext.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import { starRow, stars } from '../../controls/starRow.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';

const LEFT = 420;
const RIGHT = LEFT + 12;
const [NOW, THEN] = [RIGHT + 20, RIGHT + 216];
const heading = { y: 20, size: 18, color: 'heading' } as const;
const column = { y: 56, width: 180, lineHeight: 28 } as const;
const ShenbaoPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
    grp_eff: sceneFigure({ x: LEFT / 2, y: 250 - 350 }),
    txt_jie: label('', { x: 0, y: 20, width: LEFT / 2, align: 'right', size: 24, bold: true, color: 'heading' }),
    txt_xing: label('', { x: LEFT / 2, y: 20, size: 24, bold: true, color: 'heading' }),
    grp_star: starRow(LEFT, 64),
    btn_store: button('神宝商店', { x: (LEFT - 130) / 2, y: 404, width: 130, height: 40 }),
    bg_side: image('cell', { x: RIGHT, width: 848 - RIGHT, height: 460, grid: 8 }),
    txt_now: label('当前', { x: NOW, ...heading }),
    txt_then: label('下一级', { x: THEN, ...heading }),
    txt_attr: label('', { x: NOW, ...column }),
    txt_attr0: label('', { x: THEN, ...column }),
    txt_des: label('', { x: NOW, y: 216, width: 180, lineHeight: 24 }),
    txt_des0: label('', { x: THEN, y: 216, width: 180, lineHeight: 24 }),
    btn_buy: button('提 升', { main: true, x: RIGHT + 133, y: 404, width: 150, height: 40 }),
  },
);

export class ShenbaoPanel extends skinned(UIBase, ShenbaoPanelSkin) {
  protected override myCreated(): void {
    this.btn_buy.on(TP, () => net.ShenbaoModel.ins().raise(this.heroType));
    this.btn_store.on(TP, () => uim.showOrHide(UIType.treasureShop));
  }
  protected override refr(): void {
    this.bindSubject(gd.shenbao, gd.bag);
    this.updateUI();
  }
  override update(id: Note): void {
    if (id === 'divineTreasureLevel') CommonUtils.burst('upgradeSuccess', this, LEFT / 2, 230);
    if (id === 'divineTreasureLevel' || id === 'bag') this.updateUI();
  }
  private updateUI(): void {
    const level = gd.shenbao.levelOf(this.heroType);
    const [cur, next] = [cm.shenbao[level], cm.shenbao[level + 1]];
    this.grp_eff.stand(cur?.effect ?? next?.effect ?? 0, 0, 350);
    this.txt_jie.text = cur ? `${Logic.SectionToChinese(cur.rank)}阶` : '零阶零';
    this.txt_xing.text = cur ? `${Logic.SectionToChinese(cur.star)}星` : '星';
    this.grp_star.items = stars(cur?.star ?? 0, 'shenb_s', 'shenb_sd');
    nowAndNext([this.txt_attr, this.txt_attr0], this.heroType, cur, next);
    this.txt_des.markup = cur?.txt ?? '';
    this.txt_des0.markup = next?.txt ?? '';
    this.addUseConsumption(next && { cost: next.cost, needShowAll: true }, 470 + 95, 350);
    const rises = next && Logic.checkCondition(next.condition) && Logic.checkCostItems(next.cost);
    this.updateUIEff(this.btn_buy, rises ? UIEffect.BUTTON_EFF_RED : null);
    this.btn_store.visible = uim.has(UIType.treasureShop) && Logic.checkCondition(cm.global[GlobalId.treasureShopOpen]?.value);
  }
}
