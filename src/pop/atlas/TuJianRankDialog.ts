// The ranking of the atlas, for players and for heroes.
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ground, listPop, middleOf, showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

type IllRank = { rank: number; name: string; value: number };
const RANK = { width: 240, height: 34 };
const TuJianRenderSkin = skin(RANK, {
  bg: ground(RANK.width, RANK.height),
  img_rank: image('', { x: 7, y: 2, width: 30, height: 30 }),
  txt_rank: label('', { x: 4, width: 36, align: 'center', color: 'quiet', ...middleOf(RANK.height) }),
  txt_name: label('', { x: 46, width: 120, size: 15, ...middleOf(RANK.height) }),
  txt_value: label('', { x: 166, width: 64, align: 'right', size: 15, color: 'heading', ...middleOf(RANK.height) }),
});
export class TuJianRender extends skinned(Renderer<IllRank>, TuJianRenderSkin) {
  protected override dataChanged(): void {
    const { rank, name, value } = this.data;
    showPlace(this, rank);
    this.txt_name.text = name;
    this.txt_value.text = Html.numToWan(value);
  }
}
const RANKS_CHANGED = new Set<Note>(['atlasGroups', 'atlasRanking']);
/** Stands beside the window of the atlas; opens with 1 for players, 2 for heroes. */
export class TuJianRankDialog extends skinned(
  PopUpBase,
  listPop('图鉴排行', RANK.width + 40, 340, TuJianRender, [
    [8, '排名'],
    [46, '名字'],
    [186, '战力'],
  ]),
) {
  private role = 1;
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.illustration);
    this.scro.bar = false;
    this.role = Number(this.opd.data) || 1;
    this.showRanks();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'atlasRole') this.role = Number(payload);
    if (id === 'atlasRole' || RANKS_CHANGED.has(id)) this.showRanks();
  }
  private showRanks(): void {
    const { IllRank } = gd.illustration;
    if (IllRank) this.rows.items = (this.role === 1 ? IllRank.rankData : IllRank.heroRankData).flatMap((one) => one ?? []);
  }
  override onResize(): void {
    this.position.set(Logic.getMiniGameSafeAreaTop(), 180);
  }
}
