// A skill that was cast: what it shows on the caster, what flies, and what it shows where it lands.
import { SettingId } from '../../data/settings.ts';
import { cm, gd, sceneEffectManager } from '../../globals.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import type { SkillEffectRow } from '../../tables/looks.ts';
import type { SkillRow } from '../../tables/skills.ts';
import type { Entity } from '../Entity.ts';
import type { MonsterObject } from '../GameObject.ts';
import { Layer } from '../layers.ts';
import { EntityType, OWN_SIDE } from '../types.ts';

const [ON_CASTER, ON_TARGET, BULLET] = [0, 1, 2];
const FEMALE = 2;
/** A man's cry, and a woman's. */
const [HIS_CRY, HER_CRY] = [6, 7];
const layerOf = ({ pos }: SkillEffectRow): number => (pos === 1 ? Layer.above : Layer.below);

export type Cast = {
  from?: Entity | undefined;
  skillid: number;
  level: number;
  target?: Entity | undefined;
  /** Map pixels. */
  targetX: number;
  targetY: number;
  /** What flies has arrived, or nothing had to fly. */
  landed?: () => void;
};

export class SkillBase implements Cast {
  type = 0;
  readonly from: Entity | undefined;
  readonly skillid: number;
  readonly level: number;
  readonly target: Entity | undefined;
  readonly targetX: number;
  readonly targetY: number;
  readonly landed: () => void;
  readonly config: SkillRow | undefined;
  targetEffect: SkillEffectRow[] | undefined;
  /** Something flies. */
  moving = false;
  _needSound = false;
  /** Shown even when memory is short. */
  _attantion = false;

  constructor({ from, skillid, level, target, targetX, targetY, landed = () => {} }: Cast) {
    this.from = from;
    this.skillid = skillid;
    this.level = level;
    this.target = target;
    this.targetX = targetX;
    this.targetY = targetY;
    this.landed = landed;
    this.config = cm.skill[skillid];
    this._attantion = from?.gameObject.group === OWN_SIDE;
  }
  private rows(): readonly SkillEffectRow[] | undefined {
    const { from, skillid, level } = this;
    const byLevel = cm.skillEffects[cm.skills_condition[skillid]?.[level]?.effLevelID ?? 0];
    const model = from?.entityType === EntityType.MONSTER ? (from.gameObject as MonsterObject).config?.model : 0;
    return byLevel ?? cm.skillEffects[skillid] ?? cm.monsterSkillEffects[model ?? 0];
  }
  initEffects(): void {
    const { from } = this;
    const own = from?.gameObject.group === OWN_SIDE;
    if (from && !own && gd.player.getSetState(SettingId.hideEffects) === 1) {
      this.landed();
      return;
    }
    this._needSound = own;
    const career = from?.fighterObject.career;
    const rows = this.rows()?.filter(({ fromcareer }) => !fromcareer || fromcareer > 3 || fromcareer === career);
    this.targetEffect = rows?.filter(({ type }) => type === ON_TARGET);
    for (const row of rows ?? []) if (row.type === ON_CASTER && from) this.play(row, from.x, from.y, null, this.cry(row, from));
    const bullet = rows?.findLast(({ type }) => type === BULLET);
    if (bullet && from) this.fly(bullet, from);
    else {
      this.playTargetEffects();
      this.landed();
    }
  }
  private cry({ sound = 0 }: SkillEffectRow, { fighterObject: { sex } }: Entity): number {
    return sound === HIS_CRY && sex === FEMALE ? HER_CRY : sound;
  }
  private play(row: SkillEffectRow, x: number, y: number, target: Entity | null, sound = row.sound ?? 0): void {
    const { effect, delaytime: delay, scale, x: dx, y: dy, rotation } = row;
    sceneEffectManager.addEffect(effect, {
      ...{ target, x, y, dx, dy, rotation, scale, delay, layer: layerOf(row), loop: 1 },
      direction: this.from?.dir,
      sound: this._needSound ? sound : 0,
      force: this._attantion,
    });
  }
  private fly(row: SkillEffectRow, from: Entity): void {
    this.moving = true;
    const { effect, delaytime: delay, sound, scale, x = 0, y = 0 } = row;
    const { target, targetX, targetY } = this;
    const flying = sceneEffectManager.addSkillBullet(effect, {
      ...{ x: from.x + x, y: from.y - GameDefine.SKILL_HitTestY + y, target, targetX, targetY, layer: layerOf(row), delay, scale },
      sound: this._needSound ? sound : 0,
      force: this._attantion,
      landed: () => this.flyComplete(),
    });
    if (!flying) this.flyComplete();
  }
  flyComplete(): void {
    if (!this.moving) return;
    this.moving = false;
    this.playTargetEffects();
    this.landed();
  }
  playTargetEffects(lift = 0): void {
    const follows = this.config?.notargeteff !== 1 && this.target?.inView ? this.target : null;
    const at = follows ?? { x: this.targetX, y: this.targetY };
    for (const row of this.targetEffect ?? []) if (row.param !== 1) this.play(row, at.x, at.y - lift, follows);
  }
}
export class NormalHurtSkill extends SkillBase {
  override type = 1;
}
