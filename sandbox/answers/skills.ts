// Skills: raised level by level, then broken through.
import { Skill } from '../../src/net/modules/skill.ts';
import { Bag } from '../bag/Bag.ts';
import type { Body } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { demand } from '../roles/conditions.ts';
import { followSkills } from '../roles/settings.ts';
import { learned, sendSkill, sendSkills, switchCombined } from '../roles/skills.ts';
import { sampleTables } from '../tables.ts';

const { skills_condition: levels, jinengtupo: breakthroughs } = sampleTables();
const bodyOf = (body: number): Body => (body === 2 ? 2 : 1);
function levelOf(player: Player, body: Body, skillId: number): number {
  return learned(player)[body][skillId] || player.refuse('尚未学会该技能');
}
function pay(player: Player, cost: string | undefined): void {
  const bag = new Bag(player);
  bag.spend(cost);
  bag.tell();
}

export const skillsEntering = entering('skills', sendSkills);
export const skillAnswers = answers(Skill, {
  ask: (player) => sendSkills(player),
  learn(player, role, skillId) {
    const body = bodyOf(role);
    const next = levelOf(player, body, skillId) + 1;
    const row = levels[skillId]?.[next];
    if (!row) return player.refuse('技能已满级');
    demand(player, row.condition);
    pay(player, row.cost);
    learned(player)[body][skillId] = next;
    sendSkill(player, body, skillId);
  },
  activate(player, body, skillId) {
    levelOf(player, bodyOf(body), skillId);
    switchCombined(player, skillId);
  },
  breakThrough(player, role, skillId) {
    const body = bodyOf(role);
    const level = levelOf(player, body, skillId);
    const row = breakthroughs[skillId];
    if (!row?.cost || !levels[row.skill2]?.[level]) return player.refuse('该技能无法突破');
    demand(player, row.condition);
    pay(player, row.cost);
    const known = learned(player)[body];
    delete known[skillId];
    known[row.skill2] = level;
    sendSkill(player, body, row.skill2);
    if (body === 1) followSkills(player, new Map([[skillId, row.skill2]]));
  },
});
