// The player's guild: members, applications, relations, red packets, beasts, and calls for help.
import { assign } from '../engine/assign.ts';
import { alertDlgManager, cm, emIns, gd, ncm, net, uim } from '../globals.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { CrossTalmor } from '../net/modules/crossTalmor.ts';
import type { Talmon } from '../net/modules/talmon.ts';
import type { Territory } from '../net/modules/territory.ts';
import type { Union } from '../net/modules/union.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { escapeMarkup } from '../utils/markup.ts';
import type { RoleEntity } from '../world/RoleEntity.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';
import { SettingId } from './settings.ts';

type Given<Id extends keyof (typeof Union)['replies']> = Payload<typeof Union, Id>;
export type Guild = NonNullable<Given<23003>['unionInfo'][number]>;
export type OwnGuild = NonNullable<Given<23005>['unionInfo']>;
export type GuildMember = NonNullable<Given<23005>['memberList'][number]>;
export type Applicant = NonNullable<Given<23012>[number]>;
export type RedPack = NonNullable<Given<23040>['redPacks'][number]>;
export const mayOpen = ({ isGet, isNull }: RedPack): boolean => !isGet && !isNull;
export type AssistCall = Given<23091>['infos'];
/** `time`: until when, in server milliseconds. */
export type Pact = NonNullable<Given<23125>['wars'][number]>;
export type QuizRank = NonNullable<Given<23114>[number]>;
export type SiegeRank = NonNullable<Payload<typeof Talmon, 40006>[number]>;
type Renown = Given<23087>['renownList'];

/** The donation that is a thing, not money: a row of `cm.unionContribution`. */
export const THING = 2;
const Change = { added: 1, withdrawn: 2, replaced: 3 } as const;
const byGuild = (pacts: Given<23125>['wars']) => Object.fromEntries(present(pacts).map((one) => [one.unionId.toString(), one]));

export class UnionData extends DataBase<'union'> {
  /** Offices: a larger number is a higher one. */
  readonly UNION_HZ = 4;
  readonly UNION_FHZ = 3;

  haveUnion = false;
  unionInfo?: OwnGuild | undefined;
  unionMemberList: GuildMember[] = [];
  unionList: Guild[] = [];
  unionApplyList: Applicant[] = [];
  /** Donations left today, in the order of `cm.unionContribution`. */
  leftDonations: readonly number[] = [];
  get leftItemDonateCount(): number {
    return this.leftDonations[THING - 1] ?? 0;
  }
  /** From when on another guild may be joined, in server seconds. */
  joinFrom = 0;
  /** By the decimal text of a guild's id. */
  unionWarList: { [unionId: string]: Pact } = {};
  unionAllianceList: { [unionId: string]: Pact } = {};
  /** Guilds that offer an alliance. */
  unionAffairApply: { unionId: Long; unionName: string }[] = [];
  unionRedPackList: RedPack[] = [];
  /** Red packets opened today, and what was in them. */
  todayCount = 0;
  todayMoney = 0;
  /** By beast; in state 1 it was summoned and can be fought. */
  unionBossDic: { [id: number]: { state: number; process: number } | undefined } = {};

  assistList: AssistCall[] = [];
  /** The last call of another member, and whether it waits unseen. */
  nowass?: AssistCall | undefined;
  assistHint = false;
  myAssistPlayerName = '';
  assRecordId = Long.Zero;
  /** The kind of beast that the player was called against. */
  private foe = 0;
  /** How often the player has helped today, by kind of play. */
  renownList: { [assistType: number]: number } = {};

