/** Trials of the day: rows of `dailytask`. */
export const Trial = { login: 1, signIn: 2, hunt: 3, mine: 4, retrieve: 5, buy: 6 } as const;
