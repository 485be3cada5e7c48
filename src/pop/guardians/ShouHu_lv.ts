// One guardian after the other: how it looks, what it gives, and what the next star costs.
import { guardianLearns, guardianRises } from '../../data/angler/cultivation.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, tipsManager, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ShouhuRow } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { Repeated } from '../../ui/Repeated.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { PITCH, SHOWN, ShouHulvSkin } from './ShouHu_lv.skin.ts';

const [NAME, SKILL] = [62, 9];
const TIP = 12;
const RAISE = '升 级';
/** Between two steps of the automatic upgrade. */
const PACE = 500;
const SIX_SPACES = ' '.repeat(6);

export class ShouHu_lv extends skinned(UIBase, ShouHulvSkin) {
  private nowtype = 1;
  private oldnum = 0;
  private lastStar = 0;
  /** Ends at a new stage, at the end of the materials, or when another guardian is looked at. */
  private readonly auto = new Repeated(
    this,
    PACE,
    () => (guardianRises(this.nowtype) ? this.send() : this.auto.stop()),
    (runs) => {
      this.btn_uplevel.label = runs ? '停 止' : RAISE;
    },
  );

  protected override myCreated(): void {
    this.shouhulist.choice.on(({ type }) => this.clickShouHuList(type));
    this.img_left.on(TP, () => this.turn(-PITCH));
    this.img_right.on(TP, () => this.turn(PITCH));
    this.btn_uplevel.on(TP, () => this.raise());
    this.btn_hh.on(TP, () => net.ShouhuModel.ins().transform(this.nowtype));
    this.btn_desc.on(TP, () => showRules(TextId.guardians));
    this.img_tf.on(TP, () => {
      if (this.awake) uim.showOrHide(UIType.guardianTalent, new UIData(this.curCfg));
    });
    if (Capability.mobileUI) return;
    this.img_tf.on('pointerover', ({ global }) =>
      tipsManager.showTips(TIP, { id: this.talentId, cfg: this.curCfg }, 4, global.x, global.y),
    );
    this.img_tf.on('pointerout', () => tipsManager.closeTip());
  }
  protected override refr(): void {
    this.bindSubject(gd.shouhu, gd.bag, gd.angler);
    const { types } = this;
    this.nowtype = types.includes(this.opd.num(1)) ? this.opd.num(1) : (types[0] ?? 1);
    this.setShouHuList();
    const place = types.indexOf(this.nowtype);
    this.img_left.visible = false;
    this.img_right.visible = types.length > SHOWN;
    if (place >= SHOWN) this.turn((types.length - SHOWN) * PITCH);
    this.clickShouHuList(this.nowtype);
  }
  override update(id: Note): void {
    if (id === 'guardianLevel') this.levelChanged();
    if (id === 'guardianCosts' || id === 'guardianLook') this.setInfo();
    if (id === 'guardianTalent') this.txt_power.text = `守护战力 ${gd.shouhu.totalPower}`;
    if (id === 'bag') this.setInfo();
    if (id === 'guardianTalent' || id === 'bag' || id === 'dots') this.checkShouHuLvUp();
  }
  private get types(): number[] {
    return Object.keys(gd.shouhu.shouhulist).map(Number);
  }
  private get curCfg(): ShouhuRow | undefined {
    return gd.shouhu.rowOf(this.nowtype);
  }
  /** Before it has one, the talent that it will begin with. */
  private get talentId(): number {
    const own = gd.shouhu.shouhulist[this.nowtype]?.talentId ?? 0;
    return cm.buff[own] ? own : (this.curCfg?.tianfu ?? 0);
  }
  private get awake(): boolean {
    return !!this.curCfg?.level || !!this.curCfg?.xlevel;
  }

  private setShouHuList(): void {
    this.shouhulist.items = this.types.map((type) => ({ type }));
    this.shouhulist.selectedIndex = this.types.indexOf(this.nowtype);
  }
  private turn(by: number): void {
    const end = Math.max(0, (this.types.length - SHOWN) * PITCH);
    const to = Math.min(end, Math.max(0, Math.round(this.scroll.scrollH / PITCH) * PITCH + by));
    this.scroll.glide({ scrollH: to });
    this.img_left.visible = to > 0;
    this.img_right.visible = to < end;
  }
  private clickShouHuList(type: number): void {
    this.nowtype = type;
    this.shouhulist.selectedIndex = this.types.indexOf(type);
    this.auto.stop();
    this.setInfo();
    this.effectGro.stand(this.curCfg?.effect ?? 0, -186, -100, this.awake);
    this.checkShouHuLvUp();
  }
  private setInfo(): void {
    const { curCfg: row, awake } = this;
    if (!row) return;
    const next = cm.shouhu[row.newid ?? 0];
    if (!next || row.level !== this.oldnum) this.auto.stop();
    this.oldnum = row.level;
    this.lastStar = row.xlevel;
    this.txt_name.source = ResUrl.url(row.type, NAME);
    this.star_lev.text = `${Logic.SectionToChinese1(row.level)}阶`;
    this.star_lev0.text = `${Logic.SectionToChinese1(row.xlevel)}星`;
    this.font_star.text = '★'.repeat(row.xlevel);
    this.txt_power.text = `守护战力 ${gd.shouhu.totalPower}`;
    this.txt_full.visible = !next;
    this.cbox_auto.visible = !!next && awake;
    this.btn_uplevel.enabled = !!next;
    if (!this.auto.runs) this.btn_uplevel.label = next && !awake ? '激 活' : RAISE;
    const talent = cm.buff[this.talentId];
    this.img_tf.source = talent?.icon ? ResUrl.url(talent.icon, SKILL) : '';
    this.img_tf.filters = awake ? null : [grey()];
    this.btn_hh.visible = awake;
    this.btn_hh.label = row.type === gd.shouhu.hhtype ? '收 回' : '化 形';
    this.addUseConsumption(next && row.cost ? { cost: row.cost, addbol: true } : null, 462, 365);
    this.txt_curAttr.markup = CommonUtils.getAttr(row.attribute, { valueColor: Logic.getCol(46) }).replaceAll('：', `：${SIX_SPACES}`);
    this.skills.items = (cm.shouhuSkill[row.type] ?? []).map((cfg) => ({ cfg, type: row.type }));
  }
  private levelChanged(): void {
    const row = this.curCfg;
    if (!this.oldnum && !this.lastStar && this.awake) {
      CommonUtils.burst('jihuo_eff', this, 210, 320);
      this.effectGro.stand(row?.effect ?? 0, -186, -100);
    }
    if (row && row.xlevel !== this.lastStar) CommonUtils.burst('upgradeSuccess', this, 210, 320);
    this.setInfo();
    this.setShouHuList();
  }
  private checkShouHuLvUp(): void {
    for (const at of this.types.keys()) {
      const cell = this.shouhulist.row(at);
      if (cell) cell.data = { ...cell.data };
    }
    this.updateUIEff(this.btn_uplevel, guardianRises(this.nowtype) ? UIEffect.BUTTON_EFF_RED : null);
    this.img_tfhit.visible = this.awake && guardianLearns(this.nowtype);
  }

  private raise(): void {
    if (this.auto.runs) {
      this.auto.stop();
      return;
    }
    this.send();
    if (this.cbox_auto.selected && this.awake) this.auto.start();
  }
  private send(): void {
    net.ShouhuModel.ins().raise(this.nowtype, 0);
  }
  protected override closed(): void {
    uim.hide(UIType.guardianTalent);
  }
}
