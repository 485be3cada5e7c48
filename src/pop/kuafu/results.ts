// Rankings and ends of the battles of several servers, the party for them, and the blessing that one chooses.
import { rewardList } from '../../controls/cells.ts';
import { type BattleRank, DaKuafuType } from '../../data/HonourBattleData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Gamepvp } from '../../net/modules/gamepvp.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { BuffRow } from '../../tables/skills.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { leadsBack } from '../../ui/wayBack.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';

const STRONGHOLDS = 69001;
const TEAM = 2;
const MEDALS = 3;
const PRIZES = 3;
const SCALE = 1.44;

const ROW = { width: 380, height: 40 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const RankSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 12, y: 4, width: 32, height: 32 }),
  txt_rank: label('', { x: 6, width: 44, align: 'center', ...middle }),
  txt_name: label('', { x: 70, width: 190, ...middle }),
  txt_score: label('', { x: 262, width: 104, align: 'right', color: 0xf7d187, ...middle }),
});
type Ranked = Pick<BattleRank, 'rank' | 'roleName' | 'score'>;
export class KuafuWzzbRankRender1 extends skinned(Renderer<Ranked>, RankSkin) {
  protected override dataChanged(): void {
    const { rank, roleName, score } = this.data;
    const medal = rank <= MEDALS;
    this.img_rank.source = medal ? `acti_rank${rank}` : '';
    this.txt_rank.text = medal ? '' : rank;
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
    txt_place: label('', { x: 14, width: 100, height: 72, valign: 'middle', color: 0xf7d187 }),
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
    Object.assign(this, { own, other });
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
    this.list0.items = rankBean;
    this.list0.selectedIndex = rankBean.length ? 0 : -1;
    this.setModel(rankBean[0]);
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

// The party

type Mate = { name: string; about: string };
const MateSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 16, width: 200, ...middle }),
  txt_about: label('', { x: 220, width: 146, align: 'right', color: 0xf7d187, ...middle }),
});
export class KuafuTeamRender extends skinned(Renderer<Mate>, MateSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
    this.txt_about.text = this.data.about;
  }
}
const KuafuTeamDialogSkin = popSkin(
  { title: '我的队伍', width: 420, height: 380 },
  {
    scro: scroller(
      { x: 20, y: 58, width: ROW.width, height: 252 },
      { mates: list(KuafuTeamRender, { gap: 4, empty: '尚未组队，先去找几位同伴吧' }) },
    ),
    btn_team: button('前往组队', { x: 140, y: 324, width: 140, height: 40 }),
  },
);
/** Opens with `lookOtherTeam`: the own party, or those that one could join. */
export class KuafuTeamDialog extends skinned(PopUpBase, KuafuTeamDialogSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_team.on(TP, () => {
      this.closeUI();
      uim.show(UIType.social, new UIData(undefined, TEAM));
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle, gd.group);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'battleTeams' || id === 'teamGone' || id === 'team') this.draw();
  }
  private draw(): void {
    const { lookOtherTeam } = (this.opd.data ?? {}) as { lookOtherTeam?: boolean };
    const { teamInfo, allTeamInfo } = gd.honourbattle;
    this.txt_title.text = lookOtherTeam ? '其他队伍' : '我的队伍';
    this.mates.items = lookOtherTeam
      ? (allTeamInfo?.PvpTeamBean ?? []).flatMap((team) => (team ? { name: team.name, about: `${team.count}人` } : []))
      : teamInfo.map(({ name, level }) => ({ name, about: `${level}级` }));
  }
}

// How a battle has ended

const WIDTH = 420;
const centre = (y: number) => ({ y, width: WIDTH, align: 'center' }) as const;
/** With room for a ranking or without. */
const resultSkin = (height: number) =>
  skin(
    { width: WIDTH, height },
    {
      bg: image('panel', { width: WIDTH, height, grid: 48, touchEnabled: true }),
      img_title: image('', { x: 110, y: 14, width: 200, height: 52 }),
      txt_score: label('', { ...centre(76), size: 18 }),
      rewards: rewardList({ x: 20, y: 110 }),
      scro: scroller(
        { x: 20, y: 188, width: ROW.width, height: Math.max(0, height - 250) },
        { ranks: list(KuafuWzzbRankRender1, { gap: 4 }) },
      ),
      btn_go: button('确 定', { main: true, x: 140, y: height - 54, width: 140, height: 40 }),
    },
  );
