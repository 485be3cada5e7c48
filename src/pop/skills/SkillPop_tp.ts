// Skills that are high enough break through into stronger ones.
import type { SkillInfo } from '../../data/SkillData.ts';
import { gd, net } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import { SkillPage, type Step } from './SkillPage.ts';

export class SkillPop_tp extends SkillPage {
  protected readonly verb = '突破';
  protected override refr(): void {
    super.refr();
    gd.skill.checkSkillBreak();
  }
  protected listed({ skillId }: SkillInfo): boolean {
    return !!gd.skill.breakthroughOf(skillId);
  }
  protected ready(skill: SkillInfo): boolean {
    return gd.skill.checkbreak(skill);
  }
  protected stepOf({ skillId, level, skilltp }: SkillInfo): Step {
    const row = gd.skill.breakthroughOf(skillId);
    if (skilltp || !row?.cost) return { told: skilltp ? '已突破' : '无法突破' };
    const told = Logic.checkCondition(row.condition) ? '材料不足' : Logic.getDiscontentCondition(row.condition);
    return { after: { skillId: row.skill2, level }, condition: row.condition, cost: row.cost, told };
  }
  protected take(skillId: number): void {
    net.SkillModel.ins().breakThrough(this.heroType, skillId);
  }
}
