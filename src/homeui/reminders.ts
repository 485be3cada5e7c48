// What waits for the player's attention: an icon each, which goes as soon as it is dealt with.
import { gd, uim } from '../globals.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';

export type Reminder = { /** Also its picture's. */ name: string; opens: number; args?: readonly unknown[]; waits: () => boolean };

const REMINDERS: readonly Reminder[] = [
  { name: 'callHero', opens: UIType.summoning, waits: () => !Logic.haveHero() && Logic.checkOpenLevel(UIType.summoning) },
  { name: 'siliao', opens: UIType.touchChat, args: [3, 100], waits: () => gd.chat.noticeSiliao },
  { name: 'friend', opens: UIType.friendRequests, waits: () => gd.friend.applyList.length > 0 },
  { name: 'spboss', opens: UIType.specialBoss, waits: () => gd.activity.specialActivityBossAlive },
  { name: 'tianguan', opens: UIType.magicTowerPrizes, waits: () => gd.boss.gmTreasureFuli > 0 },
  { name: 'unionHelp', opens: UIType.calls, waits: () => gd.union.assistList.some(({ seekerId }) => !seekerId.equals(gd.player.uid)) },
  { name: 'unionRedbag', opens: UIType.guild, waits: () => gd.union.unionRedPackList.some(({ isGet, isNull }) => !isGet && !isNull) },
  {
    ...{ name: 'firstget', opens: UIType.activities, args: [1, 419] },
    waits: () => !gd.bag.equipFirstGetTips && gd.angler.activitySingleArmHint === 1,
  },
];
export const waiting = (): Reminder[] => REMINDERS.filter(({ opens, waits }) => uim.has(opens) && waits());
