// Who recharges most may name the server: the page, the ranking and the dialog for the name.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, input, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { Awaited } from '../../ui/Awaited.ts';
import { showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, PAGE_TOP } from '../activity/activitySkin.ts';

const DAY = 86_400;
const caption = (text: string | number): string => Html.str(text, Logic.getCol(46));
const value = (text: string | number): string => Html.str(text, Logic.getCol(50));

const NamingSkin = activitySkin({
  txt_over: label('', { x: 20, y: 74, width: 400, size: 14 }),
  panel: image('cell', { y: PAGE_TOP, width: 704, height: 132, grid: 8 }),
  txt_server: label('', { x: 24, y: 130, width: 420, size: 20 }),
  txt_role: label('', { x: 24, y: 166, width: 420 }),
  txt_time: label('', { x: 24, y: 194, width: 440, size: 14 }),
  txt_day: label('', { x: 24, y: 218, width: 200, size: 14 }),
  txt_num: label('', { x: 224, y: 218, width: 220, size: 14 }),
  btn_gm: button('我要冠名', { main: true, x: 528, y: 132, width: 152, height: 42 }),
  img_pm: button('充值排行', { x: 528, y: 190, width: 152, height: 42 }),
  panel1: image('cell', { y: 256, width: 704, height: 196, grid: 8 }),
  txt_gift: label('冠名礼包', { y: 270, width: 704, align: 'center', size: 18, color: 'heading' }),
  list_arr: rewardList({ y: 306 }),
  btn_go: button('领取奖励', { x: 272, y: 390, width: 160, height: 42 }),
});
export class ActivityQufuGuanming extends skinned(ActivityPage, NamingSkin) {
  protected override readonly redraws = new Set<Note>(['naming']);
  protected readonly text: GlobalId = GlobalId.serverNamingDays;
  private readonly claim = new Awaited(this, () => this.updateInfo());
  private readonly ending = new Countdown(this, (seconds) => {
    this.txt_over.markup = seconds > 0 ? caption('活动截止时间：') + value(DateUtil.getLeftTimeStr3(seconds)) : caption('活动已截止');
  });

  protected override get timed(): boolean {
    return false;
  }
  /** Its end in server seconds, that of day `last` of this month; 0 once it is over. */
  protected deadline(last: number): number {
    const today = new Date(DateUtil.serverNow()).getDate();
    return today > last ? 0 : gd.serv.curZeroTime / 1000 + (last - today + 1) * DAY;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_gm.on(TP, () => uim.showOrHide(UIType.sponsorship));
    this.img_pm.on(TP, () => uim.showOrHide(UIType.sponsorRanking));
    this.btn_go.on(TP, () => {
      net.ActivityModel.ins().claimNamingGift(this.actMsg.id);
      this.btn_go.enabled = false;
      this.claim.begin();
    });
  }
  protected override refr(): void {
    super.refr();
    const [box = 0, , , last = 0] = splitNum(this.actMsg.param, '#');
    this.txt_desc.markup = String(cm.global[this.text]?.value ?? '');
    this.list_arr.items = BoxUtil.getBoxList2(box);
    this.list_arr.x = (704 - this.list_arr.width) >> 1;
    const end = this.deadline(last);
    this.txt_day.visible = this.txt_num.visible = end > 0;
    if (end) this.ending.until(end);
    else {
      this.ending.stop();
      this.txt_over.markup = caption('活动已截止');
    }
    this.updateRecharges();
    net.ActivityModel.ins().askNaming();
    net.ActivityModel.ins().askNamingSums();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'namingRecharges') this.updateRecharges();
  }
  protected override updateInfo(): void {
    this.claim.end();
    const { serverName, roleName, resetTime = 0, hasPower, isReward, statue, rid } = gd.activity.naming.qufuGuanmingInfo ?? {};
    this.txt_server.markup = caption('本服务器冠名:') + value(serverName || '暂无');
    this.txt_role.markup = caption('冠名玩家:') + value(roleName || '暂无');
    const reset = new Date(resetTime * 1000);
    const date = `${reset.getFullYear()}年${reset.getMonth() + 1}月${reset.getDate()}日0时0分冠名重置`;
    this.txt_time.markup = resetTime ? value(date) : '';
    const claims = !!hasPower && !isReward;
    this.btn_go.enabled = claims;
    this.updateHint(this.btn_go, claims);
    const names = statue === 0 && !!rid?.equals(gd.player.uid);
    this.btn_gm.visible = names;
    this.updateHint(this.btn_gm, names);
  }
  private updateRecharges(): void {
    const { dailyRecharge = 0, totalRecharge = 0 } = gd.activity.naming.qufuGuanmingMoneyInfo ?? {};
    this.txt_day.markup = caption(`今日充值：${dailyRecharge}`);
    this.txt_num.markup = caption(`累计充值：${totalRecharge}`);
  }
}
/** Its days count from the server's opening. */
export class ActivityQufuGuanmingOld extends ActivityQufuGuanming {
  protected override readonly text = GlobalId.serverNaming;

