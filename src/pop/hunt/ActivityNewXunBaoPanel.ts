// The draw of the treasure hunt: what can be won, and three ways to pay for it.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { ItemGridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, uim } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { button, checkBox, group, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { WheelRow } from '../../tables/activities.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { uilayout } from '../../ui/uilayout.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { untilEnd } from '../../utils/untilEnd.ts';
import { askToDraw, canPay, type DrawOption, draw, drawOptions, showcaseOf, tellHowToGet } from './draws.ts';

/** Its owner draws without another currency: with so many the buttons glow. */
const KEY = 26;
const GLOWS = [1, 10, 50];
/** Things of this use type grant a title. */
const GRANTS_TITLE = 4;
const GREEN = 50;
/** The light runs over the cells, one each 100 ms. */
const [PACE, CELLS] = [100, 14];

type Prize = ItemGridData & { rewardReceived?: boolean };
class MiBaoEquipRender extends BagEquipRender {
  private readonly stamp = assign(new Image(), { source: 'act_yhq', x: -4, y: 5, visible: false });

  protected override createChildren(): void {
    super.createChildren();
    this.stamp.scale.set(0.7);
    this.addChild(this.stamp);
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.stamp.visible = !!(this.data as Prize | undefined)?.rewardReceived;
  }
}

/** The cells stand around the middle of the page. */
const LEFT = 66;
const [WAY, PITCH] = [160, 184];
const way = (at: number) => button('', { x: 96 + at * PITCH, y: 352, width: WAY, height: 40 });
const ActivityNewXunBaoPanelSkin = skin(
  { width: 720, height: 418 },
  {
    model_grp: sceneFigure({ x: LEFT + 138, y: 0, width: 312, height: 290 }),
    txt_time: label('', { x: LEFT + 140, y: 294, width: 308, align: 'center', size: 14 }),
    list_item: list(MiBaoEquipRender, { x: LEFT, y: 4, places: uilayout.ActivityXunBaoLayout }),
    effGroup: group({ x: LEFT, y: 4 }, {}),
    btn_yc: way(0),
    btn_sc: way(1),
    btn_wsc: way(2),
    btn_check: checkBox('跳过动画', { x: 312, y: 394 }),
  },
);
export class ActivityNewXunBaoPanel extends skinned(UIBase, ActivityNewXunBaoPanelSkin) {
  activityId = 0;
  /** How many the last draw was for. */
  private rewardCount = 0;
  private timer = 0;
  private light: NameMovieClip | null = null;
  private readonly left = new Countdown(this, (seconds) => {
    const row = cm.activitys[this.activityId];
    if (row) this.txt_time.text = ActivityTimeUtil.leftOf(seconds, row);
  });
  private get options(): DrawOption[] {
    return drawOptions(this.activityId);
  }
  private get ways() {
    return [this.btn_yc, this.btn_sc, this.btn_wsc];
  }

  protected override myCreated(): void {
    super.myCreated();
    for (const [at, button] of this.ways.entries()) button.on(TP, () => this.clickHuntHandler(this.options[at]));
    this.btn_check.change.on((skip) => {
      gd.xunbao.ask_jumpAnimation = skip;
    });
    this.owns(() => clock.clear(this.timer));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity, gd.bag, gd.xunbao);
    this.activityId = Number(this.opd.data);
    const row = cm.activitys[this.activityId];
    const time = untilEnd(this.left, row);
    this.txt_time.text = time?.timelimit ?? '';
    this.txt_time.color = Logic.getCol(GREEN);
    this.btn_check.selected = gd.xunbao.ask_jumpAnimation;
    this.model_grp.stand(showcaseOf(this.activityId), 156, 252);
    this.rewardshow();
    this.updatecost();
    this.updaRedHint();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'huntResult' && payload) {
      if (!uim.getUI(UIType.huntResult)) uim.show(UIType.huntResult, new UIData(payload, this.activityId, this.rewardCount));
      this.updatecost();
    }
    if (id === 'bag') {
      this.updaRedHint();
      this.updatecost();
    }
    if (id === 'secretStore') this.rewardshow();
  }
  private updatecost(): void {
    const shown = Math.min(this.ways.length, this.options.length);
    const left = (this.width - (shown - 1) * PITCH - WAY) / 2;
    for (const [at, button] of this.ways.entries()) {
      const option = this.options[at];
      button.x = left + at * PITCH;
      button.visible = !!option;
      button.label = `寻宝${option?.count ?? 0}次`;
      this.addUseConsumption(option && { cost: option.cost.join('#') }, button.x + 12, 322, true, 0, at + 1);
    }
  }
  private updaRedHint(): void {
    const keys = gd.bag.getCount(KEY);
    for (const [at, button] of this.ways.entries()) this.updateUIEff(button, keys >= (GLOWS[at] ?? 0) ? UIEffect.BUTTON_EFF_RED : null);
  }
  private rewardshow(): void {
    const pool = Object.values(cm.fuliwheel[this.activityId] ?? {}) as WheelRow[];
    this.list_item.items = pool
      .sort((a, b) => a.index - b.index)
      .map(({ item }) => {
        const [id, count] = pairs(item)[0] ?? [0, 0];
        return Object.assign(GridFactory.createItemGridVo(id, undefined, count), { rewardReceived: hasTitle(id) });
      });
  }

  private clickHuntHandler(option: DrawOption | undefined): void {
    if (!option) return;
    if (!canPay(option)) tellHowToGet();
    else askToDraw(option, () => this.hunt(option));
  }
  private hunt({ count }: DrawOption): void {
    this.rewardCount = count;
    clock.clear(this.timer);
    if (gd.xunbao.ask_jumpAnimation) this.send(count);
    else this.doTween(count);
  }
  protected send(count: number): void {
    draw(this.activityId, count);
  }
  private doTween(count: number): void {
    let at = 0;
    this.timer = clock.every(PACE, () => {
      this.light?.dispose();
      this.light = null;
      const cell = this.list_item.row(at++);
      if (at > CELLS) {
        clock.clear(this.timer);
        this.send(count);
      } else if (cell) {
        this.light = this.effGroup.addChild(assign(new NameMovieClip(), { x: cell.x - 14, y: cell.y - 15, source: 'openBoxEff1' }));
        this.light.scale.set(0.94);
        this.light.play();
      }
    });
  }
}
/** A title needs to be won only once: it lies in the hunt's store or the bag, or is worn. */
function hasTitle(itemId: number): boolean {
  const row = cm.item[itemId];
  if (row?.[ItemCol.useType] !== GRANTS_TITLE) return false;
  const [title = 0] = splitNum(row[ItemCol.useParam], '#');
  const stored = gd.xunbao.mibaoWarehouseData?.item.some((one) => one?.itemId === itemId);
  return !!stored || !!gd.fame.titleDic[title] || !!gd.bag.itemCount[itemId];
}
