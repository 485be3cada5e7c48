// The learned skills of player and hero, their cool-downs, and the skill that waits to be cast.
import { clock, cm, emIns, gd, net } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Fight } from '../net/modules/fight.ts';
import type { Skill } from '../net/modules/skill.ts';
import { Capability } from '../shell/Capability.ts';
import type { BreakthroughRow, SkillLevelRow } from '../tables/skills.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import { SettingId } from './settings.ts';

type Lists = Payload<typeof Skill, 9002>;
type SkillBean = NonNullable<NonNullable<Lists['role']>['skillList'][number]>;

export class SkillInfo {
  skillId = 0;
  level = 0;
  /** 1 after the breakthrough. */
  skilltp = 0;
  /** On or off, as the server keeps it. */
  skillState = 0;
  skillPoint = 0;
  skillSpecIds: readonly number[] = [];
  /** What the special effects take off the cool-down, in milliseconds. */
  specialCd = 0;
}
export class SkillObject {
  skilArr: SkillInfo[] = [];
  /** The same skills by id. */
  skillDic: { [skillId: number]: SkillInfo } = {};
  power = 0;
}

const GUARD = 14031;
const isCombined = ({ skillId }: SkillInfo) => {
  const cls = cm.skill[skillId]?.cls ?? 0;
  return cls >= 101 && cls <= 106;
};

export class SkillData extends DataBase<'skill'> {
  roleSkillObject = new SkillObject();
  heroSkillObject = new SkillObject();
  /** Ends of cool-downs on our clock, by skill. */
  skillCDs: { [skillId: number]: number } = {};
  private waiting = -1;
  /** What the server wants cast next, 0 for nothing. */
  arpgNextSkill = 0;
  arpgNextSkillPoint: number[] = [];
  /** The combined skill of player and hero, 0 for none. */
  hejiskillID = 0;
  /** The guard skill is called for. */
  useGYMZ = false;

  /** A skill that waits for its place on the map, −1 for none. */
  get usingSkillid(): number {
    return this.waiting;
  }
  set usingSkillid(skillId: number) {
    const before = this.waiting;
    this.waiting = skillId;
    if (before > 0 && before !== skillId) this.sendNotif('skillWaitsNoLonger', before);
    if (skillId > 0) this.sendNotif('skillWaits', skillId);
  }

  setSkillnfo(msg: Lists): void {
    if (msg.role) this.roleSkillObject = this.listed(msg.role);
    if (msg.hero) this.heroSkillObject = this.listed(msg.hero);
    this.sendNotif('skills');
  }
  private listed({ skillList, fightValue }: NonNullable<Lists['role']>): SkillObject {
    const skills = new SkillObject();
    skills.power = fightValue;
    for (const bean of skillList) if (bean) this.take(skills, bean);
    return skills;
  }
  private find(skills: SkillObject, id: number): SkillInfo | undefined {
    return skills.skilArr.find(({ skillId }) => skillId === id || cm.jinengtupo[skillId]?.skill2 === id);
  }
  /** A skill that broke through keeps its record and moves to its new id. */
  private take(skills: SkillObject, bean: SkillBean): SkillInfo {
    const known = this.find(skills, bean.skillId);
    const info = known ?? new SkillInfo();
    if (known) delete skills.skillDic[known.skillId];
    else skills.skilArr.push(info);
    info.skillId = bean.skillId;
    info.level = bean.level;
    info.skilltp = bean.breakthrough;
    info.skillState = bean.skillState;
    info.skillPoint = bean.skilledPoint;
    this.setSpecial(info, bean.skillSpecIds);
    skills.skillDic[info.skillId] = info;
    skills.skilArr.sort(this.sortskill);
    return info;
  }
  private setSpecial(info: SkillInfo, ids: readonly number[]): void {
    info.skillSpecIds = ids;
    info.specialCd = this.getSkillSpecialCd(ids);
  }
  sortskill(a: SkillInfo, b: SkillInfo): number {
    return a.skillId - b.skillId;
  }

