// What the player is asked, by name: the rows of `cm.tipsBox`. Rows that only other tables lead to have no name here.
export const QuestionId = {
  /** Escorts bring less at this hour. */
  escortNotDouble: 65,
  /** Whoever leaves loses the attempt. */
  leave: 70,
  leavePigs: 71,
  /** What a card offers, and who does it for those without one. */
  recycleAnywhere: 73,
  warehouseAnywhere: 81,
  /** The player has fallen: back to town or up again on the spot, only to town, up by oneself after a while, back to camp. */
  fallen: 74,
  fallenToTown: 75,
  fallenWaits: 130,
  fallenInBattle: 153,
  fallenWaitsInPlay: 182,
  recharge: 80,
  /** The game runs slowly. */
  drawLess: 85,
  buy: 87,
  lockArt: 88,
  unlockArt: 89,
  giveRedPacket: 92,
  retrieveOne: 99,
  retrieveAll: 100,
  useItem: 103,
  insure: 105,
  endInsurance: 125,
  /** A task is on another map. */
  travelForTask: 110,
  resetTalents: 114,
  raiseTalent: 115,
  turnDial: 123,
  /** Its `cost` is what the first cure costs. */
  cure: 124,
  openWheel: 144,
  replaceWorn: 155,
  buySeal: 160,
  buyBossRewards: 166,
  /** It goes on without an answer. */
  joinGodsWar: 172,
  leaveTraining: 174,
  buyAtOnce: 176,
  changeCareer: 178,
  changeHeroCareer: 200,
  compound: 184,
  sameInscription: 187,
  enterFloor: 189,
  nextFloor: 202,
  /** An upgrade is made by somebody far away. */
  travelForUpgrade: 190,
  refreshSecretShop: 191,
  refreshLeaderTasks: 192,
  replaceDivineWeapon: 194,
  handInToArk: 196,
  finishBossAtOnce: 197,
  removeEnchant: 198,
  removeBurden: 203,
  /** For the player or for the hero? */
  whoUses: 199,
  resetTalentTree: 201,
  buyStarGift: 204,
  smashEgg: 205,
  bid: 206,
  checkOut: 209,
  /** The boss still stands. */
  leaveBoss: 211,
  buyMineSpots: 212,
  buyMineDig: 213,
  /** The magic caskets: without turning each over, on to the next floor, what is still closed is left behind. */
  openCasketsQuickly: 1009,
  nextCasketFloor: 1010,
  openMoreCaskets: 1011,
  sendGift: 1012,
  hunt: 1014,
  resetWarrior: 1201,
} as const;
export type QuestionId = (typeof QuestionId)[keyof typeof QuestionId];
