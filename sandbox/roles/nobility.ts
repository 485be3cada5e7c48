// The ladder of goals that give VIP levels: what each asks and brings.
export type Counted = 'level' | 'power' | 'paid' | 'stars';
export type Goal = { text: string; count: number; of: Counted };
export const level = (count: number): Goal => ({ text: `等级达到${count}级`, count, of: 'level' });
export const power = (count: number): Goal => ({ text: `战力达到${count / 10_000}万`, count, of: 'power' });
export const paid = (count: number): Goal => ({ text: `累计充值${count}元`, count, of: 'paid' });
export const stars = (count: number): Goal => ({ text: `转生星位点亮${count}个`, count, of: 'stars' });

/** By level, from the first: `gift` comes with its purchase for `price`; `card` is that of a member, a row of `cm.monthCard`. */
export const nobility: readonly { goals: readonly Goal[]; reward: string; gift: string; price: number; card?: number }[] = [
  { goals: [level(20)], reward: '1#10000&3031#1&3001#50', gift: '3031#1', price: 100 },
  { goals: [level(40), stars(5)], reward: '1#20000&3031#2&3041#20', gift: '3031#2&3041#10', price: 200, card: 5 },
  { goals: [level(60), paid(6)], reward: '3031#3&3042#10&3007#10', gift: '3042#5&3041#20', price: 300 },
  { goals: [level(80), power(100_000)], reward: '3044#3&3042#20&39053#1', gift: '3044#1&3045#10', price: 500, card: 16 },
  { goals: [level(85), paid(2000)], reward: '3044#5&3045#30&39051#1', gift: '3044#2&39053#1', price: 800, card: 12 },
  { goals: [level(90), power(500_000)], reward: '3044#8&3045#50&39052#1', gift: '3044#3&39051#1', price: 1200, card: 18 },
  { goals: [level(100), paid(5000)], reward: '3044#12&3045#99&39052#2', gift: '3044#5&39052#1', price: 2000 },
];
/** All cards that come up to a level. */
export const cardsAt = (level: number): number[] => nobility.flatMap(({ card }, i) => (card && i < level ? card : []));
/** What a level grants as long as it lasts; 0 is everybody. */
export const privileges = (level: number) => ({
  awayHours: 12 + level,
  awayBonus: level * 5,
  digs: 5 + Math.floor(level / 3),
  refreshes: 3 + Math.floor(level / 2),
});
export const goalId = (level: number, at: number): number => 50_000 + level * 10 + at;
/** The shop's row that sells a level, and its title. */
export const storeId = (level: number): number => 3200 + level;
/** The light round its title. */
export const titleEffect = (level: number): number => 30_300 + level;
export const titleId = (level: number): number => 9500 + level;
