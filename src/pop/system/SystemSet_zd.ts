// What automatic fighting does, for everybody and for the own career.
import type { Note } from '../../data/notifications.ts';
import { SettingId, settingsIn } from '../../data/settings.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin, slider } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { SkillRow } from '../../tables/skills.ts';
import { Logic } from '../../utils/Logic.ts';
import { GuaJiZhanDouItem } from './GuaJiZhanDouItem.ts';
import { HEAD, LINES, PAGE } from './layers.ts';
import { isOffered } from './offered.ts';
import { recordOf, SettingPage, sendSetting } from './SettingPage.ts';
import { chooseSkill, shareOf, skillOf, skillsFor } from './skillChoice.ts';

const SKILL_ICON = 9;
/**
 * Five cells with gaps of 6 make 444, so the list in the choosing box runs from 16 to 460 of its
 * 480.
 */
const CELL = { width: 84, height: 84 };
const GuaJiZhanDouSkillSkin = skin(CELL, {
  bg: image('cell', { ...CELL, grid: 8 }),
  img_icon: image('', { x: 18, y: 6, width: 48, height: 48 }),
  txt: label('', { y: 58, width: CELL.width, align: 'center', size: 13 }),
});
/**
 * Picture and name depend on the row, the background on the selection alone, so choosing another
 * skill leaves the rest untouched.
 */
class GuaJiZhanDouSkillItem extends skinned(Renderer<SkillRow>, GuaJiZhanDouSkillSkin) {
  protected override dataChanged(): void {
    this.img_icon.source = ResUrl.url(this.data.icon, SKILL_ICON);
    this.txt.text = this.data.name;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const rows = { columns: 4, gapX: 4, gapY: 2 };
const BOX = { width: 480, height: 250 };
const zidongSkin = skin(PAGE, {
  scroller: scroller(
    { width: PAGE.width, height: 428 },
    {
      grp_lines: group(LINES, {
        head1: label('通用', HEAD),
        list_general: list(GuaJiZhanDouItem, rows),
        line: image('com_line', { width: 824 }),
        txt_career: label('', HEAD),
        list_career: list(GuaJiZhanDouItem, rows),
      }),
    },
  ),
  txt_hint: label('点击带下划线的文字查看说明', { x: 12, y: 436, size: 13, color: 'quiet' }),
  grp_skillSel: group(
    { x: 184, y: 100, ...BOX, visible: false },
    {
      bg_skillSel: image('panel', { ...BOX, grid: 48, touchEnabled: true }),
      txt_skillSel: label('选择技能', { x: 16, y: 14, ...HEAD }),
      btn_closeSel: button('', { x: BOX.width - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
      list_skills: list(GuaJiZhanDouSkillItem, { x: 16, y: 52, columns: 5, gap: 6 }),
      txt_share: label('', { x: 16, y: 200 }),
      bar_share: slider({ x: 200, y: 198, width: 257, height: 24, rounding: Math.floor }),
    },
  ),
});
/**
 * Besides the two lists of options it holds a small box for choosing a skill. A note opens the box
 * with the setting concerned, a tap on a skill stores the choice for that setting, and the box
 * closes.
 */
export class SystemSet_zd extends skinned(SettingPage, zidongSkin) {
  /**
   * The setting the box is open for. `showSkillSel` must set it before a skill can be tapped,
   * because the tapped row knows only its own skill.
   */
  private choosing = 0;

  protected override myCreated(): void {
    this.btn_closeSel.on(TP, () => this.endChoice());
    this.list_skills.itemTap.on(({ id }) => {
      chooseSkill(this.choosing, id);
      this.endChoice();
    });
    // Dragging changes just the text; the setting is sent once, when the drag ends, and not for
    // every step between.
    this.bar_share.change.on((share) => this.tellShare(share));
    // The state is sent along as it is, so moving the bar does not switch the option on or off.
    this.bar_share.changeEnd.on((value) => sendSetting(SettingId.heal, { state: recordOf(SettingId.heal).state, value }));
  }
  protected override refr(): void {
    // Learning a skill can change what is offered, so the page listens to the skills besides what
    // `SettingPage` does by itself.
    this.bindSubject(gd.skill);
    super.refr();
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    // The career list is filtered by conditions, some of which test learned skills, so it has to
    // be built again.
    if (id === 'skills') this.draw();
    // The payload is the id of the setting whose skill is to be chosen.
    if (id === 'autoSkillTicked') this.showSkillSel(payload as number);
  }
  protected override draw(): void {
    this.list_general.items = settingsIn('fight');
    this.txt_career.text = Logic.getCareerName(gd.player.career);
    // Options whose condition does not hold are left out altogether and not shown disabled.
    this.list_career.items = settingsIn('career').filter(isOffered);
  }

  private showSkillSel(setting: number): void {
    this.choosing = setting;
    const skills = skillsFor(setting);
    this.list_skills.items = skills;
    // Set after the items, as it is an index into them. It is -1, no selection, if the stored
    // skill is not among those that can be chosen.
    this.list_skills.selectedIndex = skills.findIndex(({ id }) => id === skillOf(setting));
    this.txt_skillSel.text = skills.length ? '选择技能' : '还没有学会可以选择的技能';
    const share = shareOf(SettingId.heal);
    // Only the healing option has a share of life to set, so text and bar are hidden for the
    // others.
    this.txt_share.visible = this.bar_share.visible = setting === SettingId.heal;
    this.bar_share.value = share;
    // Written explicitly, so the text is right without relying on the bar to report a value set by
    // code.
    this.tellShare(share);
    this.grp_skillSel.visible = true;
  }
  private tellShare(share: number): void {
    // The share is a whole percentage, as the bar rounds down: 45.9 on the bar reads as 45%.
    this.txt_share.text = `生命值低于${share}%时使用`;
  }
  private endChoice(): void {
    this.grp_skillSel.visible = false;
  }
}
