// Groups of the atlas that make suits, and how many of their steps are reached.
import type { AtlasSuit } from '../../data/IllustrationData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import type { TujianSuitRow } from '../../tables/atlas.ts';
import { TextId } from '../../tables/names/texts.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { showRules } from '../../ui/showRules.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { splitNum } from '../../utils/packed.ts';

const SUIT_TIP = 34;
const stepsOf = (group: number): readonly TujianSuitRow[] => cm.tujianSuit[group] ?? [];

const TYPE = { width: 252, height: 64 };
class TujianSuitTypeItem extends skinned(
  Renderer<AtlasSuit>,
  skin(TYPE, {
    bg: image('cell', { ...TYPE, grid: 8 }),
    txt_name: label('', { x: 16, width: 150, height: TYPE.height, valign: 'middle', size: 18 }),
    txt_star: label('', { x: 150, width: 88, height: TYPE.height, valign: 'middle', align: 'right', color: 'heading' }),
  }),
) {
  protected override dataChanged(): void {
    const { curGroup, myStar, maxStar } = this.data;
    this.txt_name.text = stepsOf(curGroup)[0]?.name;
    this.txt_star.text = `★ ${myStar}/${maxStar}`;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
type Step = { suitId: number; curGroup: number; jihuo: number; type: number };
const STEP = { width: 560, height: 96 };
class TujianSuitItem extends skinned(
  Renderer<Step>,
  skin(STEP, {
    bg: image('cell', { ...STEP, grid: 8 }),
    txt_need: label('', { x: 20, y: 14, width: 300, size: 17 }),
    txt_state: label('', { x: 420, y: 14, width: 120, align: 'right' }),
    txt_attr: label('', { x: 20, y: 46, width: 520, lineHeight: 22 }),
  }),
) {
  protected override dataChanged(): void {
    const { suitId, curGroup, jihuo, type } = this.data;
    const row = stepsOf(curGroup)[suitId];
    const active = !!row && jihuo >= row.number;
    this.txt_need.text = `激活${row?.number}种图鉴 (${Math.min(jihuo, row?.number ?? 0)}/${row?.number})`;
    assign(this.txt_state, { text: active ? '已激活' : '未激活', color: active ? 'good' : 'quiet' });
    this.txt_attr.markup = CommonUtils.getAttr(row?.attribute, { isHero: type === 2, isCur: !active, perLine: 3, padTo: 26 });
  }
}
const LEFT = 272;
/** Room for two steps of a suit. */
const [LISTS, FOOT] = [240, 254];
const PAGE_HEIGHT = FOOT + 36;
const TujianSuitPanelSkin = skin(
  { width: 848, height: PAGE_HEIGHT },
  {
    typeScro: scroller({ width: 264, height: LISTS }, { types: list(TujianSuitTypeItem, { gap: 6 }) }),
    txt_groups: label('', { x: LEFT, y: 8, width: 560, color: 'quiet' }),
    stepScro: scroller({ x: LEFT, y: 40, width: 576, height: LISTS - 40 }, { steps: list(TujianSuitItem, { gap: 8 }) }),
    btn_look: button('共鸣总览', { x: LEFT, y: FOOT, width: 130 }),
    img_tx: button('规 则', { y: FOOT, width: 100 }),
  },
);
export class TujianSuitPanel extends skinned(UIBase, TujianSuitPanelSkin) {
  private get suit(): AtlasSuit | undefined {
    return this.types.selectedItem;
  }
  protected override myCreated(): void {
    this.types.choice.on(() => this.detail());
    this.btn_look.on(TP, (event) => {
      if (Capability.mobileUI) event.stopPropagation();
      const { x, y } = mStage.pointer;
      // The tooltip knows a suit by its number.
      tipsManager.showTips(SUIT_TIP, { tujiangrp: this.suit?.curGroup, type: this.heroType, xx: x, yy: y });
    });
    this.img_tx.on(TP, () => showRules(TextId.soulResonance));
  }
  protected override refr(): void {
    this.bindSubject(gd.illustration);
    this.draw(0);
  }
  override btnChangeHero(): void {
    this.draw(this.types.selectedIndex);
  }
  override update(): void {
    this.draw(this.types.selectedIndex);
  }
  private draw(at: number): void {
    this.types.items = Object.values(cm.tujianSuit).map((steps) => gd.illustration.getOneGroupSuitInfo(steps ?? [], this.heroType));
    this.types.selectedIndex = at;
    this.detail();
  }
  private detail(): void {
    const { curGroup = -1, jihuo = 0, type = 1, tujianGroupStr } = this.suit ?? {};
    const names = splitNum(tujianGroupStr, '#').map((group) => Object.values(cm.tujianGroup[group] ?? {})[0]?.name);
    this.txt_groups.text = names.join('、');
    this.steps.items = curGroup > -1 ? stepsOf(curGroup).map((_, suitId) => ({ suitId, curGroup, jihuo, type })) : [];
  }
}
export class TujianSuitPop extends skinned(PopCommon, popSkin({ height: PAGE_HEIGHT + 68 }, {})) {
  protected override tabs: Record<number, Tab> = { 0: { name: '灵魂共鸣', page: TujianSuitPanel, hero: true } };
}
