/** Events of the day: rows of `dailyActivityTime`. */
export const DailyEvent = { noonHunt: 101, nightHunt: 102, luckyMine: 103, weekendHunt: 104, escorts: 105 } as const;