  /** The guild's quiz runs; the player has closed its window, and on which map. */
  openDati = false;
  /** Its question until the answer was given, who has found how many, and the dishes that these have brought. */
  quiz?: Given<23111> | undefined;
  quizRanks: QuizRank[] = [];
  quizFood = 0;
  closeDaTiPanel = false;
  closeDaTiPanelMap = 0;
  /** The player has closed the notice of the next event. */
  closeActivityAvce = false;
  /** When the castle war begins, in server seconds; 0 for none. */
  voskStartTime = 0;
  /** The guild that holds the castle city. */
  voskLeaderBean?: Payload<typeof Talmon, 40009> | undefined;
  /** The guilds of the siege by points. */
  voskRanks: SiegeRank[] = [];
  /** When the statue of the siege stands again, in server seconds; 0 while it does. */
  diaoxDieCoolTime = 0;
  /** The castle of all servers. */
  crossCastle?: Payload<typeof CrossTalmor, 214002>;

  /** Seconds until then. */
  get joinCd(): number {
    return Math.max(0, Math.ceil(this.joinFrom - DateUtil.serverNow() / 1000));
  }
  set joinCd(seconds: number) {
    this.joinFrom = DateUtil.serverNow() / 1000 + seconds;
  }

  isOpenDaTi(open: boolean): void {
    this.openDati = open;
    if (!open) this.quiz = undefined;
    gd.question.sendNotif('quizOpen');
    gd.question.sendNotif('quiz');
  }
  updateDaTiInfo(quiz: Given<23111>): void {
    this.quiz = quiz;
    gd.question.sendNotif('quiz');
  }
  updateDaTiRank(ranks: Given<23114>): void {
    this.quizRanks = present(ranks);
    gd.question.sendNotif('quiz');
  }
  updateDatiFood(dishes: number): void {
    this.quizFood = dishes;
    gd.question.sendNotif('quiz');
  }

  /** The territory that guilds fight for: its lord with his life, and whose it is. */
  territory?: Payload<typeof Territory, 157008> | undefined;
  /** Who has hurt him: guilds and players, the best first. */
  landGuilds: NonNullable<Payload<typeof Territory, 157002>[number]>[] = [];
  landPlayers: NonNullable<Payload<typeof Territory, 157006>[number]>[] = [];
  setUnionLzInfo(territory: Payload<typeof Territory, 157008>): void {
    this.territory = territory;
    this.sendNotif('territory');
  }
  setLandGuilds(guilds: Payload<typeof Territory, 157002>): void {
    this.landGuilds = present(guilds);
    this.sendNotif('territoryGuilds');
  }
  setLandPlayers(players: Payload<typeof Territory, 157006>): void {
    this.landPlayers = present(players);
    this.sendNotif('territoryPlayers');
  }
  /** Nobody can hurt the lord for so many seconds, 0 when it is over. */
  checkShowUnionLzInvincible(seconds: number): void {
    if (seconds <= 0) uim.hide(UIType.invincibility);
    else if (uim.getUI(UIType.invincibility)) this.sendNotif('invincible', seconds);
    else uim.show(UIType.invincibility, new UIData(seconds));
  }
  checkIsUnionLzBoss(monsterId: number): boolean {
    return this.territory?.monsterId === monsterId;
  }
  /** What the fight for the territory tells of its lord's life. */
  getUnionBossTrueHp(maxHp: number): number {
    return Math.min(maxHp, this.territory?.hp.toNumber() ?? maxHp);
  }

  /** The player's own office, 0 without a guild. */
  getUnionPosition(): number {
    return this.unionMemberList.find(({ id }) => id.equals(gd.player.uid))?.position ?? 0;
  }
  /** Leader and vice-leaders. */
  get isOfficer(): boolean {
    return this.getUnionPosition() >= this.UNION_FHZ;
  }

