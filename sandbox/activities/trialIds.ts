/** Trials of the day: rows of `dailytask`. */
export const Trial = { login: 1, signIn: 2, hunt: 3, mine: 4, retrieve: 5, buy: 6 } as const;
/** What can be found again when a day was missed: rows of `retrieve`. */
export const Chore = { patrol: 1, escort: 2, demons: 3, quiz: 4, worldBoss: 5 } as const;