const ShortSkin = resultSkin(250);
type Result = { result: number; score: number; itemBean: Payload<typeof Gamepvp, 126016>['itemBean']; type?: number };
/** Opens with the result, and leads back to the page of the battle. */
export class KuafuWzzbResult extends skinned(PopUpBase, ShortSkin) {
  protected override modal = true;
  protected get tab(): number {
    return (this.opd.data as Result | undefined)?.type === DaKuafuType.qxzl ? 3 : 1;
  }
  protected override myCreated(): void {
    super.myCreated();
    const { tab } = this;
    leadsBack(this, this.btn_go, () => uim.show(UIType.sharedServers, new UIData(undefined, 1, tab)));
  }
  protected override refr(): void {
    const { result = 0, score = 0, itemBean = [] } = (this.opd.data ?? {}) as Partial<Result>;
    this.showResult(!!result, score);
    this.rewards.items = itemBean.flatMap((one) => one ?? []);
    this.rewards.x = (WIDTH - this.rewards.width) / 2;
  }
  protected showResult(won: boolean, score: number): void {
    this.img_title.source = won ? 'word_fubentg_1' : 'word_fubentg_2';
    this.txt_score.text = `获得积分：${score}`;
  }
}
const LongSkin = resultSkin(440);
export class KuafuHonourBattleRank extends skinned(KuafuWzzbResult, LongSkin) {
  protected override get tab(): number {
    return 0;
  }
  protected override refr(): void {
    super.refr();
    const { rankBean = [] } = (this.opd.data ?? {}) as Partial<Payload<typeof Gamepvp, 126009>>;
    this.ranks.items = rankBean.flatMap((one) => one ?? []);
  }
}
/** The last ranking of the strongholds; who stands in its upper half has won. */
export class KuafuCaptureStrongholdReward extends skinned(KuafuWzzbResult, LongSkin) {
  protected override get tab(): number {
    return 5;
  }
  protected override refr(): void {
    const { qzjdrolearr, qzjdmayinfo } = gd.honourbattle;
    const all = Object.values(qzjdrolearr)
      .flatMap((one) => one ?? [])
      .sort((a, b) => b.score - a.score)
      .map(({ name, score }, i) => ({ rank: i + 1, roleName: name, score }));
    const place = 1 + all.findIndex(({ roleName }) => roleName === qzjdmayinfo?.name);
    this.showResult(place > 0 && place <= all.length / 2, qzjdmayinfo?.score ?? 0);
    this.rewards.items = BoxUtil.getItemOrBox(String(cm.duplicate[STRONGHOLDS]?.showRewards ?? ''));
    this.rewards.x = (WIDTH - this.rewards.width) / 2;
    this.ranks.items = all;
  }
}

const StrongholdRankSkin = popSkin(
  { title: '勇者峡谷排行', width: 420, height: 460 },
  { scro: scroller({ x: 20, y: 58, width: ROW.width, height: 384 }, { ranks: list(KuafuWzzbRankRender1, { gap: 4, empty: '暂无排行' }) }) },
);
export class KuafuCaptureStrongholdRank extends skinned(PopUpBase, StrongholdRankSkin) {
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.ranks.items = gd.honourbattle.ranks[DaKuafuType.qdjd] ?? [];
  }
}

// A blessing

const BLESSING = { width: 150, height: 170 };
const BlessingSkin = skin(BLESSING, {
  bg: image('cell', { ...BLESSING, grid: 8, touchEnabled: true }),
  img_icon: image('', { x: 43, y: 14, width: 64, height: 64 }),
  txt_name: label('', { y: 86, width: 150, align: 'center', size: 18, color: 0xf7d187 }),
  txt_told: label('', { x: 8, y: 114, width: 134, align: 'center', size: 14, lineHeight: 20 }),
});
export class BlessingRender extends skinned(Renderer<BuffRow>, BlessingSkin) {
  protected override dataChanged(): void {
    const { name, icon, txt } = this.data;
    this.img_icon.source = ResUrl.url(icon ?? '', 9);
    this.txt_name.text = name;
    this.txt_told.markup = txt;
  }
}
const ChooseNewSkillSkin = popSkin(
  { title: '选择祝福', width: 540, height: 290 },
  {
    blessings: list(BlessingRender, { x: 30, y: 58, columns: 3, gap: 15 }),
    txt_time: label('', { y: 246, width: 540, align: 'center', color: 0x01f801 }),
  },
);
export class ChooseNewSkillPop extends skinned(PopUpBase, ChooseNewSkillSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `${seconds}秒后自动选择`;
  });
  protected override myCreated(): void {
    super.myCreated();
    this.blessings.itemTap.on(({ id }) => net.GamepvpModel.ins().send23(id));
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    const offer = gd.honourbattle.myBuffPanelInfo;
    if (!offer) return;
    this.blessings.items = offer.buffList.flatMap((id) => cm.buff[id] ?? []);
    this.left.until(offer.endTime);
  }
  override update(id: Note): void {
    if (id === 'blessingChosen') this.closeUI();
  }
}
