// A sword is woken here and rises from stage to stage.
import { nowAndNext } from '../../controls/nowAndNext.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { explains } from '../../ui/explains.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';

/** What both dialogs of a sword are opened with. */
export type SwordOf = { part: number; type: number };
const SUIT = 26;
const WIDTH = 640;
const column = { width: 186, lineHeight: 28 } as const;
const JianZhenEquipUpSkin = popSkin(
  { title: '升阶', width: WIDTH, height: 420 },
  {
    bg_sword: image('cell', { x: 24, y: 56, width: 190, height: 340, grid: 8 }),
    leftGro: sceneFigure({ x: 119, y: 230 }),
    img_sword: image('', { x: 72, y: 110, width: 96, height: 128 }),
    jian_name: image('', { x: 90, y: 68, width: 70, height: 28 }),
    bit_lv: label('', { x: 24, y: 290, width: 190, align: 'center', size: 18, color: 'heading' }),
    img_jx: button('觉 醒', { x: 64, y: 340, width: 110, height: 38 }),
    img_suit: image('btn_state', { x: 576, y: 58, width: 36, height: 36, touchEnabled: true, cursor: 'pointer' }),
    txt_now: label('当前', { x: 236, y: 64, size: 17, color: 'heading' }),
    txt_then: label('下一阶', { x: 434, y: 64, size: 17, color: 'heading' }),
    txt_cur: label('', { x: 236, y: 98, ...column }),
    txt_next: label('', { x: 434, y: 98, ...column }),
    txt_cur1: label('', { x: 236, y: 216, width: 186, lineHeight: 24, size: 14, color: 'quiet' }),
    txt_next1: label('', { x: 434, y: 216, width: 186, lineHeight: 24, size: 14, color: 'quiet' }),
    btn_sj: button('', { main: true, x: 352, y: 350, width: 150, height: 44 }),
  },
);
export class JianZhenEquipUp extends skinned(PopUpBase, JianZhenEquipUpSkin) {
  private get sword(): SwordOf {
    return { type: 1, part: 1, ...(this.opd.data as Partial<SwordOf> | undefined) };
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_sj.on(TP, () => net.SevenStarModel.ins().raise(this.sword.type, this.sword.part));
    this.img_jx.on(TP, () => uim.showOrHide(UIType.swordAwakening, new UIData(this.sword)));
    explains(this.img_suit, SUIT, () => ({ type: this.sword.type }));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.jianzhen, gd.bag);
    const { part, type } = this.sword;
    const { level } = gd.jianzhen.getjzDataByPart(part, type);
    this.leftGro.stand(cm.qixingjianzhen[part]?.[level || 1]?.effect ?? 0, 0, 0);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'swordArray' || id === 'bag') this.draw();
  }
  private draw(): void {
    const { part, type } = this.sword;
    const { level } = gd.jianzhen.getjzDataByPart(part, type);
    const [now, next] = [gd.jianzhen.getCfgByPartLevel(part, level), gd.jianzhen.getCfgByPartLevel(part, level + 1)];

    this.jian_name.source = `jian_name${part}`;
    this.img_sword.source = `jian_img${part}`;
    this.bit_lv.text = `${Logic.SectionToChinese1(level)}阶`;
    this.img_jx.visible = Logic.checkCondition(cm.qixingjianzhenJuexing[part]?.[1]?.condition);
    this.updateHint(this.img_jx, gd.jianzhen.checkCanJuexingByPart(part, type));
    nowAndNext([this.txt_cur, this.txt_next], type, now, next, '已满阶');
    this.txt_cur1.markup = now?.txt ?? '';
    this.txt_next1.markup = next?.txt ?? '';

    this.btn_sj.label = !next ? '已满阶' : now ? '升阶' : '激活';
    this.btn_sj.enabled = !!next;
    this.updateUIEff(this.btn_sj, next && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
    this.addUseConsumption(next?.cost ? { cost: next.cost, addbol: true } : null, 352, 312);
  }
}
