// A list of skills with what one more step makes of the chosen one.
import type { Note } from '../../data/notifications.ts';
import type { SkillInfo } from '../../data/SkillData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { SkillPageSkin } from './SkillPage.skin.ts';
import { ROW } from './SkillPop_tpRender.ts';

const ICON = 9;
const NOT_LISTED = 3;

/** What the next step leads to; without a name there is none, and `told` says why. */
export type Step = { after?: { skillId: number; level: number }; condition?: string | undefined; cost?: string | undefined; told: string };

/** The later text, with what each figure was before: 造成130% → 150%伤害. */
const compared = (before: string, after: string): string => {
  const old = before.split('<br>');
  return after
    .split('<br>')
    .map((line, i) => comparedLine(old[i] ?? '', line))
    .join('<br>');
};
function comparedLine(before: string, after: string): string {
  const [old, next] = [before, after].map((text) => text.split(/(\d+(?:\.\d+)?%?)/)) as [string[], string[]];
  if (old.length !== next.length || old.some((part, i) => i % 2 === 0 && part !== next[i])) return after;
  return next.map((part, i) => (part === old[i] ? part : `${old[i]} → ${Html.str(part, 'good')}`)).join('');
}

export abstract class SkillPage extends skinned(UIBase, SkillPageSkin) {
  /** The chosen skill, wherever it stands by now. */
  private chosen: SkillInfo | undefined;

  protected abstract readonly verb: string;
  protected abstract listed(skill: SkillInfo): boolean;
  protected abstract ready(skill: SkillInfo): boolean;
  protected abstract stepOf(skill: SkillInfo): Step;
  protected abstract take(skillId: number): void;

  protected override myCreated(): void {
    this.skillList.itemTap.on(({ info }) => {
      this.chosen = info;
      this.showSelect();
    });
    this.btn_tp.on(TP, () => {
      const { info } = this.skillList.selectedItem ?? {};
      if (info) this.take(info.skillId);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.skill, gd.bag);
    this.btnChangeHero();
  }
  protected override conditionsChanged(): void {
    this.draw();
  }
  override btnChangeHero(): void {
    this.chosen = this.skills.find((skill) => this.ready(skill));
    this.draw();
    this.showRow();
  }
  override update(id: Note): void {
    if (id === 'skills' || id === 'bag') this.draw();
    if (id === 'skillBreakthrough') CommonUtils.burst('upgradeSuccess', this, this.img_before.x + 36, 64);
  }
  private get skills(): SkillInfo[] {
    const { skilArr } = byRole(this.heroType, gd.skill.roleSkillObject, gd.skill.heroSkillObject);
    return skilArr.filter((skill) => cm.skill[skill.skillId] && cm.skill[skill.skillId]?.isshow !== NOT_LISTED && this.listed(skill));
  }
  private draw(): void {
    this.skillList.items = this.skills.map((info) => {
      const ready = this.ready(info);
      const state = ready ? `可${this.verb}` : this.stepOf(info).told;
      return { info, heroType: this.heroType, state, ready, color: ready ? 'good' : 'quiet', act: () => this.take(info.skillId) };
    });
    const at = this.skillList.items.source.findIndex(({ info }) => info.skillId === this.chosen?.skillId);
    this.skillList.selectedIndex = Math.max(0, at);
    this.showSelect();
  }
  /** The chosen row ends at the lower edge, the last one with all that is below it. */
  private showRow(): void {
    const { items, selectedIndex, gapY } = this.skillList;
    const below = (ROW.height + gapY) * (selectedIndex + 1) - this.s1.height;
    this.s1.scrollV = selectedIndex + 1 === items.length ? this.s1.maxV : Math.max(0, below);
  }
  private showSelect(): void {
    const { info } = this.skillList.selectedItem ?? {};
    const { after, condition, cost, told } = info ? this.stepOf(info) : { told: '' };
    const picture = (id = 0) => (cm.skill[id] ? ResUrl.url(cm.skill[id].icon, ICON) : '');
    const named = (id = 0, level = 0) => (cm.skill[id] ? `${cm.skill[id].name}　${level}级` : '');
    this.img_before.source = picture(info?.skillId);
    this.txt_before.text = named(info?.skillId, info?.level);
    this.img_after.source = picture(after?.skillId);
    this.txt_after.text = named(after?.skillId, after?.level);
    this.img_arrow.visible = !!after;
    const show = (at?: { skillId: number; level: number }) => cm.skills_condition[at?.skillId ?? 0]?.[at?.level ?? 0]?.show ?? '';
    const practice = info?.skillPoint ? `<br>${Html.str(`熟练度：${info.skillPoint}`, 'quiet')}` : '';
    this.txt_desc.markup = (after ? compared(show(info), show(after)) : show(info)) + practice;
    const met = Logic.checkCondition(condition);
    this.txt_ask.text = after ? Logic.getConditionListShow(condition) : told;
    this.txt_ask.color = after && !met ? 'bad' : 'good';
    this.addUseConsumption(after && cost ? { cost, addbol: true } : null, 566, 366);
    this.btn_tp.label = this.verb;
    this.btn_tp.enabled = !!info && this.ready(info);
  }
}
