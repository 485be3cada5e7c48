// The weekly beast beside the scene: whom to fell, and how long there is for it.
import type { Feature } from '../../features.ts';
import { cm } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { currentInstance, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { instanceEnd, line } from './parts.ts';

const H5WeeklyBossCtrlSkin = skin(ROOM, {
  txt_head: line(10, { align: 'center', bold: true, size: 16, color: 'heading' }),
  txt_goal: line(42, { align: 'center' }),
  txt_time: line(72, { align: 'center' }),
});
export class H5WeeklyBossCtrl extends skinned(UIBase, H5WeeklyBossCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `结束倒计时：${DateUtil.getTimeLeft1(seconds)}`;
  });
  protected override refr(): void {
    const beast = cm.getMonsterConfig(currentInstance()?.monsterId ?? 0)?.name;
    this.txt_head.text = '围剿异兽';
    this.txt_goal.text = beast ? `击败${beast}` : '';
    this.left.until(instanceEnd());
  }
}

export const scene: Feature = {
  scenePanels: { [T.WEEKLY_BOSS]: () => new H5WeeklyBossCtrl() },
};
