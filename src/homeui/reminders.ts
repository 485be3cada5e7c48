// What waits for the player's attention: an icon each, which goes as soon as it is dealt with.
import { gd, uim } from '../globals.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';

export type Reminder = { /** Also its picture's. */ name: string; opens: number; args?: readonly unknown[]; waits: () => boolean };

const SUMMONING = 764;
const REMINDERS: readonly Reminder[] = [
  { name: 'callHero', opens: SUMMONING, waits: () => !Logic.haveHero() && Logic.checkOpenLevel(SUMMONING) },
  { name: 'siliao', opens: 302, args: [3, 100], waits: () => gd.chat.noticeSiliao },
  { name: 'friend', opens: 660, waits: () => gd.friend.applyList.length > 0 },
  { name: 'spboss', opens: UIType.specialBoss, waits: () => gd.activity.specialActivityBossAlive },
  { name: 'tianguan', opens: 768, waits: () => gd.boss.gmTreasureFuli > 0 },
  { name: 'unionHelp', opens: 524, waits: () => gd.union.assistList.some(({ seekerId }) => !seekerId.equals(gd.player.uid)) },
  { name: 'unionRedbag', opens: 506, waits: () => gd.union.unionRedPackList.some(({ isGet, isNull }) => !isGet && !isNull) },
];
export const waiting = (): Reminder[] => REMINDERS.filter(({ opens, waits }) => uim.has(opens) && waits());
