// The window of those who serve: the healer, and others who do one thing each.
import type { Answer } from '../alert/AlertDialog.ts';
import { itemMarkup } from '../controls/itemName.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net, uim } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { GlobalId } from '../tables/names/global.ts';
import { QuestionId } from '../tables/names/questions.ts';
import type { NpcRow } from '../tables/tasks.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Countdown } from '../utils/Countdown.ts';
import { Html } from '../utils/Html.ts';
import { pairs, splitNum } from '../utils/packed.ts';
import { openForm } from '../utils/rules/prices.ts';
import { NpcFunction } from './ids.ts';
import { NpcNewFunctionSkin } from './NpcNewFunction.skin.ts';

const START_TOWN = 418;

/** The price of the next paid cure, "currency#n": "uses|price&uses|price", where the last tier reached holds. */
export function curePrice(used: number): string {
  const tiers = (cm.global[GlobalId.curePrices]?.value ?? '').split('&').map((tier) => tier.split('|'));
  return tiers.findLast(([uses, price]) => price && used + 1 >= Number(uses))?.[1] ?? cm.tipsBox[QuestionId.cure]?.cost ?? '';
}

const [SIMPLE, GOOD] = [0, 1];
/** Carts of the own server, the good one for its price. */
function chooseCart(): void {
  const { chosenCar } = gd.yabiao;
  gd.yabiao.chosenCar = undefined;
  if (chosenCar !== undefined) {
    gd.yabiao.requestStart(chosenCar, 1);
    return;
  }
  const price = pairs(cm.biaoche[GOOD]?.cost).map(([id, count]) => `${itemMarkup(openForm(id))} * ${count}`);
  const question = `高级镖车的奖励更丰厚，需要消耗${price.join('，')}。要护送哪一辆？`;
  const start = (carId: number) => gd.yabiao.requestStart(carId, 1);
  alertDlgManager.showAlert(question, '护送镖车', ['低级镖车', '高级镖车'], (answer) => {
    if (answer.startsWith('AGREE')) start(GOOD);
    else if (answer.startsWith('CANCEL')) start(SIMPLE);
  });
}

export class NpcNewFunction extends skinned(PopUpBase, NpcNewFunctionSkin) {
  /** The activity into whose map it leads: a row of `cm.dailyActivityTime`. */
  type = 0;
  /** Seconds until the next free cure. */
  time = 0;
  private readonly cooling = new Countdown(this, (seconds) => this.showYiShiCdTime(seconds));

  get npcCfg(): NpcRow {
    return this.opd.data as NpcRow;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_cure0.on(TP, () => this.cure());
    this.btn_cure1.on(TP, () => this.quickCure());
    this.btn_g.on(TP, () => this.serve());
  }
  protected override refr(): void {
    super.refr();
    this.type = this.opd.num(0) || Number(this.npcCfg.param) || 0;
    this.bindSubject(gd.cure, gd.player);
    this.showInfo();
  }
  override update(id: Note): void {
    if (id === 'nextCure') this.cooling.until(gd.cure.freeAt);
    else if (id === 'curesLeft') this.updatetimes();
    else if (id === 'privilegeBuff') this.showInfo();
  }
  private showInfo(): void {
    const { title, name, depiction, button = '', id } = this.npcCfg;
    this.txt_title.text = title ?? name;
    this.txt_desc.markup = depiction;
    this.grp_cure.visible = id === NpcFunction.yishi;
    this.btn_g.label = button;
    this.btn_g.visible = button !== '' && (id !== NpcFunction.npcstore || uim.has(UIType.npcStore));
    this.cooling.until(gd.cure.freeAt);
    this.updatetimes();
  }
  private showYiShiCdTime(seconds: number): void {
    this.time = seconds;
    this.txt_special0.markup = `冷却CD: ${Html.str(`${seconds}秒`, seconds ? 'bad' : 'good')}`;
  }
  private updatetimes(): void {
    this.txt_times.text = `今日已治疗：${gd.cure.curetimes}次`;
  }

  private cure(): void {
    if (this.time > 0) ncm.err('【提示】60秒内只能治疗一次！！！');
    else net.CureModel.ins().healFree(0);
  }
  private quickCure(): void {
    const pay = () => net.MapModel.ins().healForMoney();
    if (!gd.cure.quickcurebol) {
      pay();
      return;
    }
    const cost = curePrice(gd.cure.curetimes);
    const answered = (answer: Answer) => {
      if (answer.startsWith('AGREE')) pay();
    };
    alertDlgManager.showAlertById(QuestionId.cure, answered, [splitNum(cost, '#')[1] ?? 0], false, cost);
  }
  private serve(): void {
    const { npcCfg, type } = this;
    const enter = (mapId: number | undefined) => mapId && gd.inst.sendReqEnterArpgMapMessaged(mapId);
    if (npcCfg.id === NpcFunction.qmxbsz && type > 1) {
      const activity = cm.dailyActivityTime[type];
      if (!activity) return;
      enter(splitNum(activity.param, '#')[0]);
    }
    const services: Record<number, () => unknown> = {
      [NpcFunction.ostel]: () => enter(START_TOWN),
      [NpcFunction.banghui]: () => net.UnionModel.ins().goHome(),
      [NpcFunction.shenlong]: () => net.RoleModel.ins().askBlessing(),
      [NpcFunction.yabiao]: chooseCart,
      [NpcFunction.yabiaoKF]: () => uim.show(UIType.crossEscorts),
      [NpcFunction.npcstore]: () => uim.show(UIType.npcStore, new UIData(npcCfg)),
    };
    services[npcCfg.id]?.();
    this.closeUI();
  }
}
