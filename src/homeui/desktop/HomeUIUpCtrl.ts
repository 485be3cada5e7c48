// The top bar of the desktop layout says career, level and name in one line.
import { gd } from '../../globals.ts';
import { normalTips } from '../../ui/normalTips.ts';
import { Logic } from '../../utils/Logic.ts';
import { H5HomeUIUpCtrl } from '../H5HomeUIUpCtrl.ts';

const SIZE = 15;

export class HomeUIUpCtrl extends H5HomeUIUpCtrl {
  protected override myCreated(): void {
    super.myCreated();
    normalTips(this.btn_ms, '模式切换(H)');
  }
  protected override updateLv(): void {
    this.updateCareeLvName();
  }
  updateCareeLvName(): void {
    const { career, reinId, level, roleName } = gd.player;
    this.txt_name.size = SIZE;
    this.txt_name.text = `[${Logic.getCareerName(career)}] ${Logic.getReinLvStr(reinId)}${level}级 ${roleName}`;
    // A long name is written smaller, as wide as the bars below it.
    this.txt_name.size = Math.min(SIZE, Math.floor((SIZE * this.bar_hp.width) / this.txt_name.textWidth));
  }
}
