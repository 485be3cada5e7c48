// The hall of fame: who has spent the most in a period, what the places give, and who led in periods before.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Activity } from '../../net/modules/activity.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { HallOfFamePanelSkin } from './HallOfFamePanel.skin.ts';
import { type Famous, HOFRankItem, HOFRewardItem, periodName } from './hofRows.ts';

type Period = Payload<typeof Activity, 4101>;
const Tab = { now: 0, rewards: 1, past: 2 } as const;
const PLACES = 100;
const PAST_PLACES = 10;
const PERIODS = 6;
/** Spending does not count any more in the last half hour. */
const COUNTED_UNTIL = 1800;
const NEXT = 1000;
const captions = (text: string) => Html.str(text, Logic.getCol(46));

export class HallOfFamePanel extends skinned(UIBase, HallOfFamePanelSkin) {
  private readonly f5CD = 60_000;
  private curPeriod = 0;
  /** Whose ranking is shown; 0 while the rewards are. */
  private curShowPeriod = 0;
  private animal: UIPlayerAnimation | null = null;
  private rest = 0;
  private readonly countdown = new Countdown(
    this,
    (seconds) => {
      this.txt_time.markup = `${captions('活动倒计时：')}${DateUtil.getLeftTimeStr3(seconds)}`;
    },
    () => {
      this.txt_time.visible = false;
    },
  );

