// The dice at the foot of the screen, as long as the player is in the tower: a common one that rolls, a golden one that obeys.
import { costIcon } from '../../controls/costIcon.ts';
import { itemText } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import { ease } from '../../engine/ease.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, net, uim } from '../../globals.ts';
import { Unfolding } from '../../homeui/line/Unfolding.ts';
import { place } from '../../homeui/places.ts';
import type { Group } from '../../kit/group.ts';
import { Label } from '../../kit/label.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { fresh } from '../../utils/fresh.ts';
import { Html } from '../../utils/Html.ts';
import { INSTANCE, tierPrice, WHEEL_FLOOR } from '../../utils/rules/diceTower.ts';

const PRICED = 2;
const COMMON = 1;
const GOLDEN = 2;
const TIERS = { [COMMON]: GlobalId.commonDice, [GOLDEN]: GlobalId.goldenDice };
const REST = 5000;
/** One text, but two questions: who agrees to the one has not agreed to the other. */
const QUESTIONS = { [COMMON]: '是否花费{0}*{1},购买骰子', [GOLDEN]: '是否花费{1}*{0},购买骰子' };
type Thrown = { type: number; num: number; nextDupId: number };
/** On the clock, whichever bar has heard it. */
const last = fresh(() => ({ thrown: Number.NEGATIVE_INFINITY }));

const SIZE = { width: 200, height: 52 };
const DIE = 98;
const CHOOSER = { width: 320, height: 84 };
const side = (x: number) => ({ x, width: DIE, height: SIZE.height, touchEnabled: true, cursor: 'pointer' });
const ground = () => image('tip-plate', { width: DIE, height: SIZE.height, grid: 8 });
const die = (picture: string) => image(picture, { x: 8, y: 5, width: 24, height: 24 });
const title = (text: string) => label(text, { x: 36, y: 6, size: 14, color: 'heading' });
const face = (n: number) => image(`tz_${n}`, { x: 14 + (n - 1) * 43, y: 22, width: 38, height: 38, touchEnabled: true, cursor: 'pointer' });
const ChooseSkin = skin(SIZE, {
  grp_common: group(side(0), {
    bg_common: ground(),
    img_common: die('tz_5'),
    txt_common: title('普通骰'),
    grp_price1: group({ y: 30 }, {}),
  }),
  grp_golden: group(side(SIZE.width - DIE), {
    bg_golden: ground(),
    img_golden: die('tz_gold'),
    txt_golden: title('黄金骰'),
    grp_price2: group({ y: 30 }, {}),
  }),
  img_result: image('', { width: 90, height: 90, visible: false }),
  grp_faces: group(CHOOSER, {
    bg_faces: image('card', { ...CHOOSER, grid: 16, touchEnabled: true }),
    ...{ face1: face(1), face2: face(2), face3: face(3), face4: face(4), face5: face(5), face6: face(6) },
    btn_close_faces: button('', { x: 276, y: 24, width: 34, height: 34, up: 'btn-close' }),
  }),
});
export class LingLongTaTouziChoose extends skinned(PopUpBase, ChooseSkin) {
  private floor = 0;
  private faces: Unfolding | null = null;
  private readonly roll = assign(new NameMovieClip(), { source: 'touzi', visible: false });

