/** What the places in the hall of fame ask for, and what they bring. */
export const HALL_PLACES = [
  { start: 1, end: 1, least: 5000, showReward: '2#1000&3044#50&3032#10&3008#99' },
  { start: 2, end: 2, least: 3000, showReward: '2#600&3044#30&3032#6&3008#66' },
  { start: 3, end: 3, least: 2000, showReward: '2#400&3044#20&3032#4&3008#50' },
  { start: 4, end: 10, least: 1000, showReward: '2#200&3044#10&3032#2' },
  { start: 11, end: 50, least: 500, showReward: '6#500&3044#5&3042#10' },
  { start: 51, end: 100, least: 100, showReward: '6#200&3042#5' },
];
