// What a draw of the treasure hunt has brought, and another one of the same size.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd } from '../../globals.ts';
import { button, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Activity } from '../../net/modules/activity.ts';
import { ItemCol } from '../../tables/items.ts';
import { fitPrizes } from '../../ui/fitPrizes.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { turnOver } from '../../ui/turnOver.ts';
import { askToDraw, canPay, draw, drawOptions, tellHowToGet } from './draws.ts';

/** From the result on: the light over a cell, and its turn. */
const [LIGHT, DARK, TURN] = [300, 600, 1500];
/** From this quality on a prize shines. */
const PRECIOUS = 4;

type Result = Payload<typeof Activity, 4179>;

class ActivityMiBaoRewardRender extends BagEquipRender {
  protected override createChildren(): void {
    super.createChildren();
    this.mainGroup.pivot.x = this.mainGroup.x = 30;
  }
  protected override dataChanged(): void {
    super.dataChanged();
    loopEffect(this, 'grid_gold_eff', (cm.item[this.data?.itemId ?? 0]?.[ItemCol.quality] ?? 0) >= PRECIOUS, -8, -8);
  }
  /** Turns, and is something else then. */
  doDrawEffect(itemId: number, count: number): void {
    turnOver(this.mainGroup, () => {
      this.data = { itemId, count };
    });
  }
}

const MiBaoRewardSkin = popSkin(
  { title: '寻宝奖励', width: 752, height: 420 },
  {
    scro: scroller(
      { x: 28, y: 68, width: 700, height: 276 },
      { list_item: list(ActivityMiBaoRewardRender, { columns: 10, gap: 11, virtual: false }) },
    ),
    btn_goon: button('', { main: true, x: 296, y: 360, width: 160, height: 40 }),
  },
);
export class MiBaoReward extends skinned(PopUpBase, MiBaoRewardSkin) {
  protected override modal = true;
  private timers: number[] = [];
  private lights: NameMovieClip[] = [];

  private get activityId(): number {
    return this.opd.num(0);
  }
  private get num(): number {
    return this.opd.num(1);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_goon.on(TP, () => this.again());
    this.owns(() => this.clearAll());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
    this.refrUpdate(this.opd.data as Result);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'huntResult' && payload) this.refrUpdate(payload as Result);
  }
  private refrUpdate({ rewards, convRewards }: Result): void {
    this.clearAll();
    this.btn_goon.label = `再抽${this.num}次`;
    this.list_item.items = rewards.map((one) => ({ itemId: one?.itemId ?? 0, count: one?.itemCount ?? 0 }));
    fitPrizes(this, this.scro, this.list_item, 276);
    this.scro.scrollV = 0;
    for (const [at, credited] of convRewards.entries())
      if (credited && credited.itemId !== rewards[at]?.itemId) this.convert(at, credited.itemId, credited.itemCount);
  }
  private convert(at: number, itemId: number, count: number): void {
    const cell = this.list_item.row(at) as ActivityMiBaoRewardRender | undefined;
    if (!cell) return;
    const light = assign(new NameMovieClip(), { x: -14, y: -15, measurable: false, source: 'openBoxEff1' });
    this.lights.push(light);
    this.timers.push(
      clock.after(LIGHT, () => cell.addChild(light).play()),
      clock.after(DARK, () => light.removeSelf()),
      clock.after(TURN, () => cell.doDrawEffect(itemId, count)),
    );
  }
  private clearAll(): void {
    for (const timer of this.timers.splice(0)) clock.clear(timer);
    for (const light of this.lights.splice(0)) light.dispose();
  }
  private again(): void {
    const option = drawOptions(this.activityId).find(({ count }) => count === this.num);
    if (!option) return;
    const go = () => draw(this.activityId, option.count);
    if (canPay(option)) askToDraw(option, go);
    else tellHowToGet();
  }
}
