// The calendar: what happens on a day of this week, and what of it runs now.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import type { Colour } from '../../engine/inks.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Event, eventsOn, weekday } from './events.ts';

/** So many have room beside the way there. */
const MOST_PRIZES = 4;
const ICON = 34;
const MINUTE = 60_000;
const BACKDROPS = 3;

const ROW = { width: 832, height: 112 };
const mark = (text: string, color: Colour) => label(text, { x: 700, y: 44, width: 120, align: 'center', size: 18, color });
const ActivityRiLiRenderSkin = skin(ROW, {
  img_bg: image('', { ...ROW }),
  img_icon: image('', { x: 16, y: 26, width: 60, height: 60 }),
  txt_name: label('', { x: 92, y: 14, size: 19, bold: true, color: 'heading' }),
  txt_time: label('', { x: 230, y: 18, color: 'good' }),
  txt_info: label('', { x: 92, y: 44, width: 320, size: 14, lineHeight: 20 }),
  txt_level: label('', { x: 92, y: 86, size: 14 }),
  itemArr: rewardList({ x: 416, y: 26 }),
  txt_more: label('…', { x: 682, y: 26, height: 60, valign: 'middle', color: 'quiet' }),
  txt_wks: mark('未开始', 'quiet'),
  txt_jxz: label('进行中', { x: 700, y: 22, width: 120, align: 'center', color: 'good' }),
  txt_yjs: mark('已结束', 'quiet'),
  /** Instead of the way there, for whoever would be refused. */
  txt_lack: label('', { x: 692, y: 54, width: 136, align: 'center', size: 14, color: 'bad' }),
  btn_go: button('前 往', { x: 706, y: 50, width: 108 }),
});
export class ActivityRiLiRender extends skinned(Renderer<Event>, ActivityRiLiRenderSkin) {
  private keyid = 0;

  protected override createChildren(): void {
    super.createChildren();
    this.owns(() => clock.clear(this.keyid));
    this.btn_go.on(TP, () => {
      const link = cm.dailyActivityTime[this.data.cfg.activityid]?.link;
      if (link) Logic.checkLinkOpen2(link);
      uim.hide(UIType.bosses);
    });
  }
  protected override dataChanged(): void {
    const { cfg, day } = this.data;
    this.txt_name.text = cfg.name;
    this.txt_time.text = cfg.time;
    this.txt_info.markup = cfg.info1;
    this.img_icon.source = ResUrl.url(cfg.icon, ICON);
    this.img_bg.source = `resource/jpg/bg_riczy_0${(this.itemIndex % BACKDROPS) + 1}.jpg`;
    this.txt_level.visible = cfg.level > 1;
    this.txt_level.markup = `开启条件：${Html.str(`${cfg.level}级`, Logic.getCol(50))}`;
    const prizes = BoxUtil.getItemOrBox(cfg.items);
    this.itemArr.items = prizes.slice(0, MOST_PRIZES);
    this.txt_more.visible = prizes.length > MOST_PRIZES;
    clock.clear(this.keyid);
    this.show('wks');
    const row = cm.dailyActivityTime[cfg.activityid];
    if (!row || day !== gd.serv.curWeekDay || DateUtil.getActivityOpenDay(row) !== 0) return;
    const [opens, ends] = [DateUtil.getActivityForeshow(row, 0), DateUtil.getActivityForeshow(row, 1)];
    const lasts = (row.overTime - row.startTime) * MINUTE;
    const runs = (...marks: ('jxz' | 'go')[]) => {
      this.show(...marks);
      this.keyid = clock.after(ends - Math.max(0, opens), () => this.show('yjs'));
    };
    if (ends < 0) this.show('yjs');
    else if (opens < 0 && -opens < lasts) runs('jxz', 'go');
    else if (opens > 0) this.keyid = clock.after(opens, () => runs('go'));
  }
  private show(...marks: ('wks' | 'jxz' | 'yjs' | 'go')[]): void {
    this.txt_wks.visible = marks.includes('wks');
    this.txt_jxz.visible = marks.includes('jxz');
    this.txt_yjs.visible = marks.includes('yjs');
    this.txt_lack.text = marks.includes('go') ? Logic.lackForEvent(this.data.cfg.activityid) : '';
    this.btn_go.visible = marks.includes('go') && !this.txt_lack.text;
  }
}

const tab = (name: string, at: number) =>
  radio(`周${name}`, at + 1, { x: at * 122, width: 116, height: 36, up: 'subtab', down: 'subtab-on' });
const ActivityRiLiSkin = skin(
  { width: 848, height: 460 },
  {
    occupation: radioGroup(
      {},
      {
        day1: tab('一', 0),
        day2: tab('二', 1),
        day3: tab('三', 2),
        day4: tab('四', 3),
        day5: tab('五', 4),
        day6: tab('六', 5),
        day7: tab('日', 6),
      },
    ),
    scro: scroller({ y: 48, width: 848, height: 412 }, { list: list<Event>(ActivityRiLiRender, { gap: 8, empty: '这一天没有活动' }) }),
  },
);
export class ActivityDaTing extends skinned(UIBase, ActivityRiLiSkin) {
  radioSelect = 1;

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on((day) => this.onTouchHandler(day));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.activity);
    this.occupation.selectedValue = weekday();
    this.onTouchHandler(weekday());
  }
  override update(id: Note): void {
    if (id === 'newDay') this.conditionsChanged();
    // Another event lets her in.
    if (id === 'level' || id === 'guildJoined') this.list.items = eventsOn(this.radioSelect);
  }
  private onTouchHandler(day: number): void {
    this.radioSelect = day;
    this.showList();
  }
  showList(): void {
    this.list.items = eventsOn(this.radioSelect);
    this.scro.scrollV = 0;
  }
}
