// Devouring: things of the bag are fed to a line of growth, which gives materials back.
import type { BagEquipRender, Cell } from '../../controls/BagEquipRender.ts';
import { DevourData } from '../../data/DevourData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, ncm, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { TextId } from '../../tables/names/texts.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { showRules } from '../../ui/showRules.ts';
import { tapRule } from '../../ui/tapRule.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { DevourSkin } from './DevourPanel.skin.ts';

const DEVOUR = 6;
/** The list sorts taps out itself. */
const FROM = 33;
const PREVIEW = 100;

/** Insured pieces stay. */
const isFood = (one: NonNullable<Cell>): boolean =>
  one.devour === 1 && !!cm.devouritem[one.itemId ?? 0] && !(one.lid && gd.insure.isInsureEquip(one.lid));

export class DevourPanel extends skinned(UIBase, DevourSkin) {
  protected override myCreated(): void {
    loopEffect(this.grp_cloud, 'cloudEff', true, -240, -240, 2);
    const tapped = tapRule<NonNullable<Cell>>(
      this,
      (cell) => (Capability.mobileUI ? this.look(cell) : this.put(cell)),
      (cell) => this.put(cell),
    );
    this.bagList.itemTap.on((cell) => {
      if (cell?.config) tapped(cell);
    });
    this.eatList.itemTap.on((one) => {
      if (one) gd.devourdata.PutDevItem({ itemId: one.itemId, count: 0 });
      else this.showBag(true);
    });
    this.btn_eat.on(TP, () => gd.devourdata.SendEat());
    this.btn_up.on(TP, () => net.DevourModel.ins().raise());
    this.btn_reward.on(TP, () => this.after(PREVIEW, () => this.preview()));
    this.btn_qustion.on(TP, () => showRules(TextId.devouring));
    this.btn_back.on(TP, () => this.showBag(false));
    this.btn_put.on(TP, () => this.showBag(true));
    const hide = () => {
      this.Gr_Pre.visible = false;
    };
    this.owns(mStage.on('pointerdown', hide));
  }
  protected override refr(): void {
    this.bindSubject(gd.bag, gd.devourdata);
    this.showBag(true);
    this.drawBag();
    this.drawList();
  }
  override update(id: Note): void {
    if (id === 'bag') {
      gd.devourdata.lowerToBag();
      this.drawBag();
    }
    if (id === 'devourList') this.drawList();
    if (id === 'bag' || id === 'devourList') this.drawLevel();
  }
  private showBag(on: boolean): void {
    this.Gr_bag.visible = on;
    this.Gr_sx.visible = !on;
    this.drawLevel();
  }
  /** What can be devoured comes first. */
  private drawBag(): void {
    const cells = Object.values(gd.bag.bagDic)
      .filter(({ itemId, count }) => cm.item[itemId] && count > 0)
      .map((record) => assign(gd.forge.cloneEquip(record), { from: FROM, showRect: !isFood(record) }));
    this.bagList.items = [...cells.filter(({ showRect }) => !showRect), ...cells.filter(({ showRect }) => showRect)];
  }
  private drawList(): void {
    const put = Object.values(gd.devourdata.EatDevlist);
    this.eatList.items = Array.from({ length: DevourData.PLACES }, (_, at) => put[at] ?? null);
  }
  private drawLevel(): void {
    const level = gd.devourdata.Devourlv;
    const [now, next] = [cm.devour[level], cm.devour[level + 1]];
    this.txt_lv.text = `吞噬等级 ${level}级`;
    this.txt_wjh.visible = !level;
    this.curData.markup = level ? CommonUtils.getAttr(now?.attribute) : '';
    this.nextData.markup = CommonUtils.getAttr(next?.attribute, { isCur: false });
    this.txt_full.visible = !next;
    this.txt_contion.text = now?.cost ? Logic.getConditionListShow(now.condition) : '';
    this.btn_up.enabled = !!now?.cost;
    this.clearUseConsumption();
    if (this.Gr_sx.visible && now?.cost) this.addUseConsumption({ cost: now.cost }, this.Gr_sx.x + 148, 326);
  }

  private look(cell: NonNullable<Cell>): void {
    (this.bagList.row(this.bagList.items.source.indexOf(cell)) as BagEquipRender | undefined)?.showTips();
  }
  private put(cell: NonNullable<Cell>): void {
    const { itemId = 0, lid, count = 0 } = cell;
    if (!isFood(cell) || !Logic.checkCondition(cm.devouritem[itemId]?.condition)) ncm.err('该物品不可被吞噬');
    else if (count > 1) uim.show(UIType.itemQuantity, new UIData(DEVOUR, [itemId, lid, -1, count]));
    else gd.devourdata.PutDevItem({ itemId, count: 1 });
  }
  private preview(): void {
    const sum = new Map<number, number>();
    for (const { itemId, count } of Object.values(gd.devourdata.EatDevlist))
      for (const given of BoxUtil.getItemOrBox(cm.devouritem[itemId]?.spit))
        sum.set(given.itemId ?? 0, (sum.get(given.itemId ?? 0) ?? 0) + (given.count ?? 0) * count);
    if (!sum.size) {
      ncm.err('请先在下方放入道具');
      return;
    }
    this.prelist.items = [...sum].map(([itemId, count]) => GridFactory.createItemGridVo(itemId, undefined, count));
    this.prelist.x = (300 - this.prelist.contentWidth) / 2;
    this.Gr_Pre.visible = true;
  }
  protected override closed(): void {
    gd.devourdata.ClearDevour();
  }
}
