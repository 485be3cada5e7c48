// The eyes of a formation: six pieces round the figure, whose slots are smelted from level to level.
import { dressOf } from '../../controls/dress.ts';
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { nowAndNext } from '../../controls/nowAndNext.ts';
import { WORN } from '../../controls/pieces/PiecePage.ts';
import { roleFigure } from '../../controls/RoleFigure.ts';
import { isWorn, showWorn, takeOff } from '../../controls/wearing.ts';
import { ownPiece } from '../../controls/worn.ts';
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { UIEffect } from '../../ui/marks.ts';
import { Repeated } from '../../ui/Repeated.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

/** The formation before the first step. */
const FIRST = 8001;
const AGAIN = 200;
const [STARTS, STOPS] = ['自动升级', '停止升级'];

class WingEquipItemRender extends EquipItemRender {
  protected override readonly framed = true;

  protected override mayDrag(): boolean {
    return false;
  }
  protected override doMobileTouch(): void {}
  protected override dataChanged(): void {
    super.dataChanged();
    const { index = 0, heroType = 1 } = this.data ?? {};
    const level = gd.ronglian.levelOf(index, heroType);
    this.write('level', level ? `+${level}` : '', { y: 42, width: 54, align: 'right', size: 14, color: 'good' });
  }
}

const LEFT = 500;
const RIGHT = LEFT + 8;
const SIDE = 848 - RIGHT;
const [NOW, THEN] = [RIGHT + 16, RIGHT + 176];
const heading = { y: 20, size: 18, color: 'heading' } as const;
const column = { y: 56, width: 148, lineHeight: 30 } as const;
/** Three on either side of the figure. */
const PLACES = [0, 1, 2].flatMap((at) => [40, LEFT - 100].map((x) => [x, 96 + at * 110] as const));
const WingEquipSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
    figure: roleFigure({ x: (LEFT - 240) / 2, y: 70, width: 240, height: 360 }),
    grp_ch: group(
      { x: LEFT / 2 - 100, y: 12 },
      {
        img_name: image('', { width: 200, height: 36 }),
        txt_level: label('', { y: 40, width: 200, align: 'center', size: 18, color: 'heading' }),
      },
    ),
    equiplist: list(WingEquipItemRender, { places: PLACES }),
    bg_side: image('cell', { x: RIGHT, width: SIDE, height: 460, grid: 8 }),
    txt_now: label('当前', { x: NOW, ...heading }),
    txt_then: label('下一级', { x: THEN, ...heading }),
    curData: label('', { x: NOW, ...column }),
    nextData: label('', { x: THEN, ...column }),
    txt_none: label('穿戴阵眼后可以熔炼', { x: RIGHT, y: 200, width: SIDE, align: 'center', color: 'quiet' }),
    txt_contion: label('', { x: RIGHT, y: 300, width: SIDE, align: 'center', size: 15 }),
    btn_sj: button('升 级', { main: true, x: RIGHT + 22, y: 404, width: 140, height: 40 }),
    btn_yjsj: button(STARTS, { x: RIGHT + 178, y: 404, width: 140, height: 40 }),
  },
);

export class WingEquipPanel extends skinned(UIBase, WingEquipSkin) {
  /** The chosen slot, 0 for none. */
  private subType = 0;
  private readonly auto = new Repeated(
    this,
    AGAIN,
    () => {
      const { next } = gd.ronglian.stepOf(this.subType, this.heroType);
      if (next && Logic.checkCondition(next.condition)) this.rise();
      else this.auto.stop();
    },
    (runs) => {
      this.btn_yjsj.label = runs ? STOPS : STARTS;
    },
  );

  protected override myCreated(): void {
    super.myCreated();
    const tapped = tapRule<EquipGridData>(this, (piece) => Capability.mobileUI && showWorn(piece), takeOff, { quick: false });
    this.equiplist.itemTap.on((piece) => isWorn(piece as EquipGridData) && tapped(piece as EquipGridData));
    this.equiplist.choice.on((piece) => isWorn(piece as EquipGridData) && this.choose(piece as EquipGridData));
    this.btn_sj.on(TP, () => this.hasChosen() && this.rise());
    this.btn_yjsj.on(TP, () => (this.auto.runs ? this.auto.stop() : this.hasChosen() && this.start()));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.wing, gd.bag, gd.player, gd.angler, gd.ronglian, gd.hero);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.auto.stop();
    this.subType = 0;
    this.showFormation();
    this.showPieces();
  }
  override update(id: Note): void {
    if (WORN.has(id) || id === 'smeltingLevels' || id === 'bag') this.showPieces();
    else if (id === 'appearance' || id === 'appearanceLevel') this.showFormation();
  }

  private showFormation(): void {
    const { wingId } = byRole(this.heroType, gd.wing.roleWing, gd.wing.heroWing);
    const stage = cm.ring[wingId || FIRST]?.group ?? 0;
    this.txt_level.text = `${stage}阶`;
    this.img_name.source = `word_zfmz_${String(Math.max(1, stage)).padStart(2, '0')}`;
    this.grp_ch.filters = wingId && stage ? null : [grey()];
    const dress = dressOf(true, this.heroType);
    const first = Object.keys(cm.ring).find((id) => cm.ring[Number(id)]?.group === 1);
    this.figure.dress(stage ? dress : { ...dress, ring: Number(first), awaited: true });
  }
  /** The choice stays while something is worn there; else the first worn piece is chosen. */
  private showPieces(): void {
    const pieces = gd.ronglian.slots.map((slot) =>
      assign(ownPiece(slot, this.heroType), { showHint: gd.ronglian.canRise(slot, this.heroType) }),
    );
    const worn = pieces.filter(isWorn);
    if (!worn.some(({ index }) => index === this.subType)) this.subType = worn[0]?.index ?? 0;
    if (!this.subType) this.auto.stop();
    this.equiplist.items = pieces;
    this.updateInfo();
  }
  private choose({ index = 0 }: EquipGridData): void {
    this.subType = index;
    this.updateInfo();
  }
  private updateInfo(): void {
    const { subType, heroType } = this;
    const { now, next } = gd.ronglian.stepOf(subType, heroType);
    this.equiplist.selectedIndex = gd.ronglian.slots.indexOf(subType);
    nowAndNext([this.curData, this.nextData], heroType, now, next, subType ? '已满级' : '');
    this.txt_none.visible = !subType;
    this.txt_now.visible = this.txt_then.visible = !!subType;
    const holds = Logic.checkCondition(next?.condition);
    this.txt_contion.markup = next ? Html.wrap(Logic.getConditionListShow(next.condition), holds ? 'good' : 'bad') : '';
    this.btn_sj.enabled = !subType || !!next;
    this.addUseConsumption(next && { cost: next.cost, needShowAll: true }, RIGHT + 96, 344, holds);
    this.updateUIEff(this.btn_sj, gd.ronglian.canRise(subType, heroType) ? UIEffect.BUTTON_EFF_RED : null);
  }

  private hasChosen(): boolean {
    if (!this.subType) ncm.err('请先选择装备');
    return !!this.subType;
  }
  private start(): void {
    this.rise();
    this.auto.start();
  }
  private rise(): void {
    net.RonglianModel.ins().raise(this.heroType, this.subType);
  }
}
