// On the main screen: the goals that lead to the next star, or its number. The player chooses which, and can fold it.
import { GoalVipRadio } from '../../data/angler/welfare.ts';
import type { Note } from '../../data/notifications.ts';
import { SettingId } from '../../data/settings.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { Unfolding } from '../../homeui/line/Unfolding.ts';
import { place } from '../../homeui/places.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { goalsOf, HomeNewFakeVipGoalItem, HUD_ROW, type StarGoal } from './rows.ts';

const ICON = 48;
const MAIN = { width: HUD_ROW.width + 20, height: 84 };
const Shown = { goals: 0, level: 1 } as const;

const HomeNewFakeVipSkin = skin(
  { width: ICON, height: ICON + 26 },
  {
    grp_main: group(
      { ...MAIN },
      {
        bg: image('glass', { ...MAIN, grid: 8, touchEnabled: true }),
        grp_goals: group({ x: 10, y: 6 }, { list_goal: list<StarGoal>(HomeNewFakeVipGoalItem, { virtual: false }) }),
        grp_level: group(
          {},
          {
            txt_next: label('下一星级', { y: 14, width: MAIN.width, align: 'center', size: 14, color: 'quiet' }),
            bit_level: label('', { y: 36, width: MAIN.width, align: 'center', size: 24, bold: true, color: 'golden' }),
          },
        ),
        grp_seal: group(
          {},
          {
            img_seal: image('padlock', { x: MAIN.width / 2 - 20, y: 10, width: 40, height: 40 }),
            txt_seal: label('封印中', { y: 54, width: MAIN.width, align: 'center', size: 14, color: 'quiet' }),
          },
        ),
      },
    ),
    img_bg: image('y_nfv2_bg', { width: ICON, height: ICON, touchEnabled: true }),
    btn_toggle: button('神兵', { y: ICON, width: ICON, height: 26, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 13 }),
  },
);
export class HomeNewFakeVip extends skinned(UIBase, HomeNewFakeVipSkin) {
  private unfolding: Unfolding | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.unfolding = new Unfolding(this, this.grp_main, () => this.toGlobal({ x: ICON + 4, y: 0 }));
    this.img_bg.on(TP, () => uim.show(UIType.vip, new UIData(undefined, GoalVipRadio.NewFakeVip)));
    this.btn_toggle.on(TP, () => this.unfolding?.toggle());
  }
  protected override refr(): void {
    super.refr();
    this.updateInfo();
    this.bindSubject(gd.newFakeVipData, gd.player);
  }
  override update(id: Note): void {
    if (id === 'starGoals' || id === 'starGoal' || id === 'weaponSeals' || id === 'keys') this.updateInfo();
  }
  private updateInfo(): void {
    const { lv = 0, isSealed } = gd.newFakeVipData;
    const shown = gd.player.settingDic[SettingId.starGoals]?.value ?? Shown.goals;
    this.grp_seal.visible = isSealed;
    if (isSealed) this.grp_goals.visible = this.grp_level.visible = false;
    else if (shown === Shown.goals || shown === Shown.level) {
      this.grp_goals.visible = shown === Shown.goals;
      this.grp_level.visible = shown === Shown.level;
    }
    this.list_goal.items = goalsOf(lv);
    this.bit_level.text = `${lv + 1}星神兵`;
  }
  override onResize(): void {
    this.position.copyFrom(place('goals'));
  }
}
