// One war spirit: its level, the next one, and what that asks of its talent.
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { TextId } from '../../tables/names/texts.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIData } from '../../ui/UIData.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Spirit, standingOf, TALENT } from './spirit.ts';

const ICON = 9;
const CHANGES = new Set<Note>(['warSpirit', 'spiritTalent', 'dots']);
const [PLAIN, GAIN] = [46, 50];
const [X, Y] = [-50, 250];

const ZhanlingDialogSkin = popSkin(
  { title: '战灵', width: 640, height: 412 },
  {
    bg_model: image('cell', { x: 396, y: 56, width: 220, height: 332, grid: 8 }),
    effectGro: sceneFigure({ x: 506 - X, y: 330 - Y }),
    bg_icon: image('cell-on', { x: 28, y: 56, width: 64, height: 64, grid: 8 }),
    img_icon: image('', { x: 36, y: 64, width: 48, height: 48, touchEnabled: true }),
    txt_talent: label('天赋', { x: 28, y: 122, width: 64, align: 'center', size: 13, color: 'heading' }),
    zl_level: label('', { x: 112, y: 62, size: 20, bold: true, color: 'heading' }),
    txt_limit: label('', { x: 112, y: 94 }),
    txt_cur: label('', { x: 28, y: 158, width: 176, lineHeight: 32 }),
    txt_next: label('', { x: 212, y: 158, width: 176, lineHeight: 32 }),
    txt_ymj: label('已达到最高等级', { x: 212, y: 190, width: 170, color: 'good' }),
    btn_levelup: button('升级', { main: true, x: 83, y: 348, width: 140, height: 40 }),
    btn_gz: button('规 则', { x: 239, y: 348, width: 100, height: 40 }),
    img_tfhint: image('hint', { x: 82, y: 50, width: 16, height: 16 }),
    img_zlhint: image('hint', { x: 214, y: 342, width: 16, height: 16 }),
  },
);
export class ZhanlingDialog extends skinned(PopUpBase, ZhanlingDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.img_icon.on(TP, () => uim.show(TALENT, new UIData(this.spirit)));
    this.btn_gz.on(TP, () => showRules(TextId.warSpirits));
    this.btn_levelup.on(TP, () => {
      const [id, role] = this.spirit;
      if (standingOf(this.spirit).talent) net.ZhanlingModel.ins().raise(role, id);
      else net.ZhanlingModel.ins().raiseTalent(role, id);
    });
  }
  private get spirit(): Spirit {
    return this.opd.data as Spirit;
  }
  protected override refr(): void {
    this.bindSubject(gd.angler, gd.zhanling);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (CHANGES.has(id)) this.updateInfo();
  }
  private updateInfo(): void {
    const { talent, level, talentRow, row, next, rises, learns } = standingOf(this.spirit);
    const active = talent > 0;
    const isHero = this.spirit[1] === 2;
    const nameColor = Logic.getCol(PLAIN);
    const told = (attributes: string | undefined, valueColor: number) => CommonUtils.getAttr(attributes, { nameColor, valueColor, isHero });

    this.img_icon.source = talentRow ? ResUrl.url(talentRow.icon, ICON) : '';
    this.effectGro.stand(talentRow?.effect ?? 0, X, Y, active);
    this.zl_level.text = `${Logic.SectionToChinese(level)}级`;
    this.txt_cur.markup = told(row?.attribute, nameColor);
    this.txt_next.markup = told(next?.attribute, Logic.getCol(GAIN));
    this.txt_ymj.visible = !next;
    this.txt_next.visible = this.btn_levelup.visible = !!next;
    this.txt_limit.visible = !!next && active;
    this.txt_limit.text = `天赋需求：${row?.xianzhi}级`;
    this.txt_limit.color = talent >= (row?.xianzhi ?? 0) ? 'good' : 'bad';
    const cost = active ? row?.cost : talentRow?.cost;
    this.addUseConsumption(next && cost ? { cost, addbol: true } : null, 83, 317);
    this.btn_levelup.label = active ? '升级' : '激活天赋';
    this.img_tfhint.visible = active && learns;
    this.img_zlhint.visible = active ? rises : learns;
  }
  protected override closed(): void {
    uim.hide(TALENT);
  }
}
