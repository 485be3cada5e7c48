// The boss of all servers beside the scene: its career today, what was done to it, and the time left.
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { CAREERS } from '../../utils/careers.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const line = (y: number) => label('', { x: 8, y, width: ROOM.width - 16, size: 14 });
const H5KFWorldWorldCtrlSkin = skin(ROOM, { txt_zy: line(32), txt_time: line(5), lab_now: line(66), txt_todaymax: line(92) });
export class H5KFWorldWorldCtrl extends skinned(UIBase, H5KFWorldWorldCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `副本倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });

  protected override myCreated(): void {
    this.owns(() => {
      gd.arpgInst.nowWorldBossAllDamage = 0;
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst, gd.player);
    const { worldBossZhiye, createTime, cfgId = 0 } = gd.arpgInst;
    const career = CAREERS[worldBossZhiye - 1]?.name;
    this.txt_zy.text = `本期boss职业：${career}`;
    this.txt_zy.visible = !!career;
    this.txt_time.y = career ? 5 : 18;
    this.left.until(createTime + (cm.duplicate[cfgId]?.totalTime ?? 0));
    this.showHurt();
  }
  override update(id: Note): void {
    if (id === 'worldBossDamage' || id === 'worldBossState') this.showHurt();
  }
  private showHurt(): void {
    const { nowWorldBossAllDamage, todayWorldBossAllDamage } = gd.arpgInst;
    const bright = (hurt: number) => Html.str(Html.numToWan3(hurt), Logic.getCol(50));
    this.lab_now.markup = `本轮伤害:${bright(nowWorldBossAllDamage)}`;
    this.txt_todaymax.markup = `本期最高伤害:${bright(todayWorldBossAllDamage)}`;
  }
}
