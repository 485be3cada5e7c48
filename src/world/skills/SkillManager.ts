// Starts the skills that are cast. From then on their effects run by themselves.
import { type Cast, NormalHurtSkill } from './SkillBase.ts';

export class SkillManager {
  cast(cast: Cast): void {
    new NormalHurtSkill(cast).initEffects();
  }
}
