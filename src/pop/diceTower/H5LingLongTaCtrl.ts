// The tower beside the scene: dice that are left, the floor and its time.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { button, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { WHEEL_FLOOR } from '../../utils/rules/diceTower.ts';

const H5LingLongTaCtrlSkin = skin(ROOM, {
  txt_times: label('', { x: 8, y: 6, width: ROOM.width - 16, size: 14, color: 'heading' }),
  txt_status: label('', { x: 8, y: 32, width: ROOM.width - 16, size: 14, lineHeight: 24 }),
  btn_state: button('玲珑塔', { x: 8, y: 122, width: 92, height: 32, size: 14 }),
  btn_question: button('规 则', { x: 108, y: 122, width: 80, height: 32, size: 14 }),
});
export class H5LingLongTaCtrl extends skinned(UIBase, H5LingLongTaCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => this.showTime(seconds));

  protected override myCreated(): void {
    super.myCreated();
    this.btn_question.on(TP, () => showRules(TextId.diceTower));
    this.btn_state.on(TP, () => uim.show(UIType.diceTower, new UIData(undefined, 1)));
    this.owns(() => uim.hide(UIType.towerInvestment));
    uim.show(UIType.towerInvestment);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.redraw();
  }
  override update(id: Note): void {
    if (id === 'diceTower') this.redraw();
  }
  private redraw(): void {
    const tower = gd.arpgInst.lltData;
    this.left.stop();
    if (!tower) return;
    this.txt_times.text = `今日剩余免费次数：${tower.leftCount}`;
    this.left.until((gd.arpgInst.createTime ?? 0) + (cm.duplicate[tower.curDuplicateId]?.totalTime ?? 0));
  }
  private showTime(seconds: number): void {
    const { curTower = 1 } = gd.arpgInst.lltData ?? {};
    const right = curTower === WHEEL_FLOOR ? '转盘抽奖' : '击败怪物';
    this.txt_status.text = `玲珑塔层数：第${curTower}层\n时间倒计时：${DateUtil.getTimeLeft(seconds)}\n当前层权利：${right}`;
  }
}
