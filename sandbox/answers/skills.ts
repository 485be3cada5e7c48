// Skills.
import { Skill } from '../../src/net/modules/skill.ts';
import { answers, entering } from '../game/answers.ts';
import { learned, sendSkills } from '../roles/skills.ts';

export const skillsEntering = entering('skills', sendSkills);
export const skillAnswers = answers(Skill, {
  send1: (player) => sendSkills(player),
  send5(player, body, skillId) {
    const level = learned(player)[body === 1 ? 1 : 2][skillId];
    if (!level) player.refuse('尚未学会该技能');
    player.send(Skill, 9004, { type: body, skillBean: { skillId, level, skillState: 1 } });
  },
});
