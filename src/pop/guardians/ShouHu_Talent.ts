// The talent of a guardian: the whole chain, of which only the current one can be raised.
import { guardianLearns } from '../../data/angler/cultivation.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ShouhuRow } from '../../tables/items.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const ICON = 9;
const [STEPS, PITCH] = [34, 72];
const link = (at: number) => button(`${at + 1}级`, { x: STEPS + at * PITCH, y: 76, width: 48, height: 48, up: 'cell', size: 15 });
const ShouHuTalentSkin = popSkin(
  { title: '守护天赋', width: 404, height: 408 },
  {
    img_sel: image('com_selectImg4', { width: 62, height: 62 }),
    btn0: link(0),
    btn1: link(1),
    btn2: link(2),
    btn3: link(3),
    btn4: link(4),
    bg: image('cell', { x: 24, y: 144, width: 356, height: 180, grid: 8 }),
    icon: image('', { x: 170, y: 160, width: 64, height: 64 }),
    txt_name: label('', { x: 24, y: 232, width: 356, align: 'center', size: 18, color: 'heading' }),
    txt_nowdes: label('', { x: 44, y: 264, width: 316, align: 'center', lineHeight: 26 }),
    btn_lvlup: button('升 级', { x: 246, y: 342, width: 134, height: 40 }),
  },
);
export class ShouHu_Talent extends skinned(PopUpBase, ShouHuTalentSkin) {
  private shown = 0;

  protected override myCreated(): void {
    super.myCreated();
    for (const [at, one] of this.links.entries())
      one.on(TP, () => {
        this.shown = this.chain[at] ?? this.shown;
        this.draw();
      });
    this.btn_lvlup.on(TP, () => net.ShouhuModel.ins().raiseTalent(this.row.type));
  }
  protected override refr(): void {
    this.bindSubject(gd.shouhu, gd.bag);
    this.shown = this.current || (this.row.tianfu ?? 0);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'guardianTalent') {
      CommonUtils.burst('upgradeSuccess', this, 202, 192);
      this.shown = this.current;
    }
    if (id === 'guardianTalent' || id === 'bag') this.draw();
  }
  private get row(): ShouhuRow {
    return this.opd.data as ShouhuRow;
  }
  private get links() {
    return [this.btn0, this.btn1, this.btn2, this.btn3, this.btn4];
  }
  private get current(): number {
    return gd.shouhu.shouhulist[this.row.type]?.talentId ?? 0;
  }
  private get chain(): number[] {
    return Object.values(cm.shouhutf).flatMap((row) => (row?.type === this.row.type ? [row.tianfuid] : []));
  }
  private draw(): void {
    const { chain, current, shown } = this;
    const picture = (id = 0) => (cm.buff[id]?.icon ? ResUrl.url(cm.buff[id].icon, ICON) : '');
    for (const [at, one] of this.links.entries()) {
      const id = chain[at];
      one.visible = id !== undefined;
      one.alpha = (id ?? 0) > current ? 0.4 : 1;
      if (id === shown) this.img_sel.position.set(one.x - 7, one.y - 7);
    }
    this.icon.source = picture(shown);
    this.txt_name.text = cm.buff[shown]?.name;
    this.txt_nowdes.markup = Html.wrap(cm.buff[shown]?.txt ?? '', Logic.getCol(43));
    const cost = cm.shouhutf[shown]?.cost;
    const isCurrent = shown === current;
    this.btn_lvlup.enabled = !!cost && isCurrent;
    this.updateUIEff(this.btn_lvlup, isCurrent && guardianLearns(this.row.type) ? UIEffect.BUTTON_EFF_RED : null);
    this.addUseConsumption(cost && shown >= current ? { cost, addbol: true } : null, 33, 350);
  }
}
