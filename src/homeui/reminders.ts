// What waits for the player's attention: an icon each, which goes as soon as it is dealt with.
import { mayOpen } from '../data/UnionData.ts';
import { gd, uim } from '../globals.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { grownTo } from './growth.ts';
import { ownWindow } from './layout.ts';

export type Reminder = {
  /** Also its picture's. */ name: string;
  text: string;
  opens: number;
  args?: readonly unknown[];
  waits: () => boolean;
  /** Since it was last opened, more has come. */
  isNew?: () => boolean;
};

const REMINDERS: readonly Reminder[] = [
  { name: 'callHero', text: '英雄', opens: UIType.summoning, waits: () => !Logic.haveHero() && Logic.checkOpenLevel(UIType.summoning) },
  {
    name: 'siliao',
    text: '私聊',
    get opens() {
      return ownWindow('chat');
    },
    /** With whoever wrote last. */
    get args() {
      const { uid, name } = gd.chat.lastPrivate;
      return [2, uid, name];
    },
    waits: () => gd.chat.noticeSiliao,
  },
  { name: 'friend', text: '好友', opens: UIType.friendRequests, waits: () => gd.friend.applyList.length > 0 },
  { name: 'spboss', text: '来袭', opens: UIType.specialBoss, waits: () => gd.activity.specialActivityBossAlive },
  { name: 'guozhan', text: '国战', opens: UIType.warSignUp, waits: () => gd.guozhan.choosing },
  { name: 'tianguan', text: '魔塔', opens: UIType.magicTowerPrizes, waits: () => grownTo('towerPrizes') && gd.boss.gmTreasureFuli > 0 },
  {
    name: 'unionHelp',
    text: '求援',
    opens: UIType.calls,
    waits: () => gd.union.assistList.some(({ seekerId }) => !seekerId.equals(gd.player.uid)),
    isNew: () => gd.union.assistHint,
  },
  {
    name: 'unionRedbag',
    text: '红包',
    opens: UIType.guild,
    args: [3],
    waits: () => gd.union.unionRedPackList.some(mayOpen),
  },
  {
    ...{ name: 'firstget', text: '首件', opens: UIType.activities, args: [1, 419] },
    waits: () => !gd.bag.equipFirstGetTips && gd.angler.activitySingleArmHint === 1,
  },
];
export const waiting = (): Reminder[] => REMINDERS.filter(({ opens, waits }) => uim.has(opens) && waits());
