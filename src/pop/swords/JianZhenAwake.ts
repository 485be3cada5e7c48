// The stars of a sword, seven a grade, are lit one by one.
import { nowAndNext } from '../../controls/nowAndNext.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { SwordRow } from '../../tables/arrays.ts';
import { TextId } from '../../tables/names/texts.ts';
import { explains } from '../../ui/explains.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { showRules } from '../../ui/showRules.ts';
import { Logic } from '../../utils/Logic.ts';
import type { SwordOf } from './JianZhenEquipUp.ts';

const ATTRIBUTES = 33;
const STARS = 7;
const SIZE = 48;
/** The Plough, from its handle. */
const PLACES = [
  [40, 250],
  [110, 200],
  [168, 216],
  [232, 180],
  [222, 110],
  [322, 92],
  [330, 168],
] as const;

type Star = { cfgData: SwordRow; isLight: boolean };
const JianZhenAwakeItemSkin = skin({ width: SIZE, height: SIZE }, { bit_icon: image('awake_star', { width: SIZE, height: SIZE }) });
class JianZhenAwakeItem extends skinned(Renderer<Star | undefined>, JianZhenAwakeItemSkin) {
  protected override dataChanged(): void {
    const { data } = this;
    this.visible = !!data;
    this.bit_icon.filters = data?.isLight ? null : [grey()];
    loopEffect(this, 'jianzhen_eff/jianzhenAwake_eff', !!data?.isLight, -25, -25);
  }
}
const star = (at: number) => partOf(JianZhenAwakeItem)({ x: PLACES[at]?.[0] ?? 0, y: PLACES[at]?.[1] ?? 0 });
const link = (at: number) => {
  const [[x = 0, y = 0] = [], [toX = 0, toY = 0] = []] = [PLACES[at - 1], PLACES[at]];
  const length = Math.hypot(toX - x, toY - y) - SIZE;
  const turn = Math.atan2(toY - y, toX - x);
  const reach = SIZE / 2;
  const from = { x: x + reach + Math.cos(turn) * reach, y: y + reach + Math.sin(turn) * reach };
  return image('jingline2', { ...from, width: Math.max(0, length), height: 3, rotation: (turn * 180) / Math.PI });
};
const column = { width: 180, lineHeight: 28 } as const;
const JianZhenAwakeSkin = popSkin(
  { title: '觉醒', width: 840, height: 420 },
  {
    bg_sky: image('cell', { x: 24, y: 56, width: 400, height: 340, grid: 8 }),
    jian_name: image('', { x: 44, y: 68, width: 70, height: 28 }),
    bit_lv: label('', { x: 116, y: 70, size: 18, color: 'heading' }),
    txt_add: label('', { x: 300, y: 72, width: 108, align: 'right', color: 'good' }),
    ...{ img_light1: link(1), img_light2: link(2), img_light3: link(3), img_light4: link(4), img_light5: link(5), img_light6: link(6) },
    ...{ item0: star(0), item1: star(1), item2: star(2), item3: star(3), item4: star(4), item5: star(5), item6: star(6) },
    txt_now: label('当前', { x: 448, y: 64, size: 17, color: 'heading' }),
    txt_then: label('下一级', { x: 640, y: 64, size: 17, color: 'heading' }),
    txt_cur: label('', { x: 448, y: 98, ...column }),
    txt_next: label('', { x: 640, y: 98, ...column }),
    img_attr: button('属 性', { x: 448, y: 352, width: 90 }),
    img_desc: button('规 则', { x: 726, y: 352, width: 90 }),
    btn_up: button('点 星', { main: true, x: 557, y: 348, width: 150, height: 44 }),
  },
);
export class JianZhenAwake extends skinned(PopUpBase, JianZhenAwakeSkin) {
  private get sword(): SwordOf {
    return { type: 1, part: 1, ...(this.opd.data as Partial<SwordOf> | undefined) };
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_up.on(TP, () => net.SevenStarModel.ins().awaken(this.sword.type, this.sword.part));
    this.img_desc.on(TP, () => showRules(TextId.swordAwakening));
    explains(this.img_attr, ATTRIBUTES, () => this.sword);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.jianzhen, gd.bag);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'swordArray' || id === 'bag') this.draw();
  }
  private draw(): void {
    const { part, type } = this.sword;
    const { awakeLevel, level } = gd.jianzhen.getjzDataByPart(part, type);
    const rows = cm.qixingjianzhenJuexing[part] ?? {};
    const [now, next] = [rows[awakeLevel], rows[awakeLevel + 1]];

    this.jian_name.source = `jian_name${part}`;
    this.bit_lv.text = `${Logic.SectionToChinese(Math.ceil((now?.level ?? 1) / STARS))}阶`;
    this.txt_add.text = now ? `+${(now.add ?? 0) / 100}%` : '';
    const shown = Object.values(rows).flatMap((row) => (row && row.group === (now?.group ?? 1) ? [row] : []));
    const stars = [this.item0, this.item1, this.item2, this.item3, this.item4, this.item5, this.item6];
    const links = [null, this.img_light1, this.img_light2, this.img_light3, this.img_light4, this.img_light5, this.img_light6];
    for (const [i, cell] of stars.entries()) {
      const cfgData = shown[i];
      const isLight = !!cfgData && awakeLevel >= (cfgData.level ?? 0);
      cell.data = cfgData && { cfgData, isLight };
      const line = links[i];
      if (line) line.visible = isLight;
    }
    nowAndNext([this.txt_cur, this.txt_next], type, now, next);

    this.btn_up.label = next ? '点 星' : '已满级';
    this.btn_up.enabled = !!next;
    const ready = !!next && level > 0 && Logic.checkCondition(next.condition) && Logic.checkCostItems(next.cost);
    this.updateUIEff(this.btn_up, ready ? UIEffect.BUTTON_EFF_RED : null);
    this.addUseConsumption(next?.cost ? { cost: next.cost, addbol: true } : null, 557, 306);
  }
}
