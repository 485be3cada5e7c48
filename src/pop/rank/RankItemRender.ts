// A place of the leaderboard: who holds it, and with how much.
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Rank } from '../../net/modules/rank.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

export type Ranked = Payload<typeof Rank, 26006>[number];

export const ROW = { width: 424, height: 42 };
/** The first three, and everybody else. */
const METALS = [0xffd24a, 0xdde4ee, 0xe0935a];
const middle = { height: ROW.height, valign: 'middle' } as const;
const RankItemSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_rank: label('', { x: 8, width: 44, align: 'center', bold: true, size: 18, ...middle }),
  txt_name: label('', { x: 76, width: 150, ...middle }),
  txt_career: label('', { x: 230, size: 14, color: 'quiet', ...middle }),
  txt_value: label('', { x: 280, width: ROW.width - 304, align: 'right', color: 'heading', ...middle }),
});
export class RankItemRender extends skinned(Renderer<Ranked>, RankItemSkin) {
  protected override dataChanged(): void {
    const { data, itemIndex, txt_rank } = this;
    txt_rank.text = itemIndex + 1;
    txt_rank.color = METALS[itemIndex] ?? 'quiet';
    this.txt_name.text = data?.name;
    this.txt_career.text = Logic.getCareerName(data?.career ?? 0);
    this.txt_value.text = Html.numToWan(data?.value.toNumber() ?? 0);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}
