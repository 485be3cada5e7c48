// The stage that the hero is in, its ten steps, and the price of the next one.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import type { Group } from '../../kit/group.ts';
import type { Image } from '../../kit/image.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { QiegeRow } from '../../tables/roles.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { HeroQigePanelSkin } from './HeroQigePanel.skin.ts';

const TITLE = 65;
const STEPS = 10;

const buttonOf = ({ cost, level, star }: QiegeRow): string => {
  if (!cost) return '已满阶';
  if (level === 0) return '激活';
  return star === STEPS ? '突破' : '升级';
};

export class HeroQigePanel extends skinned(UIBase, HeroQigePanelSkin) {
  protected override myCreated(): void {
    this.btn_up.on(TP, () => {
      if (Logic.haveHero()) net.CutModel.ins().raise();
      else ncm.err('请先激活英雄');
    });
    this.Btn_question.on(TP, () => showRules(TextId.realm));
    this.btn_shuxingdan.on(TP, () => uim.showOrHide(UIType.heroPills));
    this.owns(() => uim.hide(UIType.heroPills));
  }
  protected override refr(): void {
    this.showInfo();
    this.bindSubject(gd.qiege, gd.angler, gd.bag);
    this.updateBtnHit();
  }
  override update(id: Note): void {
    if (id === 'cuttingLevel') {
      this.showInfo();
      this.showSucessEff();
    }
    if (id === 'bag') this.showInfo();
    if (id === 'dots') this.updateBtnHit();
  }

  private showInfo(): void {
    const { level } = gd.qiege;
    const [now, next] = [cm.qiege[level], cm.qiege[level + 1]];
    if (!now) return;
    this.img_title.source = now.name ? ResUrl.url(now.name, TITLE) : '';
    this.star_level.text = `${Logic.SectionToChinese1(now.star)}阶`;
    this.txt_attr.markup = CommonUtils.getAttr(now.attribute, { isHero: true });
    this.txt_then.visible = !!next;
    this.txt_attr1.markup = CommonUtils.getAttr(next?.attribute, { isHero: true, isCur: false });
    this.btn_up.label = buttonOf(now);
    this.btn_up.enabled = !!now.cost;
    this.addUseConsumption(now.cost ? { cost: now.cost, addbol: true } : null, 520, 418);
    this.updatepoint(level, now.star);
  }
  private updatepoint(level: number, star: number): void {
    const lit = level > STEPS ? level % STEPS || STEPS : level;
    const part = <T>(name: string, at: number) => (this as unknown as Record<string, T>)[`${name}${at}`] as T;
    for (let at = 0; at < STEPS; at++) {
      part<Image>('dian', at).source = at < lit ? 'jingjiedian' : 'rein_dian2';
      part<Image>('line', at).source = at < lit ? 'jingline2' : 'jingline1';
      loopEffect(part<Group>('dianGrop', at), 'zs_choose_eff', at === star, -10, -10);
    }
  }
  /** A new stage is celebrated more than a step. */
  private showSucessEff(): void {
    const { level } = gd.qiege;
    const lit = (this as unknown as Record<string, Image>)[`dian${(level + STEPS - 1) % STEPS}`] ?? this.dian0;
    CommonUtils.burst(level > STEPS && level % STEPS === 1 ? 'tpsucesseff' : 'upgradeSuccess', this, lit.x + 20, lit.y + 20);
  }
  private updateBtnHit(): void {
    const { qiegeAnger, sxdHint1, sxdHint2, sxdHint3 } = gd.angler;
    this.updateHint(this.btn_up, qiegeAnger);
    this.updateHint(this.btn_shuxingdan, sxdHint1 || sxdHint2 || sxdHint3);
  }
}
