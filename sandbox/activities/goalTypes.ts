/** What the types of goals count. */
export const GoalType = { level: 1, loginDays: 2, recharge: 3, vip: 4 } as const;
