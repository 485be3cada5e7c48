// Escorts: the cart on its way, how many are left for today, and how one ended.
import { assign } from '../engine/assign.ts';
import { cm, gd, ncm, net, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Escort } from '../net/modules/escort.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { DataBase } from './DataBase.ts';

/** The hours of the day in which escorts bring twice as much. */
const DOUBLE_HOURS = 105;
/** The auto mode that stays with the cart. */
const BESIDE_CART = 5;
export const EscortType = { own: 1, cross: 2 } as const;

export class YaBiaoData extends DataBase<'yabiao'> {
  /** The cart that the player escorts, and the cell where it was last seen. */
  lid?: Long | undefined;
  carGridX?: number | undefined;
  carGridY?: number | undefined;
  /** The beast-taming manual is active. */
  isYspActive = false;
  /** 1 on the own server, 2 across servers; and the rows of the carts. */
  emsType = 0;
  /** The own server's cart that was chosen before the journey. */
  chosenCar?: number | undefined;
  emsId = 0;
  emsIdKf = 0;
  /** Escorts done and allowed today, here and across servers, and carts robbed there. */
  emsNum = 0;
  emsMaxNum = 0;
  emsNumKf = 0;
  emsMaxNumKf = 0;
  kfRobCount = 0;

  updateEms({ type, count, maxCount, carId, lid, x, y }: Payload<typeof Escort, 105002>): void {
    const cross = type === EscortType.cross;
    assign(this as YaBiaoData, cross ? { emsNumKf: count, emsMaxNumKf: maxCount } : { emsNum: count, emsMaxNum: maxCount });
    assign(this as YaBiaoData, cross ? { emsIdKf: carId } : { emsId: carId });
    // Row 0 is a cart as well: only its id tells that there is one.
    if (!lid.isZero()) {
      this.emsType = type;
      this.follow(lid, x, y);
    } else if (this.emsType === type) this.closeNotice();
    this.sendNotif('escortsLeft');
  }
  private follow(lid: Long, carGridX: number, carGridY: number): void {
    const starts = !this.lid?.equals(lid);
    assign(this as YaBiaoData, { lid, carGridX, carGridY });
    if (!starts) return;
    gd.arpgInst.setAutoFight(BESIDE_CART);
    gd.arpgInst.sendNotif('scenePlay');
  }
  /** Beside the cart, wherever it is by now. */
  escort(): void {
    if (gd.arpgInst.autoFightType === BESIDE_CART) ncm.err('正在护送镖车');
    else gd.arpgInst.setAutoFight(BESIDE_CART);
  }
  updateRobCount(count: number): void {
    this.kfRobCount = count;
    this.sendNotif('escortsLeft');
  }
  isDoubleEms(): 0 | 1 {
    return DateUtil.checkDailyState(DOUBLE_HOURS) === 1 ? 1 : 0;
  }
  /** 16:00-18:00 */
  get doubleHours(): string {
    const { startTime = 0, overTime = 0 } = cm.dailyActivityTime[DOUBLE_HOURS] ?? {};
    return [startTime, overTime].map((minute) => DateUtil.getHour(gd.serv.curZeroTime / 1000 + minute * 60)).join('-');
  }
  requestStart(carId: number, type: number): void {
    net.EscortModel.ins().chooseCart(carId, type, 0);
    net.EscortModel.ins().start();
  }
  getEmsResult(result: Payload<typeof Escort, 105003>): void {
    const emsId = result.type === EscortType.cross ? this.emsIdKf : this.emsId;
    this.closeNotice();
    uim.show(UIType.escortResult, new UIData({ ...result, emsId }));
    this.sendNotif('escortResult');
  }
  /** No cart is on its way any more. */
  closeNotice(): void {
    assign(this as YaBiaoData, { lid: undefined, carGridX: undefined, carGridY: undefined, emsType: 0 });
  }
  activateManual(active: boolean): void {
    this.isYspActive = active;
    this.sendNotif('escortManual');
  }
}
