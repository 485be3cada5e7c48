// The seven camps of the nation war, and what they ask of their soldiers.
export const CAMPS = ['秦国', '楚国', '齐国', '燕国', '赵国', '魏国', '韩国'];
/** Its battle of the evening among the day's events. */
export const NATION_WAR = 106;
/** For every camp. A task and its goal have the same number. */
export const ERRANDS = [
  { name: '击退城前守军', monsterId: 106, count: 10 },
  { name: '攻破石将军阵', monsterId: 107, count: 5 },
  { name: '夺下皇城', monsterId: 151, count: 1 },
];
export const warTask = (camp: number, at: number): number => 10_000 + 100 * camp + at;
