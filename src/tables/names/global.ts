// The rows of `cm.global` by name, in the order of their numbers. Each `value` is a number or a packed text.
export const GlobalId = {
  /** The condition to found a guild, and the price. */
  guildFounders: 2,
  guildPrice: 3,
  /** Use types of items that are used from the bag, many at once. */
  useTypes: 66,
  ladderInstance: 177,
  /** Tasks whose guide starts every time. */
  repeatedGuides: 188,
  /** "count#price&count#price" */
  ballHuntPrices: 402,
  crystalHuntPrices: 405,
  /** The key of each hunt. */
  huntKeys: 407,
  /** The last prize of the daily rebate. */
  rebateEnd: 5001,
  /** "kind#…&kind#…", from above to below. */
  dailyTaskOrder: 9201,
  /** Its second number is how many carts of other servers one may rob a day. */
  cartRobberies: 9604,
  /** Items that are offered for use when they are got. */
  offeredItems: 9701,
  /** The ways to who does it for those without the card: teleports. */
  recycler: 10801,
  warehouseKeeper: 10802,
  /** Up to this level better pieces are put on by themselves. */
  autoWearLevel: 11401,
  /** The condition for the last skill of each career to be cast by itself; without a row always. */
  lastSkillCasts: 11805,
  dragonPatternsOpen: 12902,
  /** At these levels whoever plays in a browser hears of the desktop client. */
  clientLevels: 13602,
  /** For each of the guild's beasts "_#item#count": what it eats, and how much until it comes. */
  guildBeastFood: 14401,
  /** Channels that tell of the weekly hours without leading to the identity check. */
  hoursOnlyChannels: 14607,
  /** The item that resets a tier of the talent tree. */
  talentTreeReset: 15102,
  /** The slots in the order of their ring. */
  thunderParts: 15202,
  /** From which day of the server an escort can be completed at once, and for what. */
  escortFinishDay: 16501,
  escortFinishPrice: 16502,
  /** What helping others brings: "kind of play#item#times a day", joined by "&". */
  assistRewards: 16803,
  /** Its second number is how many rewards of lairs a day brings. */
  lairRewards: 17406,
  /** The effect round whoever carries the prize of the guild fight. */
  prizeCarrier: 18105,
  /** The titles of the commander, of demons and of gods. */
  godsWarTitles: 18503,
  /** For felling the commander, a player, a beast. */
  godsWarPoints: 18504,
  /** The condition for the later skills of each career to be cast by themselves; without a row never. */
  laterSkillCasts: 18801,
  /** Special effects of skills that their tooltip tells. */
  toldSkillEffects: 18901,
  /** Bosses of the guarded halls: "map&boss#boss", joined by "|". */
  hallBosses: 19001,
  /** The condition to teleport over the world map. */
  mapTeleports: 19102,
  /** Up to this level beasts go easy on newcomers. */
  newcomerLevel: 20001,
  /** Attributes that awakening pieces list apart. */
  awakeningAttributes: 20702,
  bagGuideLevel: 21001,
  /** From this level on the button of the VIP ranks is there. */
  vipButtonLevel: 21801,
  /** The last main task of the first days; the goals of the VIP ranks show after it, and under a condition. */
  firstDaysTask: 21901,
  rankGoalsOpen: 21902,
  /** What a paid cure costs: "from how many a day|price", joined by "&". */
  curePrices: 23002,
  /** Another seal of the altar: its price, and how many can be bought a day. */
  sealPrice: 28305,
  sealPurchases: 28306,
  /** The condition to call for help at the altar. */
  altarCalls: 28307,
  /** "_#currency": in which one may ask for something at the auction. */
  auctionCurrencies: 28609,
  /** When all servers share an auction, "from#to" in seconds. */
  sharedAuction: 28610,
  /** From when on dragon-emperor parts are empowered. */
  dragonPartsOpen: 29101,
  /** The names of the sacred beasts, from the second place on. */
  beastNames: 29201,
  /** The item that stands for each kind of treasure when it is first got. */
  treasureItems: 29501,
  /** Platforms without a lock of the bag. */
  unlockedPlatforms: 30301,
  /** Effects beside the offers of the first purchases: by career, then by offer. */
  firstPurchaseLooks: 32104,
  /** The activity of the first purchases, and "platform#platform&activity" for those with another one. */
  firstPurchases: 32105,
  firstPurchasesElsewhere: 32106,
  /** Three-star clears of the trial tower a day. */
  trialTowerClears: 32502,
  /** Conditions of the auction's categories: "category#condition", joined by "&". */
  auctionCategories: 33902,
  /** Out of the escorts' valley: a teleport. */
  valleyExit: 35301,
  /** "item#cut" for player and hero: whoever wears it composes that much cheaper, in ten-thousandths; and the materials for which it holds. */
  composeDiscounts: 35602,
  composeDiscountMaterials: 35603,
  /** The shortest cool-down that is drawn, by career, in milliseconds. */
  shownCooldowns: 35701,
  /** How many hunts make the weekend's master, and the title: "count#title". */
  weekendMaster: 36001,
  /** What each of a piece's inscription holes costs, joined by "|". */
  inscriptionHoles: 36704,
  /** The divine outfits, joined by "&": their pieces, links, words, special attributes and titles. */
  outfits: 37001,
  outfitLinks: 37002,
  outfitWords: 37003,
  outfitAttributes: 37005,
  outfitTitles: 37006,
  /** Groups of overlords, "group#…" joined by "&". */
  overlordNames: 37101,
  overlordConditions: 37102,
  /** Cards that add to offline gains: "card#buff", joined by "&". */
  offlineCards: 37201,
  /** "kind#condition", joined by "&". */
  magicTowers: 37303,
  /** "members&price" */
  guildExpansion: 37701,
  /** What fits into the experience bank, and its scrolls: "rate#item", joined by "|". */
  experienceCap: 38101,
  experienceScrolls: 38102,
  /** The tier of equipment from which on it takes a divine weapon, and the price. */
  divineWeaponTier: 38301,
  divineWeaponPrice: 38303,
  /** Whoever has the title arrives further inside: "title#teleport". */
  frostLandBearers: 38401,
  /** Boxes of the crystal tasks, "ring#box" joined by "|": for two and three equal ones in a row, with the card, for all. */
  crystalPairs: 38504,
  crystalTriples: 38505,
  crystalCard: 38506,
  crystalRewards: 38509,
  /** Free changes of the crystals a day, and what another one costs. */
  crystalChanges: 38507,
  crystalChangePrice: 38508,
  /** How long the special boss stays, in seconds; its buttons, "label#teleport" joined by "&"; what is said. */
  specialBossStay: 38601,
  specialBossButtons: 38602,
  specialBossText: 38603,
  phoneReward: 38701,
  commonDice: 38902,
  goldenDice: 38903,
  /** The price of each turn of the wheel. */
  wheelPrices: 38904,
  /** The condition to sell by oneself what is in the bag. */
  autoSale: 39301,
  /** The monster that all look like when the player wants simple models. */
  simpleMonster: 39401,
  /** From then on the tasks of leaders cannot be finished for a price. */
  leaderTasksPlain: 39501,
  /** The condition to complete a personal boss without a fight. */
  personalBossAtOnce: 39701,
  /** Platforms on which one is told of the borders of safe places. */
  borderNotices: 39801,
  /** Clothes that cover hat and weapon. */
  wholeBodies: 40001,
  ballHuntRates: 40201,
  /** The item that teaches the combined skill. */
  combinedSkillItem: 40301,
  /** Maps whose leaders are listed before others that are still closed. */
  leaderMapsFirst: 40801,
  /** Activities that hang on a tab of another window. */
  tabActivities: 40901,
  /** Attributes that show only under a condition: "attribute#condition", joined by "&". */
  hiddenAttributes: 41001,
  /** Platforms on which nobody changes the guild's announcement. */
  fixedAnnouncements: 41201,
  /** Platforms with goals of their own in the goal VIP. */
  ownGoalVip: 41301,
  /** From when on breaking up brings the better yield. */
  betterResolve: 41501,
  warSkillsOpen: 41702,
  /** A condition for each sacred beast, joined by "#": its best slot, and strengthening. */
  beastBestSlot: 41801,
  beastStrengthening: 41802,
  treasureShopOpen: 41901,
  /** What strengthens the boss of all servers, by the group of worlds. */
  worldBossBonuses: 42601,
  /** The monster that it looks like, by career; and the monsters that do. */
  worldBossLooks: 42606,
  worldBosses: 42607,
  /** Another set of spots, and another dig: "price&times a day". */
  mineSpots: 42610,
  mineDigs: 42611,
  mineRewards: 42612,
  /** The nation war's days, and its battles. */
  nationWarDays: 50001,
  nationWarBattles: 50002,
  /** What is gathered without shining. */
  plainGathering: 50008,
  nationWarPlatforms: 50009,
  warriorReset: 50104,
  /** Lines kept of each chat channel. */
  chatLines: 60001,
  /** For automatic use: potions (the last that is there first), instant potions, stones that lead elsewhere, stones that lead home, joined by "|"; and the pauses between two. */
  potions: 60004,
  potionPauses: 60005,
  /** Potions that drink themselves, by kind. */
  potionPacks: 60008,
  trainingRooms: 60010,
  trainingCurrencies: 60011,
  /** By career, as the common cool-down in milliseconds. */
  plainBodies: 60012,
  careerCooldowns: 60014,
  /** What doubles a combined skill, by its level. */
  combinedSkillBuffs: 60013,
  /** Channels that show the public filing record. */
  filedChannels: 99001,
  /** What the window for the server's name says, and the two pages that lead to it. */
  serverName: 210010,
  serverNaming: 210011,
  serverNamingDays: 210012,
} as const;
export type GlobalId = (typeof GlobalId)[keyof typeof GlobalId];
