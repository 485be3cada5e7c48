// A line that grows by blessing: steps fill a level, levels make stages, and every stage has a look of its own.
import type { Note } from '../../data/notifications.ts';
import { ease } from '../../engine/ease.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, gd, uim } from '../../globals.ts';
import { button, checkBox, group, image, label, progressBar, type SkinParts, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { FootprintRow } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { Repeated } from '../../ui/Repeated.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Lang } from '../../utils/Lang.ts';
import { getCol } from '../../utils/rules/wording.ts';
import { UISceneEffectAnimation } from '../../world/animation/UISceneEffectAnimation.ts';

const [AGAIN, GROWS] = [200, 160];
const [STARTS, STOPS] = ['自动升级', '停止升级'];
const [PLAIN, BETTER] = [46, 50];
/** Where a change comes from when the whole record is told, on entering and again now and then. */
const WHOLE = 2;

const WIDE = 500;
const SIDE = { x: WIDE + 8, width: 848 - WIDE - 8 };
const [NOW, THEN] = [SIDE.x + 20, SIDE.x + 180];
const column = { y: 56, width: 150, lineHeight: 30 } as const;
const heading = { y: 20, size: 18, color: 'heading' } as const;
export const stageSkin = <P extends SkinParts>(parts: P) =>
  skin(
    { width: 848, height: 460 },
    {
      bg: image('cell', { width: WIDE, height: 460, grid: 8 }),
      effectGro: group({ x: WIDE / 2, y: 236 }, {}),
      animalGro: group({ x: WIDE / 2, y: 236 }, {}),
      grp_ch: group(
        { x: WIDE / 2 - 100, y: 12 },
        {
          img_name: image('', { width: 200, height: 36 }),
          txt_level: label('', { y: 40, width: 200, align: 'center', size: 18, color: 'heading' }),
        },
      ),
      btn_left: button('', { x: 60, y: 170, width: 40, height: 40, up: 'img_left', grid: 0 }),
      btn_right: button('', { x: WIDE - 100, y: 170, width: 40, height: 40, up: 'img_right', grid: 0 }),
      btn_hh: checkBox('幻化', { x: 24, y: 22, width: 80 }),
      btn_cao: button('光 环', { x: WIDE - 100, y: 16, width: 84, height: 34 }),
      img_pro: progressBar({ x: (WIDE - 316) / 2, y: 304, width: 316, height: 18 }),
      progressBarTxt0: label('', { y: 304, width: WIDE, align: 'center', size: 13 }),
      autoBuy: checkBox('自动购买材料', { x: 92, y: 368, width: 140 }),
      txt_danjia: label('', { x: 250, y: 371, size: 13, color: 'faded' }),
      btn_sj: button('升 级', { main: true, x: 92, y: 404, width: 140, height: 40 }),
      btn_yjsx: button(STARTS, { x: 268, y: 404, width: 140, height: 40 }),
      bg_side: image('cell', { ...SIDE, height: 460, grid: 8 }),
      txt_now: label('当前', { x: NOW, ...heading }),
      txt_then: label('下一级', { x: THEN, ...heading }),
      curData: label('', { x: NOW, ...column }),
      nextData: label('', { x: THEN, ...column }),
      ...parts,
    },
  );
export const StageSkin = stageSkin({});

export type Line = {
  rows: Readonly<Record<number, FootprintRow | undefined>>;
  /** The row before the first step. */
  first: number;
  /** The role's row, 0 before the first step. */
  own: number;
  blessing: number;
  canActivity: boolean;
  /** The stage that is shown. */
  shown: number;
  rises: boolean;
  /** Names of the stages' pictures begin so. */
  word: string;
  /** For the window of halos. */
  from: number;
};

export abstract class StagePage extends skinned(UIBase, StageSkin) {
  /** The stage that the page looks at. */
  private curGroup = 0;
  private oldGroup = -1;
  private oldnum = 0;
  private isAutoBuy = 0;
  private readonly auto = new Repeated(
    this,
    AGAIN,
    () => this.step(this.isAutoBuy),
    (runs) => {
      this.btn_yjsx.label = runs ? STOPS : STARTS;
    },
  );
  private readonly look = new UISceneEffectAnimation();

  protected abstract get line(): Line;
  protected abstract cost(row: FootprintRow): string | undefined;
  protected abstract step(buys: number): void;
  protected abstract choose(id: number): void;

  protected override myCreated(): void {
    super.myCreated();
    this.owns(() => this.look.dispose());
    this.btn_sj.on(TP, () => !this.auto.runs && this.step(0));
    this.btn_yjsx.on(TP, () => (this.auto.runs ? this.auto.stop() : this.start()));
    this.autoBuy.change.on((on) => {
      this.isAutoBuy = Number(on);
      this.txt_danjia.visible = on;
    });
    this.btn_left.on(TP, () => this.browse(-1));
    this.btn_right.on(TP, () => this.browse(1));
    this.btn_hh.change.on((on) => this.wear(on));
    this.btn_cao.on(TP, () => uim.showOrHide(UIType.haloSlots, new UIData({ from: this.line.from, herotype: this.heroType })));
    this.txt_danjia.text = Lang.getId(TextId.priceOfMissing);
    this.txt_danjia.visible = false;
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag, gd.angler);
    this.btnChangeHero();
  }
  override btnChangeHero(): void {
    this.auto.stop();
    this.curGroup = this.stage;
    this.updateLevel();
    this.showGlow();
    this.showLook();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'appearanceLevel') this.celebrate();
    else if (id === 'appearance' && payload) {
      // What is only told again leaves the stage that one looks at.
      if (payload !== WHOLE) this.curGroup = this.line.shown || this.stage;
      this.updateLevel();
    } else if (id === 'appearance') this.updateCost();
    else if (id === 'appearanceLook') this.showLook();
    else if (id === 'dots') this.showGlow();
  }

  /** The row of the own level, or the one before the first step. */
  private get cur(): FootprintRow | undefined {
    const { rows, own, first } = this.line;
    return rows[own || first];
  }
  private get next(): FootprintRow | undefined {
    return this.line.rows[(this.cur?.id ?? 0) + 1];
  }
  private get stage(): number {
    return this.cur?.group ?? 0;
  }
  private firstOf(stage: number): FootprintRow | undefined {
    return Object.values(this.line.rows).find((row) => row?.group === stage);
  }

  private updateLevel(): void {
    const { own, blessing, canActivity, word } = this.line;
    const { cur, next, stage } = this;
    this.btn_cao.visible = this.btn_hh.visible = canActivity;
    this.txt_level.text = `${stage}阶`;
    this.img_name.source = `${word}_${String(Math.max(1, stage)).padStart(2, '0')}`;
    this.grp_ch.filters = own && stage ? null : [grey()];
    const full = cur?.costValue ?? 0;
    const isLast = !!own && (!next || !full);
    clock.stopTweens(this.img_pro);
    this.img_pro.maximum = full || 1;
    if (isLast || !blessing) this.img_pro.value = isLast ? 1 : 0;
    else clock.tween(this.img_pro).to({ value: blessing }, GROWS, ease.sineIn);
    if (isLast) this.img_pro.maximum = 1;
    this.progressBarTxt0.text = isLast ? '已升满' : `${blessing}/${full}`;
    this.updateCost();
    const isHero = this.heroType === 2;
    const attributes = (row: FootprintRow | undefined, valueColor: number) =>
      CommonUtils.getAttr(row?.attribute, { isHero, nameColor: getCol(PLAIN), valueColor: getCol(valueColor) });
    this.curData.markup = attributes(cur, PLAIN) || '暂无属性';
    this.nextData.markup = next ? attributes(next, BETTER) : attributes(cur, PLAIN);
    this.showLook();
  }
  private updateCost(): void {
    const { cur, stage } = this;
    const cost = cur && this.cost(cur);
    for (const part of [this.btn_sj, this.btn_yjsx, this.autoBuy]) part.visible = !!cost;
    this.addUseConsumption(cost ? { cost, needShowAll: true, addbol: true } : null, 184, 334);
    // A new stage ends what runs by itself.
    if (!cost || stage !== this.oldGroup) this.auto.stop();
    this.oldGroup = stage;
  }
  private celebrate(): void {
    const look = this.firstOf(this.stage)?.showeffect ?? 0;
    if (this.oldnum && this.oldnum !== look) CommonUtils.burst('upgradeSuccess', this, WIDE / 2, 180);
    clock.stopTweens(this.img_pro);
    this.img_pro.value = 0;
  }
  private showGlow(): void {
    this.updateUIEff(this.btn_sj, this.line.rises ? UIEffect.BUTTON_EFF_RED : null);
  }

  private start(): void {
    this.step(this.isAutoBuy);
    this.auto.start();
  }

  /** Whoever may choose looks at every stage up to the next one, everybody else only ahead. */
  private browse(by: 1 | -1): void {
    const { stage, next } = this;
    if (this.line.canActivity) this.curGroup = Math.max(1, Math.min(this.curGroup + by, stage + 1));
    else this.curGroup = by < 0 ? stage : (next?.group ?? stage);
    this.showLook();
  }
  private showLook(): void {
    const { canActivity, shown } = this.line;
    const { curGroup, stage, next, cur } = this;
    const looked = canActivity ? this.firstOf(curGroup) : curGroup > stage ? next : cur;
    const effect = (looked ?? cur)?.showeffect ?? 0;
    if (canActivity) this.oldnum = effect;
    this.look.dispose();
    if (effect) this.look.init(this.effectGro, effect, 135);
    this.btn_hh.selected = curGroup === shown;
    this.btn_hh.visible = canActivity && curGroup <= stage && stage > 0;
    this.btn_left.visible = canActivity ? curGroup > 1 : curGroup > stage;
    this.btn_right.visible = canActivity
      ? curGroup <= stage && !!this.firstOf(curGroup + 1)
      : curGroup === stage && !!next && next.group !== stage;
  }
  private wear(on: boolean): void {
    const { first, own } = this.line;
    if (this.curGroup > this.stage) this.btn_hh.selected = false;
    else this.choose(on ? first + this.curGroup : own);
  }
}
