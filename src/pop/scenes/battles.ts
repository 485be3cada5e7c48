// Beside the scene: battles of guilds and camps, sieges, races, and bosses that everybody wants.
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { OwnerInfo } from '../../data/ArpgInstanceData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, emIns, gd, ncm, net, tipsManager, uim } from '../../globals.ts';
import { callHelp } from '../../homeui/InstanceButtons.ts';
import { ROOM } from '../../homeui/side/H5RightActiveCtrl.skin.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import type { ScoreRewardRow } from '../../tables/shops.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Player } from '../../world/Player.ts';
import { askLeave, explains, instanceEnd, line, small, toggles, WIDTH } from './parts.ts';

const bright = (text: string | number, color = 50): string => Html.str(text, Logic.getCol(color));
const leaveInstance = (): void => net.DuplicateModel.ins().send3();
const leavePlay = (): void => net.PlayModel.ins().send24();
const nowSeconds = (): number => DateUtil.serverNow() / 1000;
/** When today's hours of an event are over, in server seconds. */
const eventEnd = (id: number): number => nowSeconds() + DateUtil.getActivityForeshow(cm.dailyActivityTime[id], 1) / 1000;

// Rows of all rankings in the panel

const ROW = { width: WIDTH, height: 24 };
const middle = { height: ROW.height, valign: 'middle', size: 13 } as const;
const H5UnionLzHurtRenderSkin = skin(ROW, {
  img_rank: image('', { x: 2, y: 2, width: 20, height: 20 }),
  txt_rank: label('', { width: 24, align: 'center', ...middle }),
  txt_name: label('', { x: 28, width: 90, ...middle }),
  txt_score: label('', { x: 118, width: 60, align: 'right', ...middle }),
});
const MEDALS = 3;
type RaceRank = { rank: number; unionName: string; score: number };
export class XianDaoRaceRankRender extends skinned(Renderer<RaceRank>, H5UnionLzHurtRenderSkin) {
  protected override dataChanged(): void {
    const { rank, unionName, score } = this.data;
    this.txt_rank.text = rank;
    this.txt_name.text = unionName;
    this.txt_score.text = score;
  }
}
type HurtRank = { type: number; msg: { rank: number; totalHurt: Long; unionName?: string; unionId?: Long; roleName?: string; rId?: Long } };
const GUILD = 1;
export class UnionLzItemRender extends skinned(Renderer<HurtRank>, H5UnionLzHurtRenderSkin) {
  protected override dataChanged(): void {
    const { type, msg } = this.data;
    const own = type === GUILD ? msg.unionId?.equals(gd.player.unionid) : msg.rId?.equals(gd.player.uid);
    const [mine, others] = Capability.mobileUI ? [50, 46] : [174, 200];
    this.txt_rank.text = msg.rank;
    this.txt_name.text = type === GUILD ? msg.unionName : msg.roleName;
    this.txt_score.text = Html.numToWan(msg.totalHurt.toNumber());
    this.txt_rank.style = this.txt_name.style = own ? mine : others;
  }
}

