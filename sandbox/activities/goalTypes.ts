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
  handedIn: 101,
} as const;
