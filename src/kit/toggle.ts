// Buttons that stay pressed: check boxes, and radio buttons of which a group has one chosen.
import { TP } from '../engine/touch.ts';
import { Button } from './button.ts';
import { Signal } from './signal.ts';

export class Toggle extends Button {
  private chosen = false;
  get selected(): boolean {
    return this.chosen;
  }
  set selected(on: boolean) {
    this.chosen = on;
    this.restate();
  }
  protected override get lit(): boolean {
    return this.chosen;
  }
}

export class CheckBox extends Toggle {
  override up = 'check';
  override down = 'check-on';
  override disabled = '';
  override grid = 0;
  /** The player has ticked or cleared it. */
  readonly change = new Signal<[on: boolean]>();

  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, () => {
      this.selected = !this.selected;
      this.change.emit(this.selected);
    });
  }
}

export class RadioButton extends Toggle {
  value = 0;
  private owner: RadioGroup | null = null;

  get group(): RadioGroup | null {
    return this.owner;
  }
  set group(group: RadioGroup | null) {
    this.owner?.buttons.delete(this);
    this.owner = group;
    group?.buttons.add(this);
    if (group) this.selected = group.selectedValue === this.value;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, () => this.owner?.select(this.value));
  }
  override dispose(): void {
    this.group = null;
    super.dispose();
  }
}

export class RadioGroup {
  readonly buttons = new Set<RadioButton>();
  /** Another button was chosen, by a tap or by `select`. */
  readonly change = new Signal<[value: number]>();
  private value = -1;

  constructor(...buttons: RadioButton[]) {
    for (const button of buttons) button.group = this;
  }
  get selectedValue(): number {
    return this.value;
  }
  /** Chooses without telling anybody. */
  set selectedValue(value: number) {
    this.value = value;
    for (const button of this.buttons) button.selected = button.value === value;
  }
  select(value: number): void {
    if (value === this.value) return;
    this.selectedValue = value;
    this.change.emit(value);
  }
}
