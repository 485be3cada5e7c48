// The ten divine weapons with the most stars, and the own place.
import type { Note } from '../../data/notifications.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Rank } from '../../net/modules/rank.ts';
import { showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const RANKING = 17;
const PLACES = 10;
type Ranking = Payload<typeof Rank, 26002>;
type Place = { rank: number; entry: Ranking['rankDataBean'][number] | undefined };

const ROW = { width: 388, height: 34 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const ShenbinRankRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 16, y: 1, width: 32, height: 32 }),
  txt_rank: label('', { x: 8, width: 48, align: 'center', ...middle }),
  txt_name: label('', { x: 84, width: 170, ...middle }),
  txt_level: label('', { x: 260, width: 112, align: 'right', color: 'heading', ...middle }),
});
export class ShenbinRankRender extends skinned(Renderer<Place>, ShenbinRankRenderSkin) {
  protected override dataChanged(): void {
    const { rank, entry } = this.data;
    showPlace(this, rank);
    this.txt_name.text = entry ? entry.name : '暂无玩家';
    this.txt_level.text = entry ? `${entry.fakeVipLevel}星神兵` : '';
  }
}

const [WIDTH, HEIGHT] = [420, 492];
const foot = { y: 452, width: 180 };
const ShenbinRankDialogSkin = popSkin(
  { title: '神兵排行', width: WIDTH, height: HEIGHT },
  {
    list_rank: list<Place>(ShenbinRankRender, { x: 16, y: 56, gap: 5 }),
    txt_myRank: label('', { x: 24, ...foot }),
    txt_myLevel: label('', { x: WIDTH - 204, align: 'right', ...foot }),
  },
);
export class ShenbinRankDialog extends skinned(PopUpBase, ShenbinRankDialogSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(net.RankModel.ins());
    net.RankModel.ins().ask(RANKING);
  }
  override update(id: Note | number, payload?: unknown): void {
    if (id === 26002 && (payload as Ranking).rankType === RANKING) this.updateInfo((payload as Ranking).rankDataBean);
  }
  private updateInfo(ranking: Ranking['rankDataBean']): void {
    const own = ranking.findIndex((entry) => entry?.uid.equals(gd.player.uid)) + 1;
    this.list_rank.items = Array.from({ length: PLACES }, (_, i) => ({ rank: i + 1, entry: ranking[i] }));
    const name = (text: string) => Html.str(text, Logic.getCol(46));
    this.txt_myRank.markup = own ? `${name('排名：')}${own}` : '未上榜';
    this.txt_myLevel.markup = `${name('我的星级：')}${gd.newFakeVipData.lv ?? 0}星神兵`;
  }
}
