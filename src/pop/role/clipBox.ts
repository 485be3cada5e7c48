// The box that keeps wings and lights of a figure inside its frame. The server remembers it for all pages.
import { SettingId } from '../../data/settings.ts';
import { gd, net } from '../../globals.ts';
import type { Group } from '../../kit/group.ts';
import type { CheckBox } from '../../kit/toggle.ts';

export function clipBox(box: CheckBox, framed: Group): void {
  const clip = (on: boolean) => framed.crop(on ? (shape) => shape.rect(0, 0, framed.width, framed.height) : null);
  box.selected = gd.setting.showInGroup;
  clip(box.selected);
  box.change.on((on) => {
    gd.setting.showInGroup = on;
    net.RoleModel.ins().keepSetting(SettingId.clippedFigure, on, false, 0, 0);
    clip(on);
  });
}
