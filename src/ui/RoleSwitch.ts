// Chooses whose things a window shows: 1 the player's character, 2 the hero.
import { assign } from '../engine/assign.ts';
import { partOf } from '../kit/skin.ts';
import { RadioButton, RadioGroup } from '../kit/toggle.ts';

const ROLES = [
  { value: 1, label: '角\n色', y: 0 },
  { value: 2, label: '英\n雄', y: 62 },
];

export class RoleSwitch extends RadioGroup {
  protected override createChildren(): void {
    for (const role of ROLES) {
      const button = this.addChild(new RadioButton());
      assign(button, { width: 36, height: 60, up: 'tab', down: 'tab-on', ...role });
    }
    super.createChildren();
    this.selectedValue = this.selectedValue === 2 ? 2 : 1;
  }
}
export const roleSwitch = partOf(RoleSwitch);
