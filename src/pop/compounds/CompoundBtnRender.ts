// A group of recipes that can be chosen.
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { CompoundRow } from '../../tables/items.ts';
import { updateHint } from '../../ui/marks.ts';

/** Recipes by sub-group. */
export type Parts = Record<string, readonly CompoundRow[]>;
export type CompoundGroup = { type: number; arrInfo: Parts; redshow: boolean; bol: boolean };

const SIZE = { width: 128, height: 44 };
export const GroupButtonSkin = skin(SIZE, {
  bg: image('subtab', { ...SIZE, grid: 8 }),
  txt: label('', { ...SIZE, align: 'center', valign: 'middle', size: 17 }),
});
export class CompoundBtnRender extends skinned(Renderer<CompoundGroup>, GroupButtonSkin) {
  protected override dataChanged(): void {
    this.txt.text = Object.values(this.data.arrInfo)[0]?.[0]?.name ?? '';
    updateHint(this, this.data.redshow, -4, 6);
  }
  protected override selectedChanged(): void {
    this.doSelect(this.selected);
  }
  doSelect(on: boolean): void {
    this.bg.source = on ? 'subtab-on' : 'subtab';
  }
}
