// The ten parts around their dragon: what the chosen one gives, and what its next level costs.
import type { FederatedPointerEvent } from 'pixi.js';
import { opensSuit, showSuit } from '../../controls/suitPanel.ts';
import type { Note } from '../../data/notifications.ts';
import { sector } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, tipsManager, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { dragonOf, dragonParts } from './dragonOf.ts';
import { isMirrored, LongHuangEquipSkin } from './LongHuangEquipPop.skin.ts';

const allEquipNum = 10;
const SKILL_TIP = 22;
/** The last two parts share their dragon with others. */
const PICTURES: Record<number, number> = { 9: 2, 10: 3 };
const col = Logic.getCol;

export class LongHuangEquipPop extends skinned(UIBase, LongHuangEquipSkin) {
  private nowPart = 1;

  protected override myCreated(): void {
    this.img_skill.source = ResUrl.url('60001', 9);
    this.parts.itemTap.on(({ type }) => {
      this.nowPart = type;
      this.setInfo();
    });
    this.btn_sj.on(TP, () => net.DragonkingModel.ins().raisePart(this.heroType, this.nowPart));
    this.img_desc.on(TP, () => showRules(TextId.dragonEmperor));
    this.btn_fuling.on(TP, () => uim.show(UIType.dragonEmpowering, new UIData(undefined, this.heroType)));
    this.btn_lh.on(TP, () => uim.showOrHide(UIType.dragonAmplifying, new UIData(undefined, this.heroType)));
    this.btn_jf.on(TP, () => uim.showOrHide(UIType.dragonRelease, new UIData(undefined, this.heroType)));
    opensSuit(this, this.img_attr, () => this.tellSuits());
    const tell = ({ global }: FederatedPointerEvent) =>
      tipsManager.showTips(SKILL_TIP, this.heroType, undefined, global.x + 30, global.y + 10);
    this.grp_skillC.on(Capability.mobileUI ? TP : 'pointerover', tell);
    if (!Capability.mobileUI) this.grp_skillC.on('pointerout', () => tipsManager.closeTip());
  }
  protected override refr(): void {
    this.bindSubject(gd.longhuang, gd.bag, gd.angler, gd.herolonghuang);
    this.setInfo();
    net.DragonkingModel.ins().ask();
  }
  override btnChangeHero(): void {
    this.grp_suit.visible = false;
    this.setInfo();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'emperorPart' && (payload as { roleType: number }).roleType === this.heroType)
      CommonUtils.showonceEffect('upgradeSuccess', this, 150, 60);
    if (id === 'bag' || id === 'emperorPart' || id === 'emperorAmplified') this.setInfo();
    if (id === 'dots') this.showHints();
  }
  private get data() {
    return dragonOf(this.heroType);
  }

  private setInfo(): void {
    const { data, nowPart, heroType } = this;
    this.btn_fuling.visible = Logic.checkCondition(cm.global[GlobalId.dragonPartsOpen]?.value);
    this.btn_lh.visible = Logic.checkCondition(cm.longhuangzengfu[1]?.condition);
    this.btn_jf.visible = Logic.checkCondition(cm.longhuangjiefang[1]?.condition);
    this.grp_more.arrange();
    const parts = dragonParts();
    this.parts.items = parts.map((type) => {
      const info = data.getlhDataByPart(type);
      return { type, info, bshow: data.checkCanUpByPart(type), ycheck: isMirrored(type), heroType };
    });
    this.parts.selectedIndex = parts.indexOf(nowPart);
    this.nbvalue.text = `战力 ${data.fightPower + (data.getLongHuangPuInfo()?.fightPower ?? 0)}`;
    this.showSkill(data.getSuitNum() / allEquipNum);
    this.showPicture();

    const level = data.getlhDataByPart(nowPart)?.level ?? 0;
    const row = data.getCfgByPartLevel(nowPart, level);
    const next = data.getCfgByPartLevel(nowPart, level + 1);
    const told = (attribute: string | undefined, none: string) =>
      attribute ? CommonUtils.getAttr(attribute, { isCur: false, nameColor: col(69), valueColor: col(69) }) : none;
    this.txt_name.text = data.getPosName(nowPart);
    this.txt_add.text = `${(row?.add ?? 0) / 100}%`;
    this.txt_attr.markup = told(row?.attribute, '未激活');
    this.txt_next.markup = next ? told(next.attribute, '无') : '已满级';
    this.btn_sj.label = level ? '升 阶' : '激 活';
    this.showCost(next);
    this.showHints();
    if (this.grp_suit.visible) this.tellSuits();
  }
  private showCost(next: { cost?: string; condition?: string } | undefined): void {
    this.updateUIEff(this.btn_sj);
    const [cost] = pairs(next?.cost);
    if (!cost) {
      this.txt_cost.markup = next ? '' : Html.str('已满级', 'heading');
      return;
    }
    const [itemId, count] = cost;
    const owned = gd.bag.getCount(itemId, { merge: true });
    const number = Html.share(owned, count);
    this.txt_cost.markup = `消耗${Logic.priceName(itemId)}:${number}`;
    const ready = owned >= count && Logic.checkCondition(next?.condition);
    this.updateUIEff(this.btn_sj, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
  private showHints(): void {
    const { longHuangFuLingHint, HerolongHuangFuLingHint } = gd.angler;
    this.updateHint(this.btn_fuling, byRole(this.heroType, longHuangFuLingHint, HerolongHuangFuLingHint));
    this.updateHint(this.btn_lh, this.data.checkLongHuangPuUp());
    this.updateHint(this.btn_jf, this.data.checkLongHuangJfUp());
  }
  /** The skill of the whole suit is uncovered by its parts, one after the other. */
  private showSkill(share: number): void {
    const covered = 360 * (1 - share);
    this.txt_skill.text = `龙皇之气 ${Math.round(share * allEquipNum)}/${allEquipNum}`;
    this.img_mask.visible = share < 1;
    this.img_mask.crop(share > 0 && share < 1 ? (shape) => sector(shape, 34, 34, 60, -90, covered - 90) : null);
    loopEffect(this.grp_skillEff, 'grid_eff/quality9', share >= 1, -5, -6);
  }
  private showPicture(): void {
    const wanted = PICTURES[this.nowPart] ?? this.nowPart;
    for (const part of dragonParts()) loopEffect(this.grp_eff, `longHuangEquip/longHuangEquip${part}`, part === wanted, 0, 0, 0.7);
  }

  private tellSuits(): void {
    showSuit(this, '龙皇套装', this.suits());
  }
  private suits(): string {
    const { data } = this;
    const names = dragonParts().map((part) => {
      const name = Html.str(data.getPosName(part), col(data.checkSuitIsAct(part, 1) ? 174 : 208));
      return (part === 6 ? '\n' : '') + name;
    });
    const tiers = Object.keys(cm.longhuangSuit).map(Number);
    // The suit of all ten is the skill, which has a tooltip.
    const listed = tiers.filter((tier) => tier < allEquipNum).map((tier) => this.suit(tier));
    return [names.join('　'), ...listed].join('\n');
  }
  private suit(tier: number): string {
    const { data } = this;
    const level = data.getSuitLevel(tier) || (data.getFirstSuitCfgByNum(tier)?.level ?? 1);
    const count = data.getSuitNumByLevel(level);
    const met = count >= tier;
    const title = Html.str(`(${count}/${tier})`, col(met ? 50 : 49)) + Html.str(`件龙皇装备达到${level}级 `, col(194));
    const row = cm.longhuangSuit[tier]?.[level];
    const [nameColor, valueColor] = met ? [col(175), col(174)] : [col(208), col(208)];
    return row ? `${title}\n${CommonUtils.getAttr(row.attribute, { nameColor, valueColor })}` : title;
  }
}