  changeSkillInfo(msg: Payload<typeof Skill, 9004>): void {
    const known = msg.skillBean && this.find(this.roleSkillObject, msg.skillBean.skillId)?.level;
    const info = this.change(this.roleSkillObject, msg);
    if (info && !known) this.giveKey(info);
    if (info && isCombined(info) && info.skillState !== gd.player.getSetState(SettingId.combined)) this.changeSetByHeJi();
  }
  /** A skill that was just learned takes the first free key of each layout: whoever learns it on the phone finds it at the desk. */
  private giveKey(skill: SkillInfo): void {
    if (isCombined(skill) || cm.skill[skill.skillId]?.passive) return;
    for (const touch of [true, false]) {
      const key = this.getPoint(touch);
      if (key >= 0) gd.player.setHandKey(key, 1, skill.skillId, touch);
    }
  }
  changeHeroSkillInfo(msg: Payload<typeof Skill, 9004>): void {
    this.change(this.heroSkillObject, msg);
  }
  private change(skills: SkillObject, { skillBean, fightValue }: Payload<typeof Skill, 9004>): SkillInfo | undefined {
    skills.power = fightValue;
    const before = skillBean && (this.find(skills, skillBean.skillId)?.level ?? 0);
    const info = skillBean && this.take(skills, skillBean);
    this.sendNotif('skills');
    if (info && info.level > (before ?? 0)) this.sendNotif('skillBreakthrough', info);
    return info;
  }
  changeSkillSpecial(msg: Payload<typeof Skill, 9006>): void {
    const info = this.objectOf(msg.type).skillDic[msg.skillId];
    if (info) this.setSpecial(info, msg.skillSpecIds);
    this.sendNotif('skills');
  }
  updateSkillPoint(msg: Payload<typeof Skill, 9008>): void {
    const info = this.objectOf(msg.type).skillDic[msg.skillId];
    if (info) info.skillPoint = msg.skillPoint;
    this.sendNotif('skills');
  }
  private objectOf(type: number): SkillObject {
    return type === 1 ? this.roleSkillObject : this.heroSkillObject;
  }
  getSkillSpecialCd(ids: readonly number[]): number {
    return ids.reduce((sum, id) => sum + (cm.skillSpecial[id]?.cd ?? 0), 0);
  }

  /** The player's combined skill, if there is one. */
  combined(): SkillInfo | undefined {
    return this.roleSkillObject.skilArr.find(isCombined);
  }
  /** The setting of the combined skill follows the skill. */
  changeSetByHeJi(): void {
    const skill = this.combined();
    const setting = gd.player.settingDic[SettingId.combined];
    if (skill) net.RoleModel.ins().keepSetting(SettingId.combined, skill.skillState, undefined, setting?.value, setting?.value2);
  }

  /** A cool-down of so many milliseconds begins. */
  startCd(skillId: number, left: number): void {
    this.skillCDs[skillId] = clock.now + left;
    this.sendNotif('keyCooldown', { param: skillId });
  }
  isCd(skillId: number): boolean {
    return (this.skillCDs[skillId] ?? 0) > clock.now;
  }
  private levelRow({ skillId, level }: SkillInfo, more = 0): SkillLevelRow | undefined {
    return cm.skills_condition[skillId]?.[level + more];
  }
  /** True when the player's magic is not enough. */
  checkMP(skillId: number): boolean {
    const skill = this.roleSkillObject.skillDic[skillId];
    return (skill ? (this.levelRow(skill)?.mp ?? 0) : 0) > gd.player.mp;
  }
  clearNextSkill(): void {
    this.arpgNextSkill = 0;
    this.arpgNextSkillPoint = [];
  }

  /** The first free key for a new skill, −1 when there is none. */
  getPoint(touch = Capability.mobileUI): number {
    const { player } = gd;
    if (touch)
      return player.mSkillHandKeysArr.find((key) => player.isFreeKey(key, true) && key.index !== player.getHjHandKeyIndex())?.index ?? -1;
    return player.handyKeys.findIndex((key) => key && player.isFreeKey(key, false));
  }

  breakthroughOf(skillId: number): BreakthroughRow | undefined {
    return cm.jinengtupo[skillId] ?? Object.values(cm.jinengtupo).find((row) => row?.skill2 === skillId);
  }
  /** Whether the skill can break through now. */
  checkbreak(skill: SkillInfo): boolean {
    const row = this.breakthroughOf(skill.skillId);
    if (!row?.cost || skill.skilltp || !cm.skills_condition[row.skill2]?.[skill.level]) return false;
    return pairs(row.cost).every(([item, count]) => gd.bag.getCount(item) >= count) && Logic.checkCondition(row.condition);
  }
  checkSkillBreak(): void {
    gd.angler.checkRoleSkillBreak();
  }

  /** Someone else has hurt the player while the guard skill is ready. */
  checkUseGYMZ(msg: Pick<Payload<typeof Fight, 69002>, 'attackerId' | 'hurtList'>): void {
    const player = emIns.firstPlayer;
    if (!player || !this.roleSkillObject.skillDic[GUARD]?.level || this.isCd(GUARD) || this.checkMP(GUARD)) return;
    if (!gd.player.getSetState(SettingId.ghostSteps) || msg.attackerId.equals(gd.player.uid)) return;
    const hp = player.fighterObject.truehp;
    if (msg.hurtList.some((hurt) => hurt?.targetId.equals(gd.player.uid) && hurt.hp.toNumber() < hp)) this.useGYMZ = true;
  }
}
