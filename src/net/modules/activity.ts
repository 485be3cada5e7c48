// Operating activities.
import { bool, list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

/** `rewardState` 0 not met, 1 to be claimed, 2 claimed. */
const goal = record({ goal: varint, goalType: varint, rewardState: varint, leftCount: varint, now: varint, total: varint });
const activity = record({ activityId: varint, goalBean: records(goal) });
const counted = record({ activityId: varint, num: varint });
const discount = record({ activityId: varint, totalRechargeCount: varint, state: varint });
const cart = record({ trolleyId: varint, count: varint });
/** Server seconds. */
const ending = record({ activityId: varint, endTime: varint });
const egg = record({ eggPos: varint, rewardIndex: varint });
const arkEntry = record({ index: varint, curCount: varint, curPersonCount: varint });
/** A box of the casket: its place, its prize (a row of `cm.pickgroup`), whether it leads on. */
const chest = record({ index: varint, cfgId: varint, special: bool });
const chosen = record({ cfgId: varint, state: varint });
const look = record({
  sex: varint,
  weapon: varint,
  cloth: varint,
  dunpai: varint,
  douli: varint,
  veil: varint,
  fashionCloth: varint,
  fashionWeapon: varint,
});
const famous = record({ rank: varint, name: text, score: varint, unionName: text, serverName: text, simpleInfo: optional(look) });
const won = record({ itemId: varint, itemCount: varint });

export const Activity = module({
  id: 4,
  name: 'ActivityModel',
  requests: {
    /** activity, goal type, goal, 1: claims a reward. What has no goals is claimed, or bought, as goal 0 of type 0. */
    claim: [1, varint, varint, varint, varint],
    /** activity group */
    askGroup: [3, varint],
    /** activity */
    askOwn: [27, varint],
    /** activity */
    spinDial: [30, varint],
    /** activity, day */
    claimInvestment: [51, varint, varint],
    claimLimitedTask: [75],
    /** period */
    askHall: [100, varint],
    /** row */
    claimSingleCharge: [124, varint],
    /** exchange */
    exchange: [127, varint],
    /** show type, row */
    handIn: [129, varint, varint],
    /** activity, egg */
    smashEgg: [132, varint, varint],
    /** goods, count */
    putInTrolley: [136, varint, varint],
    /** activity */
    checkOutTrolley: [138, varint],
    /** card */
    claimMoonCard: [140, varint],
    /** activity, item, count */
    buyDiscounted: [141, varint, varint, varint],
    /** die, number */
    rollAdventure: [144, varint, varint],
    /** reward */
    claimLaps: [146, varint],
    /** event, accepted */
    answerEncounter: [147, varint, bool],
    /** activity, storey, prizes */
    chooseCasketPrizes: [148, varint, varint, list(varint)],
    /** activity, storey, slot */
    openCasketBox: [150, varint, varint, varint],
    /** activity */
    climbCasket: [152, varint],
    /** activity */
    askCasket: [153, varint],
    /** name */
    nameServer: [154, text],
    /** activity */
    claimNamingGift: [156, varint],
    unused157: [157],
    askNamingRanking: [159],
    unused160: [160],
    askNamingSums: [171],
    askNaming: [173],
    unused174: [174],
    unused176: [176],
    /** activity, kind, count */
    draw: [178, varint, varint, varint],
  },
  replies: {
    4002: record({ group: varint, activityId: varint, goal: varint, type: varint, leftCount: varint, state: varint }),
    4004: record({ groupId: varint, activityList: records(activity) }),
    4005: record({ group: varint, activityId: varint, goal: varint, type: varint, now: varint, state: varint, total: varint }),
    /** The final reward of an activity. */
    4006: record({ activityId: varint, state: varint }),
    /** Recharged in the week, hunts, currency spent, login days. */
    4007: record({ activityId: varint, totalNum: varint }),
    4008: counted,
    4010: counted,
    4012: counted,
    4013: record({ activityId: varint, rankParam: varint }),
    /** The time-limited task; `time` is its end in server seconds. */
    4014: record({ activityId: varint, state: varint, goalType: varint, time: varint }),
    /** Activities that a condition has opened, and those announced to all. */
    4015: records(ending),
    4016: records(ending),
    /** When the special boss was born, in server seconds. */
    4017: varint,
    /** A pay investment; `hasDrawList` holds 1 for each day that was claimed. */
    4018: record({ activityId: varint, hasAttend: bool, hasDrawList: list(varint) }),
    4019: record({ activityId: varint, show: varint }),
    /** How often the windows of the activity buttons were visited. */
    4020: records(record({ id: varint, count: varint })),
    4021: records(record({ lid: long, state: varint })),
    /** Gifts and tokens of every day. */
    4023: record({
      activityId: varint,
      totalCount: varint,
      giftBean: records(record({ cfgId: varint, count: varint, state: varint })),
      tokenBean: records(record({ cfgId: varint, state: varint })),
    }),
    /** Who was the first to get a piece. */
    4024: record({ recycleCfgId: varint, status: varint, playerName: text, leftCount: varint }),
    4026: record({ activityId: varint, rewardIndex: varint, itemId: varint, count: varint }),
    /** Days counted for a rebate, and the powers that a grade race compares. */
    4028: record({ activityId: varint, days: varint }),
    4029: record({ activityId: varint, suitPowers: list(varint), shenBingPowers: list(varint), yupeiLv: varint }),
    4033: record({ activityId: varint, wheelNum: varint, cost: varint, extraRechargeCount: varint, income: varint }),
    4034: record({ activityId: varint, canDrawCount: varint, extraRechargeCount: varint }),
    /** The number of the next refining. */
    4036: record({ activityId: varint, times: varint }),
    4037: record({ level: varint }),
    4039: record({ activityId: varint, rewardBeans: records(record({ monsterId: varint, num: varint, playerName: text })) }),
    4040: discount,
    4041: record({ activityId: varint, totalRechargeCount: varint, currentDrawRewardCount: varint }),
    /** Kinds of play of a lighter burden whose rewards were taken today, and what one gave. */
    4043: record({ activityId: varint, taken: list(varint) }),
    4045: records(won),
    4101: record({ period: varint, rankList: records(famous), myScore: varint, myRank: varint }),
    4125: record({
      activityId: varint,
      infoList: records(record({ id: varint, CanReward: bool, curRewardCount: varint, maxRewardCount: varint })),
    }),
    4128: record({ activityId: varint, beanList: records(record({ cfgId: varint, changeCount: varint })) }),
    4130: record({ totalScore: varint, fangZhouInfoList: records(arkEntry) }),
    4131: record({ totalScore: varint, fangZhouInfoBean: optional(arkEntry) }),
    4133: record({ activityId: varint, eggPos: varint, rewardIndex: varint }),
    4134: record({ activityId: varint, rewardList: records(egg) }),
    4137: record({ activityId: varint, myTrolleyList: records(cart), discountPrice: varint }),
    4139: record({ cardInfoList: records(record({ type: varint, cardId: varint, expiredTime: varint, isDailyReward: bool })) }),
    /** The adventure board: all of it, then each move. */
    4143: record({
      curIndex: varint,
      curEvent: varint,
      totalPace: varint,
      curWheel: varint,
      rewardBoxList: list(varint),
      paceRewardList: list(varint),
    }),
    4145: record({ curIndex: varint, curEvent: varint, totalPace: varint, plugNum: varint, type: varint }),
    4149: record({ storey: varint, baoXiaBeans: records(chest) }),
    4151: record({ specialBaoXiaBeans: records(chosen) }),
    /** The naming of the server: its state, the own recharges, the ranking. */
    4155: record({ serverName: text, roleName: text, resetTime: varint, hasPower: bool, isReward: bool, statue: varint, rid: long }),
    4158: record({ recharge: varint, list: records(record({ name: text, recharge: varint })) }),
    4172: record({ dailyRecharge: varint, totalRecharge: varint }),
    /** What a draw of the hunt gave, and what it was turned into, by the same places. */
    4179: record({ rewards: records(won), convRewards: records(won) }),
  },
});