// The fight of the guilds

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
type GuildRank = { unionId: Long; rank: number; score: number };
export class H5GangFightingWNFCCtrl extends skinned(UIBase, H5GangFightingWNFCSkin) {
  private rankValues: GuildRank[] = [];
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `副本倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  protected override myCreated(): void {
    this.txt_link0.markup = Html.str('查看排行', Logic.getCol(33), true);
    this.txt_link0.on(TP, () => void uim.show(UIType.guildFightRanks, new UIData(this.rankValues)));
    this.btn_get.on(TP, () => net.WnfcModel.ins().send5());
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
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'guildFightScore' || id === 'guildFightState' || id === 'guildFightRewards') this.showScore();
    if (id === 'guildFightBuffs') this.showBonus();
    if (id === 'guildFightRanking') this.showGuild((payload ?? []) as GuildRank[]);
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
  private showGuild(ranks: GuildRank[]): void {
    this.rankValues = ranks;
    const own = ranks.find(({ unionId }) => unionId.equals(gd.player.unionid));
    if (own) this.txt_myUnionInfo.markup = `帮会排名：${bright(own.rank, 168)}<br>帮会积分：${bright(own.score, 168)}`;
  }
}

// The castle siege

const [SIEGE_SCORES, SIEGE_RANKS, SIEGE] = [713, 714, 20];
const H5HomeVoskCtrlSkin = skin(ROOM, {
  txt_time: line(2),
  txt_owner: line(24),
  txt_score: line(46),
  rewards: list(BagEquipRender48, { x: 8, y: 68, columns: Number.POSITIVE_INFINITY, gap: 4 }),
  btn_get: small('领 取', 8, 56),
  btn_exit: small('离 开', 70, 56),
  img_help: small('规 则', 132, 56),
  txt_link: line(70, { x: 120, width: 72, touchEnabled: true }),
  show_rank: line(92, { x: 120, width: 72, touchEnabled: true }),
});
/** Opens with 1 when it is fought across servers. */
export class H5HomeVoskCtrl extends skinned(UIBase, H5HomeVoskCtrlSkin) {
  /** The reward that comes next. */
  private curCfg: (ScoreRewardRow & { id: number }) | undefined;
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `${this.kfcheck ? '活动' : '副本'}倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  private get kfcheck(): boolean {
    return this.opd.num(0) === 1;
  }
  protected override myCreated(): void {
    this.btn_get.on(TP, () => {
      if (!this.curCfg) return;
      if (this.kfcheck) net.CrossTalmorModel.ins().send3(this.curCfg.id);
      else net.TalmonModel.ins().send8(this.curCfg.id);
    });
    this.btn_exit.on(TP, () => (this.kfcheck ? leavePlay() : leaveInstance()));
    for (const [part, text, window, other] of [
      [this.txt_link, '积分奖励', SIEGE_SCORES, SIEGE_RANKS],
      [this.show_rank, '查看排行', SIEGE_RANKS, SIEGE_SCORES],
    ] as const) {
      part.markup = Html.str(text, Logic.getCol(33), true);
      toggles(part, window, () => new UIData(undefined, this.opd.num(0)));
      part.on(TP, () => uim.hide(other));
    }
    explains(this.img_help, () => 1009);
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst, gd.union, gd.inst);
    this.left.until(this.kfcheck ? eventEnd(SIEGE) : instanceEnd());
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    const { personScore = 0 } = gd.inst.voskScore ?? {};
    const stages = Object.entries(cm.gangFightingWNFCReward).flatMap(([id, row]) => (row ? [{ id: Number(id), ...row }] : []));
    this.curCfg = stages.find(({ point }) => point > personScore) ?? stages.at(-1);
    this.txt_owner.markup = `当前城主：${bright(gd.union.voskLeaderBean?.unionName || '暂无', 57)}`;
    this.txt_score.text = `我的积分：${personScore}/${this.curCfg?.point ?? 0}`;
    this.rewards.items = BoxUtil.getItemOrBox(this.curCfg?.reward ?? '').slice(0, 2);
  }
}

// The fight of the starting town

type TownRank = { rank: number; score: number; self: number; name?: string };
export class OstelCtrlFightRankRender extends skinned(Renderer<TownRank>, H5UnionLzHurtRenderSkin) {
  protected override dataChanged(): void {
    const { rank, score, self, name } = this.data;
    const medal = rank <= MEDALS;
    this.img_rank.source = medal ? `acti_rank${rank}` : '';
    this.txt_rank.text = medal ? '' : rank;
    this.txt_name.text = name ?? (self ? gd.player.roleName : '');
    this.txt_score.text = score;
  }
}
const SHOWN = 6;
const H5OsTelCtrlFightSkin = skin(ROOM, {
  txt_myname: line(2, { width: 90 }),
  txt_myrank: line(2, { x: 100, width: 30 }),
  txt_myscore: line(2, { x: 130, width: 58, align: 'right' }),
  ranks: list(OstelCtrlFightRankRender, { x: 8, y: 22, width: WIDTH, height: 116, empty: '等待战况' }),
  txt_corereward: line(142),
  buffGro: group({ visible: false }, { txt_des: line(162, { width: 180 }) }),
});
export class H5OsTelCtrlFight extends skinned(UIBase, H5OsTelCtrlFightSkin) {
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.txt_myname.text = gd.player.roleName;
    this.buffGro.visible = false;
    this.txt_des.markup = Lang.getId(1330);
  }
  setinfo(all: readonly TownRank[]): void {
    this.ranks.items = all.filter(({ rank }) => rank < SHOWN);
    const own = all.find(({ self }) => self === 1);
    if (!own) return;
    this.txt_corereward.markup = `积分：${bright(own.score, 57)}`;
    this.txt_myscore.text = own.score;
    this.txt_myrank.text = own.rank;
  }
}

