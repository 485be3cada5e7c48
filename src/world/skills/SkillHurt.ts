// One hit, as it is handed on; kept for reuse.
import { type ILimitedPoolItem, LimitedPool } from '../../utils/LimitedPool.ts';
import type { EntityId } from '../types.ts';

export class SkillHurt implements ILimitedPoolItem {
  private static readonly pool = new LimitedPool<SkillHurt>(SkillHurt, 100);
  id: EntityId | undefined;
  hurt = 0;
  effectValue = 0;
  plus = 0;
  mp = 0;

  static create(id: EntityId, hurt: number, effectValue: number, plus: number, mp = 0): SkillHurt {
    return Object.assign(SkillHurt.pool.pop(), { id, hurt, effectValue, plus, mp });
  }
  dispose(): void {
    if (!this.id) return;
    this.id = undefined;
    SkillHurt.pool.push(this);
  }
  returnToPool(): void {}
  disposePermanent(): void {}
}