  protected override myCreated(): void {
    super.myCreated();
    this.img_result.pivot.set(45);
    this.addChild(this.roll);
    this.roll.complete.on(() => this.showResult());
    this.grp_common.on(TP, () => this.throwCommon());
    this.grp_golden.on(TP, () => this.throwGolden());
    this.faces = new Unfolding(this, this.grp_faces, () => this.toGlobal({ x: 0, y: -CHOOSER.height - 8 }));
    for (const [i, one] of [this.face1, this.face2, this.face3, this.face4, this.face5, this.face6].entries())
      one.on(TP, () => net.DuplicateModel.ins().throwDie(GOLDEN, i + 1));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst, gd.bag);
    this.floor = 0;
    this.showTower();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'diceTower') this.showTower();
    if (id === 'currencies') this.showPrices();
    if (id === 'diceThrow') this.thrown(payload as Thrown);
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    this.position.copyFrom(place('dice'));
    // What was thrown shows above the player.
    this.img_result.position.copyFrom(this.toLocal({ x: stageWidth / 2, y: stageHeight / 2 - 140 }));
  }

  private priceOf(die: typeof COMMON | typeof GOLDEN): number {
    const { commonCount = 0, godCount = 0 } = gd.arpgInst.lltData ?? {};
    return tierPrice(String(cm.global[TIERS[die]]?.value ?? ''), die === COMMON ? commonCount : godCount);
  }
  private showTower(): void {
    const tower = gd.arpgInst.lltData;
    if (!tower) return;
    if (!this.rolls) this.arrive(tower);
    this.showPrices();
  }
  private showPrices(): void {
    const tower = gd.arpgInst.lltData;
    if (!tower) return;
    this.showPrice(this.grp_price1, tower.leftCount > 0 ? null : this.priceOf(COMMON));
    this.showPrice(this.grp_price2, this.priceOf(GOLDEN));
  }
  /** Whoever comes to the floor of the wheel sees it. While a die rolls, the next floor may be told already. */
  private arrive({ curTower, curDuplicateId }: NonNullable<typeof gd.arpgInst.lltData>): void {
    if (curTower !== this.floor && curTower === WHEEL_FLOOR) uim.show(UIType.diceTower, new UIData(undefined, 2));
    this.floor = curTower;
    // The connection was lost after a throw: that floor still waits.
    const { cfgId = 0 } = gd.arpgInst;
    if (cfgId > INSTANCE && cfgId !== curDuplicateId) net.DuplicateModel.ins().enter(curDuplicateId);
  }
  private showPrice(host: Group, price: number | null): void {
    for (const part of [...host.children]) (part as Box).dispose();
    const owned = gd.bag.getCount(PRICED);
    const text = assign(new Label(), { size: 13 });
    if (price === null) text.markup = Html.str('免费', 'good');
    else {
      host.addChild(costIcon(PRICED));
      text.markup = `${Html.met(Html.numToWan(owned), owned >= price)}/${price}`;
    }
    host.addChild(text);
    assign(host, { columns: 2, gapX: 4 });
    host.arrange();
    host.x = (DIE - host.width) / 2;
  }

  private rests(): boolean {
    if (clock.now - last.thrown > REST) return false;
    ncm.err('再摇就坏了，请稍等几秒');
    return true;
  }
  private throwCommon(): void {
    this.choose(false);
    if (this.rests()) return;
    const go = () => net.DuplicateModel.ins().throwDie(COMMON, 0);
    if ((gd.arpgInst.lltData?.leftCount ?? 0) > 0) go();
    else askOnce(QUESTIONS[COMMON], go, itemText(PRICED), this.priceOf(COMMON));
  }
  private throwGolden(): void {
    if (this.rests() || !gd.arpgInst.lltData) return;
    const price = this.priceOf(GOLDEN);
    if (gd.bag.getCount(PRICED) < price) ncm.err(`${itemText(PRICED)}不足`);
    else askOnce(QUESTIONS[GOLDEN], () => this.choose(true), price, itemText(PRICED));
  }
  private choose(open: boolean): void {
    if (open) this.faces?.open();
    else this.faces?.fold();
  }

  private result: Thrown = { type: COMMON, num: 1, nextDupId: 0 };
  /** From a throw until the way up. */
  private rolls = false;
  private thrown(result: Thrown): void {
    this.rolls = true;
    last.thrown = clock.now;
    this.result = result;
    if (result.type !== COMMON) {
      this.choose(false);
      this.moveOn();
      return;
    }
    this.img_result.source = `tz_${result.num}`;
    this.img_result.visible = false;
    assign(this.roll, { x: this.img_result.x - 45, y: this.img_result.y - 45, visible: true });
    this.roll.play(2);
  }
  private showResult(): void {
    const { img_result } = this;
    this.roll.visible = false;
    img_result.visible = true;
    img_result.scale.set(1);
    clock
      .tween(img_result)
      .to({ scaleX: 1.2, scaleY: 1.2 }, 500, ease.backOut)
      .wait(1000)
      .call(() => {
        img_result.visible = false;
        this.moveOn();
      });
  }
  private moveOn(): void {
    this.rolls = false;
    const { num, nextDupId } = this.result;
    ncm.show(`使用骰子掷出${num},进入${nextDupId - INSTANCE}层`);
    net.DuplicateModel.ins().enter(nextDupId);
  }
}
