// Where a purchase goes: the host, a QR code, a web page, or items in place of money.
import { cm, ncm, platformManager, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { platform } from '../../host/platform.ts';
import type { RechargeRow } from '../../tables/rules.ts';
import type { WindowTraits } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { checkCondition, checkCostItems, getDiscontentCondition } from './conditions.ts';
import { isMiniGame } from './editions.ts';

/** Tabs of the store: goods and recharge. */
export const StoreRadio = { sc: 0, cz: 1 } as const;

/** Whether this edition sells for money. Where it doesn't, nothing that only money buys is shown. */
export const mayBuy = (): boolean => !gameVars.banshu && !(gameVars.isRK && gameVars.isIOS && !gameVars.rk_ios_Allow_pay);
/** Whether that window or page can be shown: those that sell for money go with the purchases. */
export const isOpenToAll = (Made: { traits?: WindowTraits } | object | undefined): boolean =>
  mayBuy() || !(Made && 'traits' in Made && Made.traits?.sells);

export function toPay(rechargeId: number): void {
  const row = cm.recharge[rechargeId];
  if (!row || refused()) return;
  // It may have been pressed in passing.
  if (uim.byKey) {
    ncm.err('请点击按钮付款');
    return;
  }
  if (!checkCondition(row.condition)) {
    ncm.err(getDiscontentCondition(row.condition));
    return;
  }
  if (gameVars.debug) ncm.show(`买id:${row.id}`);
  if (gameVars.payType === '1') payOnTheWeb(row);
  else if (gameVars.payType === '2') platformManager.buyGoods(row.id, 0);
  else if (gameVars.isSORN) platformManager.reqOrderInfo(row.id, '');
  else if (isMiniGame()) platform.showPay(row.id, (order) => platformManager.reqOrderInfo(row.id, order));
}
function payOnTheWeb(row: RechargeRow): void {
  if (gameVars.erweiurl) uim.showOrHide(UIType.payByCode, new UIData(row));
  else if (gameVars.erweicode) uim.showOrHide(UIType.payByCodeDetails, new UIData(row));
  else platformManager.openWindowsUrl(row);
}
function refused(): boolean {
  if (!mayBuy()) ncm.err('暂未开放');
  return !mayBuy();
}

/** For rows that may be bought with items: those in the bag come first. */
export function toPayByCfg(row: RechargeRow | undefined): void {
  if (!row || refused()) return;
  if (!row.cost) toPay(row.id);
  else if (checkCostItems(row.cost)) uim.show(UIType.rechargeByItem, new UIData({ rcfg: row, type: 1 }));
  else if (row.cost2 && checkCostItems(row.cost2)) uim.show(UIType.rechargeByItem, new UIData({ rcfg: row, type: 2 }));
  else if (row.cost2) toPay(row.id);
}

/** The recharge tab of the store; `toggle` closes it when it is open. */
export function checkOpenRecharge(toggle = false): void {
  if (refused()) return;
  const tab = new UIData(undefined, StoreRadio.cz);
  if (toggle) uim.showOrHide(UIType.store, tab);
  else uim.show(UIType.store, tab);
}
export const openPay = (): void => checkOpenRecharge();
