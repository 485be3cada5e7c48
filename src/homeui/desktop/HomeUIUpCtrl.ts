// The top bar of the desktop layout says career, level and name in one line.
import { gd } from '../../globals.ts';
import { normalTips } from '../../ui/normalTips.ts';
import { Logic } from '../../utils/Logic.ts';
import { H5HomeUIUpCtrl } from '../H5HomeUIUpCtrl.ts';
import { enlarge } from '../letters.ts';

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
    this.txt_name.text = `[${Logic.getCareerName(career)}] ${Logic.getReinLvStr(reinId)}${level}级 ${roleName}`;
    // No wider than the bars below it.
    enlarge([this.txt_name], 9, 15, () => this.txt_name.textWidth <= this.bar_hp.width);
  }
}
