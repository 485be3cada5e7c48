// The own character: identity, experience, levels, privilege cards, settings and the view of another player.
import { activityRemindManager, clock, cm, gameEventCenter, gd, ncm, platformManager } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { LocalCache } from '../host/LocalCache.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Role } from '../net/modules/role.ts';
import type { Vip } from '../net/modules/vip.ts';
import { Capability } from '../shell/Capability.ts';
import { ItemCol } from '../tables/items.ts';
import { GlobalId } from '../tables/names/global.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs, splitNum } from '../utils/packed.ts';
import { PlayerActions } from './PlayerActions.ts';
import { SettingId } from './settings.ts';
import { byIndex, type ViewedRole, type ViewedRoleMaps, viewed } from './viewedRole.ts';

export type Setting = { state: number; state1: number; value: number; value2: number };
type SettingRecord = Setting & { id: number };
type Card = Payload<typeof Vip, 225003>;

/** From this level on the day's events are told. */
const EVENTS = 100;
export class PlayerData extends PlayerActions {
  protected readonly heroType = 1;
  protected readonly notes = {
    equip: 'worn',
    godXuan: 'godXuanWorn',
    shenqi: 'artifactsWorn',
    pomo: 'pomoWorn',
    rein: 'rebirthPoints',
    reinRose: 'playerRebirth',
  } as const;

  roleName = '';
  vipExp = 0;
  /** Guild and faction. */
  unionid = Long.Zero;
  asuramid = Long.Zero;
  /** An experience buff runs. */
  isExpBuff = false;
  /** The experience bank. */
  expPopAll = Long.Zero;
  bindMobileState = 0;
  /** What killing players has cost; above 100 the name turns yellow, above 200 red. */
  punishmentNum = 0;
  /** Whom the player assists, and who assists the player. */
  iAssistPlayer?: Long;
  playerAssistMe: Long[] = [];
  /** The pet that runs as a buff; server seconds. */
  slBuff?: { shenlong: number; endTime: number };
  /** 0 plain, 3 in front of a boss. */
  mainUIState = 0;
  /** The side panel's task lock, 0 or 1. */
  LockTasktype = 0;
  waitToStart = false;
  /** The micro client's reward, 0 while it is not drawn, and its dot. */
  wdState = 0;
  sdState = 0;
  gmChangeCareerInfo?: { leftConvertCount: number; cdEndTime: number };

  /** Privilege cards that the player owns, by card. */
  TQData: { [cardId: number]: Card } = {};
  /** Items that cards use by themselves. */
  readonly TQAutoUse: { [itemId: number]: true } = {};
  /** The buffs of the cards that have one. */
  readonly TQGlobel: { [cardId: number]: number } = {};
  needCheckAutoTakeBackHero = false;
  canAutoTakeBackHero = false;
  canAutoTakeBackHeroTQName = '';

  /** By setting id; a missing record counts as off. */
  settingDic: { [id: number]: Setting | undefined } = {};

  private view: Partial<ViewedRoleMaps> = {};
  otherPomoData?: ViewedRoleMaps['equips'];
  otherPomoDataHero?: ViewedRoleMaps['equips'];
  private shown = true;

  /** The main head-up display is shown. */
  get main_show(): boolean {
    return this.shown;
  }
  set main_show(shown: boolean) {
    if (shown === this.shown) return;
    this.shown = shown;
    this.sendNotif('mainScreenShown');
  }

  setBaseInfo(msg: Payload<typeof Role, 8001>): void {
    this.uid = msg.uid;
    gameVars.roleid = String(msg.uid);
    this.roleName = msg.name;
    this.career = msg.career;
    this.sex = msg.sex;
    this.level = msg.level;
    this.exp = msg.exp;
    this.power = msg.power.toNumber();
    this.unionid = msg.unionId;
    this.asuramid = msg.asuramId;
    if (msg.attr) this.setBasicAttribute(msg.attr);
    gd.skill.hejiskillID = Logic.getHjSkillId() ?? 0;
    for (const id of ['experienceDrawn', 'head', 'power', 'figures', 'attributes'] as const) this.sendNotif(id);
  }
  attributeChange(msg: Pick<Payload<typeof Role, 8002>, 'attr' | 'power'>): void {
    if (msg.attr) this.changeAttributes(msg.attr);
    this.power = msg.power.toNumber();
    for (const id of ['power', 'figures', 'attributes'] as const) this.sendNotif(id);
  }