// Gods and demons

const H5ShenMoWarSkin = skin(ROOM, {
  txt_time: line(4),
  txt_boss: line(28),
  txt_jifen1: line(52),
  txt_link: small('战场任务', 8, 86, 84),
  show_rank: small('排 行', 102, 86, 84),
  img_help: small('规 则'),
  btn_exit: small('离 开', 102),
});
export class H5ShenMoWarCtrl extends skinned(UIBase, H5ShenMoWarSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `本场倒计时：${DateUtil.getTimeStrHMS(seconds)}`;
  });
  protected override myCreated(): void {
    toggles(this.txt_link, UIType.warPoints);
    this.show_rank.on(TP, () => {
      net.ShenmoModel.ins().send2();
      uim.showOrHide(UIType.warRanks, new UIData());
      uim.hide(UIType.warPoints);
    });
    explains(this.img_help, () => 1331);
    this.btn_exit.on(TP, () => askLeave(leaveInstance));
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.showState();
    this.showScore();
  }
  override update(id: Note): void {
    if (id === 'godsWarRank') this.showScore();
    if (id === 'godsWarState') this.showState();
  }
  private showState(): void {
    const { shenmosytime, shenmobossname } = gd.arpgInst;
    this.left.stop();
    if (shenmosytime > nowSeconds()) this.left.until(shenmosytime);
    this.txt_boss.markup = `魔族统帅: ${shenmobossname ? bright(shenmobossname) : '暂无'}`;
  }
  private showScore(): void {
    const { shenmoRank } = gd.arpgInst;
    if (shenmoRank) this.txt_jifen1.markup = `我的积分: ${bright(shenmoRank.score, 46)}`;
  }
}
type WarRank = { msg: { rank: number; name: string; score: number } };
const PLACE = { width: 320, height: 36 };
const tall = { height: PLACE.height, valign: 'middle' } as const;
const H5ShenMoWarItemSkin = skin(PLACE, {
  bg: image('cell', { ...PLACE, grid: 8 }),
  img_rank: image('', { x: 12, y: 3, width: 30, height: 30 }),
  txt_rank: label('', { x: 6, width: 42, align: 'center', ...tall }),
  txt_name: label('', { x: 64, width: 150, ...tall }),
  txt_score: label('', { x: 214, width: 94, align: 'right', color: 0xf7d187, ...tall }),
});
export class H5ShenMoWarItem extends skinned(Renderer<WarRank>, H5ShenMoWarItemSkin) {
  protected override dataChanged(): void {
    const { rank, name, score } = this.data.msg;
    this.img_rank.source = rank <= MEDALS ? `ioc_rank${rank}` : '';
    this.txt_rank.text = rank <= MEDALS ? '' : rank;
    this.txt_name.text = name;
    this.txt_score.text = score;
  }
}
const H5ShenMoWarRankSkin = popSkin(
  { title: '神魔战榜', width: 360, height: 400 },
  { scro: scroller({ x: 20, y: 56, width: PLACE.width, height: 326 }, { ranks: list(H5ShenMoWarItem, { gap: 3, empty: '暂无排行' }) }) },
);
export class H5ShenMoWarRank extends skinned(PopUpBase, H5ShenMoWarRankSkin) {
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'godsWarRanking') this.draw();
  }
  private draw(): void {
    this.ranks.items = [...gd.arpgInst.shenmoRankData].sort((a, b) => a.rank - b.rank).map((msg) => ({ msg }));
  }
}

// The race of the island

