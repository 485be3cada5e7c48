// The castle siege beside the scene, on the own server and across servers.
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { NpcId } from '../../npc/ids.ts';
import { TextId } from '../../tables/names/texts.ts';
import type { ScoreRewardRow } from '../../tables/shops.ts';
import { listPop } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { GangFightingWNFCRewardDialog, WNFCRankItemRender } from './guildFight.ts';
import { bright, explains, instanceEnd, leaveInstance, leavePlay, line, nowSeconds, small, toggles } from './parts.ts';

const H5HomeVoskCtrlSkin = skin(ROOM, {
  txt_time: line(1),
  txt_owner: line(18),
  txt_gate: line(35, { touchEnabled: true }),
  txt_score: line(52),
  rewards: list(BagEquipRender48, { x: 8, y: 75, columns: Number.POSITIVE_INFINITY, gap: 4 }),
  btn_get: small('领 取', 8, 56),
  btn_exit: small('离 开', 70, 56),
  img_help: small('规 则', 132, 56),
  txt_link: line(78, { x: 120, width: 72, touchEnabled: true }),
  show_rank: line(99, { x: 120, width: 72, touchEnabled: true }),
});
const link = (text: string): string => Html.str(text, Logic.getCol(33), true);
/** Opens with 1 when it is fought across servers. */
export class H5HomeVoskCtrl extends skinned(UIBase, H5HomeVoskCtrlSkin) {
  /** The reward that comes next. */
  private curCfg: (ScoreRewardRow & { id: number }) | undefined;
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `${this.kfcheck ? '活动' : '副本'}倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  /** Until the statue stands again. */
  private readonly open = new Countdown(
    this,
    (seconds) => {
      this.txt_gate.markup = link(`宫门已开：${DateUtil.getTimeLeft(seconds)}`);
    },
    () => this.showShut(),
  );
  private get kfcheck(): boolean {
    return this.opd.num(0) === 1;
  }
  protected override myCreated(): void {
    this.btn_get.on(TP, () => {
      if (!this.curCfg) return;
      if (this.kfcheck) net.CrossTalmorModel.ins().claim(this.curCfg.id);
      else net.TalmonModel.ins().claim(this.curCfg.id);
    });
    this.btn_exit.on(TP, () => (this.kfcheck ? leavePlay() : leaveInstance()));
    for (const [part, text, window, other] of [
      [this.txt_link, '积分奖励', UIType.siegeRewards, UIType.siegeRanks],
      [this.show_rank, '查看排行', UIType.siegeRanks, UIType.siegeRewards],
    ] as const) {
      part.markup = link(text);
      toggles(part, window, () => new UIData(undefined, this.opd.num(0)));
      part.on(TP, () => uim.hide(other));
    }
    this.txt_gate.on(TP, () => {
      const { curMapId } = gd.map;
      const [statue] = Object.values(cm.monzdxl[curMapId] ?? {});
      const keeper = Object.values(cm.mapnpc).find((one) => one?.mapId === curMapId && one.nid === NpcId.voskhg);
      const isOpen = (gd.union.diaoxDieCoolTime ?? 0) > nowSeconds();
      if (!isOpen) {
        if (statue) Logic.setOutToFight(statue.x, statue.y + 1);
      } else if (keeper && Logic.setOut(gd.map.gotoStagePoint(keeper.x, keeper.y + 1))) gd.arpgInst.findNPCid = keeper.id;
    });
    explains(this.img_help, () => TextId.siege);
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst, gd.union, gd.inst);
    this.left.until(instanceEnd());
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    const { personScore = 0, hasReward = [] } = gd.inst.voskScore ?? {};
    const stages = Object.entries(cm.gangFightingWNFCReward).flatMap(([id, row]) => (row ? [{ id: Number(id), ...row }] : []));
    this.curCfg = stages.find(({ id }) => !hasReward.includes(id));
    const { point = 0, reward = '' } = this.curCfg ?? stages.at(-1) ?? {};
    const { voskLeaderBean, crossCastle, diaoxDieCoolTime } = gd.union;
    const owner = (this.kfcheck ? crossCastle : voskLeaderBean)?.unionName;
    this.txt_owner.markup = `当前城主：${bright(owner || '暂无', 57)}`;
    this.txt_score.text = `我的积分：${personScore}/${point}`;
    this.rewards.items = BoxUtil.getItemOrBox(reward).slice(0, 2);
    this.btn_get.enabled = !!this.curCfg && personScore >= point;
    this.btn_get.label = this.curCfg ? '领 取' : '已领完';
    this.open.stop();
    this.showShut();
    if (diaoxDieCoolTime) this.open.until(diaoxDieCoolTime);
  }
  private showShut(): void {
    this.txt_gate.markup = link('石像未倒，宫门紧闭');
  }
}
/** The guilds of the siege by points. */
export class SiegeRanksPop extends skinned(
  PopUpBase,
  listPop('攻城排行', 380, 400, WNFCRankItemRender, [
    [16, '行会'],
    [290, '积分'],
  ]),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union);
    this.rows.items = gd.union.voskRanks;
  }
  override update(id: Note): void {
    if (id === 'siegeRanking') this.rows.items = gd.union.voskRanks;
  }
}

export const scene: Feature = {
  scenePanels: { [T.vosk]: () => new H5HomeVoskCtrl() },
  windows: { [UIType.siegeRewards]: GangFightingWNFCRewardDialog, [UIType.siegeRanks]: SiegeRanksPop },
};
