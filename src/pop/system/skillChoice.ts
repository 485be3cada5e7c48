// Which skills an option of automatic fighting lets the player choose from, and where the choice is kept.
import { cm, gd } from '../../globals.ts';
import { SkillKind, type SkillRow } from '../../tables/skills.ts';
import { HEALING, HURT, SUMMONS } from '../../world/ai/skills.ts';
import { recordOf, sendSetting } from './SettingPage.ts';

/** Below so much life somebody is healed: the value is the share, the skill stands beside it. */
export const HEAL = 1219;
const FITS: Record<number, (skill: SkillRow) => boolean> = {
  1214: ({ kind }) => kind === SkillKind.single,
  1215: ({ kind }) => kind === SkillKind.group,
  1221: ({ kind }) => kind === SkillKind.single,
  1220: ({ id }) => SUMMONS.includes(id),
  [HEAL]: ({ id }) => id === HEALING,
};

export function skillsFor(setting: number): SkillRow[] {
  return gd.skill.roleSkillObject.skilArr.flatMap(({ skillId, level }) => {
    const row = cm.skill[skillId];
    return row && level > 0 && row.cls === gd.player.career && !row.passive && FITS[setting]?.(row) ? [row] : [];
  });
}
/** Until it was set, what automatic fighting goes by. */
export const shareOf = (setting: number): number => recordOf(setting).value || HURT;
/** The chosen skill, 0 for none. */
export const skillOf = (setting: number): number => (setting === HEAL ? recordOf(setting).value2 : recordOf(setting).value) || 0;
export function chooseSkill(setting: number, skill: number): void {
  const { value, value2 } = recordOf(setting);
  sendSetting(setting, { state: 1, ...(setting === HEAL ? { value, value2: skill } : { value: skill, value2 }) });
}
