// Skills: raised level by level, then broken through.
import { Skill } from '../../src/net/modules/skill.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import type { Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { demand } from '../roles/conditions.ts';
import { followSkills } from '../roles/settings.ts';
import { learned, sendSkill, sendSkills, switchCombined } from '../roles/skills.ts';
import { sampleTables } from '../tables.ts';

const { skills_condition: levels, jinengtupo: breakthroughs } = sampleTables();
function levelOf(player: Player, body: Body, skillId: number): number {
  return learned(player)[body][skillId] || player.refuse('尚未学会该技能');
}

export const skillsEntering = entering('skills', sendSkills);
export const skillAnswers = answers(Skill, {
  ask: (player) => sendSkills(player),
  learn(player, role, skillId) {
    const body = bodyOf(player, role);
    const next = levelOf(player, body, skillId) + 1;
    const row = levels[skillId]?.[next];
    if (!row) return player.refuse('技能已满级');
    demand(player, row.condition);
    spend(player, row.cost);
    learned(player)[body][skillId] = next;
    sendSkill(player, body, skillId);
  },
  activate(player, body, skillId) {
    levelOf(player, bodyOf(player, body), skillId);
    switchCombined(player, skillId);
  },
  breakThrough(player, role, skillId) {
    const body = bodyOf(player, role);
    const level = levelOf(player, body, skillId);
    const row = breakthroughs[skillId];
    if (!row?.cost || !levels[row.skill2]?.[level]) return player.refuse('该技能无法突破');
    demand(player, row.condition);
    spend(player, row.cost);
    const known = learned(player)[body];
    delete known[skillId];
    known[row.skill2] = level;
    sendSkill(player, body, row.skill2);
    if (body === 1) followSkills(player, new Map([[skillId, row.skill2]]));
  },
});