  setExp(msg: Payload<typeof Role, 8003>): void {
    const now = Math.floor(DateUtil.serverNow() / 1000);
    // The next experience of the buff is announced shortly before it comes.
    if (msg.logAction === 61 && this.isExpBuff && now < msg.nextAddExpTime)
      clock.after((msg.nextAddExpTime - now) * 1000 - 2100, () => this.sendNotif('nextExperience', msg));
    this.exp = msg.curExp;
    this.sendNotif('experience', msg);
    if (gd.map.config && msg.logAction === 553 && cm.mapPlay[gd.map.curMapId]?.mapType === 27) this.sendNotif('experienceFlies');
  }
  setExpBuff(on: boolean): void {
    this.isExpBuff = on;
    this.sendNotif('experienceBuff');
  }

  /** A new level. */
  setExpLevelUID(msg: Payload<typeof Role, 8004>): void {
    const rose = msg.curLevel > this.level;
    if (rose) {
      this.openUIByLevel(msg.curLevel);
      this.checkGrpVipIconVisible(msg.curLevel);
    }
    const before = this.level;
    this.level = msg.curLevel;
    this.exp = msg.curExp;
    if (rose) {
      gd.bag.offerGrown(this.level, before);
      this.checkOptionGuide();
      platformManager.apiRoleLevel();
    }
    this.sendNotif('level');
    this.sendNotif('experienceDrawn');
    this.sendNotif('gatesChanged');
    gd.player.sendNotif('functionsOpened');
  }
  /** Offers the desktop shell at certain levels. */
  openUIByLevel(level: number): void {
    if (level === EVENTS) activityRemindManager.settime();
    if (!Capability.mobileUI && splitNum(cm.global[GlobalId.clientLevels]?.value, '#').includes(level)) platformManager.recommendClient();
  }
  checkGrpVipIconVisible(level: number): void {
    const threshold = Number(cm.global[GlobalId.vipButtonLevel]?.value);
    if (this.level < threshold && level >= threshold) this.sendNotif('vipIconLevel', level);
  }
  checkOptionGuide(): void {
    if (this.level === Number(cm.global[GlobalId.bagGuideLevel]?.value)) gd.task.sendNotif('guide', 300);
  }

  override updateReinInfo(msg: Payload<typeof Role, 8005>): void {
    const gain = msg.reinNum - this.curRepair;
    if (gd.serv.enterComp && gain > 0) ncm.gain([`获得 ${Html.str(`${cm.item[11]?.[ItemCol.name]}*${gain}`, 'good')}`]);
    super.updateReinInfo(msg);
  }

  setVipInfo(msg: Payload<typeof Role, 8007>): void {
    this.vipLevel = msg.level;
    this.vipExp = msg.exp;
    this.sendNotif('vipLevel');
    this.sendNotif('gatesChanged');
    LocalCache.setItem(`${gameVars.serverid}_${gameVars.username}_vip`, msg.level);
    platformManager.getPaySwitch();
    if (gameVars.createRolequfu) {
      gameVars.createRolequfu = false;
      platformManager.dataReport(2);
    }
    platformManager.dataReport(3);
  }
  initTQData(list: readonly (Card | undefined)[]): void {
    this.TQData = {};
    for (const card of list) if (card) this.ownCard(card);
    this.needCheckAutoTakeBackHero = true;
    this.sendNotif('privilegeCards');
    for (const [card, buff] of pairs(cm.global[GlobalId.offlineCards]?.value)) this.TQGlobel[card] = buff;
  }
  changeTQData(card: Card): void {
    this.ownCard(card);
    this.needCheckAutoTakeBackHero = true;
    this.sendNotif('privilegeCard');
    gd.angler.checkcardreward();
  }
  private ownCard(card: Card): void {
    this.TQData[card.cardId] = card;
    for (const item of splitNum(cm.monthCard[card.cardId]?.use, '&')) this.TQAutoUse[item] = true;
  }
  checkCanAutoTakeBackHero(): void {
    if (this.canAutoTakeBackHero || !this.needCheckAutoTakeBackHero) return;
    this.needCheckAutoTakeBackHero = false;
    const cards = Object.values(cm.monthCard).filter((card) => card?.role);
    this.canAutoTakeBackHeroTQName ||= cards[0]?.name ?? '';
    this.canAutoTakeBackHero = cards.some((card) => card && this.TQData[card.id]);
  }
  /** The pet gathers the player's drops. */
  autoPet(): boolean {
    return this.hasPrivilege('pet');
  }
  /** Whether one of the owned cards grants it. */
  hasPrivilege(right: 'recovery' | 'warehouse' | 'pet' | 'ronglian'): boolean {
    return Object.values(cm.monthCard).some((card) => card?.[right] && this.TQData[card.id]);
  }
  /** The highest owned card among those with a buff, 0 for none. */
  getMaxGMTQ(): number {
    return Math.max(
      0,
      ...Object.keys(this.TQGlobel)
        .map(Number)
        .filter((card) => this.TQData[card]),
    );
  }

