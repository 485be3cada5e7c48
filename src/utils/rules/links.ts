// Links of the configuration: to a window, or to someone in the world.
import type { Place, Waiting } from '../../data/TaskData.ts';
import { clock, cm, gd, ncm, net, uim } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import { type DeliverRow, NO_DROPS } from '../../tables/maps.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { splitNum } from '../packed.ts';
import { checkCondition, getDiscontentCondition } from './conditions.ts';
import { hideAllPopup } from './windows.ts';

const CHAT = { touch: UIType.touchChat, desktop: UIType.chat };

/** From so many cells a leader sees whoever comes, and so many levels make him a terror. */
const [SIGHT, TERROR] = [7, 10];
/** Links within them lead to other tabs, or something new is shown there: such links never close them. */
const STAY: readonly number[] = [UIType.vip, UIType.activities, UIType.guide, UIType.treasureHunt];

/** "uiType#a#b#c" opens that window, or closes it when it is open already. */
export function checkLinkOpen(link: string | undefined): void {
  const [uiType = 0, ...rest] = splitNum(link, '#');
  if (!uiType) return;
  const numbers = rest.length ? new UIData(undefined, ...rest) : null;
  if (uiType === UIType.guild) uim.showOrHide(UIType.guild, gd.union.haveUnion ? numbers : new UIData(undefined, 0));
  else if (uiType === CHAT.desktop) {
    // Behind the channel stand phrases, of which one will be said.
    const phrases = link?.split('#').slice(2).join('#') ?? '';
    uim.showOrHide(Capability.mobileUI ? CHAT.touch : CHAT.desktop, numbers && new UIData(undefined, 1, rest[0], phrases));
  } else if (uiType === UIType.cutting) uim.show(UIType.cutting, numbers ?? new UIData());
  else if (STAY.includes(uiType)) uim.show(uiType, numbers);
  else uim.showOrHide(uiType, numbers);
}

/**
 * "1#uiType#a#b#c" opens a window, "2#deliver" leads to an NPC or a hunting ground, "2#deliver#monster" to a fight with such
 * beasts, "2#deliver#0#play" to an NPC who lets people in there.
 */
export function checkLinkOpen2(link: string | undefined): void {
  const [kind, target = 0, monster = 0, play = 0] = splitNum(link, '#');
  if (kind === 1) checkLinkOpen(link?.slice(link.indexOf('#') + 1));
  else if (kind === 2 && leadTo(target, monster)) gd.arpgInst.wantedPlay = play;
}
/** To a teleport point and what waits there: on a hunting ground, or with a `monster`, that is the fight. */
export function leadTo(deliver: number, monster = 0): boolean {
  const { hunt, monster: lives = 0 } = cm.deliver[deliver] ?? {};
  return setOut(deliverToFindNpc(deliver, false, monster || hunt ? { monster: monster || lives, freely: true } : undefined));
}

/** What to say of the first of those beasts that is far above the player. */
const warningOf = (beasts: readonly number[]): string | undefined => {
  const terror = beasts.flatMap((id) => cm.getMonsterConfig(id) ?? []).find(({ showLevel = 0 }) => showLevel >= gd.player.level + TERROR);
  return terror && `${terror.name}有${terror.showLevel}级，远比你强。`;
};
/** The leaders who would see her there, and whom she is sent to fight. */
const foesAt = ({ mapId, x, y, monster = 0 }: Place): number[] =>
  Object.entries(cm.monzdxl[mapId] ?? {})
    .flatMap(([id, at]) => (at && Math.max(Math.abs(at.x - x), Math.abs(at.y - y)) <= SIGHT ? Number(id) : []))
    .concat(monster);
/** Whoever is to be taken before such a leader, or to another map where she may lose a worn piece, is asked first: false until she has answered. Elsewhere it begins `calmly`. */
export function venture(place: Place, begin: () => void, calmly = begin): boolean {
  const { name = '', deathDrop = NO_DROPS } = cm.map[place.mapId] ?? {};
  const loses = place.mapId !== gd.map.curMapId && deathDrop !== NO_DROPS;
  const dangers = [warningOf(foesAt(place)), loses && `在${name}倒下，可能掉落一件穿戴中的装备，已投保的不会掉落。`].filter(Boolean);
  if (dangers.length)
    askOnce(`${dangers.join('')}仍要前往？`, () => {
      setOut(true);
      begin();
    });
  else calmly();
  return !dangers.length;
}
/** Whoever is about to bring such a beast upon herself is asked first, too. */
export function provoke(monsterId: number, begin: () => void): void {
  const warning = warningOf([monsterId]);
  if (warning) askOnce(`${warning}仍要引来？`, begin);
  else begin();
}
/** Whether that teleport is open to the player; else she reads what lacks, with `check` not a word. */
export function isRoadOpen({ condition }: DeliverRow, check = false): boolean {
  const isOpen = checkCondition(condition);
  if (!isOpen && !check) ncm.err(getDiscontentCondition(condition));
  return isOpen;
}
/** Takes the player to a teleport point and on to what waits there, else its NPC; false when that cannot be done, with `check` without a word. */
export function deliverToFindNpc(id: number, check = false, waiting?: Waiting): boolean {
  const row = cm.deliver[id];
  if (!row || !isRoadOpen(row, check)) return false;
  const { toMapId: mapId, toX: x, toY: y, npcId: npc } = row;
  const there = waiting ?? (npc ? { npc } : undefined);
  const place = { mapId, x, y, ...there };
  let begins = true;
  const dares = venture(place, () => {
    if (mapId !== gd.map.curMapId) net.DeliverModel.ins().travel(id);
    else begins = gd.map.gotoStagePoint(x, y);
    // Not before she has set out: that ends whatever fight goes on.
    if (begins && there) clock.next(() => gd.task.setOutFor(place));
  });
  return dares && begins;
}

/** The player has chosen a way herself: when it `begins`, neither the next beast nor the next task draws her off it. */
export function chooseWay(begins: boolean): boolean {
  if (begins) {
    gd.arpgInst.setAutoFight();
    gd.task.stopAutoTask = true;
  }
  return begins;
}
/** Every button that begins a journey: `setOut(deliverToFindNpc(id))`. When it does begin, the windows make room for the road. */
export function setOut(begins: boolean): boolean {
  // With the treasure map one digs on arrival.
  if (chooseWay(begins)) hideAllPopup(UIType.treasureMap);
  return begins;
}
/** Buttons that lead to a place of this map where she fights, that beast above all. */
export function setOutToFight(x: number, y: number, monster?: number): boolean {
  const begins = setOut(gd.map.gotoStagePoint(x, y));
  if (begins) gd.task.setOutFor({ mapId: gd.map.curMapId, x, y, monster, freely: true });
  return begins;
}
