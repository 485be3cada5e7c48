// The nation war: its cities and camps, the hours of signing up and choosing a camp, and the end of today's battle.
import { assign } from '../engine/assign.ts';
import { clock, cm, emIns, gd, uim } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { LocalCache } from '../host/LocalCache.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Country } from '../net/modules/country.ts';
import { GlobalId } from '../tables/names/global.ts';
import type { DailyActivityTimeRow } from '../tables/rules.ts';
import { tellNews } from '../ui/news.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Monster } from '../world/Monster.ts';
import type { Player } from '../world/Player.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

type Reply<Id extends keyof (typeof Country)['replies'] & number> = Payload<typeof Country, Id>;
type Signing = Reply<201002>;
type Camp = Reply<201010>;
type Called = NonNullable<Reply<201019>>;
export type Member = NonNullable<Camp['playerList'][number]>;
export type City = NonNullable<Reply<201005>[number]>;
export type CampRank = NonNullable<Reply<201007>[number]>;
export type OfficeHolder = NonNullable<Reply<201024>[number]>;
export type Officer = NonNullable<Reply<201022>['rankInfoList'][number]>;

export const EMPEROR = 1;
const BATTLE = 44;
/** On the device, where it keeps anything: the last offer that was told. */
const OFFERED = 'nationWar';
const LAST = 30_000;
const DAY = 86_400;

export class GuozhanData extends DataBase<'guozhan'> {
  cityInfoList: City[] = [];
  campRankList: CampRank[] = [];
  /** The players by rank, and the three of the headlines. */
  gzRankList: Officer[] = [];
  gznewRankList: Officer[] = [];

  /** The player has signed up, and for which camp; 0 for none yet. */
  isBaoming = false;
  zhengyinNum = 0;
  /** Server seconds. */
  beginTimes = 0;
  attendEndTimes = 0;
  selectCampBeginTimes = 0;
  selectCampEndTimes = 0;
  /** A country was to be chosen, and is still. */
  choosing = false;
  /** Opens the window of signing up when its time comes. */
  private prompt = 0;
  private offered = '';

  myCamp = 0;
  myKing = '';
  notice = '';
  /** Of all camps. */
  officers: OfficeHolder[] = [];
  isTakeRwd = false;
  top3Info: NonNullable<Camp['topPlayerInfoList'][number]>[] = [];
  myCampList: Member[] = [];
  KingUid?: Long | undefined;
  /** The office that the emperor is about to give: 1 the fourth, 2 the fifth. */
  curPos = 0;

  /** Which camp owns the monster that everybody fights for. */
  curMonsterOwnInfo?: { lid: Long; ownerCamp: number } | undefined;
  /** Monsters that were called onto the map, by their decimal id. */
  CallMonsterInfo: { [uid: string]: Called } = {};

  /** The end of today's battle, server milliseconds; and what waits for its last seconds. */
  curEndTime = 0;
  endTimeid = 0;
  private gzActTimeArr?: DailyActivityTimeRow[];

  updateCityInfo(cities: Reply<201005>): void {
    this.cityInfoList = present(cities);
    this.sendNotif('warCities');
  }
  updateCampRankInfo(camps: Reply<201007>): void {
    this.campRankList = present(camps);
    this.sendNotif('warCamps');
  }
  updateGuanzhiRankInfo({ rankInfoList, officeHistoryList }: Reply<201022>): void {
    this.gzRankList = present(rankInfoList);
    this.gznewRankList = present(officeHistoryList);
    this.sendNotif('officeRanking');
  }

  /** Whom the war concerns is told when there is something to do. */
  setBaomingInfo(msg: Signing): void {
    const { beginTimes, attendEndTimes, selectCampBeginTimes, selectCampEndTimes } = msg;
    assign(this as GuozhanData, { isBaoming: msg.hasAttend, zhengyinNum: msg.campNumber });
    assign(this as GuozhanData, { beginTimes, attendEndTimes, selectCampBeginTimes, selectCampEndTimes });
    (emIns.firstPlayer as Player | null)?.joinCamp(msg.campNumber);
    clock.clear(this.prompt);
    const now = DateUtil.serverNow() / 1000;
    const over = attendEndTimes <= now;
    this.choosing = msg.hasAttend && !msg.campNumber && (this.choosing || now >= selectCampBeginTimes);
    const listed = splitNum(cm.global[GlobalId.nationWarPlatforms]?.value, '#').includes(Number(gameVars.platform || Number.NaN));
    if (listed && (msg.hasAttend || !over)) {
      if (!msg.hasAttend && now >= beginTimes && now <= attendEndTimes) this.offer();
      else if (!msg.hasAttend && now < beginTimes) this.promptAt(beginTimes);
      if (msg.hasAttend && over && !msg.campNumber) {
        if (now < selectCampBeginTimes) this.promptAt(selectCampBeginTimes);
        else if (now <= selectCampEndTimes) this.offer();
      }
    }
    this.sendNotif('warBegins');
  }
  private promptAt(seconds: number): void {
    this.prompt = clock.after(seconds * 1000 - DateUtil.serverNow(), () => this.offer());
  }
  /** Once for signing up, and once for a camp, also if she comes back meanwhile: who has closed it knows where it is. */
  private offer(): void {
    const offer = [gd.player.uid, this.beginTimes, this.isBaoming].join(' ');
    if ([this.offered, LocalCache.getValue(OFFERED)].includes(offer) || !Logic.checkOpenLevel(UIType.warSignUp)) return;
    this.offered = offer;
    LocalCache.putValue(OFFERED, offer);
    const text = this.isBaoming ? '请选择要加入的国家' : '报名已经开始';
    tellNews({ picture: 'fubenBtn_guozhan', title: '国战', text, opens: UIType.warSignUp });
  }

