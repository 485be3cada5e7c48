// How the war of gods and demons shows who stands where: 1 demons, 2 gods, 3 neither.
import { INKS } from '../../engine/inks.ts';
import { cm, gd } from '../../globals.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Player } from '../Player.ts';

const NEITHER = 3;
const FRIEND = 0x00f228;

export function colorByCamp(player: Player): void {
  const { league } = player.playerObject;
  const own = gd.arpgInst.shenmoMyGroup;
  player.setNameColor(league !== own ? INKS.bad : own === NEITHER ? INKS.white : FRIEND);
}
/** Of the commander, of demons and of gods: rows of `cm.title`. */
export const warTitles = (): readonly number[] => splitNum(String(cm.global[GlobalId.godsWarTitles]?.value ?? ''), '#');
export function markByCamp(player: Player, league = player.playerObject.league): void {
  const [boss = 0, demon = 0, god = 0] = warTitles();
  const leads = player.uid === gd.arpgInst.shenmobossId?.toString() && league !== NEITHER;
  const [title, mark] = leads ? [boss, 'shenmo_m'] : league === 1 ? [demon, 'shenmo_m'] : league === 2 ? [god, 'shenmo_x'] : [0, undefined];
  player.updateTitle(title, -1, -1);
  player.updateShenMo(mark);
}
