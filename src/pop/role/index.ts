import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { LongWenAlert } from './LongWenAlert.ts';
import { OtherRolePop } from './OtherRolePop.ts';
import { RolePop } from './RolePop.ts';
import { SkillHotKeyPop } from './SkillHotKeyPop.ts';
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
    501: RolePop,
    [UIType.skillKeys]: SkillHotKeyPop,
    626: RoleShenQiPop,
    630: LongWenAlert,
    632: RolePomoPop,
    794: ShiShenAlert,
    797: ZodiacAlert,
    328: OtherRolePomoPop,
    609: OtherRolePop,
    612: OtherRolePop_sx,
    618: OtherRolePop_ss,
    627: OtherRolePop_sq,
  },
};
