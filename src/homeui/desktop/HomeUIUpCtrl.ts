// The top bar of the desktop layout says career, level and name in one line.
import { gd } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import { H5HomeUIUpCtrl } from '../H5HomeUIUpCtrl.ts';

export class HomeUIUpCtrl extends H5HomeUIUpCtrl {
  protected override updateLv(): void {
    this.updateCareeLvName();
  }
  updateCareeLvName(): void {
    const { career, reinId, level, roleName } = gd.player;
    this.txt_name.text = `[${Logic.getCareerName(career)}] ${Logic.getReinLvStr(reinId)}${level}级 ${roleName}`;
  }
}