  updateCampInfo(msg: Camp): void {
    this.myCamp = msg.ca;
    this.myKing = msg.kn;
    this.notice = msg.an;
    this.isTakeRwd = msg.hasDraw;
    this.myCampList = present(msg.playerList);
    this.top3Info = present(msg.topPlayerInfoList);
    this.findKing();
    this.sendNotif('warOffices');
  }
  changeCampResult({ rid1, po1, rid2, po2 }: Reply<201012>): void {
    for (const [rid, po] of [[rid1, po1] as const, [rid2, po2] as const]) {
      const member = !rid.isZero() && this.myCampList.find((one) => one.rid.equals(rid));
      if (member) member.po = po;
    }
    this.findKing();
    this.sendNotif('warOffices');
  }
  private findKing(): void {
    this.KingUid = this.myCampList.find(({ po }) => po === EMPEROR)?.rid;
  }
  setOfficers(officers: Reply<201024>): void {
    this.officers = present(officers);
    this.sendNotif('warOfficers');
  }
  setGzNotice(notice: string): void {
    this.notice = notice;
    this.sendNotif('warNotice');
  }
  gotRwd(): void {
    this.isTakeRwd = true;
    this.sendNotif('warOffices');
  }

  updateCurMonsterOwnInfo(owner: Reply<201017>): void {
    this.curMonsterOwnInfo = owner;
    for (const monster of Object.values(emIns.getAllMonster())) (monster as Monster).updateOwnInfo();
  }
  updateCallMonsterInfo(called: Reply<201018>): void {
    this.CallMonsterInfo = Object.fromEntries(present(called).map((one) => [one.mUid.toString(), one]));
    this.sendNotif('calledMonsters');
  }
  addCallMonster(called: Reply<201019>): void {
    if (!called) return;
    this.CallMonsterInfo[called.mUid.toString()] = called;
    this.sendNotif('calledMonsters');
  }
  delCallMonster(uid: Long): void {
    delete this.CallMonsterInfo[uid.toString()];
    this.sendNotif('calledMonsters');
  }

  /** Today's battle, until it is over. */
  get battle(): DailyActivityTimeRow | undefined {
    this.gzActTimeArr ??= present(Object.values(cm.dailyActivityTime)).filter(({ activityType }) => activityType === BATTLE);
    return this.gzActTimeArr.find((row) => DateUtil.getActivityForeshow(row, 1, true) > 0);
  }
  get runs(): boolean {
    return !!this.battle && DateUtil.getActivityForeshow(this.battle, 0) <= 0;
  }
  /** When the battle begins or, while it runs, ends: server seconds; 0 where none is held. */
  get next(): number {
    const { battle, runs } = this;
    const row = battle ?? this.gzActTimeArr?.[0];
    if (!row) return 0;
    const left = DateUtil.getActivityForeshow(row, runs ? 1 : 0);
    return Math.ceil((DateUtil.serverNow() + left) / 1000) + (battle ? 0 : DAY);
  }
  /** Begins to wait for the last seconds of today's battle. */
  calCurEndTime(): void {
    const { battle } = this;
    if (battle) this.curEndTime = gd.serv.curZeroTime + battle.overTime * 60_000;
    if (!this.endTimeid && this.curEndTime) this.updateEndTime();
  }
  updateEndTime(): void {
    if (this.curEndTime - DateUtil.serverNow() <= LAST) {
      this.clearTime();
      uim.show(UIType.warCountdown);
    } else if (!this.endTimeid) this.endTimeid = clock.every(1000, () => this.updateEndTime());
  }
  clearTime(): void {
    clock.clear(this.endTimeid);
    this.endTimeid = 0;
  }
}