  setCareerChanges(changes: Payload<typeof Role, 8054>): void {
    this.gmChangeCareerInfo = changes;
    this.sendNotif('careerPrice');
  }
  setBlessing(blessing: Payload<typeof Role, 8047>): void {
    this.slBuff = blessing;
    gd.arpgInst.sendNotif('privilegeBuffs');
  }
  setExpBank(stored: Long): void {
    this.expPopAll = stored;
    gd.expMedal.sendNotif('storedExperience');
    gd.expMedal.sendNotif('medal', true);
  }
  changeBindSJState(state: number): void {
    this.bindMobileState = state;
    this.sendNotif('phoneBound', state);
    gameEventCenter.dispatcher(8, 81);
  }

  /** All settings, when the player enters the game. */
  initSetting(list: readonly (SettingRecord | undefined)[]): void {
    this.settingDic = {};
    this.freeKeys();
    for (const setting of list) if (setting) this.storeSetting(setting);
    this.sendNotif('keys');
    this.sendNotif('heroCallable');
  }
  /** One setting, as the server has taken it over. */
  changeSetting(setting: SettingRecord): void {
    this.storeSetting(setting);
    if (setting.id === SettingId.combined) this.changeHeJiBySet();
    this.sendNotif('setting', { key: setting.id });
    this.sendNotif('keys');
  }
  private storeSetting({ id, ...setting }: SettingRecord): void {
    this.settingDic[id] = setting;
    if (id === SettingId.clippedFigure) gd.setting.showInGroup = setting.state === 1;
    if (this.storeKey(id, setting) && gd.serv.enterComp) this.sendNotif('keyHolds');
  }
  getSetState(id: number): number {
    return this.settingDic[id]?.state ?? 0;
  }

  /** Whether the filter lets an item be picked up, and whether its name is shown on the ground. */
  checkPinkuUp(itemId: number): boolean {
    return this.filter(itemId)?.state1 !== 0;
  }
  checkShowDropName(itemId: number): boolean {
    return this.filter(itemId)?.state !== 0;
  }
  private filter(itemId: number): Setting | undefined {
    for (const group of Object.values(cm.pickup))
      for (const row of Object.values(group ?? {})) if (row?.itemid === itemId) return this.settingDic[row.id];
    return undefined;
  }

  /** The prompt beside the first charge's button; it comes again when the offer's time has run out. */
  checkShowFirstDialog(over: boolean): void {
    if (over && !gd.recharge.newFirstzhigou) this.sendNotif('firstChargeAsked');
  }
  /** After wings or footprints rose. */
  updateActivityAngler(): void {
    gd.angler.checkActivityAngler();
  }
  /** Magic seals were opened or closed. */
  setMhActState(state: boolean): void {
    this.mhIsAct = state;
    this.sendNotif('worn');
  }

  /** Another player whose character is looked at. */
  get otherPlayer(): ViewedRole | undefined {
    return this.view.role;
  }
  set otherPlayer(role: ViewedRole | undefined) {
    this.view = viewed(role, this.view);
  }
  get otherPlayShenZhuData(): ViewedRoleMaps['castings'] | undefined {
    return this.view.castings;
  }
  get otherPlayerEquip(): ViewedRoleMaps['equips'] | undefined {
    return this.view.equips;
  }
  setotherPomoData(list: readonly ({ index: number; itemId: number } | undefined)[], side = 1): void {
    if (side === 1) this.otherPomoData = byIndex(list, 'index');
    else this.otherPomoDataHero = byIndex(list, 'index');
  }
}
