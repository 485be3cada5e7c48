// What each page of the platform's privileges is called and which class shows it. Numbers that stand nowhere here have no page.
import { gd } from '../../globals.ts';
import type { Tab } from '../../ui/TabHost.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { FuliPopSignin } from '../welfare/FuliPopSignin.ts';
import { CodePage } from './CodePage.ts';
import { GiftListPage, WaitingGiftListPage } from './GiftListPage.ts';
import { SingleGiftPage } from './SingleGiftPage.ts';

const NAMES: Record<string, readonly number[]> = {
  新手礼包: [1, 5, 32],
  每日礼包: [2, 7, 21, 51, 53, 103],
  成长礼包: [3, 6, 31, 49, 58],
  在线礼包: [9, 57],
  特权总览: [4],
  VIP礼包: [8, 16],
  VIP每日礼包: [10],
  称号增益: [11],
  累计登录: [15],
  分享礼包: [17],
  等级礼包: [20, 30],
  专属增益: [22, 36],
  登录礼包: [25, 56],
  贵族礼包: [28],
  皮肤礼包: [37],
  礼包特权: [41],
  每周礼包: [42, 104],
  盒子礼包: [48],
  下载礼包: [55],
  特权礼包: [50, 52],
  称号礼包: [54],
  社区礼包: [100, 110],
  身份礼包: [101],
  签到: [108],
  礼包: [109],
  扫码礼包: [111],
  在线客服: [130],
};
const PAGES: Record<number, new () => UIBase> = {
  ...Object.fromEntries([11, 22, 32, 36, 37, 48, 55].map((page) => [page, SingleGiftPage])),
  21: WaitingGiftListPage,
  108: FuliPopSignin,
  111: CodePage,
};

/** The tab of a page, none where there is nothing to show. */
export function pageTab(page: number, listPage: new () => UIBase = GiftListPage): Tab | undefined {
  const name = Object.keys(NAMES).find((one) => NAMES[one]?.includes(page));
  return name ? { name, page: PAGES[page] ?? listPage, hint: () => gd.operData.checkHintByGroup(page) } : undefined;
}
export const pageTabs = (pages: readonly number[], listPage?: new () => UIBase): Record<number, Tab> =>
  Object.fromEntries(pages.flatMap((page) => ((tab) => (tab ? [[page, tab]] : []))(pageTab(page, listPage))));
