// The race of the island beside the scene, and its strongholds.
import { BagEquipRender48, rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { clock, cm, gd, ncm, net } from '../../globals.ts';
import { BANNER } from '../../homeui/places.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import type { Button } from '../../kit/button.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import type { RaceRewardRow } from '../../tables/nationWar.ts';
import { ground, listPop, middleOf, showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { instanceEnd, line, MEDALS, MET, RankRowSkin, small, toggles, WIDTH } from './parts.ts';

type RaceRank = { rank: number; unionName: string; score: number };
export class XianDaoRaceRankRender extends skinned(Renderer<RaceRank>, RankRowSkin) {
  protected override dataChanged(): void {
    const { rank, unionName, score } = this.data;
    showPlace(this, rank);
    this.txt_name.text = unionName;
    this.txt_score.text = score;
  }
}

const raceButtons = { btn_jd: small('据 点'), btn_jl: small('奖励预览', 102) };
/** Both pages lead to the lists, and show how long the battle lasts. */
function beside(page: UIBase & Record<keyof typeof raceButtons, Button>): void {
  toggles(page.btn_jd, UIType.strongholds);
  toggles(page.btn_jl, UIType.raceRewards);
  ncm.showRaceTime(instanceEnd());
  page.owns(() => ncm.hideRaceTime());
}
const H5XianDaoRaceGRJFSkin = skin(ROOM, {
  txt_head: label('个人积分', { x: 8, y: 6, size: 14, color: 'heading' }),
  txt_jifen: line(6, { x: 80, width: 108, align: 'right' }),
  rewards: list(BagEquipRender48, { x: 8, y: 30, columns: Number.POSITIVE_INFINITY, gap: 4 }),
  txt_get: line(88, { align: 'center', touchEnabled: true }),
  ...raceButtons,
});
export class H5XianDaoRaceGRJF extends skinned(UIBase, H5XianDaoRaceGRJFSkin) {
  protected override myCreated(): void {
    beside(this);
    this.txt_get.on(TP, () => {
      const { next } = gd.xdRace.steps;
      if (next) net.FairyislandModel.ins().claim(next.id);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.xdRace);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'raceScore') this.draw();
  }
  private draw(): void {
    const { personScore, mayClaim, steps } = gd.xdRace;
    const { next, last } = steps;
    this.txt_get.markup = mayClaim ? Html.str('可领取', Logic.getCol(50), true) : Html.str(next ? '积分不足' : '已全部领取', 'quiet');
    this.txt_jifen.text = `${personScore}/${(next ?? last)?.param ?? 0}`;
    this.rewards.items = BoxUtil.getItemOrBox(next?.reward ?? '').slice(0, 3);
  }
}
const UNRANKED = 999;
const H5XianDaoRaceRankSkin = skin(ROOM, {
  scro: scroller({ x: 8, y: 4, width: WIDTH, height: 90 }, { ranks: list(XianDaoRaceRankRender, { empty: '暂无排行' }) }),
  img_rank: image('', { x: 10, y: 98, width: 20, height: 20 }),
  txt_rank: line(100, { width: 24, align: 'center' }),
  txt_myName: line(100, { x: 36, width: 90 }),
  txt_jf: line(100, { x: 126, width: 60, align: 'right' }),
  ...raceButtons,
});
export class H5XianDaoRaceRank extends skinned(UIBase, H5XianDaoRaceRankSkin) {
  protected override myCreated(): void {
    beside(this);
  }
  protected override refr(): void {
    this.bindSubject(gd.xdRace);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'raceGuildScores') this.draw();
  }
  private draw(): void {
    const all = gd.xdRace.unionInfos.flatMap((one) => one ?? []).sort((a, b) => a.rank - b.rank);
    this.ranks.items = all;
    const own = all.find(({ unionName }) => unionName === gd.union.unionInfo?.unionName);
    const rank = own?.rank ?? UNRANKED;
    this.txt_myName.text = own?.unionName ?? '未上榜';
    this.txt_jf.text = own?.score ?? 0;
    this.img_rank.source = rank <= MEDALS ? `ioc_rank${rank}` : '';
    this.txt_rank.text = rank <= MEDALS ? '' : rank;
  }
}

const SITE = { width: 480, height: 44 };
/** Points a minute for each of its points. */
const MINUTE = 12;
const XianDaoStrongholdRenderSkin = skin(SITE, {
  bg: ground(SITE.width, SITE.height),
  txt_name: label('', { x: 16, width: 110, ...middleOf(SITE.height) }),
  txt_time: label('', { x: 130, width: 120, ...middleOf(SITE.height) }),
  txt_gs: label('', { x: 260, width: 130, ...middleOf(SITE.height) }),
  txt_go: label('', { x: 410, ...middleOf(SITE.height), touchEnabled: true }),
});
export class XianDaoStrongholdRender extends skinned(Renderer<number>, XianDaoStrongholdRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.txt_go.markup = Html.str('前往', MET, true);
    this.txt_go.on(TP, () => {
      const row = cm.xiandao[this.data];
      if (row) Logic.setOutToFight(row.posX, row.posY);
    });
  }
  protected override dataChanged(): void {
    const row = cm.xiandao[this.data];
    const owner = gd.xdRace.XdRaceInfo[this.data];
    if (!row) return;
    assign(this.txt_name, { text: row.name, color: Number.parseInt(row.coulour, 16) });
    this.txt_time.text = `${MINUTE * (row.score ?? 0)}分/每分钟`;
    this.txt_gs.text = owner?.state === TAKEN ? owner.unionName : '无归属';
  }
}
const TAKEN = 2;
const strongholds = listPop('据点信息', 520, 380, XianDaoStrongholdRender, [
  [16, '据点'],
  [130, '积分'],
  [260, '归属'],
]);
const hint = label('在圈里站稳八秒即可占领；守在圈里的人，个人积分加倍', {
  ...{ x: 20, y: 336, width: 480, align: 'center', size: 14, color: 'quiet' },
});
export class XianDaoStrongholdAlert extends skinned(PopUpBase, skin(strongholds, { ...strongholds.parts, hint })) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xdRace);
    this.update('raceStrongholds');
  }
  override update(id: Note): void {
    if (id === 'raceStrongholds') this.rows.items = Object.keys(cm.xiandao).map(Number);
  }
}

