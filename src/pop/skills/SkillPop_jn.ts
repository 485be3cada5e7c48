// Skills are learned and raised level by level.
import { skillRises } from '../../data/angler/skills.ts';
import type { SkillInfo } from '../../data/SkillData.ts';
import { cm, net } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import { SkillPage, type Step } from './SkillPage.ts';

export class SkillPop_jn extends SkillPage {
  protected readonly verb = '升级';
  protected listed(): boolean {
    return true;
  }
  protected ready(skill: SkillInfo): boolean {
    return skillRises(skill);
  }
  protected stepOf({ skillId, level }: SkillInfo): Step {
    const row = cm.skills_condition[skillId]?.[level + 1];
    if (!row) return { told: '已满级' };
    const { condition, cost } = row;
    const told = Logic.checkCondition(condition) ? '材料不足' : Logic.getDiscontentCondition(condition);
    return { after: { skillId, level: level + 1 }, condition, cost, told };
  }
  protected take(skillId: number): void {
    net.SkillModel.ins().learn(this.heroType, skillId);
  }
}
