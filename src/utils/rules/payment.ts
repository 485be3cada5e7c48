// Where a purchase goes: the host, a QR code, a web page, or items in place of money.
import type { RechargeRow } from '../../tables/rules.ts';

export const toPay = (_rechargeId: number): void => {};
/** For rows that may be bought with items. */
export const toPayByCfg = (_row: RechargeRow | undefined): void => {};
export const openPay = (): void => {};
export const checkOpenRecharge = (_flag = false): void => {};
/** Whether the messaging app's edition may offer purchases now. */
export const lumoMMCheck = (_flag: boolean, _id = 0): boolean => true;
