// Where a purchase goes: the host, a QR code, a web page, or items in place of money.
import { cm, gd, ncm, platformManager, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { platform } from '../../host/platform.ts';
import { Vars } from '../../shell/Vars.ts';
import type { RechargeRow } from '../../tables/rules.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { checkCondition, checkCostItems, getDiscontentCondition } from './conditions.ts';
import { isMiniGame } from './editions.ts';

/** Tabs of the store: goods and recharge. */
export const StoreRadio = { sc: 0, cz: 1 } as const;

export function toPay(rechargeId: number): void {
  const row = cm.recharge[rechargeId];
  if (!row) return;
  if (!checkCondition(row.condition)) {
    ncm.err(getDiscontentCondition(row.condition));
    return;
  }
  if (Vars.debug) ncm.show(`买id:${row.id}`);
  if (Vars.payType === 1) payOnTheWeb(row);
  else if (Vars.payType === 2) payByHost(row);
  else if (gameVars.isSORN) platformManager.reqOrderInfo(row.id, '');
  else if (isMiniGame()) platform.showPay(row.id, (order) => platformManager.reqOrderInfo(row.id, order));
}
function payOnTheWeb(row: RechargeRow): void {
  if (Vars.erweiurl) uim.showOrHide(UIType.payByCode, new UIData(row));
  else if (Vars.erweicode) uim.showOrHide(UIType.payByCodeDetails, new UIData(row));
  else platformManager.openWindowsUrl(Vars.username, Vars.serverid, 1);
}
function payByHost(row: RechargeRow): void {
  const refused = (isMiniGame() && gameVars.banshu) || (gameVars.isRK && gameVars.isIOS && !gameVars.rk_ios_Allow_pay);
  if (refused) ncm.err('暂未开放');
  else platformManager.buyGoods(row.id, 0);
}

/** For rows that may be bought with items: those in the bag come first. */
export function toPayByCfg(row: RechargeRow | undefined): void {
  if (!row) return;
  if (!row.cost) toPay(row.id);
  else if (checkCostItems(row.cost)) uim.show(UIType.rechargeByItem, new UIData({ rcfg: row, type: 1 }));
  else if (row.cost2 && checkCostItems(row.cost2)) uim.show(UIType.rechargeByItem, new UIData({ rcfg: row, type: 2 }));
  else if (row.cost2) toPay(row.id);
}

/** The recharge tab of the store; `toggle` closes it when it is open. */
export function checkOpenRecharge(toggle = false): void {
  const tab = new UIData(undefined, StoreRadio.cz);
  if (toggle) uim.showOrHide(UIType.store, tab);
  else uim.show(UIType.store, tab);
}
export const openPay = (): void => checkOpenRecharge();

/** Whether the messaging app's edition may offer purchases now: only to whom one of the launcher's limits is behind. */
export function lumoMMCheck(flag: boolean, _id = 0): boolean {
  if (!gameVars.pyBylumo || !flag) return true;
  const { rechargeData: limits } = gameVars;
  if (!limits?.show) return false;
  const passed = (limit: number | undefined, value: number) => Boolean(limit) && value > Number(limit);
  return (
    passed(limits.openday, gd.serv.openDay) ||
    passed(limits.accountrecharge, gd.recharge.allChargeState) ||
    passed(limits.rechangeTimesLimit, gd.recharge.RechargeCnt) ||
    passed(limits.dayrecharge, gd.recharge.dayTotalRecharge)
  );
}
