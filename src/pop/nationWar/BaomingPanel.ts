// Signing up for the nation war, and choosing one of its seven camps.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { activityRemindManager, alertDlgManager, cm, gd, net } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import type { Group } from '../../kit/group.ts';
import { Image } from '../../kit/image.ts';
import { Label } from '../../kit/label.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { campName } from './campName.ts';

const Phase = { none: 0, signing: 1, pause: 2, choosing: 3 } as const;
const TEXTS = { signing: TextId.warSignUp, choosing: TextId.warNations };
const CAMPS = [1, 2, 3, 4, 5, 6, 7];
const DAY = 86_400;
const ENDLESS = 300 * DAY;

const PAGE = { width: 848, height: 460 };
const BaomingSkin = skin(PAGE, {
  img_bg: image('', PAGE),
  txt_head: label('', { y: 22, width: PAGE.width, align: 'center', size: 30, bold: true, color: 'heading' }),
  txt_told: label('', { x: 124, y: 66, width: 600, align: 'center', lineHeight: 26 }),
  txt_time: label('', { y: 408, width: PAGE.width, align: 'center', size: 18, color: 'good' }),
  btn_bm: button('报名', { main: true, x: 344, y: 336, width: 160, height: 48, size: 20 }),
  btn_enter: button('进入国战', { main: true, x: 344, y: 350, width: 160, height: 48, size: 20 }),
  grp_camp: group({ x: 24, y: 150, width: 800, height: 220 }, {}),
  img_desc: button('规 则', { x: 756, y: 12, width: 80, height: 34, size: 15 }),
});
/** Those of all camps, with their names. */
export function raiseFlags(ground: Group): void {
  for (const [i, camp] of CAMPS.entries()) {
    const flag = assign(new Image(), { source: `gz_f${camp}`, width: 90, height: 99, x: 114 * i + 9, y: 10 });
    const name = assign(new Label(), { text: campName(camp), width: 108, align: 'center', size: 18, color: 'heading', x: 114 * i, y: 118 });
    ground.addChild(flag, name);
  }
}
/** What comes next for whoever has no camp yet. */
export function tellSigning(): string {
  const { isBaoming, beginTimes, attendEndTimes, selectCampBeginTimes } = gd.guozhan;
  const now = DateUtil.serverNow() / 1000;
  if (isBaoming)
    return now < selectCampBeginTimes
      ? `您已报名，${DateUtil.getHour(selectCampBeginTimes)}开始选择国家。`
      : '择一国而战，选定后不可更改。';
  if (now < beginTimes) return `下一次报名将于${DateUtil.getHour(beginTimes)}开始。`;
  return now <= attendEndTimes ? '七国逐鹿，群雄并起。先报名，再择国而仕。' : '报名已结束，请留意下一次报名。';
}
export class BaomingPanel extends skinned(UIBase, BaomingSkin) {
  private phase: number = Phase.none;
  private rules: TextId = TEXTS.signing;
  private joins: Button[] = [];
  private readonly left = new Countdown(
    this,
    (seconds) => {
      this.txt_time.text = `活动倒计时：${DateUtil.getLeftTimeStr3(seconds)}`;
    },
    () => {
      this.txt_time.text = '活动倒计时：活动已结束';
    },
  );

  protected override myCreated(): void {
    this.btn_bm.on(TP, () => net.CountryModel.ins().signUp());
    this.btn_enter.on(TP, () => net.CountryModel.ins().enterWar());
    this.img_desc.on(TP, () => showRules(this.rules));
    raiseFlags(this.grp_camp);
    this.joins = CAMPS.map((camp, i) => this.makeJoin(camp, 114 * i));
    this.owns(() => {
      activityRemindManager.showGZ = false;
    });
  }
  private makeJoin(camp: number, x: number): Button {
    const join = assign(new Button(), { name: `btn_join${camp}`, width: 100, height: 36 });
    join.position.set(x + 4, 152);
    join.on(TP, () =>
      alertDlgManager.showAlert(`是否加入${campName(camp)}？选定后不可更改。`, '选择阵营', undefined, (answer) => {
        if (answer === 'AGREE') net.CountryModel.ins().chooseCamp(camp);
      }),
    );
    return this.grp_camp.addChild(join);
  }
  protected override refr(): void {
    this.bindSubject(gd.guozhan);
    this.openTime();
    this.updateview();
  }
  override update(id: Note): void {
    if (id !== 'warBegins') return;
    this.openTime();
    this.updateview();
  }

  private openTime(): void {
    const configured = [GlobalId.nationWarDays, GlobalId.nationWarBattles].some((id) =>
      String(cm.global[id]?.value ?? '')
        .split('#')
        .slice(0, 2)
        .some(Boolean),
    );
    if (!configured) return;
    const { beginTimes, attendEndTimes, selectCampBeginTimes, selectCampEndTimes, isBaoming } = gd.guozhan;
    const now = DateUtil.serverNow() / 1000;
    const within = (from: number, to: number) => from <= now && now <= to;
    this.rules = TEXTS.signing;
    if (within(beginTimes, attendEndTimes)) {
      this.phase = Phase.signing;
      this.countDown(beginTimes, attendEndTimes);
    } else if (within(attendEndTimes, selectCampBeginTimes)) this.phase = Phase.pause;
    else if (within(selectCampBeginTimes, selectCampEndTimes) && isBaoming) {
      this.phase = Phase.choosing;
      this.rules = TEXTS.choosing;
      this.countDown(selectCampBeginTimes, selectCampEndTimes);
    } else this.phase = Phase.none;
  }
  private countDown(from: number, to: number): void {
    const { timedis, endtime } = ActivityTimeUtil.getTimeByTimestamp(from, to);
    this.left.stop();
    this.txt_time.text = '';
    if (timedis < ENDLESS) this.left.until(endtime);
  }

  private updateview(): void {
    const { isBaoming, zhengyinNum } = gd.guozhan;
    const { phase } = this;
    const choosing = phase === Phase.choosing;
    this.img_bg.source = `resource/jpg/${choosing ? 'bg_zhenying' : 'bg_dfdj'}.jpg`;
    this.grp_camp.visible = choosing;
    this.btn_enter.visible = !!zhengyinNum;
    this.btn_bm.visible = phase === Phase.signing && !zhengyinNum;
    this.btn_bm.label = isBaoming ? '已报名' : '报名';
    this.btn_bm.enabled = !isBaoming;
    if (phase === Phase.none || phase === Phase.pause) {
      this.left.stop();
      this.txt_time.text = '';
    }
    this.txt_head.text = choosing ? '选择阵营' : '巅峰争霸';
    this.txt_told.text = zhengyinNum ? `您已加入${campName(zhengyinNum)}，皇城昼夜可战。` : tellSigning();
    for (const [i, join] of this.joins.entries()) {
      join.enabled = isBaoming && !zhengyinNum;
      join.label = !isBaoming ? '未报名' : zhengyinNum === CAMPS[i] ? '已加入' : '加入';
    }
  }
}
