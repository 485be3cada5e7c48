// Another career: skills and career pieces become those of the new one, level for level and tier for tier.
import { Long } from '../../src/net/Long.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { otherCareers } from '../../src/utils/careers.ts';
import { Bag, bagState } from '../bag/Bag.ts';
import { type Body, tellLook, wornBy } from '../bag/worn.ts';
import type { Player } from '../game/Player.ts';
import { sendAll } from '../game/requests.ts';
import { inCareer } from '../tables/tiers.ts';
import { HeroCompanion } from '../world/Companion.ts';
import { heroOf } from './hero.ts';
import { followSkills } from './settings.ts';
import { relearn } from './skills.ts';
import { Kind, showKind } from './wardrobe.ts';

/** Among the changes of somebody on the map. */
const CAREER = 6;

export function checkCareer(player: Player, body: Body, career: number): void {
  const who = body === 1 ? player.role : heroOf(player);
  if (!who.career) player.refuse('当前未激活英雄');
  if (!otherCareers(who.career).includes(career)) player.refuse('请选择其他职业');
}
export function payCard(player: Player, card: number): void {
  const bag = new Bag(player);
  bag.take(card, 1);
  bag.tell();
}
/** All on the map see who it is now. */
function showAnew(player: Player, body: Body): void {
  const { world } = player.game;
  const person = world.find(player);
  if (body === 1) {
    person?.changed(false);
    person?.appear();
    const value = Long.from(player.role.career);
    player.send(MapModule, 67006, { lid: player.role.id, updateList: [{ updateType: CAREER, value }] });
    tellLook(player, body);
    showKind(player, body, Kind.mount);
    return;
  }
  for (const one of person?.companions ?? []) if (one instanceof HeroCompanion) one.end();
  world.callHero(player);
}
export function changeCareer(player: Player, body: Body, career: number): void {
  const who = body === 1 ? player.role : heroOf(player);
  const old = who.career;
  who.career = career;
  // What lies in the bag is the player's.
  const pieces = [...Object.values(wornBy(player, body)), ...(body === 1 ? bagState(player).items : [])];
  for (const piece of pieces) piece.itemId = inCareer(piece.itemId, old, career);
  followSkills(player, relearn(player, body, old));
  sendAll(player);
  showAnew(player, body);
}
