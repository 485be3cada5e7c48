// A place of the leaderboard: who holds it, and with how much.
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Rank } from '../../net/modules/rank.ts';
import { showPlace } from '../../ui/listPop.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

export type Ranked = Payload<typeof Rank, 26006>[number];

export const ROW = { width: 424, height: 42 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const RankItemSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 12, y: 3, width: 36, height: 36 }),
  txt_rank: label('', { x: 8, width: 44, align: 'center', size: 18, color: 'quiet', ...middle }),
  txt_name: label('', { x: 76, width: 150, ...middle }),
  txt_career: label('', { x: 230, size: 14, color: 'quiet', ...middle }),
  txt_value: label('', { x: 280, width: ROW.width - 304, align: 'right', color: 'heading', ...middle }),
});
export class RankItemRender extends skinned(Renderer<Ranked>, RankItemSkin) {
  protected override dataChanged(): void {
    const { data, itemIndex } = this;
    showPlace(this, itemIndex + 1);
    this.txt_name.text = data?.name;
    this.txt_career.text = Logic.getCareerName(data?.career ?? 0);
    this.txt_value.text = Html.numToWan(data?.value.toNumber() ?? 0);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
