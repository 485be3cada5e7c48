// Buttons that stay pressed: check boxes, and radio buttons of which a group has one chosen.
import { assign } from '../engine/assign.ts';
import { Signal } from '../engine/signal.ts';
import { TP } from '../engine/touch.ts';
import { Button } from './button.ts';
import { Group } from './group.ts';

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

const TICK = 24;
/** A small box, and its text beside it. */
export class CheckBox extends Toggle {
  /** The player has ticked or cleared it. */
  readonly change = new Signal<[on: boolean]>();

  constructor() {
    super();
    assign(this as CheckBox, { up: 'check', down: 'check-on', grid: 0 });
  }
  override get contentWidth(): number {
    return this.caption.text ? TICK + 6 + this.caption.textWidth : TICK;
  }
  override get contentHeight(): number {
    return TICK;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, () => {
      this.selected = !this.selected;
      this.change.emit(this.selected);
    });
  }
  protected override resized(): void {
    assign(this.face, { width: TICK, height: TICK, y: (this.height - TICK) >> 1 });
    assign(this.caption, { x: TICK + 6, height: this.height });
  }
}

export class RadioButton extends Toggle {
  value = 0;
  private owner: RadioGroup | null = null;

  constructor() {
    super();
    assign(this as RadioButton, { up: 'subtab', down: 'subtab-on' });
  }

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

/** Chooses one of the buttons in it, and of those that join it from elsewhere by their `group`. */
export class RadioGroup extends Group {
  readonly buttons = new Set<RadioButton>();
  /** Another button was chosen, by a tap or by `select`. */
  readonly change = new Signal<[value: number]>();
  /** Whether the player has chosen the value. */
  picked = false;
  private value = -1;

  get selectedValue(): number {
    return this.value;
  }
  /** Chooses without telling anybody. */
  set selectedValue(value: number) {
    this.picked &&= value === this.value;
    this.value = value;
    for (const button of this.buttons) button.selected = button.value === value;
  }
  select(value: number): void {
    if (value === this.value) return;
    this.selectedValue = value;
    this.picked = true;
    this.change.emit(value);
  }
  protected override createChildren(): void {
    super.createChildren();
    for (const child of this.children) if (child instanceof RadioButton) child.group = this;
  }
}
