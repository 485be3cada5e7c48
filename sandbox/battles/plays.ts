/** The battles of the guilds: rows of `duplicate`. */
export const GuildBattle = { prize: 8601, race: 9101, territory: 6901 } as const;
