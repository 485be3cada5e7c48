// The player has died: who did it, how long until revival, and the ways to come back sooner.
import type { ReliveData } from '../data/ArpgInstanceData.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, mStage, net, npcDialogManager, uim, zorlGame } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import type { Payload } from '../net/module.ts';
import type { MapModule } from '../net/modules/map.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { escapeMarkup } from '../utils/markup.ts';
import { pairs } from '../utils/packed.ts';
import { AlertReliveDialogSkin } from './AlertReliveDialog.skin.ts';
import { column } from './column.ts';

const IN_TOWN = 1;
const ON_THE_SPOT = 2;
const OTHER_MAP = 67001;
const REVIVAL = 67019;
const SHOPS = [UIType.store, UIType.itemSources];
const LOOK = 100;

export class AlertReliveDialog extends skinned(PopUpBase, AlertReliveDialogSkin) {
  protected override modal = true;
  /** The player looks for what revival costs. */
  private isShopping = false;
  private readonly left = new Countdown(
    this,
    (seconds) => {
      this.txt_outtime.text = seconds;
    },
    () => this.timeOver(),
  );
  private get death(): ReliveData {
    return this.opd.data as ReliveData;
  }

  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => net.MapModel.ins().revive(IN_TOWN));
    this.btn_agree.on(TP, () => this.reviveHere());
    this.every(LOOK, () => this.stepAside());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(net.MapModel.ins(), gd.bag);
    const { id, param, times, auto = false, cost, txt = '', atOnce = false } = this.death;
    const row = cm.tipsBox[id];
    this.txt_decs.markup = Lang.get(row?.zhushi ?? '', ...param.map(escapeMarkup));
    const [cancel = '回城复活', agree = '原地复活'] = row?.buttons?.split('#') ?? [];
    this.btn_cancel.label = cancel;
    this.btn_agree.label = agree;
    this.txt_outtime.visible = times > 0;
    this.txt_force.visible = times > 0;
    this.btn_cancel.visible = !auto;
    this.btn_agree.visible = !!cost;
    this.btn_cancel.main = atOnce;
    this.btn_agree.main = !atOnce;
    // Whoever only waits may watch the scene meanwhile; the others choose.
    this.btn_close.visible = auto;
    this.txt_free.text = txt;
    this.group_cost.visible = !!cost && !txt;
    this.showCost();
    if (times > 0) this.left.until(DateUtil.serverNow() / 1000 + times);
    this.arrange();
  }
  private showCost(): void {
    const { cost } = this.death;
    if (cost) this.group_cost.data = { cost };
  }
  private arrange(): void {
    const { width, txt_decs, txt_outtime, txt_force, btn_cancel, btn_agree, group_cost, txt_free, bg } = this;
    let y = column(width, 56, 8, [txt_decs, txt_outtime, txt_force]) + 8;
    const price = group_cost.visible ? group_cost : txt_free;
    if (btn_agree.visible) {
      btn_agree.position.set(216, y);
      btn_cancel.position.set(48, y);
      price.position.set(216 + (btn_agree.width - price.width) / 2, y + 42);
      y += 24;
    } else btn_cancel.position.set((width - btn_cancel.width) / 2, y);
    this.height = bg.height = y + (btn_cancel.visible ? 56 : 12);
    this.onResize(mStage.stageWidth, zorlGame.getStageHeight());
  }
  private reviveHere(): void {
    const { cost, txt } = this.death;
    const [[itemId] = [0]] = pairs(cost);
    if (txt || Logic.checkCostItems(cost)) net.MapModel.ins().revive(ON_THE_SPOT);
    else {
      gd.bag.showLack(itemId);
      this.isShopping = true;
    }
  }
  /** Shops lie below it: it comes back when they have closed. */
  private stepAside(): void {
    this.visible = !(this.isShopping && SHOPS.some((uiType) => uim.getUI(uiType)));
  }
  /** Where the server does not revive by itself, the player wakes up in town. */
  private timeOver(): void {
    if (!this.death.auto) net.MapModel.ins().revive(IN_TOWN);
  }
  override update(id: Note | number, payload?: unknown): void {
    if (id === 'currencies') this.showCost();
    const revived = id === REVIVAL && (payload as Payload<typeof MapModule, 67019>).lid.equals(gd.player.uid);
    if (revived || id === OTHER_MAP) uim.hide(this.uiType);
  }
  protected override closed(): void {
    super.closed();
    npcDialogManager.checkShowH5H5RightActiveCtrl(true);
  }
}
