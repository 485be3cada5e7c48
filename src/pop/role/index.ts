import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LongWenAlert } from './LongWenAlert.ts';
import { OtherRolePop } from './OtherRolePop.ts';
import { RolePop } from './RolePop.ts';
import { DesktopSkillKeysPop, SkillHotKeyPop } from './SkillHotKeyPop.ts';
import {
  OtherRolePomoPop,
  OtherRolePop_sq,
  OtherRolePop_ss,
  OtherRolePop_sx,
  RolePomoPop,
  RoleShenQiPop,
  ShiShenAlert,
  ZodiacAlert,
} from './SlotsPop.ts';

export const feature: Feature = {
  windows: {
    [UIType.character]: RolePop,
    [UIType.skillKeys]: SkillHotKeyPop,
    [UIType.artifacts]: RoleShenQiPop,
    [UIType.dragonPatterns]: LongWenAlert,
    [UIType.pomo]: RolePomoPop,
    [UIType.shishen]: ShiShenAlert,
    [UIType.zodiac]: ZodiacAlert,
    [UIType.otherPomo]: OtherRolePomoPop,
    [UIType.otherPlayer]: OtherRolePop,
    [UIType.otherZodiac]: OtherRolePop_sx,
    [UIType.otherShishen]: OtherRolePop_ss,
    [UIType.otherArtifacts]: OtherRolePop_sq,
  },
  desktop: { [UIType.skillKeys]: DesktopSkillKeysPop },
};