const raceButtons = { btn_jd: small('据 点'), btn_jl: small('奖 励', 102) };
const H5XianDaoRaceGRJFSkin = skin(ROOM, {
  txt_head: label('个人积分', { x: 8, y: 6, size: 14, color: Html.New113 }),
  txt_jifen: line(6, { x: 80, width: 108, align: 'right' }),
  rewards: list(BagEquipRender48, { x: 8, y: 30, columns: Number.POSITIVE_INFINITY, gap: 4 }),
  txt_get: line(88, { align: 'center', touchEnabled: true }),
  ...raceButtons,
});
export class H5XianDaoRaceGRJF extends skinned(UIBase, H5XianDaoRaceGRJFSkin) {
  protected override myCreated(): void {
    toggles(this.btn_jd, UIType.strongholds);
    toggles(this.btn_jl, UIType.raceRewards);
    this.txt_get.on(TP, () => {
      const { next } = this.step;
      if (next) net.FairyislandModel.ins().send3(next.id);
    });
  }
  private get step() {
    const rows = cm.xiandaoreward[1] ?? {};
    const claimed = Math.max(0, ...gd.xdRace.hasReward);
    return { rows, next: rows[claimed + 1], last: rows[claimed] };
  }
  protected override refr(): void {
    this.bindSubject(gd.xdRace);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'raceScore') this.draw();
  }
  private draw(): void {
    const { personScore, hasReward } = gd.xdRace;
    const { rows, next, last } = this.step;
    const need = (next ?? last)?.param ?? 0;
    const ready = hasReward.length < Object.keys(rows).length && personScore >= need;
    this.txt_get.markup = Html.str('可领取', ready ? Logic.getCol(50) : 0x958d76, true);
    this.txt_jifen.text = `${personScore}/${need}`;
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
    toggles(this.btn_jd, UIType.strongholds);
    toggles(this.btn_jl, UIType.raceRewards);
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

// The altar and the garden, where help is called for

const [ASSIST_CONDITION, CALL_PAUSE] = [28307, 30];
type Leader = { id: number; name: string; back: number };
const LEADER = { width: WIDTH, height: 26 };
const H5GoldBattleItemRenderSkin = skin(LEADER, {
  bg: image('tip-plate', { ...LEADER, grid: 8 }),
  txt_name: label('', { x: 6, width: 110, height: 26, valign: 'middle', size: 13 }),
  txt_state: label('', { x: 116, width: 58, height: 26, align: 'right', valign: 'middle', size: 13 }),
});
export class H5GoldBattleItemRender extends skinned(Renderer<Leader>, H5GoldBattleItemRenderSkin) {
  protected override dataChanged(): void {
    const { name, back } = this.data;
    const left = back - nowSeconds();
    this.txt_name.text = name;
    this.txt_state.text = left > 0 ? DateUtil.getTimeLeft(left) : '已刷新';
    this.txt_state.color = left > 0 ? 0x958d76 : 0x01f801;
  }
}
const assistSkin = skin(ROOM, {
  txt_mapName: line(2, { width: 100, bold: true, color: Html.New113 }),
  txt_nqz: line(2, { x: 108, width: 80, align: 'right', size: 13 }),
  bossList: list(H5GoldBattleItemRender, { x: 8, y: 22, gap: 2 }),
  lab_myAss: line(78, { lineHeight: 17, size: 13 }),
  btn_call: small('请求协助', 8, 84),
  btn_return: small('离 开', 96, 44),
  img_help: small('规 则', 144, 44),
});
export class H5WorldGardenCtrl extends skinned(UIBase, assistSkin) {
  private readonly pause = new Countdown(
    this,
    (seconds) => {
      this.btn_call.label = `${seconds}秒`;
    },
    () => {
      this.btn_call.enabled = true;
      this.btn_call.label = '请求协助';
    },
  );
  private endTime = 0;

  protected override myCreated(): void {
    this.btn_return.on(TP, () => askLeave(leavePlay));
    explains(this.img_help, () => 1223);
    this.btn_call.on(TP, () => this.checkBtnHelpClick());
    this.bossList.itemTap.on(({ id }) => {
      gd.arpgInst.findMonsterid = id;
      gd.arpgInst.setAutoFight(1);
    });
    this.every(1000, () => this.showList());
  }
  protected override refr(): void {
    this.bindSubject(gd.yabiao, gd.cangbaotu, gd.arpgInst, gd.boss, gd.union);
    this.txt_nqz.text = `封印值 ${this.seals}`;
    this.setInfo();
    this.showList();
  }
  override update(): void {
    this.txt_nqz.text = `封印值 ${this.seals}`;
    this.setInfo();
  }
  protected get seals(): number {
    return gd.boss.worldGardenBossNum;
  }
  private checkBtnHelpClick(): void {
    if (gd.union.haveUnion) {
      this.endTime = nowSeconds() + CALL_PAUSE;
      this.btn_call.enabled = false;
      this.pause.until(this.endTime);
    }
    callHelp();
  }
  protected setInfo(): void {
    const helped = gd.union.myAssistPlayerName;
    this.lab_myAss.markup = helped ? `${bright('正在协助：', 46)}${bright(helped, 57)}` : this.seals ? '' : '封印值为零\n不获得归属和奖励';
    if (helped) {
      this.pause.stop();
      this.btn_call.enabled = true;
      this.btn_call.label = '取消协助';
    } else if (this.endTime <= nowSeconds()) this.btn_call.label = '请求协助';
  }
  private showList(): void {
    const times = gd.arpgInst.mapComMonsterTime ?? {};
    const there = Object.values(emIns.getAllMonster()).flatMap(({ monsterObject: { config } }) => (config?.bossDrop ? config.id : []));
    const own = cm.mapPlay[gd.map.curMapId]?.monsterId;
    const ids = [...new Set([...(own ? [own] : []), ...Object.keys(times).map(Number), ...there])];
    this.bossList.items = ids.slice(0, 2).map((id) => ({ id, name: cm.getMonsterConfig(id)?.name ?? '', back: times[id] ?? 0 }));
  }
}
export class H5GoldBattleFieldCtrl extends H5WorldGardenCtrl {
  protected override get seals(): number {
    return gd.boss.goldBossNum;
  }
  protected override refr(): void {
    super.refr();
    this.txt_mapName.text = cm.mapPlay[gd.map.curMapId]?.name;
    this.btn_call.visible = Logic.checkCondition(String(cm.global[ASSIST_CONDITION]?.value ?? ''));
  }
}

// Dark halls

type Fighter = { uid: string; name: string; gui: boolean; unionId: Long | undefined };
const H5AnDianCtrlRenderSkin = skin(ROW, {
  txt_name: label('', { width: 116, ...middle }),
  img_gui: image('queen-crown', { x: 116, y: 3, width: 18, height: 18 }),
  img_bh: image('flying-flag', { x: 136, y: 3, width: 18, height: 18 }),
  img_atk: image('crossed-swords', { x: 158, y: 3, width: 18, height: 18, touchEnabled: true }),
});
export class H5AnDianCtrlRender extends skinned(Renderer<Fighter>, H5AnDianCtrlRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.img_atk.on(TP, () => attack(this.data.uid));
  }
  protected override dataChanged(): void {
    const { uid, name, gui, unionId } = this.data;
    this.txt_name.text = `${this.itemIndex + 1}、${name}`;
    this.img_atk.visible = uid !== gd.player.uid.toString();
    this.img_gui.visible = gui;
    this.img_bh.visible = !!unionId && !unionId.isZero() && unionId.equals(gd.player.unionid);
  }
}
function attack(uid: string): void {
  emIns.selectEntity(uid);
  gd.arpgInst.setAutoFight(1);
}
const H5AnDianCtrlSkin = skin(ROOM, {
  txt_name: line(4, { align: 'center', bold: true, color: Html.New113 }),
  txt_owner: line(24, { align: 'center', size: 13 }),
  scro: scroller({ x: 8, y: 44, width: WIDTH, height: 76 }, { role_list: list(H5AnDianCtrlRender, { empty: '暂无他人' }) }),
  btn_atk: small('攻击首领'),
  btn_xz: small('请求协助', 102),
});
export class H5AnDianCtrl extends skinned(UIBase, H5AnDianCtrlSkin) {
  protected override myCreated(): void {
    this.btn_atk.on(TP, () => {
      const [boss] = Object.keys(emIns.getAllMonster());
      if (boss) attack(boss);
      else ncm.err('BOSS不在视野中');
    });
    this.btn_xz.on(TP, () => (cm.mapPlay[gd.map.curMapId] || !gd.union.haveUnion) && callHelp());
    this.every(1000, () => this.showFighters());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.txt_name.text = cm.getMonsterConfig(cm.mapPlay[gd.map.curMapId]?.monsterId ?? 0)?.name;
    this.showFighters();
  }
  override update(id: Note): void {
    if (id === 'bossOwner') this.showFighters();
  }
  private showFighters(): void {
    const owner: OwnerInfo | undefined = gd.arpgInst.ownerData;
    this.txt_owner.markup = `归属：${owner ? bright(owner.name, 57) : '暂无'}`;
    const all = Object.values(emIns.getAllPlayer()) as Player[];
    this.role_list.items = all
      .map(({ uid, id, playerObject: { name, unionId } }) => ({ uid, name, unionId, gui: !!owner?.lid.equals(id) }))
      .sort((a, b) => Number(b.gui) - Number(a.gui));
  }
}

