// Empowerment: three elements in each part fill by practice and rise when they are full.
import type { HeroLongHuangData } from '../../data/dragonKing.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import type { Element } from './DragonElement.ts';
import { dragonOf, dragonParts } from './dragonOf.ts';
import { LongHuangFuLingSkin } from './LongHuangFuLing.skin.ts';

const ELEMENTS = [1, 2, 3];
const UP = '↑';

/** What the elements of a part give; with the next level of one of them, when it is named. */
export function elementsGive(data: HeroLongHuangData, part: number, raised = 0): string {
  const open = ELEMENTS.filter((xType) => data.checkFuLingByPartXtype(part, xType));
  return CommonUtils.getNewAttr(
    open.map((xType) => {
      const row = cm.fuling[part]?.[xType]?.[data.getFuLingByPartXtype(part, xType)?.level ?? 0];
      const next = data.nextFuLing(part, xType);
      return (xType === raised && next ? next : row)?.attribute ?? CommonUtils.getZeroAttr(next?.attribute);
    }),
  );
}
/** The lines of `next`, each value that is higher than in `now` marked. */
function compared(now: string, next: string): string {
  const [before, after] = [CommonUtils.getAttrMap(now), CommonUtils.getAttrMap(next)];
  const shown = CommonUtils.getAttrIndex([...after.keys()]).filter(
    (id) => cm.attribute_score[id]?.display && !CommonUtils.isSpecialAttrMax(id),
  );
  const rises = (id: number) => (after.get(id) ?? 0) > (before.get(id) ?? 0);
  return CommonUtils.getZSAttr(next, { compareText: now })
    .map(([name, value], at) => {
      const id = shown[at] ?? 0;
      const up = rises(id) || rises(CommonUtils.getMaxAttrId(id));
      return name + value + (up ? Html.str(` ${UP}`, Logic.getCol(50)) : '');
    })
    .join('\n');
}

export class LongHuangFuLing extends skinned(PopUpBase, LongHuangFuLingSkin) {
  private nowPart = 1;
  private nowXtype = 1;
  private oldLv = 0;

  private get herosel(): number {
    return this.opd.num(0) || 1;
  }
  private get data(): HeroLongHuangData {
    return dragonOf(this.herosel);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.parts.itemTap.on(({ part }) => this.showPart(part));
    this.btn_sj.on(TP, () => net.DragonkingModel.ins().empower(this.herosel, this.nowPart, this.nowXtype));
    this.balls.itemTap.on(({ xType }) => this.choose(xType));
  }
  protected override refr(): void {
    this.bindSubject(gd.herolonghuang, gd.longhuang, gd.bag);
    net.DragonkingModel.ins().askElements();
    this.showListHint();
    this.showPart(this.nowPart);
  }
  override update(id: Note): void {
    if (id !== 'emperorEmpowered' && id !== 'emperorEmpowerments' && id !== 'bag') return;
    this.showListHint();
    this.redraw(id === 'emperorEmpowered');
  }
  private levelOf(xType: number): number {
    return this.data.getFuLingByPartXtype(this.nowPart, xType)?.level ?? 0;
  }

  private showListHint(): void {
    const { data } = this;
    const parts = dragonParts();
    this.parts.items = parts.map((part) => ({
      part,
      info: data.getlhDataByPart(part),
      showHinter: data.checkFuLingHintByPart(part),
    }));
    this.parts.selectedIndex = parts.indexOf(this.nowPart);
  }
  private showPart(part: number): void {
    this.nowPart = part;
    this.nowXtype = 1;
    this.redraw();
  }
  /** What is locked tells what it waits for. */
  private choose(xType: number): void {
    const { data, nowPart } = this;
    const first = cm.fuling[nowPart]?.[xType]?.[1];
    // The frame stays where it is until the choice is good.
    this.balls.selectedIndex = ELEMENTS.indexOf(this.nowXtype);
    if (xType === this.nowXtype || !first) return;
    const lacks = data.getFuLingByPartXtype(nowPart, xType) ? [] : data.lacksOf(nowPart, xType);
    if (lacks.length) {
      const asked = lacks.map(([other, level]) => `${cm.fuling[nowPart]?.[other]?.[level]?.xname ?? ''}${level}级`);
      ncm.err(`${asked.join(',')}解锁${first.xname}`);
      return;
    }
    this.nowXtype = xType;
    this.redraw();
  }
  private redraw(celebrates = false): void {
    this.txt_part.text = this.data.getPosName(this.nowPart);
    this.balls.items = ELEMENTS.map((xType) => this.element(xType));
    this.balls.selectedIndex = ELEMENTS.indexOf(this.nowXtype);
    const level = this.levelOf(this.nowXtype);
    if (celebrates && level > this.oldLv) CommonUtils.showonceEffect('upgradeSuccess', this, 360, 40);
    this.oldLv = level;
    this.showCost();
  }
  private element(xType: number): Element {
    const { data, nowPart } = this;
    const own = data.getFuLingByPartXtype(nowPart, xType);
    const rows = cm.fuling[nowPart]?.[xType];
    const level = own?.level ?? 0;
    return {
      ...{ xType, level, name: rows?.[level || 1]?.xname ?? '', value: own?.value ?? 0, most: own?.maxValue ?? rows?.[1]?.maxValue ?? 0 },
      open: data.checkFuLingByPartXtype(nowPart, xType),
      ready: data.checkFuLingHintByPartXtype(nowPart, xType),
    };
  }
  private showCost(): void {
    const { data, nowPart, nowXtype } = this;
    const next = data.nextFuLing(nowPart, nowXtype);
    const [[itemId, count] = [0, 0]] = pairs(next?.cost);
    const owned = gd.bag.getCount(itemId, { merge: true });
    this.txt_costInfo.visible = !!next;
    CommonUtils.showCostInfo0(Logic.priceName(itemId), owned, count, this.txt_costInfo);
    this.btn_sj.label = next ? '附 灵' : '已满级';
    this.btn_sj.enabled = !!next;
    this.updateUIEff(this.btn_sj, next && owned >= count ? UIEffect.BUTTON_EFF_RED : null);
    const now = elementsGive(data, nowPart);
    this.txt_cur.markup = CommonUtils.getAttr(now);
    this.txt_next.markup = compared(now, elementsGive(data, nowPart, nowXtype));
    this.nbvalue.text = `附灵战力 ${data.fuLingFightPower}`;
  }
}
