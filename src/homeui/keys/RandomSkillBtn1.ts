// The skill that a blessing lends for a battle, beside the player's own.
import type { Note } from '../../data/notifications.ts';
import { clock, gd } from '../../globals.ts';
import { partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { place } from '../places.ts';
import { H5Shortcutkey } from './H5Shortcutkey.ts';

const SIZE = 72;
const SKILL = 1;

class LentKey extends H5Shortcutkey {
  protected override use(): void {
    gd.player.useSkill(this.mid);
    this.showClickEff();
  }
}
export class RandomSkillBtn1 extends skinned(
  UIBase,
  skin({ width: SIZE, height: SIZE }, { img_skill: partOf(LentKey)({ x: SIZE / 2, y: SIZE / 2 }) }),
) {
  static readonly traits = { isPrompt: true } as const;
  protected override refr(): void {
    this.bindSubject(gd.skill);
    this.img_skill.setInfo({ index: -1, type: SKILL, param: gd.honourbattle.randomSkill });
  }
  override update(id: Note, payload?: unknown): void {
    if (id !== 'keyCooldown') return;
    const { param } = payload as { param: number };
    const end = gd.skill.skillCDs[param] ?? 0;
    if (param === this.img_skill.mid) this.img_skill.startCD(end);
    if (end > clock.now) this.img_skill.startShareCD();
  }
  override onResize(): void {
    this.position.copyFrom(place('lentSkill'));
  }
}