// The battles of several servers

const TEXT_TIP = 5;
const battleSkin = { txt_time: line(4), txt_score: line(28), btn_return: small('离 开'), img_help: small('规 则', 102) };
const H5HonourBattleCtrlSkin = skin(ROOM, {
  ...battleSkin,
  img_buff: image('energy-shield', { x: 8, y: 58, width: 40, height: 40, touchEnabled: true }),
});
export class H5HonourBattleCtrl extends skinned(UIBase, H5HonourBattleCtrlSkin) {
  protected readonly rules: number = 1173;
  protected readonly blessed: boolean = true;
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.btn_return.on(TP, () => askLeave(leaveInstance));
    explains(this.img_help, () => this.rules);
    this.img_buff.visible = this.blessed;
    this.img_buff.on(TP, (event) => {
      event.stopPropagation();
      tipsManager.showTips(TEXT_TIP, Lang.getId(1177), undefined, event.global.x, event.global.y);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.left.until(instanceEnd());
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'battleScore') this.draw();
  }
  protected draw(): void {
    const { kills, score } = gd.honourbattle.scoreInfo;
    this.txt_score.markup = `击败：${bright(kills)}　积分：${bright(score)}`;
  }
}
export class H5KuafuWzzbCtrl extends H5HonourBattleCtrl {
  protected override readonly rules: number = 1179;
  protected override readonly blessed = false;
}
export class H5KuafuQxzlCtrl extends H5KuafuWzzbCtrl {
  protected override readonly rules = 1188;
}

