// Signing in once a day; so many days together give a reward of their own. Only the desktop's own client may.

import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import { Day } from '../../data/FuliData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { ClientKind, gameVars } from '../../host/gameVars.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIEffect, updateHint } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { PAGE } from '../activity/activitySkin.ts';

const TABS = [1, 2, 3, 4, 5] as const;
const DayCellSkin = skin(
  { width: 84, height: 88 },
  {
    cell: itemCell({ x: 12 }),
    txt_day: label('', { y: 64, width: 84, size: 13, align: 'center' }),
  },
);
/** A day: its reward, and whether it is signed. `param` is its number. */
class DayCell extends skinned(Renderer<Cell>, DayCellSkin) {
  protected override dataChanged(): void {
    const day = Number(this.data?.param);
    const signed = gd.fuli.qiandaoInfoDic[day] === Day.signed;
    this.cell.data = { ...this.data, param: undefined, showRect: signed };
    this.txt_day.text = signed ? '已签' : `第${day}天`;
    this.txt_day.color = signed ? 'good' : 'quiet';
  }
}
const tab = (value: number) => radio('', value, { x: (value - 1) * 140, width: 132, height: 34 });
const FuliPopSigninSkin = skin(PAGE, {
  bg: image('cell', { width: PAGE.width, height: 306, grid: 8 }),
  scro: scroller({ x: 16, y: 12, width: PAGE.width - 24, height: 284 }, { list: list<Cell>(DayCell, { columns: 8, gap: 2 }) }),
  label_tips: label('', { x: 12, y: 320, width: 300 }),
  btn_checkin: button('签 到', { main: true, x: 572, y: 312, width: 136, height: 38 }),
  occupation: radioGroup({ x: 10, y: 364 }, { btn_1: tab(1), btn_2: tab(2), btn_3: tab(3), btn_4: tab(4), btn_5: tab(5) }),
  rewards: list<Cell>(BagEquipRender, { x: 12, y: 402, columns: 8, gap: 8 }),
  btn_get: button('领 取', { x: 572, y: 412, width: 136, height: 38 }),
});

export class FuliPopSignin extends skinned(UIBase, FuliPopSigninSkin) {
  /** The day that the button signs, 0 for none. */
  curCanCheckinDay = 0;
  /** Whether this client may sign in here. */
  protected get isOffered(): boolean {
    return gameVars.client === ClientKind.desktopShell;
  }
  chang2 = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on(() => this.showReward());
    this.btn_checkin.on(TP, () => {
      if (!this.isOffered) ncm.err('需微端登录才能签到');
      else if (this.curCanCheckinDay) this.checkin(this.curCanCheckinDay);
    });
    this.btn_get.on(TP, () => {
      if (!this.isOffered) {
        ncm.err('需微端登录才能领取');
        return;
      }
      this.chang2 = this.occupation.selectedValue;
      net.WelfareModel.ins().claimTotal(this.chang2);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fuli);
    this.occupation.selectedValue = TABS.find((one) => gd.fuli.checkCurLeiji(one)) ?? 1;
    this.updataInfo();
  }
  override update(id: Note): void {
    if (id === 'signInCalendar') this.updataInfo();
  }

  updataInfo(): void {
    const { fuli } = gd;
    const rows = Object.values(cm.qiandao).filter((row) => !!row);
    this.list.items = rows.map(({ id, reward }) => {
      const [[itemId, count] = [0, 0]] = pairs(reward);
      return { itemId, count, param: id };
    });
    this.label_tips.markup = `已累计签到：${Html.str(`${fuli.qiandaoDay}次`, Logic.getCol(50))}`;
    this.curCanCheckinDay = fuli.signable;
    this.updateUIEff(this.btn_checkin, this.curCanCheckinDay && this.isOffered ? UIEffect.BUTTON_EFF_RED : null);
    this.btn_checkin.enabled = !fuli.curIsQianDao || this.curCanCheckinDay > 0;
    this.btn_checkin.label = fuli.curIsQianDao ? '今日已签' : '签 到';
    this.updataRadBtnHint();
    this.showReward();
  }
  updataRadBtnHint(): void {
    for (const value of TABS) {
      const button = this[`btn_${value}`];
      button.label = `累计${cm.qiandaoLeiji[value]?.day ?? 0}天`;
      updateHint(button, gd.fuli.checkCurLeiji(value) && this.isOffered);
    }
  }
  private showReward(): void {
    const chosen = this.occupation.selectedValue;
    const drawn = gd.fuli.getGiftList.includes(chosen);
    this.rewards.items = BoxUtil.getItemOrBox(cm.qiandaoLeiji[chosen]?.reward);
    const due = gd.fuli.checkCurLeiji(chosen);
    this.btn_get.label = drawn ? '已领取' : due ? '领 取' : '未达成';
    this.btn_get.enabled = due;
    this.updateUIEff(this.btn_get, due && this.isOffered ? UIEffect.BUTTON_EFF_RED : null);
  }
  checkin(day: number): void {
    net.WelfareModel.ins().signIn(day);
  }
}
