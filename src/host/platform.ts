// The host's own objects. These are what works without one; a host edition puts its operations in their place.
import { fresh } from '../utils/fresh.ts';
import { reload } from './page.ts';

export const platform = fresh(() => ({
  /** Starts the game anew; the text is for the player. */
  reload(_text = ''): void {
    reload();
  },
  /** Asks the host to pay and calls back with the text of the order. */
  showPay(_goodsId: number, _ordered: (order: string) => void): void {},
  /** Fetches the archive of tables on mini-game hosts. */
  downLoadCfgZip: (): Promise<void> => Promise.reject(new Error('this host fetches no archive')),
  startPay(_order: string): void {},
  shareClickReport(..._report: unknown[]): void {},
  isActiveBtnShow: (_button: number): boolean => false,
  getActiveBtnImageUrl: (_button: number): string => '',
  onActiveBtnBeClick(_button: number): void {},
}));

/** Told when much memory has become free, and of every window that closes. */
export const gcm = fresh(() => ({
  triggerGC(): void {},
  addWinNum(): void {},
}));
