/** The battles of several servers, by the numbers by which one is matched. */
export const Battle = { island: 1, contest: 2, strongholds: 3, guilds: 4 } as const;
/** Their rows of `duplicate`. */
export const INSTANCES = { [Battle.island]: 25001, [Battle.contest]: 26001, [Battle.strongholds]: 69001, [Battle.guilds]: 33001 } as const;
/** Lets one into the contest when the day's attempts are used up. */
export const TICKET = 2001445;
/** Strongholds of the canyon, and who guards each. */
export const SITES = [
  { id: 1, name: '东隘口', x: 22, y: 14, monsterId: 171 },
  { id: 2, name: '西隘口', x: 8, y: 14, monsterId: 172 },
  { id: 3, name: '谷心台', x: 15, y: 14, monsterId: 173 },
  { id: 4, name: '南烽燧', x: 15, y: 21, monsterId: 174 },
  { id: 5, name: '北烽燧', x: 15, y: 7, monsterId: 175 },
];
