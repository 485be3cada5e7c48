// Rankings of the battles of several servers.
import { rewardList } from '../../controls/cells.ts';
import { type BattleRank, DaKuafuType } from '../../data/HonourBattleData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';

const PRIZES = 3;
const SCALE = 1.44;
export const ROW = { width: 380, height: 40 };
export const middle = { height: ROW.height, valign: 'middle' } as const;
const RankSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 12, y: 4, width: 32, height: 32 }),
  txt_rank: label('', { x: 6, width: 44, align: 'center', ...middle }),
  txt_name: label('', { x: 70, width: 190, ...middle }),
  txt_score: label('', { x: 262, width: 104, align: 'right', color: 'heading', ...middle }),
});
type Ranked = Pick<BattleRank, 'rank' | 'roleName' | 'score'>;
export class KuafuWzzbRankRender1 extends skinned(Renderer<Ranked>, RankSkin) {
  protected override dataChanged(): void {
    const { rank, roleName, score } = this.data;
    showPlace(this, rank);
    this.txt_name.text = roleName;
    this.txt_score.text = `${score}分`;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

// The contest's ranking, with the player beside whoever is chosen

type Prize = { place: number; reward: string };
const PrizeSkin = skin(
  { width: 380, height: 72 },
  {
    bg: image('cell', { width: 380, height: 72, grid: 8 }),
    txt_place: label('', { x: 14, width: 100, height: 72, valign: 'middle', color: 'heading' }),
    rewards: rewardList({ x: 130, y: 6 }),
  },
);
export class KuafuWzzbRankRender2 extends skinned(Renderer<Prize>, PrizeSkin) {
  protected override dataChanged(): void {
    this.txt_place.text = `第${this.data.place}名`;
    this.rewards.items = BoxUtil.getItemOrBox(this.data.reward);
  }
}
const tab = (text: string, value: number, x: number) => radio(text, value, { x, y: 54, width: 120, height: 34 });
const stand = (x: number) => group({ x, y: 110, width: 160, height: 270 }, {});
const KuafuWzzbRankSkin = popSkin(
  { title: '决战榜', width: 760, height: 480 },
  {
    pages: radioGroup({}, { btn_bzzz: tab('本周至尊', 0, 20), btn_pmjl: tab('排名奖励', 1, 146) }),
    scro: scroller(
      { x: 20, y: 96, width: ROW.width, height: 364 },
      { list0: list(KuafuWzzbRankRender1, { gap: 4, empty: '暂无排行' }), list1: list(KuafuWzzbRankRender2, { gap: 4 }) },
    ),
    bg_stage: image('cell', { x: 412, y: 96, width: 328, height: 364, grid: 8 }),
    grp_1: stand(418),
    grp_2: stand(574),
    txt_own: label('', { x: 412, y: 400, width: 164, align: 'center' }),
    txt_other: label('', { x: 576, y: 400, width: 164, align: 'center' }),
    img_state: image('queen-crown', { x: 642, y: 106, visible: false }),
  },
);
export class KuafuWzzbRank extends skinned(PopUpBase, KuafuWzzbRankSkin) {
  private own: UIPlayerAnimation | null = null;
  private other: UIPlayerAnimation | null = null;

  protected override myCreated(): void {
    super.myCreated();
    const [own, other] = [new UIPlayerAnimation(this.grp_1, 80, 250), new UIPlayerAnimation(this.grp_2, 80, 250)];
    [this.own, this.other] = [own, other];
    this.owns(() => {
      own.dispose();
      other.dispose();
    });
    this.pages.change.on((page) => this.showPage(page));
    this.list0.itemTap.on((one) => this.setModel(one as BattleRank));
    const prizes = Object.values(cm.guozhanRwd[PRIZES] ?? {}).flatMap((row) => row ?? []);
    this.list1.items = prizes.map(({ reward }, i) => ({ place: i + 1, reward }));
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.pages.selectedValue = 0;
    this.showPage(0);
    this.own?.init(gd.player, SCALE);
    this.txt_own.text = gd.player.roleName;
    this.setinfo();
  }
  override update(id: Note): void {
    if (id === 'battleState') this.setinfo();
  }
  private showPage(page: number): void {
    this.list0.visible = page === 0;
    this.list1.visible = page === 1;
    this.scro.scrollV = 0;
  }
  private setinfo(): void {
    const { rankBean } = gd.honourbattle.wzzbRankInfo;
    const { selectedItem: before } = this.list0;
    const chosen = rankBean.find(({ roleName }) => roleName === before?.roleName) ?? rankBean[0];
    this.list0.items = rankBean;
    this.list0.selectedIndex = chosen ? rankBean.indexOf(chosen) : -1;
    this.setModel(chosen);
  }
  private setModel(one: BattleRank | undefined): void {
    this.grp_2.visible = !!one;
    this.txt_other.text = one?.roleName;
    this.img_state.visible = !!one && one.roleName === gd.honourbattle.wzzbRankInfo.rankBean[0]?.roleName;
    if (!one) return;
    const { sex, weapon, cloth, fashionWeapon, fashionCloth, dunpai, head, veil } = one;
    this.other?.init2(sex, fashionWeapon || weapon, fashionCloth || cloth, dunpai, head, veil, fashionCloth, fashionWeapon, SCALE);
  }
}

// The strongholds

const StrongholdRankSkin = popSkin(
  { title: '勇者峡谷排行', width: 420, height: 460 },
  { scro: scroller({ x: 20, y: 58, width: ROW.width, height: 384 }, { ranks: list(KuafuWzzbRankRender1, { gap: 4, empty: '暂无排行' }) }) },
);
export class KuafuCaptureStrongholdRank extends skinned(PopUpBase, StrongholdRankSkin) {
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.update('battleState');
  }
  override update(id: Note): void {
    if (id === 'battleState') this.ranks.items = gd.honourbattle.ranks[DaKuafuType.qdjd] ?? [];
  }
}
