// How everybody stands in the race of levels, and what each has won by it.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Rank } from '../../net/modules/rank.ts';
import { showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';

/** The ranking of levels. */
const RANKING = 1;
type Ranking = Payload<typeof Rank, 26002>;
type Runner = { rank: number; name: string; level: number; reward: string | undefined };

const ROW = { width: 532, height: 66 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const ActivityGradeRankRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 16, y: 15, width: 36, height: 36 }),
  txt_rank: label('', { x: 8, width: 52, align: 'center', ...middle }),
  txt_name: label('', { x: 76, width: 150, ...middle }),
  txt_level: label('', { x: 230, width: 70, color: 'heading', ...middle }),
  rewards: rewardList({ x: 312, y: 3 }),
});
export class GradeRankRender extends skinned(Renderer<Runner>, ActivityGradeRankRenderSkin) {
  protected override dataChanged(): void {
    const { rank, name, level, reward } = this.data;
    showPlace(this, rank);
    this.txt_name.text = name;
    this.txt_level.text = `${level}级`;
    this.rewards.items = BoxUtil.getItemOrBox(reward);
  }
}

const GradeRankSkin = popSkin(
  { title: '等级排行', width: 580, height: 500 },
  {
    scro: scroller({ x: 24, y: 56, width: ROW.width, height: 390 }, { list_rank: list(GradeRankRender, { gap: 4, empty: '暂无排行' }) }),
    txt_own: label('', { x: 24, y: 460, width: ROW.width, align: 'center' }),
  },
);
/** Opened with the activity's id. */
export class GradeRankDialog extends skinned(PopUpBase, GradeRankSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(net.RankModel.ins());
    net.RankModel.ins().ask(RANKING);
  }
  override update(id: Note | number, payload?: unknown): void {
    if (id === 26002 && (payload as Ranking).rankType === RANKING) this.fill((payload as Ranking).rankDataBean);
  }
  private fill(ranking: Ranking['rankDataBean']): void {
    const goals = (cm.activitygoals[Number(this.opd.data)] ?? []).toSorted((a, b) => b.goal - a.goal);
    this.list_rank.items = ranking.flatMap((one, i): Runner[] => {
      if (!one) return [];
      const level = one.value.toNumber();
      return [{ rank: i + 1, name: one.name, level, reward: goals.find(({ goal }) => goal <= level)?.showReward }];
    });
    const own = ranking.findIndex((one) => one?.uid.equals(gd.player.uid)) + 1;
    this.txt_own.text = own ? `我的排名：${own}` : '未上榜';
  }
}
