// Which skill lies on which key of the touch layout: a page of the character window.
import type { Note } from '../../data/notifications.ts';
import { SettingId } from '../../data/settings.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net } from '../../globals.ts';
import type { Group } from '../../kit/group.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { Drag } from '../../shell/GameEventCenter.ts';
import type { Drop } from '../../ui/DragManager.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { getCircularPoint } from './getCircularPoint.ts';
import { H5SkillPanelSkin } from './H5SkillPanel.skin.ts';
import { FROM_SKILLS, H5HjSkillShortCutRender, H5SkillShortCutRender } from './H5SkillShortCutRender.ts';

const PAGE = 9;
const RAGE = 5;
const SKILL = 1;
const NOT_LISTED = 3;
const isCombined = (cls: number) => cls >= 101 && cls <= 106;

type Places = readonly (readonly [x: number, y: number])[];
const LEFT: Places = [[258, 258], ...getCircularPoint(116, 9, 325, 250, 250).slice(1, 5), ...getCircularPoint(200, 14, 260, 250, 250)];
const RIGHT: Places = [[168, 168], ...getCircularPoint(110, 8, -67.5, 168, 168)];

export class H5SkillPanel extends skinned(UIBase, H5SkillPanelSkin) {
  /** The page of keys that the left group shows. */
  private state1: 1 | 2 = 1;

  private get onDial(): boolean {
    return gd.player.getSetState(SettingId.skillDial) > 0;
  }
  protected override myCreated(): void {
    this.initShortCutBtns(this.grp_skill_l, LEFT);
    this.initShortCutBtns(this.grp_skill_r, RIGHT);
    this.btn_change.on(TP, () => {
      this.state1 = this.state1 === 1 ? 2 : 1;
      this.updateKeys();
    });
    this.btn_showAll.on(TP, () => this.choose(false));
    this.btn_showCircle.on(TP, () => this.choose(true));
    this.btn_clear.on(TP, () => this.clear());
    this.listen(Drag.dropped);
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.skill);
    this.showMySkill();
    this.updateKeys();
  }
  override update(id: Note): void {
    if (id === 'skills') this.showMySkill();
    if (id === 'keyHolds' || id === 'keys' || id === 'rage') this.updateKeys();
  }

  /** What the player has learned and can cast, without the combined skills, which have a key of their own. */
  private showMySkill(): void {
    this.list_skills.items = Object.values(gd.skill.roleSkillObject.skillDic).filter(({ skillId, level }) => {
      const row = cm.skill[skillId];
      return level > 0 && row && !row.passive && !isCombined(row.cls) && row.isshow !== NOT_LISTED;
    });
  }
  private initShortCutBtns(group: Group, places: Places): void {
    for (let i = 0; i < gd.player.mSkillHandCount; i++) {
      const slot = i === RAGE ? new H5HjSkillShortCutRender() : new H5SkillShortCutRender();
      const size =
        i === 0 ? { width: 88, height: 85, ground: 'y_h5h_img18' } : i === RAGE ? { width: 76, height: 74 } : { width: 72, height: 72 };
      Object.assign(slot, size, { name: String(gd.player.mSkillHandKeyStartIndex + i) });
      slot.position.set(...(places[i] as Places[number]));
      group.addChild(slot);
    }
  }
  private updateKeys(): void {
    // The desktop's keys lie in view: skills are dragged right onto them.
    if (!Capability.mobileUI) {
      for (const part of [this.grp_skill_l, this.grp_skill_r, this.btn_change, this.btn_showAll, this.btn_showCircle, this.btn_clear])
        part.visible = false;
      this.txt_how.text = '将技能拖到下方按键上';
      return;
    }
    const { onDial } = this;
    this.grp_skill_l.visible = this.btn_change.visible = this.btn_showCircle.visible = !onDial;
    this.grp_skill_r.visible = this.btn_showAll.visible = onDial;
    this.btn_change.label = this.state1 === 1 ? '第一页' : '第二页';
    this.updateShortCutInfo(this.grp_skill_l, this.state1 === 2 ? PAGE : 0);
    this.updateShortCutInfo(this.grp_skill_r, 0);
  }
  private updateShortCutInfo(group: Group, from: number): void {
    for (const slot of group.children as H5SkillShortCutRender[]) {
      slot.index = Number(slot.name) + from;
      slot.data = gd.player.mSkillHandDic[slot.index];
    }
  }
  private choose(dial: boolean): void {
    const { state1, value, value2 } = gd.player.settingDic[SettingId.skillDial] ?? {};
    net.RoleModel.ins().keepSetting(SettingId.skillDial, Number(dial), state1, value, value2);
  }
  /** Every key of the page that is shown, but for the large one, with which she strikes. */
  private clear(): void {
    const group = this.onDial ? this.grp_skill_r : this.grp_skill_l;
    const [, ...keys] = group.children as H5SkillShortCutRender[];
    const taken = keys.filter(({ data }) => data?.param);
    if (!taken.length) {
      ncm.err('本页没有可取下的技能');
      return;
    }
    alertDlgManager.showAlert('是否取下本页按键上的所有技能？', '清空按键', ['取 消', '确 定'], (answer) => {
      if (answer.startsWith('AGREE')) for (const { index } of taken) gd.player.setHandKey(index, SKILL, 0);
    });
  }

  /** Onto a key; what is drawn from one key to another changes places, and what is dropped beside them is taken off. */
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id !== Drag.dropped) return;
    const { over, targetObj, targetData, from } = payload as Drop;
    if (from !== FROM_SKILLS || !targetData.id || over instanceof H5HjSkillShortCutRender || over === targetObj) return;
    const source = targetObj instanceof H5SkillShortCutRender ? targetObj : null;
    const target = over instanceof H5SkillShortCutRender ? over : null;
    const { type = SKILL, param = 0 } = target?.data ?? {};
    if (target) gd.player.setHandKey(target.index, targetData.type, targetData.id);
    if (source) gd.player.setHandKey(source.index, type, param);
  }
}
