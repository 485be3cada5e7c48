// On the map of the nation war chat goes to the own nation, and everything else makes room for the war.
import { Channel } from '../../data/ChatData.ts';
import { gd, net, uim } from '../../globals.ts';
import type { HomeUIDownBase } from '../../homeui/HomeUIDownBase.ts';
import { openPiece } from '../../homeui/layout.ts';
import { UIType } from '../../ui/uiTypes.ts';

export const NATION_WAR = 188;
const TASKS = 10;
const MODE = 10;
/** The war's panels. */
const PANELS = [UIType.warCountdown, UIType.nationWar];

/** The player stands on another map; the answer is the channel to show there, when it changes. */
export function channelOfMap(shown: number): number | undefined {
  const atWar = gd.map.config?.cls === NATION_WAR;
  const inMode = gd.arpgInst.fightModel === MODE;
  if (atWar) {
    openPiece<HomeUIDownBase & { closeMSBtns(): void }>('bottomBar')?.closeMSBtns();
    if (shown === Channel.nation && inMode) return undefined;
    gd.task.sendNotif('warTasksShown');
    net.TaskModel.ins().askErrands(TASKS);
    gd.guozhan.calCurEndTime();
    gd.player.sendNotif('guideTakesOver', true);
    return Channel.nation;
  }
  if (shown !== Channel.nation && !inMode) return undefined;
  gd.task.sendNotif('warTasksShown');
  net.MapModel.ins().leaveWar(0);
  gd.guozhan.curMonsterOwnInfo = undefined;
  gd.guozhan.clearTime();
  for (const panel of PANELS) uim.hide(panel);
  return Channel.all;
}
