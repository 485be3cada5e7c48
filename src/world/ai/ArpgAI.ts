// The behaviour that all fighters share: targets for whoever asks, and the news of changed hit points. By itself it does nothing.
import { SettingId } from '../../data/settings.ts';
import { assign } from '../../engine/assign.ts';
import { aiManager, cm, emIns, gd } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import type { Entity } from '../Entity.ts';
import type { Cell, EntityAI, EntityDic } from '../types.ts';
import { islearnAndCDMP, Skills } from './skills.ts';
import { cellsBetween, checkContinue, nearestInView, striker } from './targets.ts';

/** What the Yin-Yang skill takes away: the second kind only from its fourth level. */
const POISONED = 1010;
const CURSED = 3005;
/** Cells within which a talk goes on. */
const EARSHOT = 5;

export class ArpgAI implements EntityAI {
  guajipoint: Cell | null = null;
  attacking = false;
  /** Players chosen in the current cycle, and monsters. */
  tabs?: string[];
  private monsterTabs: string[] = [];

  start(): void {}
  stop(): void {}
  check(_entity: Entity): 0 | 1 {
    return 0;
  }
  checkNormal(_entity: Entity): void {}
  moveComplete(_entity: Entity, _result: boolean): void {}
  preMovePoint(_x: number, _y: number, _forDrop = false): void {}
  doMovePoint(_entity: Entity): void {}
  workAt(_target: Entity): void {}
  attack(_uid: string, _adjacent: boolean, _sameCell = false, _thrust = false): void {}
  WaiuseSkill(_skillId: number, _x?: number, _y?: number, _inLine?: boolean): void {}
  shiftAttack(_x: number, _y: number, _target?: Entity): void {}
  checkPick(_drop: Entity): boolean {
    return false;
  }
  closeNPCDialog(_flag: boolean): void {
    gd.arpgInst.endTalk();
  }

  hpChanged(entity: Entity): void {
    const { firstPlayer } = emIns;
    if (firstPlayer?._entityTargetId && firstPlayer._entityTargetId === entity.uid) gd.arpgInst.sendNotif('target');
    if (entity === firstPlayer) gd.arpgInst.sendNotif('life');
    if (!gd.hero.uid.isZero() && entity.uid === gd.hero.uid.toString()) {
      const { trueMp: mp, truehp: hp, trueInner: inner, maxMp: mpMax, maxHp: hpMax, maxInner: innerMax } = entity.fighterObject;
      assign(gd.hero, { mp, hp, inner, mpMax, hpMax, innerMax });
      gd.arpgInst.sendNotif('heroLife');
    }
    if (gd.yabiao.lid && entity.uid === gd.yabiao.lid.toString()) gd.arpgInst.sendNotif('cartInView');
  }

  checkContinue(entity: Entity): boolean {
    return checkContinue(entity);
  }
  tabSelectPlayer(): Entity | undefined {
    this.tabs ??= [];
    return this.tab(this.tabs, emIns.getAllPlayer());
  }
  tabSelectMonster(): Entity | undefined {
    return this.tab(this.monsterTabs, emIns.getAllMonster());
  }
  /** The nearest in view, then one after the other those farther away; when all had their turn, or nobody is chosen any more, anew. */
  private tab(seen: string[], all: EntityDic): Entity | undefined {
    const { firstPlayer, lastSelect } = emIns;
    if (!firstPlayer) return undefined;
    const next = (...except: string[]) => nearestInView(firstPlayer, all, except);
    let found = lastSelect ? next(...seen, lastSelect) : undefined;
    if (!found) {
      seen.length = 0;
      found = next(lastSelect ?? '') ?? next();
    }
    if (!found) return undefined;
    seen.push(found.uid);
    emIns.selectEntity(found.uid);
    return found;
  }
  tabSelectHero(): Entity | undefined {
    const { firstPlayer } = emIns;
    const found = firstPlayer ? nearestInView(firstPlayer, emIns.getAllHero()) : undefined;
    if (found) emIns.selectEntity(found.uid);
    return found;
  }
  /** Whoever strikes her, else the nearest that she sees. */
  findAttEnemy(entity: Entity): Entity | undefined {
    return striker() ?? nearestInView(entity, emIns.getAllPlayer()) ?? nearestInView(entity, emIns.getAllEntity());
  }

  /** The own player stands somewhere else: who was talked to may be too far away, and on the touch layout a button shows whenever an NPC is near. */
  checkPanel2(): void {
    const { firstPlayer } = emIns;
    const { mDialogNPC } = gd.arpgInst;
    if (firstPlayer && mDialogNPC && cellsBetween(firstPlayer, mDialogNPC) > EARSHOT) gd.arpgInst.endTalk();
    if (!firstPlayer || !Capability.mobileUI || gd.operData.checkIsHeZi()) return;
    const { gridX, gridY } = firstPlayer.gameObject;
    const far = ({ gameObject: npc }: Entity) => Math.hypot(npc.gridX - gridX, npc.gridY - gridY);
    const near = Object.values(emIns.getAllNpc())
      .filter(({ gameObject: npc }) => aiManager.checkClose(gridX, gridY, npc.gridX, npc.gridY, 2, 2))
      .sort((a, b) => far(a) - far(b))[0];
    if (near) gd.arpgInst.sendNotif('npcNear', near);
    else gd.arpgInst.sendNotif('npcFar');
  }
  checkYYSJ(): number {
    const buffs = emIns.firstPlayer?.fighterObject.arpgBuffList;
    if (!buffs || !islearnAndCDMP(Skills.yinYang) || !gd.player.getSetState(SettingId.yinYang)) return 0;
    const { level = 0 } = gd.skill.roleSkillObject.skillDic[Skills.yinYang] ?? {};
    const effects = Object.values(buffs).map(({ buffId }) => cm.buff[buffId]?.buffeffect);
    return effects.includes(POISONED) || (level >= 4 && effects.includes(CURSED)) ? Skills.yinYang : 0;
  }
}