  updateUnionListState({ unionId, applyState }: Given<23002>): void {
    this.unionList = this.unionList.map((one) => (one.unionId.equals(unionId) ? { ...one, applyState } : one));
    this.sendNotif('guildList', 0);
  }
  updateUnionList({ type, unionInfo }: Given<23003>): void {
    this.unionList = present(unionInfo);
    this.sendNotif('guildList', type);
  }
  updateUnionInfo({ unionInfo, memberList, leftDonations }: Given<23005>): void {
    this.unionInfo = unionInfo;
    this.haveUnion = !!unionInfo;
    const { unionid } = gd.player;
    gd.player.unionid = unionInfo?.unionId ?? Long.Zero;
    this.unionMemberList = present(memberList);
    this.leftDonations = leftDonations;
    this.sendNotif('guild');
    if (gd.player.unionid.equals(unionid)) return;
    gd.player.sendNotif('guildJoined');
    gd.player.sendNotif('gatesChanged');
  }
  /** Over the player's head. */
  changeUnionName(): void {
    (emIns.firstPlayer as RoleEntity | null)?.updateUnionName(this.unionInfo?.unionName ?? '');
  }
  clearUnionInfo(): void {
    this.updateUnionInfo({ unionInfo: undefined, memberList: [], leftDonations: [] });
    this.unionApplyList = [];
    this.unionAffairApply = [];
    this.unionWarList = {};
    this.unionAllianceList = {};
    this.unionBossDic = {};
    this.setRedPackInfo({ redPacks: [], todayCount: this.todayCount, todayMoney: this.todayMoney });
    this.setAssistInfo({
      infos: [],
      renownList: Object.entries(this.renownList).map(([kind, n]) => ({ assistType: +kind, AlreadyCount: n })),
    });
  }
  changeUnionApplyList(people: Given<23012>): void {
    this.unionApplyList = present(people);
    this.sendNotif('applicants');
  }
  setUnionAffairApply(offers: Given<23122>): void {
    this.unionAffairApply = present(offers);
    this.sendNotif('applicants');
  }
  updateBeInvitedInfo(invitations: Given<23057>): void {
    const requests = present(invitations).map(({ unionId, unionName, name }) => ({
      by: unionId.toString(),
      text: `${Html.str(name, 'heading')}邀请您加入行会${Html.str(unionName, 'heading')}`,
      answer(agrees: boolean) {
        if (agrees) net.UnionModel.ins().accept(unionId);
        else net.UnionModel.ins().decline(unionId);
      },
    }));
    alertDlgManager.showRequests('行会邀请', requests);
  }
  updateUnionAnnounce(announce: string): void {
    if (this.unionInfo) this.unionInfo = { ...this.unionInfo, announce };
    this.sendNotif('guild');
  }
  changeUnionSettingInfo(settings: Given<23024>): void {
    if (this.unionInfo) this.unionInfo = { ...this.unionInfo, ...settings };
    this.sendNotif('guild');
  }
  changeMemberPosition({ id, position }: Given<23017>): void {
    this.unionMemberList = this.unionMemberList.map((one) => (one.id.equals(id) ? { ...one, position } : one));
    this.sendNotif('guild');
  }
  setUnionRelation({ wars, alliances }: Given<23125>): void {
    this.unionWarList = byGuild(wars);
    this.unionAllianceList = byGuild(alliances);
    this.sendNotif('alliances');
  }
  setRedPackInfo({ redPacks, todayCount, todayMoney }: Given<23040>): void {
    assign(this as UnionData, { unionRedPackList: present(redPacks), todayCount, todayMoney });
    this.sendNotif('redPackets');
  }
  updateUnionBossInfo(beasts: Given<23074>): void {
    this.unionBossDic = Object.fromEntries(present(beasts).map(({ id, state, process }) => [id, { state, process }]));
    this.sendNotif('guildBeasts');
  }
  zhaoHuanUnionBoss({ id, state, process }: Given<23076>): void {
    this.unionBossDic[id] = { state, process };
    this.sendNotif('guildBeasts');
  }
  getWarlordUnion(castle: Payload<typeof Talmon, 40009>): void {
    this.voskLeaderBean = castle;
    this.voskStartTime = castle.startTime;
    this.sendNotif('castleLord');
  }
  getVoskCurRankInfo(ranks: Payload<typeof Talmon, 40006>): void {
    this.voskRanks = present(ranks);
    this.sendNotif('siegeRanking');
  }
  setCrossCastle(castle: Payload<typeof CrossTalmor, 214002>): void {
    this.crossCastle = castle;
    this.sendNotif('castleLord');
  }
  /** Lines of the siege's history. */
  voskHistory: string[] = [];
  setTalmonHistoryInfo(lines: readonly string[]): void {
    this.voskHistory = lines.filter(Boolean);
    this.sendNotif('siegeHistory');
  }

