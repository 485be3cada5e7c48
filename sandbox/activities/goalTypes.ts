/** What the types of goals count. */
export const GoalType = {
  level: 1,
  loginDays: 2,
  recharge: 3,
  vip: 4,
  power: 5,
  rechargeDays: 6,
  gifts: 7,
  pass: 8,
  points: 9,
  contract: 10,
  loginGift: 11,
  /** All that was ever recharged. */
  ever: 12,
  /** 13 to 15 are the stages of the task with an end. */
  balls: 16,
  master: 17,
  invested: 18,
  rebirth: 19,
  kills: 20,
  /** In 灵符. */
  spent: 21,
  /** The refining of the jade pendant. */
  pendant: 22,
  /** Powers of all divine weapons and of all suits. */
  weapons: 23,
  suits: 24,
  rank: 25,
  /** In stars. */
  cutting: 26,
  guardians: 27,
  /** Of all slots together. */
  refining: 28,
  formation: 29,
  handedIn: 101,
} as const;
