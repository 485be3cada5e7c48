// Cells of sacred-beast equipment: whatever lies in a slot, the slot's own level stands beside it.
import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { ownPiece } from '../../controls/worn.ts';
import type { EquipGridData } from '../../data/items/EquipGridData.ts';
import { SettingId } from '../../data/settings.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';

export type BeastPiece = EquipGridData & { selgroup: number };
/** What a role wears in a slot of a beast. */
export const beastPiece = (beast: number, slot: number, role: number): BeastPiece =>
  Object.assign(ownPiece(slot, role), { selgroup: beast, showHint: false, hideGridEff: !!gd.player.getSetState(SettingId.plainCells) });

export class ShenXuanItemRender extends EquipItemRender {
  protected override dataChanged(): void {
    super.dataChanged();
    const { selgroup = 0, index = 0, heroType = 1 } = (this.data ?? {}) as Partial<BeastPiece>;
    const level = gd.shenxuan.levelOf(selgroup, index, heroType);
    this.write('level', level ? `+${level}` : '', { y: 42, width: 54, align: 'right', size: 14, color: 'good' });
  }
}
/** In the strengthening window a tap chooses, and the dot tells that the slot can rise. */
export class ShenXuanqhRender extends ShenXuanItemRender {
  protected override readonly framed = true;

  protected override doMobileTouch(): void {}
  showHint(on: boolean): void {
    updateHint(this, on);
  }
}

const BUTTON = { width: 118, height: 36 };
export class SpiritRender extends skinned(
  Renderer<{ data: string; beast: number }>,
  skin(BUTTON, { btn: button('', { ...BUTTON, up: 'subtab' }) }),
) {
  protected override dataChanged(): void {
    this.btn.label = this.data.data;
  }
  protected override selectedChanged(): void {
    this.btn.up = this.selected ? 'subtab-on' : 'subtab';
  }
}