  // Calls for help

  private setRenownList(list: Renown): void {
    this.renownList = Object.fromEntries(present(list).map(({ assistType, AlreadyCount }) => [assistType, AlreadyCount]));
  }
  setAssistInfo({ infos, renownList }: Given<23087>): void {
    this.assistList = present(infos);
    this.setRenownList(renownList);
    this.sendNotif('callsForHelp', this.assistList.length > 0);
    this.sendNotif('helped');
  }
  /** Whom the player helps from now on; nobody without a name. */
  updateAssistState({ seekerId, seekerName, recordId, assisType, renownList }: Given<23089>): void {
    gd.player.iAssistPlayer = seekerId;
    this.myAssistPlayerName = seekerName;
    this.assRecordId = recordId;
    this.setRenownList(renownList);
    if (seekerName) {
      const call = this.assistList.find((one) => one.recordId.equals(recordId) && one.assistMapId === gd.map.curMapId);
      if (call) this.goAndHelp(call);
      if (assisType === 1) ncm.err(`开始协助${escapeMarkup(seekerName)}，攻击BOSS的伤害将计入到他的伤害中`);
    } else if (gd.arpgInst.findMonsterid === this.foe) gd.arpgInst.findMonsterid = 0;
    this.sendNotif('helped');
  }
  /** To that very beast, wherever it has gone meanwhile; else to the place of the call. */
  private goAndHelp({ assistMonsterId, uniqueMid, x, y }: AssistCall): void {
    this.foe = gd.arpgInst.findMonsterid = assistMonsterId;
    const { firstPlayer } = emIns;
    const beast = emIns.getEntity(uniqueMid.toString());
    if (beast && firstPlayer?._entityAI) {
      emIns.selectEntity(beast.uid);
      firstPlayer._entityAI.attack(beast.uid, false);
      return;
    }
    Logic.setOutToFight(x, y, assistMonsterId);
  }
  updateSingleAssistInfo({ type, infos: call }: Given<23091>): void {
    if (type === Change.added) this.addCall(call);
    else if (this.assistList.some((one) => one.recordId.equals(call.recordId))) this.changeCall(type, call);
    this.sendNotif('helped');
  }
  private addCall(call: AssistCall): void {
    this.assistList = [...this.assistList, call];
    if (!call.seekerId.equals(gd.player.uid)) {
      this.nowass = call;
      if (cm.map[gd.map.curMapId]?.convene === 1) {
        if (gd.player.getSetState(SettingId.callsForHelp)) uim.show(UIType.callForHelp, new UIData(call));
        else this.hint(true);
      }
    }
    this.sendNotif('callsForHelp', true);
  }
  private changeCall(type: number, call: AssistCall): void {
    const same = (one: AssistCall | undefined) => !!one?.recordId.equals(call.recordId);
    if (type === Change.withdrawn) {
      this.assistList = this.assistList.filter((one) => !same(one));
      if (same(this.nowass)) {
        if (gd.player.getSetState(SettingId.callsForHelp)) uim.hide(UIType.callForHelp);
        else this.hint(false);
      }
    } else this.assistList = this.assistList.map((one) => (same(one) ? call : one));
    this.sendNotif('callsForHelp', this.assistList.length > 0);
  }
  hint(on: boolean): void {
    this.assistHint = on;
    this.sendNotif('newCall');
  }
}
