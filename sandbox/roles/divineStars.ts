// The stars of the divine weapon: what each asks and brings, and the gift that is sold with it.
export type Counted = 'level' | 'hunted' | 'used' | 'power';
type Goal = { text: string; count: number; of: Counted; link: string };
/** Led to where whoever has the star before finds beasts of her own strength. */
const level = (count: number): Goal => {
  const ground = count > 60 ? 7 : count > 40 ? 6 : count > 20 ? 4 : 2;
  return { text: `角色等级达到${count}级`, count, of: 'level', link: `2#${ground}` };
};
const hunted = (count: number): Goal => ({ text: `击败${count}只野兽`, count, of: 'hunted', link: '2#2' });
const used = (count: number): Goal => ({ text: `使用${count}枚神兵魄`, count, of: 'used', link: '1#546#4' });
const power = (count: number): Goal => ({ text: `战力达到${count / 10_000}万`, count, of: 'power', link: '1#513' });

/** From the first star on. The gift costs diamonds. */
export const stars: readonly { goals: readonly Goal[]; reward: string; gift: string; price: number }[] = [
  { goals: [level(20), hunted(20)], reward: '1#20000&3031#2', gift: '1702#1&3041#10', price: 60 },
  { goals: [level(40), hunted(60)], reward: '1#40000&3041#20&1702#1', gift: '1702#1&3041#20', price: 120 },
  { goals: [level(60), hunted(120)], reward: '3042#10&3041#30&1702#1', gift: '1702#2&3042#10', price: 200 },
  { goals: [level(70), hunted(150), used(3)], reward: '3042#20&3044#2&1702#1', gift: '1702#2&3042#20', price: 300 },
  { goals: [level(80), hunted(200), used(5)], reward: '3044#4&3045#10&39053#1', gift: '1702#3&3044#2', price: 450 },
  { goals: [level(83), hunted(300), used(8)], reward: '3044#6&3045#20&39051#1', gift: '1702#4&3045#10', price: 600 },
  { goals: [level(86), power(300_000)], reward: '3044#8&3045#30&39051#1', gift: '1702#5&3044#4', price: 800 },
  { goals: [level(90), hunted(800), used(15)], reward: '3044#10&3045#50&39052#1', gift: '1702#6&39051#1', price: 1000 },
  { goals: [level(95), power(800_000)], reward: '3044#15&3045#80&39052#1', gift: '1702#8&39052#1', price: 1500 },
  { goals: [level(100), hunted(2000), used(30)], reward: '3044#20&3045#99&39052#2', gift: '1702#10&39052#2', price: 2000 },
];
/** Nobody gets beyond this star before so many have reached it; meanwhile its guard can be fought. */
export const SEAL = { star: 5, players: 15, trial: 45_001 };
/** `star` is the one that the goals lead to. */
export const starGoal = (star: number, at: number): number => 60_000 + star * 10 + at;
export const starGift = (star: number): number => 3300 + star;
export const starEffect = (star: number): number => 36_100 + star;
