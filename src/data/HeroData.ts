// The hero companion that fights beside the player.
import { attributeRune, audioManager, clock, cm, gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Hero } from '../net/modules/hero.ts';
import type { Role } from '../net/modules/role.ts';
import { Logic } from '../utils/Logic.ts';
import { gainLines } from './attributeGains.ts';
import { Extra } from './items/records.ts';
import { RoleData } from './RoleData.ts';
import { type ViewedRole, type ViewedRoleMaps, viewed } from './viewedRole.ts';

export class HeroData extends RoleData {
  protected readonly heroType = 2;
  protected readonly notes = {
    equip: 'heroWorn',
    godXuan: 'heroGodXuanWorn',
    shenqi: 'heroArtifactsWorn',
    pomo: 'heroPomoWorn',
    rein: 'heroRebirthPoints',
    reinRose: 'heroRebirth',
  } as const;

  heroName = '';
  levelNbvalue = 0;
  hp = 0;
  inner = 0;
  innerMax = 0;
  trueHushen = 0;
  PomoPower = 0;

  /** Called out and fighting. */
  fightstate = false;
  /** The server second from which the hero can be called out again. */
  fighcd = 0;
  /** Set by every fight state that arrives; whoever has acted on it clears it. */
  isCallHero = 0;
  isNewFightstate = false;
  /** The fight mode, 1 to 3. */
  msstate = 1;
  /** The locked target. */
  heroAtkTargetId?: Long;

  private view: Partial<ViewedRoleMaps> = {};

  protected setPomoPower(power: number): void {
    this.PomoPower = power;
  }
  override changePropoty(id: number, value: number): number {
    if (id === 117) this.innerMax = value;
    return super.changePropoty(id, value);
  }

  setBaseInfo(msg: Payload<typeof Hero, 22001>): void {
    const otherHead = this.career !== msg.career || this.sex !== msg.sex;
    this.uid = msg.heroId;
    this.heroName = msg.name;
    this.power = msg.power.toNumber();
    this.level = msg.level;
    this.career = msg.career;
    this.sex = msg.sex;
    this.exp = msg.exp;
    this.reinId = msg.reinLevel;
    this.reinLevel = cm.rein[msg.reinLevel]?.reinLevel ?? 0;
    gd.skill.hejiskillID = Logic.getHjSkillId() ?? 0;
    if (msg.attr) this.setBasicAttribute(msg.attr);
    this.inner = msg.innerPower;
    this.hp = msg.hp.toNumber();
    this.mp = msg.mp;
    this.hpMax = this.attribute[1] ?? 0;
    this.mpMax = this.attribute[36] ?? 0;
    this.trueHushen = this.attribute[38] ?? 0;
    this.innerMax = this.attribute[117] ?? 0;
    this.sendNotif('heroExists');
    this.titleId = msg.titleId;
    this.fashionId = msg.fashionId;
    this.zuoqiId = msg.fashionMount;
    this.fashionWing = msg.fashionWingId;
    this.weaponId = msg.huanwu;
    this.footId = msg.fashionFootMark;
    this.huiJiId = msg.huiji;
    this.sendNotif('heroLook');
    if (otherHead) this.sendNotif('heroHead');
  }
  updateFightstate(msg: Payload<typeof Hero, 22004>): void {
    this.isNewFightstate = true;
    // After a lost connection it is told again.
    if (msg.fight === this.fightstate && msg.nextCanCallToFightTime === this.fighcd) return;
    this.fightstate = msg.fight;
    this.fighcd = msg.nextCanCallToFightTime;
    this.isCallHero = 1;
    this.sendNotif('heroOut');
  }
  updateMsstate(mode: number): void {
    this.msstate = mode;
    this.sendNotif('heroMode');
  }

  attributeChange(msg: Pick<Payload<typeof Role, 8002>, 'attr' | 'power'>): void {
    if (!msg.attr) return;
    const lines = gainLines(this.changeAttributes(msg.attr));
    if (lines.length) clock.after(100, () => attributeRune.checkShowAttribute(lines));
    this.power = msg.power.toNumber();
    this.sendNotif('heroAttributes');
  }
  setPower(power: number): void {
    this.power = power;
    this.sendNotif('heroAttributesDrawn');
  }
  setTotalPower(power: number): void {
    this.setPower(power);
  }

  setExp(msg: Payload<typeof Role, 8003>): void {
    this.exp = msg.curExp;
    this.sendNotif('heroExperience', msg);
  }
  setExpLevelUID(msg: Payload<typeof Role, 8004>): void {
    this.levelNbvalue = msg.levelPower;
    this.exp = msg.curExp;
    const before = this.level;
    this.level = msg.curLevel;
    if (this.level > before) {
      audioManager.playSound(2002);
      gd.bag.offerGrown(this.level, before);
    }
    this.sendNotif('heroLevel');
    gd.player.sendNotif('gatesChanged');
    gd.player.sendNotif('functionsOpened');
  }

  /** The filling of a capacity piece. */
  updateEquipAnger(msg: { index: number; curAnger: number }): void {
    const piece = this.equipInfo[msg.index];
    if (!piece?.extraType || !piece.extraValue) return;
    const at = piece.extraType.indexOf(Extra.capacity);
    if (at >= 0) piece.extraValue = piece.extraValue.map((value, i) => (i === at ? msg.curAnger : value));
    else {
      piece.extraType = [...piece.extraType, Extra.capacity];
      piece.extraValue = [...piece.extraValue, msg.curAnger];
    }
  }

  /** Another player's hero that is looked at. */
  get otherHero(): ViewedRole | undefined {
    return this.view.role;
  }
  set otherHero(role: ViewedRole | undefined) {
    this.view = viewed(role, this.view);
  }
  get otherHeroShenZhuData(): ViewedRoleMaps['castings'] | undefined {
    return this.view.castings;
  }
  get otherHeroEquip(): ViewedRoleMaps['equips'] | undefined {
    return this.view.equips;
  }
}
