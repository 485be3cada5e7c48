// A piece in a list, named as divine casting does; the dot is what the page says of it.
import { cm, gd } from '../../globals.ts';
import { ItemCol } from '../../tables/items.ts';
import { PieceRow } from './PieceRow.ts';

export class ForgeXiLianTargetRender extends PieceRow {
  protected override prefix(): string {
    const { config, heroType = 1 } = this.data;
    const slot = config?.[ItemCol.slot] ?? 0;
    const level = gd.forge.godCasts(heroType)[slot]?.level ?? 0;
    return (level > 0 && cm.shenZhu[slot]?.[level]?.prefix) || '';
  }
  protected override note(): string {
    return this.data.config?.[ItemCol.typeText] ?? '';
  }
}
