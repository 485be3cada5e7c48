// The ladder's leaders of this week and the last one, and what each tier brings.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { LadderRankRow } from '../../tables/contests.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const Kind = { lastWeek: 0, thisWeek: 1, rewards: 2 } as const;
const BADGES = 3;
const ROW = { width: 600, height: 76 };
const middle = { height: ROW.height, valign: 'middle' } as const;

type Place = { place: number; item: string; kind: number };
const TianTiRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 18, y: 20, width: 36, height: 36 }),
  txt_rank: label('', { x: 12, width: 48, align: 'center', size: 20, bold: true, ...middle }),
  txt_name: label('', { x: 76, width: 180, ...middle }),
  rewards: rewardList({ x: 270, y: 8 }),
});
class TianTiRender extends skinned(Renderer<Place>, TianTiRenderSkin) {
  protected override dataChanged(): void {
    const { place, item, kind } = this.data;
    const { thisWeekRankInfoList = [], lastWeekRankInfoList = [] } = gd.tianti.NBPlayerInfo ?? {};
    const leader = (kind === Kind.thisWeek ? thisWeekRankInfoList : lastWeekRankInfoList)[place - 1];
    this.img_rank.source = place <= BADGES ? `acti_rank${place}` : '';
    this.txt_rank.text = place <= BADGES ? '' : place;
    this.txt_name.text = leader?.name ?? '暂无玩家';
    this.txt_name.color = leader ? 'golden' : Logic.getCol(place <= BADGES ? 57 : 46);
    this.rewards.items = BoxUtil.getItemOrBox(item);
  }
}

const TianTiRewardSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_tier: image('', { x: 12, y: 8, width: 60, height: 60 }),
  txt_name: label('', { x: 86, width: 170, size: 17, color: 'heading', ...middle }),
  img_order: image('', { x: 200, y: 22 }),
  rewards: rewardList({ x: 270, y: 8 }),
});
class TianTiRewardRender extends skinned(Renderer<LadderRankRow>, TianTiRewardSkin) {
  protected override dataChanged(): void {
    const { name, group, order, reward } = this.data;
    this.img_tier.source = `wz_i${group}`;
    this.txt_name.text = name;
    this.img_order.source = order ? `wz_p${order}` : '';
    this.rewards.items = BoxUtil.getItemOrBox(reward);
  }
}

const SIZE = { width: 640, height: 500 };
const tab = (text: string, value: number, x: number) => radio(text, value, { x, y: 56, width: 130, height: 36 });
const TianTiDialogSkin = popSkin(
  { title: '排行奖励', ...SIZE },
  {
    kinds: radioGroup(
      {},
      {
        btn_this: tab('本周排行', Kind.thisWeek, 20),
        btn_last: tab('上周排行', Kind.lastWeek, 156),
        btn_reward: tab('段位奖励', Kind.rewards, 292),
      },
    ),
    scro: scroller(
      { x: 20, y: 100, width: ROW.width, height: 344 },
      { places: list(TianTiRender, { gap: 6 }), tiers: list(TianTiRewardRender, { gap: 6 }) },
    ),
    txt_range: label('', { x: 24, y: 458, width: 280 }),
    txt_rank: label('', { x: 320, y: 458, width: 280 }),
  },
);
export class TianTiDialog extends skinned(PopUpBase, TianTiDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.kinds.change.on(() => {
      this.scro.scrollV = 0;
      this.showKind();
    });
    this.asksAgain(() => net.TiantiModel.ins().askLeaders());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.tianti);
    net.TiantiModel.ins().askLeaders();
    this.kinds.selectedValue = Kind.thisWeek;
    this.showKind();
  }
  override update(id: Note): void {
    if (id === 'ladderLeaders') this.showKind();
  }
  private showKind(): void {
    const kind = this.kinds.selectedValue;
    const ranked = kind !== Kind.rewards;
    this.places.visible = this.txt_range.visible = this.txt_rank.visible = ranked;
    this.tiers.visible = !ranked;
    this.places.items = ranked
      ? Object.values(cm.ladderrankreward).flatMap((row, i) => (row ? [{ place: i + 1, item: row.item, kind }] : []))
      : [];
    this.tiers.items = ranked ? [] : this.tierRewards;
    const { thisWeekInfo, lastWeekInfo } = gd.tianti.NBPlayerInfo ?? {};
    const { rankStage = 0, rank = 0 } = (kind === Kind.thisWeek ? thisWeekInfo : lastWeekInfo) ?? {};
    const caption = (text: string) => Html.str(text, Logic.getCol(46));
    this.txt_range.markup = `${caption('我的段位：')}${cm.ladderrank[rankStage]?.name ?? ''}`;
    this.txt_rank.markup = `${caption('排名：')}${rank || '未上榜'}`;
  }
  /** The first step of each tier, the highest first. */
  private get tierRewards(): LadderRankRow[] {
    const firsts: LadderRankRow[] = [];
    for (const row of Object.values(cm.ladderrank)) if (row?.group === firsts.length + 1) firsts.push(row);
    return firsts.reverse();
  }
}
