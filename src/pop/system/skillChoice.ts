// Which skills an option of automatic fighting lets the player choose from, and where the choice is kept.
import { SettingId } from '../../data/settings.ts';
import { cm, gd } from '../../globals.ts';
import { SkillKind, type SkillRow } from '../../tables/skills.ts';
import { HEALING, HURT, SUMMONS } from '../../world/ai/skills.ts';
import { recordOf, sendSetting } from './SettingPage.ts';

const FITS: Record<number, (skill: SkillRow) => boolean> = {
  [SettingId.mageSingle]: ({ kind }) => kind === SkillKind.single,
  [SettingId.mageGroup]: ({ kind }) => kind === SkillKind.group,
  [SettingId.taoistSingle]: ({ kind }) => kind === SkillKind.single,
  [SettingId.summon]: ({ id }) => SUMMONS.includes(id),
  [SettingId.heal]: ({ id }) => id === HEALING,
};

export function skillsFor(setting: number): SkillRow[] {
  return gd.skill.roleSkillObject.skilArr.flatMap(({ skillId, level }) => {
    const row = cm.skill[skillId];
    return row && level > 0 && row.cls === gd.player.career && !row.passive && FITS[setting]?.(row) ? [row] : [];
  });
}
/** Until it was set, what automatic fighting goes by. */
export const shareOf = (setting: number): number => recordOf(setting).value || HURT;
/** The chosen skill, 0 for none. Where the value is a share of life, the skill stands beside it. */
export const skillOf = (setting: number): number => (setting === SettingId.heal ? recordOf(setting).value2 : recordOf(setting).value) || 0;
export function chooseSkill(setting: number, skill: number): void {
  const { value, value2 } = recordOf(setting);
  sendSetting(setting, { state: 1, ...(setting === SettingId.heal ? { value, value2: skill } : { value: skill, value2 }) });
}
