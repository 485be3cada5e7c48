/** The battles of several servers, by the numbers by which one is matched. */
export const Battle = { island: 1, contest: 2, strongholds: 3, guilds: 4 } as const;
/** Lets one into the contest when the day's attempts are used up. */
export const TICKET = 2001445;
/** Strongholds in the ring, and who guards each. */
export const SITES = [
  { id: 1, name: '东隘口', x: 23, y: 15, monsterId: 171 },
  { id: 2, name: '西隘口', x: 7, y: 15, monsterId: 172 },
  { id: 3, name: '谷心台', x: 15, y: 9, monsterId: 173 },
  { id: 4, name: '南烽燧', x: 19, y: 21, monsterId: 174 },
  { id: 5, name: '北烽燧', x: 11, y: 21, monsterId: 175 },
];