  private get actMsg(): ActivityRow {
    return this.opd.data as ActivityRow;
  }
  private get tab(): number {
    return this.occupation.selectedValue;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.occupation.selectedValue = Tab.now;
    this.occupation.change.on(() => this.turn());
    this.btn_f5.on(TP, () => {
      gd.activity.hall.HOFLastF5TS = clock.now;
      this.requestData();
      this.updateF5BtnInfo();
    });
    this.btn_desc.on(TP, () => showRules(TextId.hallOfFame));
    this.img_bg.on(TP, () => this.choose(!this.grp_periodi.visible));
    this.list_periodi.itemTap.on(({ periodi }) => {
      net.ActivityModel.ins().askHall(periodi);
      this.choose(false);
    });
    this.list_rank.itemTap.on((entry) => this.curShowPeriod && this.updatePlayerInfo(entry as Famous));
    this.owns(() => this.animal?.dispose());
    this.img_choose.pivot.set(8);
    this.choose(false);
  }
  protected override refr(): void {
    this.requestData();
    super.refr();
    this.grp_look.visible = false;
    this.showTime();
    this.updateF5BtnInfo();
    this.bindSubject(gd.activity);
    gd.activity.hall.HOFHint = false;
    gd.angler.sendNotif('dots');
  }
  private get period(): number {
    return splitNum(this.actMsg.param, '#')[2] ?? 0;
  }
  requestData(): void {
    this.curPeriod = this.period;
    net.ActivityModel.ins().askHall(this.curPeriod);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'hallOfFame' && this.tab !== Tab.rewards) this.updatePeriodiInfo(payload as Period);
    if (id !== 'activityButtons' || this.period === this.curPeriod) return;
    ncm.tell('名人堂新的一期开始了');
    this.requestData();
    this.showTime();
  }

  private turn(): void {
    const { tab } = this;
    this.btn_f5.visible = tab === Tab.now;
    this.grp_look.visible = tab === Tab.past;
    this.choose(false);
    if (tab === Tab.rewards) this.updateRewardInfo();
    else if (this.curShowPeriod !== this.curPeriod) net.ActivityModel.ins().askHall(this.curPeriod);
    this.txt_spent.visible = tab !== Tab.rewards;
    assign(this.scroller, this.txt_spent.visible ? { y: 72, height: 308 } : { y: 42, height: 338 });
  }
  private updatePeriodiInfo({ period, rankList, myScore, myRank }: Period): void {
    this.curShowPeriod = period;
    const entries = rankList.filter((one) => !!one);
    this.updatePlayerInfo(entries[0]);
    this.updateRankListInfo(entries);
    this.bitl_period.text = this.txt_pre.text = periodName(period);
    this.txt_info.markup = `累计消耗灵符：${Html.str(myScore, Logic.getCol(204))}`;
    this.txt_rank.text = `我的排名：${myRank || '未上榜'}`;
  }
  /** Places that nobody holds say what they ask for. */
  private updateRankListInfo(known: readonly Famous[]): void {
    const now = this.curShowPeriod === this.curPeriod;
    const bands = (now && cm.activityranks[this.actMsg.id]) || [];
    const places = now ? PLACES : PAST_PLACES;
    const held = known.filter(({ rank }) => rank <= places);
    const entries = Array.from({ length: places }, (_, i): Famous => {
      const rank = i + 1;
      const band = bands.find(({ start, end }) => start <= rank && rank <= end);
      return held.find((one) => one.rank === rank) ?? { rank, ...(band && { activityRankCfg: band }) };
    });
    this.list_rank.show(HOFRankItem, entries);
    this.list_rank.selectedIndex = (held[0]?.rank ?? 1) - 1;
    this.scroller.scrollV = 0;
  }
  private updateRewardInfo(): void {
    this.curShowPeriod = 0;
    this.list_rank.selectedIndex = -1;
    this.list_rank.show(
      HOFRewardItem,
      (cm.activityranks[this.actMsg.id] ?? []).map((activityRankCfg) => ({ activityRankCfg })),
    );
    this.scroller.scrollV = 0;
    this.txt_info.text = '活动结束后排名奖励通过邮件发放';
  }
  private updatePlayerInfo(entry: Famous | undefined): void {
    const { simpleInfo: look, name, serverName, unionName } = entry ?? {};
    this.grp_playInfo.visible = !!look;
    this.img_noplay.visible = !look;
    if (!look) return;
    this.grp_union.visible = this.curShowPeriod === this.curPeriod;
    this.txt_union_name.text = unionName || '无';
    this.txt_user_name.text = name;
    this.txt_s_name.text = serverName || '无';
    this.animal ??= new UIPlayerAnimation(this.grp_model, 150, 170);
    const { sex, weapon, cloth, dunpai, douli, veil, fashionCloth, fashionWeapon } = look;
    this.animal.init2(sex, weapon, cloth, dunpai, douli, veil, fashionCloth, fashionWeapon, 1.44);
  }

  /** The current period and those before it. */
  private choose(open: boolean): void {
    const opens = open && this.curPeriod > 1;
    this.grp_periodi.visible = opens;
    this.img_choose.rotation = opens ? 0 : 270;
    if (!opens) return;
    const count = Math.min(PERIODS, this.curPeriod);
    this.list_periodi.items = Array.from({ length: count }, (_, i) => ({ periodi: this.curPeriod - i }));
    this.bg_periodi.height = count * 32 + 18;
  }

  private showTime(): void {
    const time = ActivityTimeUtil.checkActivityLastTime(this.actMsg);
    this.txt_time.visible = !!time && time.timedis > 0;
    if (time && time.timedis > 0) this.countdown.until(time.endtime);
    else this.countdown.stop();
    const end = new Date(((this.actMsg.fixOverTime ?? 0) - COUNTED_UNTIL) * 1000);
    const day = `${end.getFullYear()}年${end.getMonth() + 1}月${end.getDate()}日`;
    const moment = `${day}${end.getHours()}:${end.getMinutes()}:${end.getSeconds()}`;
    this.txt_time2.markup = `${captions('本期活动将在：')}${moment}${captions('停止数据更新（消费不再计入排行）')}`;
  }
  /** Once a minute: meanwhile it counts down. */
  private updateF5BtnInfo(): void {
    clock.clear(this.rest);
    const asked = gd.activity.hall.HOFLastF5TS;
    const left = asked === undefined ? 0 : asked + this.f5CD - clock.now;
    if (left <= 0) gd.activity.hall.HOFLastF5TS = undefined;
    this.btn_f5.label = left > 0 ? `${Math.ceil(left / 1000)}秒` : '';
    this.btn_f5.enabled = left <= 0;
    if (left > 0) this.rest = this.after(NEXT, () => this.updateF5BtnInfo());
  }
}
