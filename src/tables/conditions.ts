// What a row of `cm.conditions` can ask; the parameter is a number unless it says otherwise.
export const ConditionType = {
  level: 1,
  rebirth: 2,
  /** The player's career. */
  career: 3,
  /** Days since the server opened. */
  openDay: 4,
  vipLevel: 5,
  heroLevel: 6,
  heroRebirth: 7,
  power: 8,
  heroPower: 9,
  /** Platforms joined by "#"; a way to get an item that fails on it is not even listed. */
  platform: 10,
  guild: 11,
  /** Days since the role was created. */
  createDay: 12,
  /** The servers have been merged. */
  merged: 13,
  /** A level that must not be exceeded. */
  levelAtMost: 14,
  /** The attack of the own career. */
  attack: 73,
  sex: 74,
  /** "skill#level" */
  skill: 107,
  hero: 111,
  heroAttack: 119,
  /** "skill#level" */
  heroSkill: 133,
} as const;
