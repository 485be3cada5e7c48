// The pages of the settings window: they show what the server has taken over, and ask it for changes.
import type { Note } from '../../data/notifications.ts';
import { gd, net } from '../../globals.ts';
import { UIBase } from '../../ui/UIBase.ts';

/** Left as it is by the server. */
const KEPT = -1;
type Setting = { state?: number | undefined; state1?: number | undefined; value?: number | undefined; value2?: number | undefined };

/** Whatever is not given stays. */
export function sendSetting(id: number, { state, state1, value = KEPT, value2 = KEPT }: Setting): void {
  net.RoleModel.ins().keepSetting(id, state, state1, value, value2);
}
export const recordOf = (id: number): Setting => gd.player.settingDic[id] ?? {};
export const flipped = (id: number): number => (gd.player.getSetState(id) ? 0 : 1);

export abstract class SettingPage extends UIBase {
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.draw();
  }
  override update(id: Note, _payload?: unknown): void {
    if (id === 'setting') this.draw();
  }
  protected abstract draw(): void;
}
