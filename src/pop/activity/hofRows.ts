// Rows of the hall of fame: a place of the ranking, the reward of places, a period to look back to.
import { rewardList } from '../../controls/cells.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Activity } from '../../net/modules/activity.ts';
import type { ActivityRankRow } from '../../tables/activities.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';

export type Famous = Partial<NonNullable<Payload<typeof Activity, 4101>['rankList'][number]>> & {
  rank: number;
  activityRankCfg?: ActivityRankRow;
};
export const ROW = { width: 584, height: 44 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const bestPlace = (rank: number) => (rank <= 3 ? `rk_r${rank}` : '');
const place = {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_select: image('cell-on', { ...ROW, grid: 8, visible: false }),
  img_rank: image('', { x: 14, y: 6, width: 32, height: 32 }),
  txt_place: label('', { x: 4, width: 56, align: 'center', ...middle }),
};

const HOFRankItemSkin = skin(ROW, {
  ...place,
  txt_name: label('', { x: 76, width: 200, ...middle }),
  txt_score: label('', { x: 290, width: 280, align: 'right', ...middle }),
});
export class HOFRankItem extends skinned(Renderer<object>, HOFRankItemSkin) {
  protected override dataChanged(): void {
    const { rank, name, score, activityRankCfg: band } = this.data as Famous;
    this.img_rank.source = bestPlace(rank);
    this.txt_place.text = rank > 3 ? rank : '';
    this.txt_name.text = name || '虚位以待';
    this.txt_name.color = name ? 'plain' : 'quiet';
    if (score === undefined) this.txt_score.markup = band?.rankNeedDesc;
    else this.txt_score.text = score;
  }
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
}

const HOFRewardItemSkin = skin(
  { width: ROW.width, height: 76 },
  {
    ...place,
    bg: image('cell', { width: ROW.width, height: 76, grid: 8 }),
    img_rank: image('', { x: 30, y: 18, width: 40, height: 40 }),
    txt_place: label('', { x: 4, width: 92, height: 76, align: 'center', valign: 'middle', size: 18 }),
    rewards: rewardList({ x: 112, y: 8 }),
  },
);
export class HOFRewardItem extends skinned(Renderer<object>, HOFRewardItemSkin) {
  protected override dataChanged(): void {
    const { start, end, showReward } = (this.data as { activityRankCfg: ActivityRankRow }).activityRankCfg;
    const single = start === end ? bestPlace(start) : '';
    this.img_rank.source = single;
    this.txt_place.text = single ? '' : `${start}-${end}`;
    this.rewards.items = BoxUtil.getItemOrBox(showReward);
  }
}

const PeriodiBtnItemSkin = skin(
  { width: 140, height: 30 },
  {
    bg: image('subtab', { width: 140, height: 30, grid: 8 }),
    txt_name: label('', { x: 9, y: 7, width: 122, height: 16, align: 'center', valign: 'middle' }),
  },
);
export class PeriodiBtnItem extends skinned(Renderer<{ periodi: number }>, PeriodiBtnItemSkin) {
  protected override dataChanged(): void {
    this.txt_name.style = 200;
    this.txt_name.text = periodName(this.data.periodi);
  }
}
export const periodName = (period: number): string => `第${Logic.SectionToChinese(period)}期`;