const SITES = [0, 1, 2, 3, 4] as const;
const [OWN, ENEMY, NOBODY] = [71, 68, 46];
const site = (i: number) => line(39 + 15 * i, { size: 13, touchEnabled: true });
const H5CapTureStrongholdCtrlSkin = skin(ROOM, {
  ...battleSkin,
  txt_score: line(21),
  txt_name0: site(0),
  txt_name1: site(1),
  txt_name2: site(2),
  txt_name3: site(3),
  txt_name4: site(4),
});
export class H5CapTureStrongholdCtrl extends skinned(UIBase, H5CapTureStrongholdCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.btn_return.on(TP, () => askLeave(leaveInstance));
    explains(this.img_help, () => 1187);
    for (const i of SITES) this[`txt_name${i}`].on(TP, () => gd.arpgInst.setAutoFight(1));
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.left.until(instanceEnd());
    this.setjudianinfo();
  }
  override update(id: Note): void {
    if (id === 'battleScore' || id === 'battleRanking') this.setjudianinfo();
  }
  private setjudianinfo(): void {
    const { strongholdarr, qzjdmayinfo, scoreInfo } = gd.honourbattle;
    const team = qzjdmayinfo?.team ?? 1;
    const known = strongholdarr.filter(({ lid }) => cm.kuafuduodian[lid]);
    this.txt_score.markup = `积分：${bright(scoreInfo.score)}`;
    for (const i of SITES) {
      const one = known[i];
      const [mark, color] = !one?.belong ? ['(中)', NOBODY] : one.belong === team ? ['(我)', OWN] : ['(敌)', ENEMY];
      const name = one && Html.str(cm.kuafuduodian[one.lid]?.txt ?? '', Logic.getCol(46), true);
      this[`txt_name${i}`].markup = name ? name + bright(mark, color) : '';
    }
  }
}