  protected override deadline(last: number): number {
    return gd.serv.openDay > last ? 0 : ActivityTimeUtil.getTimeByTypeDay(this.actMsg.startTime ?? 1, last).endtime;
  }
}

type Ranked = { name: string; recharge: number };
const RankSkin = skin(
  { width: 372, height: 36 },
  {
    bg: image('cell', { width: 372, height: 36, grid: 8 }),
    img_rank: image('', { x: 12, y: 4, width: 28, height: 28 }),
    txt_rank: label('', { x: 16, y: 9, width: 20, align: 'center' }),
    txt_name: label('', { x: 84, y: 9, width: 170 }),
    txt_money: label('', { x: 256, y: 9, width: 100, align: 'right' }),
  },
);
export class ActivityQufuGuanmingAlertRender extends skinned(Renderer<Ranked>, RankSkin) {
  protected override dataChanged(): void {
    showPlace(this, this.itemIndex + 1);
    this.txt_name.text = this.data.name;
    this.txt_money.text = this.data.recharge;
  }
}
const AlertSkin = popSkin(
  { title: '充值排行', width: 420, height: 440 },
  {
    txt_heads: label('名次', { x: 40, y: 56, size: 14, color: 'caption' }),
    txt_head1: label('角色', { x: 108, y: 56, size: 14, color: 'caption' }),
    txt_head2: label('累计充值', { x: 280, y: 56, width: 100, align: 'right', size: 14, color: 'caption' }),
    scro: scroller({ x: 24, y: 82, width: 380, height: 302 }, { list_arr: list(ActivityQufuGuanmingAlertRender, { gap: 4 }) }),
    txt_money: label('', { x: 24, y: 398, width: 372, align: 'center' }),
  },
);
export class ActivityQufuGuanmingAlert extends skinned(PopUpBase, AlertSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.asksAgain(() => net.ActivityModel.ins().askNamingRanking());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
    net.ActivityModel.ins().askNamingRanking();
  }
  override update(id: Note): void {
    if (id !== 'namingRanking') return;
    const { recharge = 0, list: ranks = [] } = gd.activity.naming.qufuGuanmingMoneyInfoArr ?? {};
    this.txt_money.markup = `当前累充：${value(recharge)}`;
    this.list_arr.items = ranks.filter((one) => !!one).sort((a, b) => b.recharge - a.recharge);
  }
}

const NAME = 6;
const DialogSkin = popSkin(
  { title: '服务器冠名', width: 420, height: 260 },
  {
    txt_desc: label('', { x: 32, y: 62, width: 356, height: 70, lineHeight: 24 }),
    txt_input: input({ x: 80, y: 142, width: 260, height: 40, limit: NAME, prompt: '6个字以内' }),
    btn_go: button('确 定', { x: 150, y: 202 }),
  },
);
export class ActivityQufuGuanmingDialog extends skinned(PopUpBase, DialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      const name = this.txt_input.text.trim();
      if (!name || name === Lang.get(this.txt_input.prompt)) ncm.err(Lang.get('不能为空'));
      else net.ActivityModel.ins().nameServer(name);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
    this.txt_desc.markup = String(cm.global[GlobalId.serverName]?.value ?? '');
  }
  override update(id: Note): void {
    if (id === 'naming' && gd.activity.naming.qufuGuanmingInfo?.statue) this.closeUI();
  }
}
