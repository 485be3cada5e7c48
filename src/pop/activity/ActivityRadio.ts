// The tabs of the activity window: one an activity, and smaller ones below the tab that some of them share.
import { assign } from '../../engine/assign.ts';
import { gd } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { RadioButton, type RadioGroup } from '../../kit/toggle.ts';
import type { ActivityRow } from '../../tables/activities.ts';

/** The value of the shared tab. */
export const SHARED = -2;

export class ActivityRadio extends RadioButton {
  constructor(row: ActivityRow, group: RadioGroup, label?: string) {
    super();
    assign(this as ActivityRadio, { width: 115, height: 37, value: label ? SHARED : row.id, label: label ?? row.name, group });
    this.size = this.label.length > 6 ? 14 : 16;
    if (label || !row.label || gd.activity.payTZHasBought.includes(row.id)) return;
    const source = ['', 'only_1', 'only_3'][row.label] ?? '';
    this.addChild(assign(new Image(), { x: -2, y: -6, source, measurable: false }));
  }
}
export class AthleticsRadio extends RadioButton {
  constructor(row: ActivityRow, group: RadioGroup) {
    super();
    assign(this as AthleticsRadio, { width: 99, height: 30, value: row.id, label: row.name, group });
    this.size = 13;
  }
}
