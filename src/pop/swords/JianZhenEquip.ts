// The seven swords on a ring that turns; the one in front is sharpened here, and a tap on it opens its stages.
import type { Note } from '../../data/notifications.ts';
import { sector } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, gd, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { explains } from '../../ui/explains.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { JianZhenEquipSkin, PLACES } from './JianZhenEquip.skin.ts';

const SWORDS = 7;
const Tip = { skill: 23, attributes: 24, strengths: 25 } as const;
const [STEP, PAUSE] = [400, 100];
const [FULL, COST] = [49, 46];
const around = (place: number) => ((place - 1 + SWORDS) % SWORDS) + 1;

export class JianZhenEquip extends skinned(UIBase, JianZhenEquipSkin) {
  nowPart = 1;
  private isTween = false;
  private lastIndex = 0;
  private lastStrength = 0;

  private get swords() {
    return [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7];
  }
  protected override myCreated(): void {
    const role = () => ({ type: this.heroType });
    for (const [i, sword] of this.swords.entries()) {
      sword.pos = i + 1;
      sword.on(TP, () => this.tapped(sword.pos, i + 1));
    }
    this.img_left.on(TP, () => this.turn(-1));
    this.img_right.on(TP, () => this.turn(1));
    this.btn_sj.on(TP, () => this.isTween || net.SevenStarModel.ins().strengthen(this.heroType, this.nowPart));
    this.img_desc.on(TP, () => showRules(TextId.swordArray));
    explains(this.img_attr, Tip.attributes, role);
    explains(this.img_attr1, Tip.strengths, role);
    explains(this.grp_skillC, Tip.skill, role);
  }
  protected override refr(): void {
    this.bindSubject(gd.jianzhen, gd.bag);
    loopEffect(this.group_eff, 'jianzhen_eff/jianzhenChassis_eff', true, 10, 130);
    this.setInfo();
    this.select();
  }
  override update(id: Note): void {
    if (id === 'swordArray') this.celebrate();
    if (id === 'swordArray' || id === 'bag') this.setInfo();
  }
  override btnChangeHero(): void {
    this.setInfo();
  }

  private setInfo(): void {
    const { heroType: type } = this;
    for (const [i, sword] of this.swords.entries())
      sword.data = { part: i + 1, info: gd.jianzhen.getjzDataByPart(i + 1, type), bshow: gd.jianzhen.checkCanUpByPart(i + 1, type), type };
    this.showSkill();
    this.showCost();
  }
  /** The sword whose price was shown has become sharper. */
  private celebrate(): void {
    if (gd.jianzhen.getjzDataByPart(this.lastIndex, this.heroType).strength !== this.lastStrength)
      CommonUtils.burst('upgradeSuccess', this, 292, 305);
  }

  private tapped(place: number, part: number): void {
    if (this.isTween) return;
    if (place === 1) uim.show(UIType.swordUpgrade, new UIData({ type: this.heroType, part }));
    else if (place > SWORDS / 2 + 1) this.turn(1, SWORDS + 1 - place);
    else this.turn(-1, place - 1);
  }
  /** Every sword goes to the place of its neighbour, so many times. */
  private turn(direction: 1 | -1, steps = 1): void {
    if (this.isTween) return;
    this.isTween = true;
    this.step(direction, steps);
  }
  private step(direction: 1 | -1, left: number): void {
    for (const sword of this.swords) {
      sword.pos = around(sword.pos + direction);
      clock.tween(sword).to(PLACES[sword.pos - 1] ?? {}, STEP);
    }
    this.after(STEP, () => {
      this.nowPart = this.swords.findIndex((sword) => sword.pos === 1) + 1;
      this.select();
      this.showSkill();
      this.showCost();
      if (left > 1) this.after(PAUSE, () => this.step(direction, left - 1));
      else this.isTween = false;
    });
  }
  private select(): void {
    // Who stands nearer covers the others.
    for (const sword of [...this.swords].sort((a, b) => (PLACES[a.pos - 1]?.y ?? 0) - (PLACES[b.pos - 1]?.y ?? 0)))
      this.ring.addChild(sword);
    for (const [i, sword] of this.swords.entries())
      loopEffect(sword.grp_select, 'jianzhen_eff/jianzhenSelect_eff', i + 1 === this.nowPart, 40, 18, 0.7);
  }

  private showCost(): void {
    const { index, strength } = gd.jianzhen.getjzDataByPart(this.nowPart, this.heroType);
    const next = gd.jianzhen.getCfgByPartStrgth(index, strength + 1);
    this.lastIndex = index;
    this.lastStrength = strength;
    this.updateUIEff(this.btn_sj);
    if (!next) {
      this.txt_cost.style = FULL;
      this.txt_cost.text = '已满级';
      return;
    }
    const [[itemId, count] = [0, 0]] = pairs(next.cost);
    const owned = gd.bag.getCount(itemId, { merge: true });
    const ink = owned >= count ? 'good' : 'bad';
    if (gd.jianzhen.checkCanStrgthByPart(this.nowPart, this.heroType)) this.updateUIEff(this.btn_sj, UIEffect.BUTTON_EFF_RED);
    this.txt_cost.style = COST;
    this.txt_cost.markup = `消耗${Logic.priceName(itemId)}:${Html.str(owned, ink)}/${Html.str(count, ink)}`;
  }
  /** The picture of the skill is uncovered sword by sword. */
  private showSkill(): void {
    const count = gd.jianzhen.getSuitNum(gd.jianzhen.listOf(this.heroType));
    const [from, covered] = [-90, ((SWORDS - count) / SWORDS) * 360];
    this.img_mask.visible = count < SWORDS;
    this.txt_skill.text = `阵法 ${count}/${SWORDS}`;
    this.img_mask.crop(count && count < SWORDS ? (shape) => sector(shape, 34, 34, 60, from, from + covered) : null);
    loopEffect(this.grp_skill, 'grid_eff/qualitys26', count >= SWORDS, -38, -42);
  }
}
