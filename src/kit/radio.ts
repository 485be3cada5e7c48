// Buttons of which one is chosen.
import { Button } from './button.ts';

export class RadioButton extends Button {
  value: unknown;
  group: RadioGroup | null = null;
  private chosen = false;
  get selected(): boolean {
    return this.chosen;
  }
  set selected(on: boolean) {
    this.chosen = on;
    this.image = on ? 'btn-on' : 'btn';
  }
}
export class RadioGroup {
  readonly buttons = new Set<RadioButton>();
  changed: ((value: unknown) => void) | null = null;
  private value: unknown;
  add(button: RadioButton): void {
    this.buttons.add(button);
    button.group = this;
    button.on('pointertap', () => {
      if (this.value === button.value) return;
      this.selectedValue = button.value;
      this.changed?.(button.value);
    });
  }
  get selectedValue(): unknown {
    return this.value;
  }
  set selectedValue(value: unknown) {
    this.value = value;
    for (const button of this.buttons) button.selected = button.value === value;
  }
}
