// The own player beside the cart that it escorts: it keeps off whoever comes near, stays with it, or goes where it was last seen.
import { aiManager, cm, emIns, gd } from '../../globals.ts';
import { MonsterKind } from '../../tables/monsters.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Entity } from '../Entity.ts';
import type { MonsterObject } from '../GameObject.ts';
import { ArpgFirstPlayerAI } from './ArpgFirstPlayerAI.ts';
import { cellOf, cellsBetween, checkContinue, ROBBERS_ROAD } from './targets.ts';

const FIRST_KIND = 1;
/** The map of each kind of escort, and the challenge whose NPC gives it. */
const ROADS = { own: { mapId: 5279, challenge: 404 }, others: { mapId: ROBBERS_ROAD, challenge: 407 } };

/** Cells round the cart in which nobody is left alone. */
const GUARDED = 2;
const robberAt = (cart: Entity): Entity | undefined =>
  Object.values(emIns.getAllMonster()).find(
    (one) =>
      (one.gameObject as MonsterObject).config?.type !== MonsterKind.cart && !checkContinue(one) && cellsBetween(one, cart) <= GUARDED,
  );

export class AutoEscotAI extends ArpgFirstPlayerAI {
  /** Its orders are the same as by hand; between them it stays with the cart. */
  protected override decide(player: Entity): boolean {
    const { lid } = gd.yabiao;
    if (!lid || lid.isZero()) {
      gd.arpgInst.setAutoFight(3);
      return true;
    }
    if (super.decide(player) || gd.arpgInst.talks) return true;
    const cart = emIns.getEntity(lid.toString());
    if (!cart) {
      this.travel();
      return true;
    }
    const robber = robberAt(cart);
    if (robber) {
      if (player._entityTargetId !== robber.uid) emIns.selectEntity(robber.uid);
      return this.fightOn(player, robber);
    }
    return !aiManager.checkClose(...cellOf(player), ...cellOf(cart), 1, 1) && this.approach(player, cart);
  }
  private travel(): void {
    const { carGridX, carGridY, emsType } = gd.yabiao;
    const { mapId, challenge } = emsType === FIRST_KIND ? ROADS.own : ROADS.others;
    if (carGridX !== undefined && carGridY !== undefined) gd.map.gotoStagePoint(carGridX, carGridY, mapId);
    else Logic.deliverToFindNpc(Number(cm.bossTiaoZhan[challenge]?.deliver));
  }
}
