import { Renderer } from '../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { DeliverRow } from '../tables/maps.ts';
import { popSkin } from '../ui/popSkin.ts';

const GroupSkin = skin(
  { width: 160, height: 44 },
  { bg: image('cell', { width: 160, height: 44, grid: 8 }), txt: label('', { width: 160, height: 44, align: 'center', valign: 'middle' }) },
);
/** "name#teleport#teleport" */
export class NpcDeliverItem extends skinned(Renderer<string>, GroupSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data.split('#')[0];
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const PlaceSkin = skin({ width: 176, height: 40 }, { btn: button('', { width: 176, height: 40 }) });
export class NpcDeliverItem1 extends skinned(Renderer<DeliverRow>, PlaceSkin) {
  protected override dataChanged(): void {
    this.btn.label = this.data.name;
  }
}

export const NpcDeliverSkin = popSkin(
  { width: 620, height: 400 },
  {
    scro0: scroller({ x: 20, y: 64, width: 164, height: 312 }, { list0: list(NpcDeliverItem, { gap: 8 }) }),
    txt_desc: label('', { x: 216, y: 64, width: 380, height: 60, lineHeight: 25 }),
    scro1: scroller({ x: 216, y: 136, width: 384, height: 240 }, { list1: list(NpcDeliverItem1, { columns: 2, gap: 14 }) }),
  },
);
