// Memberships of the publishing platforms, and the gifts that they bring, by page.

import { clock, cm, gd, ncm, net } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { page as host } from '../host/page.ts';
import type { Payload } from '../net/module.ts';
import type { Platformgift } from '../net/modules/platformgift.ts';
import type { HalcorRewardRow } from '../tables/activities.ts';
import type { SuperVipRow } from '../tables/rules.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

type Gift = Payload<typeof Platformgift, 139003>;
type Pages = Payload<typeof Platformgift, 139001>;

export const GiftState = { unmet: 0, ready: 1, claimed: 2 } as const;
/** Pages whose gifts the rules below know apart. */
export const GiftPage = { overview: 4, vip: 8, online: 9, titleAndBuff: 11, share: 17, box: 32, crazy: 107, signIn: 108 } as const;
/** Their gifts ask for a level of the membership. */
const BY_LEVEL = [8, 10, 11, 12, 13, 14];
const NEVER = [26, 27];
const TIERS = [43, 44, 45, 46];
/** Entries that lead to a page in place of giving something. */
export const LINKS = ['充值加赠', '游劵礼包', '专属服务', '充值共享', '生日专属', '高阶会员'];
/** On these channels the server's state alone tells of a gift by level. */
const BY_STATE = [6, 111];
const TWO_LEVELS = 19;
const DESKTOP = [2, 3];
const AGAIN = 1000;

const channel = () => Number(gameVars.channel);
export const giftsOf = (page: number): HalcorRewardRow[] =>
  Object.values(cm.halcorReward).flatMap((row) => (row?.group === page && splitNum(row.channel, '#').includes(channel()) ? [row] : []));
/** The tier's codes are no order: 3 and 4 are the lower ones. */
export const tierOf = (code: number): number => ({ 1: 5, 2: 6 })[code] ?? code;

export class OperData extends DataBase<'operData'> {
  /** By page. */
  operRewardInfo: Record<number, Gift[]> = {};
  /** From when a gift for time online can be claimed, in server seconds. */
  operOnlineTime: Record<number, number> = {};
  /** Levels of the platform's own membership. */
  operLv = 0;
  operVipExtra = 0;
  operNormalLv = 0;
  /** The tier and points of the game hall's membership. */
  ferroLv = 0;
  ferroExp = 0;
  /** The window of tiers has not been opened in this run. */
  ferroFirst = true;
  blueInfo: Payload<typeof Platformgift, 139004> | undefined;
  /** The buff of the platform's privileges, 0 for none. */
  operBuffId = 0;
  /** What the page for sharing, and a claim, still wait for. */
  timer = 0;
  private timer2 = 0;

  getOperRewardInfo(pages: Pages): void {
    this.operRewardInfo = Object.fromEntries(pages.flatMap((one) => (one ? [[one.page, one.gifts.flatMap((gift) => gift ?? [])]] : [])));
    this.sendNotif('platformGift');
  }
  changeOperRewardInfo(gift: Gift): void {
    const list = this.operRewardInfo[cm.halcorReward[gift.giftId]?.group ?? 0];
    const at = list?.findIndex(({ giftId }) => giftId === gift.giftId) ?? -1;
    if (list && at >= 0) list[at] = gift;
    else list?.push(gift);
    this.sendNotif('platformGift', gift);
  }
  getOperLv(member: Payload<typeof Platformgift, 139004>): void {
    this.blueInfo = member;
    this.sendNotif('memberLevel');
  }
  getOperOnlineTime(times: Payload<typeof Platformgift, 139006>): void {
    for (const one of times) if (one) this.operOnlineTime[one.configId] = one.getTime;
    this.sendNotif('onlineRewards');
  }
  getOperBuff(buffId: number): void {
    this.operBuffId = buffId;
    this.sendNotif('privilegeBuff', buffId);
  }
  setFerro(level: number, exp: number): void {
    this.ferroLv = level;
    this.ferroExp = exp;
    this.sendNotif('ferroLevel');
  }

