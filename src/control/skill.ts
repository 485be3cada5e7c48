// Skills of the role and of the hero.
import { cm, gd, ncm } from '../globals.ts';
import { Skill } from '../net/modules/skill.ts';
import { control } from './control.ts';

export const skillControl = control(Skill, {
  9002: (skills) => {
    gd.skill.setSkillnfo(skills);
    gd.angler.checkRoleSkillAngle();
  },
  9004: (change) => {
    if (change.type === 1) gd.skill.changeSkillInfo(change);
    else gd.skill.changeHeroSkillInfo(change);
    gd.angler.checkRoleSkillAngle();
    gd.angler.checkRoleSkillBreak();
  },
  9006: (change) => gd.skill.changeSkillSpecial(change),
  9008: (gain) => {
    const skill = cm.skill[gain.skillId];
    if (skill) ncm.mention(`【${skill.name}】 熟练度+${gain.addSkillPoint}`, 0xffffff);
    gd.skill.updateSkillPoint(gain);
  },
});
