// An option of automatic fighting: the box switches it, the text explains it, the picture lets the player choose a skill.
import type { FederatedPointerEvent } from 'pixi.js';
import { SettingId, type SettingRow } from '../../data/settings.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { flipped, recordOf, sendSetting } from './SettingPage.ts';
import { shareOf, skillOf } from './skillChoice.ts';

const SIZE = { width: 206, height: 38 };
const TEXT_TIP = 5;
const FROM_SCREEN = 4;
const SKILL_ICON = 9;

const GuaJiZhanDouSkin = skin(SIZE, {
  img_select: image('hide_unselect', { y: 5, width: 28, height: 28, touchEnabled: true, cursor: 'pointer' }),
  txt: label('', { x: 34, height: SIZE.height, valign: 'middle', size: 15, touchEnabled: true, cursor: 'pointer' }),
  img_skill: image('cell', { y: 2, width: 34, height: 34, touchEnabled: true, cursor: 'pointer' }),
  img_icon: image('', { y: 5, width: 28, height: 28, touchChildren: false }),
});
/**
 * Taps only send a request or a notification. The look comes from dataChanged, which reads the
 * player's recorded setting and not what was tapped.
 */
export class GuaJiZhanDouItem extends skinned(Renderer<SettingRow>, GuaJiZhanDouSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.img_select.on(TP, () => this.changeSelect());
    this.txt.on(TP, (event) => this.showTips(event));
    this.img_skill.on(TP, () => this.onSkill());
  }
  protected override dataChanged(): void {
    const { id, str = '', str1 = '', tips, showSkill, showValue, hideUnderLine } = this.data;
    // A setting without a record gives an empty object here, so its box is drawn as off.
    const { state } = recordOf(id);
    this.img_select.source = state ? 'hide_select' : 'hide_unselect';
    // With showValue the share stands between the two halves of the text. The underline marks a
    // text that can be explained; hideUnderLine removes only the line, and a tap still shows the
    // tip.
    this.txt.textFlow = [{ text: showValue ? `${str}${shareOf(id)}${str1}` : str, underline: !!tips && !hideUnderLine }];
    this.txt.size = showValue ? 13 : 15;
    // This has to follow the text and its size, since the measured width depends on both. A width
    // of 80.5 gives 34 + 80.5, rounded up to 115, so the frame stands at 119 and the icon at 122.
    this.img_skill.x = Math.ceil(this.txt.x + this.txt.textWidth) + 4;
    this.img_icon.x = this.img_skill.x + 3;
    this.img_skill.visible = this.img_icon.visible = !!showSkill;
    // No row in the table, as when no skill is chosen, leads to the plus picture.
    const skill = showSkill ? cm.skill[skillOf(id)] : undefined;
    this.img_icon.source = skill ? ResUrl.url(skill.icon, SKILL_ICON) : 'com_add';
  }
  changeSelect(): void {
    const { id } = this.data;
    if (id === SettingId.combined) gd.player.clickSetHeJiBtn = true;
    // Both values go back with the new state; one that is undefined is sent as KEPT by
    // sendSetting.
    const { value, value2 } = recordOf(id);
    sendSetting(id, { state: flipped(id), value, value2 });
  }
  private showTips(event: FederatedPointerEvent): void {
    const { tips } = this.data;
    // A text with nothing to explain acts as a larger box.
    if (!tips) {
      this.changeSelect();
      return;
    }
    // On the mobile interface the tap ends here and does not reach the parents' handlers.
    if (Capability.mobileUI) event.stopPropagation();
    tipsManager.showTips(TEXT_TIP, tips, FROM_SCREEN, event.global.x, event.global.y);
  }
  private onSkill(): void {
    gd.player.sendNotif('autoSkillTicked', this.data.id);
  }
}
