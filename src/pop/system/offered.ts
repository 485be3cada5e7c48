// Which lines of the settings window concern a player.
import type { SettingRow } from '../../data/settings.ts';
import { cm, gd } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import { Logic } from '../../utils/Logic.ts';

export function isOffered({ career, gate, learned, touch }: SettingRow): boolean {
  if ((career && career !== gd.player.career) || (touch && !Capability.mobileUI)) return false;
  if (learned && !gd.skill.roleSkillObject.skillDic[learned]?.level) return false;
  const condition = gate && cm.global[gate.row];
  return condition ? Logic.checkCondition(condition.value) : (gate?.missing ?? true);
}
