// Guilds: what their levels bring, what members give, and whom they can summon.

export type GuildRow = {
  /** Members at most. */
  member: number;
  /** What the guild must own for it. */
  funds: number;
};
/** Row 1 is money, row 2 a thing. */
export type GuildContributionRow = {
  id: number;
  name: string;
  /** "id#n" */
  cost: string;
  /** Times a day. */
  times: number;
  /** For the guild, and for whoever gives. */
  funds: number;
  reward: string;
};
export type GuildBeastRow = {
  id: number;
  name: string;
  monsterId: number;
  /** The box of what it may leave. */
  showRewards: number;
};
