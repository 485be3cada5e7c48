// Soul pets: woken once and raised with food; the player can take on their form.
import { strips } from '../../controls/nowAndNext.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { HuaxingRow } from '../../tables/divine.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect, updateHint } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';

const [ITEM, BUFF] = [8, 9];
const BUFF_TIP = 12;
const levelOf = ({ type }: HuaxingRow): number => gd.soulPet.huaXingData[type] ?? 0;

type Pet = { config: HuaxingRow };
const CELL = { width: 76, height: 92 };
class SoulPetPanelRender extends skinned(
  Renderer<Pet>,
  skin(CELL, {
    bg: image('cell', { width: 76, height: 68, grid: 8 }),
    icon: image('', { x: 12, y: 8, width: 52, height: 52 }),
    txt_name: label('', { y: 70, width: 76, align: 'center', size: 14 }),
  }),
) {
  protected override dataChanged(): void {
    const { config } = this.data;
    this.icon.source = ResUrl.url(config.icon, ITEM);
    this.icon.filters = levelOf(config) ? null : [grey()];
    this.txt_name.text = config.name;
    updateHint(this, gd.soulPet.checkHintByType(config.type), -4, 4);
  }
  protected override selectedChanged(): void {
    this.onClickBol(this.selected);
  }
  onClickBol(on: boolean): void {
    this.bg.source = on ? 'cell-on' : 'cell';
  }
}

const LEFT = 440;
const PITCH = CELL.width + 8;
const SHOWN = 4;
const STRIP = PITCH * SHOWN - 8;
const SIDE = { x: LEFT + 12, width: 848 - LEFT - 12 };
const IN = SIDE.x + 32;
const SoulPetPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
    btn_left: button('', { x: 12, y: 30, width: 36, height: 36, up: 'img_left' }),
    btn_right: button('', { x: LEFT - 48, y: 30, width: 36, height: 36, up: 'img_right' }),
    scroll: scroller(
      { x: (LEFT - STRIP) / 2, y: 12, width: STRIP, height: 100, horizontal: true, vertical: false, bar: false },
      { list_sz: list(SoulPetPanelRender, { columns: Number.POSITIVE_INFINITY, gap: 8, virtual: false }) },
    ),
    modelGro: group({ x: LEFT / 2, y: 360 }, { figure: sceneFigure({}) }),
    btn_hh: button('化 形', { x: LEFT / 2 - 60, y: 408, width: 120 }),
    bg_side: image('cell', { ...SIDE, height: 460, grid: 8 }),
    txt_name: label('', { x: IN, y: 20, size: 20, bold: true, color: 'heading' }),
    txt_attrs: label('属性加成', { x: IN, y: 64, size: 16, color: 'caption' }),
    txt_cur: label('', { x: IN, y: 92, width: 300, lineHeight: 28 }),
    grp_buff: group(
      { x: IN, y: 216 },
      {
        bg_buff: image('cell-on', { width: 60, height: 60, grid: 8 }),
        bit_biticon: image('', { x: 6, y: 6, width: 48, height: 48, touchEnabled: true }),
        txt_buffDesc: label('', { x: 74, y: 18, width: 220, size: 17 }),
      },
    ),
    txt_max: label('已达到最高等级', { ...SIDE, y: 370, align: 'center', color: 'good' }),
    btn_desc: button('规 则', { x: IN, y: 408, width: 90 }),
    btn_sj: button('激 活', { main: true, x: 640, y: 404, width: 160, height: 40 }),
  },
);
export class SoulPetPanel extends skinned(UIBase, SoulPetPanelSkin) {
  private selectType = 0;
  private buff = 0;
  private tipEnds = () => {};

  protected override myCreated(): void {
    super.myCreated();
    this.list_sz.itemTap.on((_pet, at) => this.selectByIndex(at));
    this.btn_left.on(TP, () => this.turn(-PITCH));
    this.btn_right.on(TP, () => this.turn(PITCH));
    this.btn_sj.on(TP, () => net.SoulPetModel.ins().raise(this.selectType));
    this.btn_hh.on(TP, () => net.SoulPetModel.ins().show(this.isShown ? 0 : this.selectType));
    this.btn_desc.on(TP, () => showRules(TextId.soulPets));
    this.bit_biticon.on(Capability.mobileUI ? TP : 'pointerover', ({ global }) => {
      tipsManager.showTips(BUFF_TIP, { id: this.buff, cfg: {} }, 4, global.x, global.y);
      this.tipEnds = this.owns(() => tipsManager.closeTip());
    });
    if (!Capability.mobileUI) this.bit_biticon.on('pointerout', () => this.tipEnds());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.soulPet, gd.bag);
    this.draw();
  }
  override update(id: Note, payload?: unknown): void {
    // Level 1 is the first: it has just woken.
    if (id === 'soulPet') this.showUpEff((payload as { level: number }).level === 1 ? 1 : 2);
    if (id === 'soulPets' || id === 'soulPet' || id === 'bag') this.draw();
  }
  private get isShown(): boolean {
    return gd.soulPet.curType === this.selectType;
  }
  private draw(): void {
    const forms = Object.values(cm.huaxing).flatMap((config) => (config ? [{ config }] : []));
    this.list_sz.items = forms.sort((a, b) => a.config.index - b.config.index);
    const at = forms.findIndex(({ config }) => config.type === this.selectType);
    this.selectByIndex(Math.max(0, at));
  }
  private turn(by: number): void {
    const end = Math.max(0, this.list_sz.contentWidth - STRIP);
    this.scroll.glide({ scrollH: Math.min(end, Math.max(0, Math.round(this.scroll.scrollH / PITCH) * PITCH + by)) });
  }
  private selectByIndex(at: number): void {
    const row = this.list_sz.items.source[at]?.config;
    this.list_sz.selectedIndex = at;
    if (!row) return;
    this.selectType = row.type;
    const level = levelOf(row);
    const isFull = level >= row.maxuse;
    const buff = cm.buff[row.buffers ?? ''];
    this.buff = buff?.id ?? 0;
    this.grp_buff.visible = !!buff;
    this.bit_biticon.source = buff?.icon ? ResUrl.url(buff.icon, BUFF) : '';
    this.txt_buffDesc.text = buff?.name ?? '';
    this.txt_name.text = level ? `${row.name} ${level}级` : row.name;
    this.txt_cur.markup = CommonUtils.getAttr(row.attribute, { mult: level || 1 });
    strips(this.txt_cur);
    this.figure.stand(row.effect, 0, 0, level > 0);
    this.btn_sj.label = level ? '升 级' : '激 活';
    this.btn_sj.enabled = !isFull;
    this.btn_hh.visible = level > 0;
    this.btn_hh.label = this.isShown ? '收 回' : '化 形';
    this.txt_max.visible = isFull;
    this.addUseConsumption(isFull ? null : { cost: row.cost, addbol: true }, 640, 370);
    this.updateUIEff(this.btn_sj, gd.soulPet.checkHintByType(row.type) ? UIEffect.BUTTON_EFF_RED : null);
  }
  private showUpEff(kind: number): void {
    CommonUtils.burst(kind === 1 ? 'jiHuoEff' : 'upgradeSuccess', this.modelGro, 0, -90);
  }
}