const XianDaoRewardSkin = skin(
  { width: 480, height: 84 },
  { bg: ground(480, 84), txt_score: label('', { x: 16, ...middleOf(84) }), list: rewardList({ x: 200, y: 12 }) },
);
export class XianDaoRewardRender extends skinned(Renderer<RaceRewardRow>, XianDaoRewardSkin) {
  protected override dataChanged(): void {
    const { id, param, reward } = this.data;
    const claimed = gd.xdRace.hasReward.includes(id);
    this.txt_score.markup = claimed ? '已领取' : `积分达到${Html.str(param, MET)}可领取`;
    this.list.items = BoxUtil.getItemOrBox(reward);
  }
}
export class XianDaoRewardDialog extends skinned(PopUpBase, listPop('积分奖励预览', 520, 420, XianDaoRewardRender)) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xdRace);
    this.update('raceScore');
  }
  override update(id: Note): void {
    if (id === 'raceScore') this.rows.items = Object.values(cm.xiandaoreward[1] ?? {}).flatMap((row) => row ?? []);
  }
}

const XianDaoProgressSkin = skin(BANNER, {
  txt_name: label('', { width: BANNER.width, align: 'center', size: 14 }),
  img_pro: progressBar({ y: 20, width: BANNER.width, height: 16, maximum: 1 }),
});
/** While the player takes a stronghold; opens with its state. */
export class XianDaoProgress extends skinned(UIBase, XianDaoProgressSkin) {
  static readonly traits = { isPrompt: true } as const;
  private ticks = 0;
  protected override refr(): void {
    super.refr();
    const { cfgId, occupyTime } = this.opd.data as { cfgId: number; occupyTime: Long };
    const row = cm.xiandao[cfgId];
    const end = occupyTime.toNumber();
    const whole = (row?.time ?? 0) * 1000;
    this.txt_name.text = `正在占领${row?.name ?? ''}`;
    clock.clear(this.ticks);
    const draw = () => {
      const left = end - DateUtil.serverNow();
      this.img_pro.value = whole ? 1 - left / whole : 1;
      if (left <= 0) clock.clear(this.ticks);
    };
    if (end > DateUtil.serverNow()) this.ticks = this.every(1000 / 30, draw);
    draw();
  }
  override onResize(): void {
    ncm.stands(this);
  }
}

export const scene: Feature = {
  scenePanels: { [T.xiandaoRace]: (first) => (first ? new H5XianDaoRaceGRJF() : new H5XianDaoRaceRank()) },
  windows: {
    [UIType.strongholds]: XianDaoStrongholdAlert,
    [UIType.raceRewards]: XianDaoRewardDialog,
    [UIType.captureProgress]: XianDaoProgress,
  },
};