  /** The page runs in the platform's own box client, which shows buttons of its own. */
  checkIsHeZi(): boolean {
    return !!host.inBox;
  }
  /** The row of the own publishing channel. */
  getSuperVipCfg(): SuperVipRow | undefined {
    return Object.values(cm.supervip).find((row) => row?.channel === channel());
  }
  /** What entry button `k` leads to: pages in groups. */
  getPages(k: number): number[][] {
    const row = this.getSuperVipCfg();
    const packed = [row?.icon1, row?.icon2, row?.icon3, row?.icon4][k];
    return packed ? packed.split('&').map((group) => splitNum(group, '#')) : [];
  }
  getRewardInfo(page: number): Gift[] | undefined {
    return this.operRewardInfo[page];
  }
  /** Only the box client can claim it. */
  needsBox({ group, register = 0 }: HalcorRewardRow): boolean {
    return !this.checkIsHeZi() && (group === GiftPage.box || register > 0);
  }
  getRewardState(page: number, giftId: number): number {
    const row = cm.halcorReward[giftId];
    const status = this.operRewardInfo[page]?.find((gift) => gift.giftId === giftId)?.status;
    if (!row || !status || NEVER.includes(page) || this.needsBox(row)) return GiftState.unmet;
    const needed = TIERS.includes(page) && row.goal ? Number(cm.goals[row.goal]?.param) : 0;
    return tierOf(this.ferroLv) < needed ? GiftState.unmet : status;
  }

  checkOperHint(k: number): boolean {
    return this.getPages(k)
      .flat()
      .some((page) => this.checkHintByGroup(page));
  }
  checkHintByGroup(page: number): boolean {
    if (page === GiftPage.overview || page === GiftPage.crazy) return false;
    if (page === GiftPage.online && !DESKTOP.includes(gameVars.client)) return false;
    if (page === GiftPage.signIn) return Number(gd.angler.fuli_qiandao) === 1;
    if (BY_LEVEL.includes(page)) return this.checkOperVipHint(page);
    return giftsOf(page).some((gift) => this.getRewardState(page, gift.id) === GiftState.ready && !LINKS.includes(gift.name));
  }
  /** The first gift that was not claimed decides. */
  checkOperVipHint(page: number, type = 0): boolean {
    const row = giftsOf(page).find((gift) => (!type || gift.type === type) && this.getRewardState(page, gift.id) !== GiftState.claimed);
    if (!row) return false;
    if (BY_STATE.includes(channel())) return this.getRewardState(page, row.id) === GiftState.ready;
    const level = this.levelFor(row);
    if (page === GiftPage.titleAndBuff) return level >= 1;
    const [low, high] = splitNum(row.extraLvs || row.levels, '#');
    return low === undefined ? level >= (row.level ?? 0) : level >= low && level <= (high ?? low);
  }
  /** The level that a gift asks for is one of these. */
  levelFor({ group, extraLvs }: HalcorRewardRow): number {
    if (extraLvs) return this.operVipExtra;
    return group === GiftPage.vip && channel() === TWO_LEVELS ? this.operNormalLv : Logic.getOperLv();
  }
  /** The lowest level that a gift still asks for, 0 when the player has it. */
  missingLevel(row: HalcorRewardRow): number {
    const needed = splitNum(row.extraLvs || row.levels, '#')[0] ?? row.level ?? 0;
    return this.levelFor(row) < needed ? needed : 0;
  }

  /** Of a burst of claims only the last is sent, a second later. */
  sendLQCorbRewardMsg(giftId: number): void {
    if (this.timer2) {
      clock.clear(this.timer2);
      ncm.err('操作频繁！！！');
    }
    this.timer2 = clock.after(AGAIN, () => {
      this.timer2 = 0;
      net.PlatformgiftModel.ins().claimGift(giftId);
    });
  }
  /** Sharing happens outside the game: a second later it counts. */
  share(): void {
    clock.clear(this.timer);
    this.timer = clock.after(AGAIN, () => net.PlatformgiftModel.ins().share());
  }
}
