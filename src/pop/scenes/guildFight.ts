// The fight of the guilds beside the scene, its ranking and its rewards.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { BANNER } from '../../homeui/places.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Wnfc } from '../../net/modules/wnfc.ts';
import type { ScoreRewardRow } from '../../tables/shops.ts';
import { ground, listPop, middleOf, showPlace } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { bright, eventEnd, line, MET, small, toggles } from './parts.ts';

type UnionRank = NonNullable<Payload<typeof Wnfc, 226001>[number]>;
const GUILD_FIGHT = 138;
const BONUS = 30;
const H5GangFightingWNFCSkin = skin(ROOM, {
  txt_time: line(2),
  txt_myScore: line(22),
  txt_buff: line(42),
  txt_myUnionInfo: line(62, { lineHeight: 18 }),
  txt_link0: line(102, { width: 80, touchEnabled: true }),
  btn_get: small('领 取', 8, 84),
  btn_reward: small('奖 励', 100, 84),
});
export class H5GangFightingWNFCCtrl extends skinned(UIBase, H5GangFightingWNFCSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `副本倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  protected override myCreated(): void {
    this.txt_link0.markup = Html.str('查看排行', Logic.getCol(33), true);
    this.txt_link0.on(TP, () => void uim.show(UIType.guildFightRanks, new UIData(gd.arpgInst.wnfcRanks)));
    this.btn_get.on(TP, () => net.WnfcModel.ins().claim());
    toggles(this.btn_reward, UIType.guildFightRewards);
    this.owns(() => {
      for (const window of [UIType.guildFightRanks, UIType.guildFightRewards, UIType.guildFightCarrier]) uim.hide(window);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.left.until(eventEnd(GUILD_FIGHT));
    this.showBonus();
    this.showScore();
    this.showGuild();
  }
  override update(id: Note): void {
    if (id === 'guildFightScore' || id === 'guildFightState' || id === 'guildFightRewards') this.showScore();
    if (id === 'guildFightBuffs') this.showBonus();
    if (id === 'guildFightRanking') this.showGuild();
  }
  private showBonus(): void {
    this.txt_buff.markup = `当前属性加成：${bright(`${BONUS * gd.arpgInst.wnfbuffcount}%`, 168)}`;
  }
  private showScore(): void {
    const { wnfsource, wnfcurRewardStage, wnfalreadyStage } = gd.arpgInst;
    const stage = cm.gangFightingWNFCReward[wnfcurRewardStage];
    if (stage) this.txt_myScore.text = `我的积分：${wnfsource}/${stage.point}`;
    this.updateHint(this.btn_get, !!stage && wnfsource >= stage.point && wnfcurRewardStage !== wnfalreadyStage, 13, 1);
  }
  private showGuild(): void {
    const own = gd.arpgInst.wnfcRanks.find(({ unionId }) => unionId.equals(gd.player.unionid));
    if (own) this.txt_myUnionInfo.markup = `帮会排名：${bright(own.rank, 168)}<br>帮会积分：${bright(own.score, 168)}`;
  }
}

/** Text styles of the own guild and of others. */
const [OWN, OTHERS] = [158, 43];
const WNFCRankItemRenderSkin = skin(
  { width: 340, height: 38 },
  {
    bg: ground(340, 38),
    img_rank: image('', { x: 12, y: 5, width: 28, height: 28 }),
    txt_rank: label('', { x: 12, width: 28, align: 'center', ...middleOf(38) }),
    txt_name: label('', { x: 52, ...middleOf(38) }),
    txt_score: label('', { x: 230, width: 94, align: 'right', ...middleOf(38) }),
  },
);
export class WNFCRankItemRender extends skinned(Renderer<UnionRank>, WNFCRankItemRenderSkin) {
  protected override dataChanged(): void {
    const { rank, unionId, unionName, score } = this.data;
    showPlace(this, rank);
    this.txt_name.text = unionName;
    this.txt_score.text = score;
    this.txt_name.style = this.txt_score.style = gd.player.unionid.equals(unionId) ? OWN : OTHERS;
  }
}
/** Opens with the ranking; an empty one changes nothing. */
export class GangFightingWNFCRankDialog extends skinned(
  PopUpBase,
  listPop('行会排行', 380, 400, WNFCRankItemRender, [
    [52, '行会'],
    [290, '积分'],
  ]),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.showRanks(this.opd.data);
  }
  override update(id: Note, ranks?: unknown): void {
    if (id === 'guildFightRanking') this.showRanks(ranks);
  }
  private showRanks(ranks: unknown): void {
    if (Array.isArray(ranks) && ranks.length) this.rows.items = ranks as UnionRank[];
  }
}

const WNFCRewardItemRenderSkin = skin(
  { width: 480, height: 84 },
  { bg: ground(480, 84), txt_score: label('', { x: 16, ...middleOf(84) }), list: rewardList({ x: 200, y: 12 }) },
);
export class WNFCRewardItemRender extends skinned(Renderer<ScoreRewardRow>, WNFCRewardItemRenderSkin) {
  protected override dataChanged(): void {
    const { point, reward } = this.data;
    this.txt_score.markup = `积分达到${Html.str(point, MET)}可领取`;
    this.list.items = BoxUtil.getItemOrBox(reward);
  }
}
export class GangFightingWNFCRewardDialog extends skinned(PopUpBase, listPop('积分奖励', 520, 420, WNFCRewardItemRender, [])) {
  protected override refr(): void {
    super.refr();
    this.rows.items = Object.values(cm.gangFightingWNFCReward).flatMap((row) => (row?.reward ? [row] : []));
  }
}

const CarrierSkin = skin(BANNER, {
  bg: image('glass', { ...BANNER, grid: 8 }),
  txt_name: label('', { x: 6, y: 3, width: 128, size: 13, color: 'heading' }),
  txt_place: label('', { x: 6, y: 19, width: 128, size: 12 }),
  txt_go: label('', { x: 130, width: 32, touchEnabled: true, ...middleOf(BANNER.height) }),
});
/** Who carries the prize, or where it lies, and the way there. */
export class PrizeCarrier extends skinned(UIBase, CarrierSkin) {
  static readonly traits = { isPrompt: true } as const;
  private at = { x: 0, y: 0 };

  protected override myCreated(): void {
    this.txt_go.markup = Html.str('前往', MET, true);
    this.txt_go.on(TP, () => Logic.setOutToFight(this.at.x, this.at.y));
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.update('prizePlace', this.opd.data);
  }
  override update(id: Note, payload?: unknown): void {
    if (id !== 'prizePlace') return;
    const { name, x, y } = payload as Payload<typeof Wnfc, 226008>;
    this.at = { x, y };
    this.txt_name.text = name || '鸿蒙灵气无人持有';
    this.txt_place.text = name ? `持有鸿蒙灵气 (${x}, ${y})` : `位于 (${x}, ${y})`;
  }
  override onResize(): void {
    ncm.stands(this);
  }
}

export const scene: Feature = {
  scenePanels: { [T.gangFightingWNFC]: () => new H5GangFightingWNFCCtrl() },
  windows: {
    [UIType.guildFightRanks]: GangFightingWNFCRankDialog,
    [UIType.guildFightRewards]: GangFightingWNFCRewardDialog,
    [UIType.guildFightCarrier]: PrizeCarrier,
  },
};
