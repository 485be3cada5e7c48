// Every notification by its subject: its name, what comes with it, its number, the event, and who sends it when that is not the subject's own data.
// A name means the same event wherever it is sent; a new kind of event takes a new one, and needs no number. `unknown` is what its feature will say more of.
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Wnfc } from '../net/modules/wnfc.ts';
import type { PickGiftRow } from '../tables/activities.ts';
import type { CompoundRow } from '../tables/items.ts';
import type { MapRow } from '../tables/maps.ts';
import type { Npc } from '../world/Npc.ts';
import type { ChatMessage } from './ChatData.ts';
import type { ReinForceVo } from './ForgeData.ts';
import type { Missed } from './FuliData.ts';
import type { MemberPlace } from './GroupData.ts';
import type { ItemGridData } from './items/GridData.ts';
import type { ItemRecord } from './items/records.ts';
import type { WornChanges } from './RoleData.ts';

/** Nothing comes with it. */
type None = undefined;
type Changes = WornChanges | undefined;
/** `result` 1: the level rose. */
type Tempered = { result: number; vo: ReinForceVo; type: number; heroId: Long };

/** Player and hero are twins and tell the same events by the same ids; those of one of them alone are marked. */
interface Role {
  power: None; // 1: player: power changed
  figures: None; // 2: player: the main figures have changed: power, level
  worn: Changes; // 21: player: worn pieces changed; without a list all of them
  fuxiWorn: None; // 23: player: fuxi pieces changed
  zhuzaiWorn: None; // 24: player: zhuzai pieces changed
  godXuanWorn: unknown; // 25: player: god-xuan pieces changed
  heroGodXuanWorn: unknown; // 26: hero: god-xuan pieces changed
  artifactsWorn: None; // 27: player: artifact pieces changed
  heroArtifactsWorn: None; // 28: hero: artifact pieces changed
  pomoWorn: None; // 29: player: pomo pieces changed
  heroPomoWorn: None; // 30: hero: pomo pieces changed
  experienceDrawn: None; // 31: player: level, rebirth or experience to be drawn again
  heroExists: None; // 32: hero: there is one, or another one
  experienceFlies: None; // 33: player: experience flies in
  experience: unknown; // 34: player: experience changed
  level: None; // 35: player: level changed
  heroExperience: unknown; // 36: hero: experience changed
  heroLevel: None; // 37: hero: level changed
  heroOut: None; // 38: hero: out fighting or taken back
  heroMode: None; // 39: hero: fight mode changed
  heroAttributes: None; // 40: hero: attributes and power changed
  zodiacWorn: None; // 41: player: zodiac pieces of either role changed
  dragonPatternsWorn: None; // 42: player: dragon patterns of either role changed
  vipIconLevel: number; // 43: player: the level from which the VIP icon shows was reached
  attributes: None; // 44: player: attributes changed
  nextExperience: unknown; // 45: player: the next experience of a running buff comes in 2.1 s
  treasureNpcClosed: None; // 49: player: the treasure NPC's window closed (sent by that window)
  mainScreenShown: None; // 51: player: the main screen was shown or hidden
  windowClosed: None; // 53: player: a stacked window closed (sent by UIManager)
  trigramsWorn: None; // 55: player: trigram pieces changed
  heroAttributesDrawn: None; // 57: hero: attributes to be drawn again
  head: None; // 69: player: the picture of the head changed
  heroHead: None; // 70: hero: the picture of the head changed
  starLit: number; // 71: player: a rebirth star was lit, 1 with success (sent by rebirth)
  heroRebirthPoints: None; // 102: hero: rebirth points changed
  rebirthPoints: None; // 103: player: rebirth points changed
  heroRebirth: None; // 104: hero: rebirth level rose
  playerRebirth: None; // 105: player: rebirth level rose
  rebirth: None; // 107: rebirth level rose
  reborn: 1 | 2; // player: a whole rebirth is done, by the player or the hero
  firstChargeAsked: None; // 108: player: the first-charge dialog shall show (sent by testers' console)
  experienceBuff: None; // 110: player: the experience buff began or ended
  guideTakesOver: boolean; // 149: player: the guide or the nation war takes over (sent by chat, guides)
  vipLevel: None; // 187: player: VIP level changed
  superMemberAnswer: string; // 188: player: the answer to the super member's claim, JSON (sent by super member)
  activityButtons: None; // 190: player: an activity button may have changed (sent by activity buttons)
  guildJoined: None; // 258: player: guild or faction of the player changed (sent by guild)
  platformOption: boolean; // 270: player: a platform option may be shown (sent by settings)
  setting: { key: number }; // 271: player: a setting changed on the server
  keys: None; // 272: player: the keys may have changed: one setting or all
  heroCallable: None; // 273: player: the hero may be called out by itself
  look: { lid: Long; weaponId: number; clothId: number }; // 299: weapon or clothes changed
  buttonBubbles: { id: number; text: string }; // 317: player: a button of the activity bar has something to tell (sent by activity buttons)
  buttonDotOut: { id: number; bool: boolean }; // 318: player: an activity button's dot went out (sent by activity window)
  buttonsFold: boolean; // 319: player: activity buttons fold; the state of before (sent by GameSceneManager)
  buttonsHide: None; // 320: player: activity buttons hide on this map (sent by GameSceneManager)
  life: None; // 363: player: life or magic changed, or the hero may come out (sent by map data)
  autoFight: number; // 375: player: the kind of automatic fighting changed (sent by map data)
  playerMoved: None; // 445: player: the own player was put elsewhere (sent by map instance)
  minions: None; // 448: player: minions changed (sent by map instance)
  revival: None; // 451: player: the revival dialog shows (sent by map data)
  phoneBound: number; // 456: player: the phone is bound, 1, or not
  mainTask: None; // 464: player: another main task, or another state of it (sent by task data)
  pieceStars: unknown; // 468: stars of a worn piece changed
  pieceRefined: unknown; // 470: player: refining level of a worn piece changed
  autoSkillTicked: number; // 479: player: a skill of the automatic options was ticked, by setting (sent by settings)
  fightMode: None; // 489: player: fight mode changed (sent by map instance)
  droppedOnWorn: number; // 657: player: something was dropped on a worn cell, by slot (sent by that cell)
  dragEndedNowhere: None; // 658: player: a drag from the model ended nowhere (sent by drag service)
  heroLook: None; // 661: hero: look changed
  functionsOpened: None; // 682: player: functions may have opened: the main screen builds its buttons anew
  characterTab: number; // 717: player: a tab of the character window to show after wearing (sent by bag data)
  privilegeCard: None; // 735: player: a privilege card changed
  privilegeCards: None; // 736: player: all privilege cards
  gatesChanged: None; // 752: what is open may have changed with level, rebirth, VIP level, guild or day (sent by guild, routing)
  lineActivated: None; // 779: player: a growth line was activated (sent by wings, footprints, treasures)
  luckView: boolean; // 795: player: the luck view came or went (sent by that view)
  cardsInUse: None; // 895: player: the cards in use changed
  rebirthMaterialsClosed: None; // 906: player: the window of rebirth materials closed (sent by that window)
  stickPace: None; // 920: player: the stick walks or runs (sent by map data)
  safeZone: None; // 927: player: a safe zone was entered or left (sent by player entity)
  careerPrice: None; // 931: player: what a change of career costs now
  thunderWorn: None; // 935: player: god-slaying pieces of either role changed
  worldBossRanking: None; // 957: player: ranking of a world boss (sent by map data)
  worldBossState: None; // 958: player: state of a world boss (sent by map data)
  worldBossDamage: None; // 959: player: all damage done to a world boss (sent by world boss)
  emblemOverHead: None; // 964: player: an emblem over a head changed (sent by map instance)
  heroTarget: None; // 965: the hero's locked target changed; on the player's: draw it again (sent by routing, HUD)
  heroWorn: Changes; // 967: hero: worn pieces changed; without a list all of them
  rage: unknown; // 968: player: rage changed
  keyHolds: None; // 969: player: a key holds something else
  buffTimes: None; // 983: player: time left of buffs without loss changed
  personalDataUsed: { group: number; daysType: number; count: number }; // 1006: player: how often personal data was used (sent by privacy settings)
}
/** Footprints and wings. */
interface Appearance {
  appearance: number; // 60: changed; 0 when only by a message
  appearanceLevel: None; // 61: the level rose
  appearanceLook: None; // 62: the look changed
}
/** The player's and the hero's dragon-emperor equipment. */
interface DragonEmperor {
  emperorAmplified: unknown; // 822: amplification changed
  emperorReleased: unknown; // 825: release changed
  emperorPart: unknown; // 984: a part changed
  emperorEmpowered: unknown; // 985: an empowerment changed
  emperorEmpowerments: None; // 986: all empowerments
}

export interface Notifications {
  activity: {
    goldenEggs: None; // 119: golden eggs
    dailyTokens: number; // 125: daily gifts and tokens, by activity
    trolley: unknown; // 127: the lucky trolley
    specialHunts: None; // 133: special hunts
    mysticalChests: None; // 146: mystical chests
    mysticalSpecials: None; // 147: the chosen specials of mystical chests
    activityButtons: None; // 190: activities have new times
    newDay: None; // a new day has begun (sent by routing)
    burdenReward: { reward: readonly ItemGridData[] }; // 218: what a lighter burden gave (sent by routing)
    burdenTaken: None; // 219: what of a lighter burden was taken (sent by routing)
    newerDailyGift: { actid: number }; // 220: a newer daily gift activity (sent by daily gift page)
    activityGroup: unknown; // 221: a whole group
    activityGoal: unknown; // 222: one goal
    goalProgress: unknown; // 223: the progress of one goal
    currencySpent: unknown; // 224: currency spent
    loginDays: unknown; // 225: login days
    weekRecharge: unknown; // 226: recharged in the week
    finalRewards: None; // 231: final rewards
    luckyDial: unknown; // 237: lucky dial
    raceValue: unknown; // 238: the value that a race compares
    rebateDays: None; // 239: days counted for rebates
    activityHunts: unknown; // 240: hunts
    timedTask: unknown; // 241: the time-limited task
    experienceRefinings: unknown; // 243: refinings of experience
    firstPieces: unknown; // 255: first pieces
    firstPiecesClaimable: None; // 256: first pieces may be claimed
    adventureBoard: None; // 830: the adventure board
    adventureRoll: unknown; // 831: a roll on the adventure board
    investments: None; // 864: investment plans
    alertCountdown: { show: number; nowovertime?: number; again?: () => void }; // 885: an alert counts down (sent by alert dialog)
    huntResult: unknown; // 918: the result of a hunt
    treasurePlates: None; // 925: treasure plates
    treasurePlate: unknown; // 926: treasure plates, one activity
    huntStorePages: number; // 932: the hunt's store shows pages of this size
    firstPieceGot: boolean; // 934: a first piece was got
    specialBosses: None; // 942: special bosses
    serverHelpPoints: None; // 960: help of the whole server, points
    serverHelp: None; // 961: help of the whole server
    activityEnds: None; // 962: activities with a new end
    hallOfFame: unknown; // 1003: the hall of fame
    monthCardRewards: None; // 1005: rewards of month cards
    naming: None; // 1010: the naming activity
    namingRecharges: None; // 1011: recharges of the naming activity
    namingRanking: None; // 1012: ranking of the naming activity
  };
  aegis: {
    shieldSuccesses: number; // 912: how often the recipe has succeeded
    shieldChance: { type: boolean; num: number }; // 913: the chance changed; without a type to that number (sent by shield picker)
    shieldItems: { type: number; items: readonly ItemRecord[] }; // 914: items were chosen (sent by shield picker)
    shieldMade: boolean; // 916: whether a shield was made
  };
  angler: {
    dots: None; // 151: dots came or went
  };
  arpgInst: {
    life: None; // 363: life or magic of the own player (sent by map instance)
    innerForce: None; // 364: inner force of the own player (sent by map instance)
    heroLife: None; // 365: life or magic of the hero (sent by map instance)
    heroInnerForce: None; // 366: inner force of the hero (sent by map instance)
    cartInView: None; // 369: the escorted cart is in view (sent by map instance)
    target: unknown; // 431: a target was chosen; without one the bar is drawn again (sent by entity registry)
    bossOwner: None; // 433: the owner of a boss changed
    nextMagicFloor: None; // 436: the next floor of the magic tower (sent by magic tower)
    targetGone: None; // 438: no target any more (sent by entity registry)
    mapChanged: None; // 443: map, instance or play changed (sent by scene manager)
    mapEntered: None; // 444: another map was entered (sent by scene manager)
    mapStands: None; // 447: the player stands on a new map (sent by scene manager)
    fightMode: None; // 489: fight mode changed (sent by map instance)
    buffCame: { entity: unknown; id: number }; // 513: a buff came (sent by buff manager)
    buffWent: { entity: unknown; id: number }; // 514: a buff went (sent by buff manager)
    shownBuffCame: { entity?: unknown; id: number }; // 515: a shown buff came
    shownBuffWent: { entity?: unknown; id: number }; // 516: a shown buff went
    privilegeBuffs: None; // 518: buffs by privilege or blessing changed (sent by player data)
    townFightRanking: None; // the ranking of the starting town
    godsWarRank: unknown; // 566: gods and demons: the own rank (sent by routing)
    godsWarRanking: unknown; // 567: gods and demons: ranking (sent by routing)
    godsWarCountdown: None; // 570: gods and demons: the countdown (sent by routing)
    godsWarState: None; // 571: gods and demons: state of the battle (sent by routing)
    godsWarCommander: unknown; // 572: gods and demons: where the commander is (sent by routing)
    scenePlay: None; // 614: the scene's play changed (sent by map instance)
    encouragement: None; // 618: the instance's encouragement changed (sent by instances)
    npcNear: Npc; // 688: an NPC is near (sent by own player's AI)
    npcFar: None; // 689: no NPC is near (sent by own player's AI)
    talk: boolean; // an NPC's dialog opened or closed (sent by its manager)
    captureBar: unknown; // 692: the capture bar starts (sent by map instance)
    captureBarEnds: None; // 693: the capture bar ends
    holdBar: unknown; // 695: the hold bar starts (sent by honour battle)
    holdBarEnds: None; // 696: the hold bar ends (sent by honour battle)
    digPause: None; // 710: how long it is until the next dig
    digBrokenOff: None; // 711: digging was broken off (sent by HUD)
    picksUp: None; // automatic fighting walks to something on the ground, or no more
    firstShovel: None; // 371: the shovel shows for the first time (sent by treasure maps)
    shovel: boolean; // 712: the shovel shows (sent by treasure maps)
    beastsLeft: number; // 781: beasts that are left of a hunt
    defence: None; // how the gate stands, and which wave comes
    mapMarkers: None; // 890: markers on the world map (sent by map instance)
    zombieHunt: None; // 919: zombie hunt
    diceTower: None; // 943: tower of dice
    diceCircle: None; // 944: tower of dice: a circle
    diceThrow: unknown; // 945: tower of dice: a throw
    prizeHolder: Long; // 950: guild fight: who holds the prize
    guildFightScore: number; // 951: guild fight: own score
    guildFightRanking: Payload<typeof Wnfc, 226001>; // 952: guild fight: ranking of guilds
    guildFightState: Payload<typeof Wnfc, 226002>; // 953: guild fight: own state
    guildFightRewards: Payload<typeof Wnfc, 226006>; // 954: guild fight: rewards
    guildFightBuffs: number; // 955: guild fight: buffs
    prizePlace: Payload<typeof Wnfc, 226008>; // 956: guild fight: where the holder is
    bossRevivals: None; // 975: when bosses revive
    mapReady: MapRow; // 1007: the map was entered (sent by map data)
  };
  awake: {
    awakeSlot: number | undefined; // 4: the level or piece of a slot; all of them without one
  };
  bag: {
    bag: boolean | undefined; // 12: the bag changed; true when the quick-use bar is concerned
    inscriptionBag: boolean; // 13: inscriptions changed
    cellsAdded: number; // 14: cells were added
    recycleSelection: None; // 16: the recycle selection changed (sent by recycle window)
    currencies: None; // 20: currencies changed
    somethingLacks: None; // 452: something lacks for what was asked
    pieceStars: unknown; // 468: stars of a piece changed
    pieceRefined: unknown; // 470: refining level of a piece changed
    exchangesLeft: None; // 480: exchanges left
    recipeChosen: CompoundRow; // 589: a recipe was chosen (sent by compound lists)
    bagSize: None; // 591: the bag has another size
    compounded: number; // 592: so many were compounded, 0 by failure (sent by routing)
    pieceListOpened: None; // 702: a window that lists the bag's pieces opened (sent by that window)
    recycleGroups: None; // 703: the ticked recycle groups changed
    decomposed: None; // 807: something was decomposed (sent by routing)
    cardsInUse: None; // 895: warrior cards changed
    weaponRecipeChosen: unknown; // 937: a recipe of divine weapons was chosen (sent by that list)
    weaponForged: boolean; // 938: divine weapon: result of 188002 (sent by routing)
    weaponMerged: boolean; // 939: divine weapon: result of 188004 (sent by routing)
    weaponInfused: boolean; // 940: divine weapon: result of 188006 (sent by routing)
    weaponComposed: boolean; // 941: divine weapon: result of 188008 (sent by routing)
  };
  baoshi: {
    gems: None; // 746: gems
    sockets: None; // 747: unlocked sockets
    gemKindOpened: number; // 748: a kind of gems was opened (sent by its row)
    gemChosen: { id: number; lid: Long }; // 749: a gem of the bag was chosen (sent by its row)
  };
  boss: {
    playBosses: number; // 156: the bosses of a play
    bossLife: number; // 158: the life of the boss of a map
    playBoss: number; // 159: one boss of a play, or the rewards left there
    bossInFocus: number; // 557: the boss in focus; 999 releases it (sent by map data)
    welfareFloor: None; // 673: another floor of the magic tower has the welfare, or none
    holyPlaces: unknown; // 862: holy places
    instanceEntries: None; // 863: how often instances can be entered today
    dropsAdded: None; // 887: drops that were added
    towerPrizes: None; // 907: the prizes of the magic tower, or the stage of the trial tower
    instanceEntry: None; // 908: how often one instance can be entered today
    seals: None; // how many seals are left for the altar or the garden
  };
  cangbaotu: {
    dig: None; // a place was dug with a treasure book, or one was opened
    books: None; // how many can still be opened today
  };
  chat: {
    chatMessage: ChatMessage; // 166: a message came
    privatePartner: None; // 167: the private partner who was looked up is there
    privatePartners: None; // 168: whom the player has talked to in private
    channel9Message: None; // 169: a message of channel 9 came
    ownMessage: None; // 172: the own message is back
    privateWaiting: None; // 173: a private message waits, or no longer
    messagesRemoved: None; // 177: messages were removed
    nextMessageTime: None; // 179: the time of the next message
  };
  cure: {
    nextCure: None; // 777: cures: when the next one is free
    curesLeft: None; // 778: cures left
  };
  devourdata: {
    devourList: None; // 974: what is to be devoured
  };
  email: {
    letters: None; // 1: letters
  };
  equiptask: {
    beastTasks: None; // 511: tasks of sacred-beast equipment
  };
  expMedal: {
    storedExperience: None; // 72: stored experience
    medal: boolean; // 877: the medal is to be drawn again
  };
  fame: {
    wardrobeGained: number | undefined; // 192: something was gained, put on or raised
    wardrobeLost: None; // 193: something was taken off or lost
    fameRecord: unknown; // 472: the fame record
    titleSlotStrength: None; // 678: strength of title slots
    titleSlotItems: None; // 679: special items of title slots
    wornTitles: None; // 680: worn titles
    emblems: None; // 963: emblems
  };
  fcm: {
    minorsProtected: None; // 191: state of the protection of minors
    identityBound: number; // 457: the identity is bound
  };
  foot: Appearance;
  forge: {
    strengthenings: unknown; // 162: strengthening: all levels
    strengthened: unknown; // 163: strengthening: one level
    temperings: unknown; // 164: tempering: all levels
    tempered: Tempered; // 165: tempering: one level
    chanceBought: None; // 469: a bought chance changed (sent by purchase dialog)
    cutDrawn: unknown; // 474: a stone's cutting line was drawn (sent by cutting window)
    starArmBuilt: unknown; // 674: a star arm was built in (sent by routing)
    starArmRemoved: unknown; // 675: a star arm was taken out (sent by routing)
    enchantBuilt: boolean; // 676: an enchant was built in (sent by routing)
    enchantRemoved: boolean; // 677: an enchant was taken out (sent by routing)
    pieceInherited: None; // 892: a piece has inherited from another
    soulRefined: boolean; // 900: soul refining
    washed: boolean; // 902: washing: there is a result
    washingKept: unknown; // 903: washing: the result was kept, or false
    soulCast: None; // 904: soul casting
    divineCast: None; // 905: divine casting
  };
  friend: {
    friends: { type: number }; // 632: friends and requests; type 5 is requests
    friendsFound: None; // 633: who was found by name
    friendRequest: None; // 634: somebody wants to be friends
  };
  fuli: {
    signInCalendar: { change: number }; // 211: the calendar of signing in
    loginReward: number; // 212: rewards for logins: the last one that was claimed
    codeResult: number; // 213: what became of a code (sent by routing)
    ownCode: string; // 214: the own invitation code
    rewardsMissed: None; // all that can be retrieved is known anew
    rewardRetrieved: Missed; // 217: a reward was retrieved
    offlineEarnings: None; // 1031: what was earned offline
  };
  funcopen: NonNullable<unknown>;
  gmsz: {
    outfitLevels: None; // 929: levels of the outfit
  };
  goalVipData: {
    vipGoals: None; // 785: all goals
    vipGoal: None; // 786: one goal
    vipGoalClaimed: None; // 787: a reward was claimed
  };
  group: {
    noApplications: None; // 635: no applications any more
    team: None; // 636: the own team
    teamGone: None; // 637: no team any more
    playersToInvite: number; // 638: players to invite: 1 near, 2 friends, 3 guild; 0 teams to join
    teamInvitation: None; // 639: somebody invites
    othersTeam: unknown; // 640: somebody's team changed
    teamPlaces: readonly MemberPlace[]; // 641: where the members are
    teamApplicant: None; // 642: somebody applies
  };
  guozhan: {
    warCities: None; // 991: cities
    warCamps: None; // 992: camps
    warNotice: None; // 993: a notice
    warOffices: None; // 994: offices
    calledMonsters: None; // 995: called monsters
    officeRanking: None; // 996: ranking of offices
    warBegins: None; // 997: a battle begins
    warOfficers: None; // who holds an office in any camp
  };
  hero: Role;
  herolonghuang: DragonEmperor;
  hongbao: NonNullable<unknown>;
  honourbattle: {
    battleTeam: None; // 529: the own team
    battleState: None; // 530: state and ranking of a battle across servers
    battleScore: None; // 531: how a battle goes: score, strongholds
    battleTeams: unknown; // 535: all teams
    battleRanking: boolean; // 547: ranking; true at the end
    blessingChosen: number; // 553: a blessing was chosen
    blessingGone: None; // 554: it is gone with the battle
    crossBattleOpen: None; // 755: the battle opened or closed
  };
  illustration: {
    atlasGroupActive: None; // 494: a group became active
    atlasGroups: None; // 495: all groups
    atlasGroup: None; // 496: a group changed
    atlasRole: number; // 497: the window shows the other role (sent by that window)
    atlasRanking: None; // 498: ranking
    atlasHunt: number; // 499: a monster to hunt (sent by routing)
  };
  inst: {
    mapFull: None; // 315: the map is full (sent by map instance)
    limitedItems: readonly unknown[]; // 329: how often items with a limit were used (sent by routing)
    siegeScore: None; // 353: score of the siege (sent by routing)
  };
  insure: {
    pieceInsured: None; // 718: a piece was insured
    insuranceRemoved: None; // 719: an insurance was removed
  };
  jianzhen: {
    swordArray: None; // 815: the sword array
  };
  juexue: {
    booksInUse: None; // 577: the books in use
    bookPlaced: unknown; // 578: a book was put into an empty slot
    bookReplaced: unknown; // 579: a book was replaced
    studyFailed: unknown; // 580: a study failed
    studyChosen: None; // 581: a book was chosen for study
    studyResult: unknown; // 582: a study's result
    bookSlotLocked: unknown; // 583: a slot was locked or unlocked
    bookPage: None; // 584: the page in use
    bookBag: None; // 585: the bag of books
  };
  kuafu: {
    sharedMaps: None; // 532: whether the shared maps can be reached
  };
  liandan: {
    alchemyLevels: None; // 1000: all levels of alchemy
    alchemyLevel: None; // 1001: one level of alchemy
    fusionGold: None; // 1002: gold used for a fusion
  };
  lianhunEq: {
    soulForgingSlot: number | undefined; // 586: a slot of soul-refined equipment
  };
  lilian: {
    militaryRank: unknown; // 290: military rank
    dailyRewards: None; // 573: daily rewards
    rankRewards: None; // 574: rewards of ranks
  };
  lingbao: {
    spiritTreasureSlot: number | undefined; // 280: a slot of spirit treasures
  };
  lingqi: {
    spirits: None; // 412: all spirits
    spiritActive: None; // 413: a spirit became active
  };
  liveassist: {
    liveAssistant: None; // 1013: lists of the live assistant
  };
  longhuang: DragonEmperor;
  map: NonNullable<unknown>;
  material: NonNullable<unknown>;
  medal: NonNullable<unknown>;
  mingwen: {
    stoneCut: number; // 475: a stone was cut: the inscription in it, 0 for none (sent by routing)
    inscriptionsToRecycle: boolean; // 476: inscriptions chosen for recycling
    inscriptionTakenOut: boolean; // 477: an inscription was taken out, or not (sent by routing)
  };
  mining: {
    mine: None; // 1009: the mine
  };
  nest: {
    lairTeamDissolved: None; // 622: the own team was dissolved (sent by routing)
    lairEvent: unknown; // 623: a lair's event (sent by routing)
    lairEnd: unknown; // 624: a lair's end (sent by routing)
    lairTeams: None; // 625: teams for a lair, and the own one
  };
  newFakeVipData: {
    starGoals: None; // 789: all goals
    starGoalClaimed: None; // 790: a reward was claimed
    starGoal: None; // 791: one goal
    weaponSeals: None; // 792: seals of divine weapons
  };
  newTianfu: {
    treeTalents: None; // 970: all talents
    treeTalent: unknown; // 971: one talent
    treeTalentTapped: unknown; // 972: a talent was tapped (sent by talent tree)
    treeTalentHeld: readonly [unknown, number, number]; // 973: a talent is held, with the pointer's place (sent by talent tree)
  };
  niepan: {
    nirvanaSlot: None; // 609: a slot's level
    nirvanaAmplifications: None; // 612: all amplifications
    nirvanaAmplification: None; // 613: one amplification
  };
  nlingbao: {
    newSpiritTreasures: None; // 845: new spirit treasures
  };
  operData: {
    platformGift: { giftId: number; status: number } | None; // 721: a gift's state, or without one all of them
    ferroLevel: None; // 722: the ferro level
    memberLevel: None; // 723: the membership level
    onlineRewards: None; // 724: rewards of time online
    privilegeBuff: number; // 725: a privilege buff
  };
  paimai: {
    auctionGoods: None; // 74: goods on offer
    dealTapped: { show: boolean; data: unknown; index: number }; // 76: a deal was tapped (sent by that row)
    guildAuction: None; // 78: the guild's auction has news
    bidAnswer: unknown; // 79: an answer to a bid
    smeltingLimits: None; // 80: limits of smelting
  };
  player: Role;
  qiege: {
    cuttingLevel: None; // 50: level of cutting
    lineActivated: None; // 779: cutting became active
  };
  question: {
    quizOpen: None; // 1030: the guild's quiz opened or closed
    quiz: None; // 1040: its question, ranking or dishes
  };
  recharge: {
    firstChargeBubble: None; // 109: the first charge's bubble (sent by activity buttons)
    recharged: None; // the account's sums have changed
    dailyGifts: None; // 247: states of daily gifts
    purchases: readonly unknown[]; // 248: purchases
    vipPacks: None; // 249: packs of the VIP welfare
    firstChargeGifts: None; // 1014: the first charge's gifts
    personalPacks: None; // 843: personal packs
    personalPackSlot: { cfg: PickGiftRow; index: number }; // 844: a slot of a personal pack was tapped (sent by its row)
  };
  ronglian: {
    smeltingLevels: None; // 834: levels of smelting
  };
  secondaryCode: {
    bagLock: None; // 1020: the bag's lock
  };
  serv: {
    latency: None; // 668: the connection's latency
    refused: None; // something that was asked was refused (sent by routing)
  };
  setting: {
    potionsOut: boolean; // 478: potions have run out
  };
  shenbao: {
    divineTreasureLevel: None; // 990: level of divine treasure
  };
  shenbing: {
    weaponFragments: None; // 733: all fragments
    weaponFragment: unknown; // 734: a fragment
  };
  shenxuan: {
    beastReleased: None; // 827: release of sacred beasts
    beastAmplified: None; // 828: amplification of sacred beasts
    beastStrengthened: None; // 829: strengthening of sacred beasts
  };
  shouhu: {
    guardianCosts: None; // 739: costs of guardians
    guardianLevel: None; // 740: a guardian's level
    guardianLook: None; // 741: a guardian's look
    guardianTalent: None; // 742: a guardian's talent
  };
  shuxingdan: {
    pills: None; // 654: all pills
    pill: None; // 655: one pill
  };
  skill: {
    skills: None; // 66: the skills of a role
    skillBreakthrough: unknown; // 67: a skill that can break through
    keyCooldown: { param: number }; // 662: a key's cool-down began
    skillWaits: number; // 875: the skill waits for a place on the map
    skillWaitsNoLonger: number; // 876: it waits no longer
  };
  soulPet: {
    soulPets: None; // 1101: soul pets, and which form is taken on
    soulPet: { type: number; level: number }; // 1102: a soul pet woke or rose
  };
  spiritPet: NonNullable<unknown>;
  sprint: NonNullable<unknown>;
  stall: NonNullable<unknown>;
  store: {
    purchaseArrived: number; // 113: what was bought in a shop has arrived
    freeRefresh: number; // 114: the mystery shop can be refreshed for free: 1
    purchase: None; // 115: a purchase went through
    bargain: unknown; // 116: a bargain price
    refreshesLeft: None; // 117: refreshes left
  };
  superPromote: NonNullable<unknown>;
  surprise: NonNullable<unknown>;
  task: {
    guide: unknown; // 197: a guide starts: its number or a task (sent by player data, windows)
    task: unknown; // 599: a task changed
    firstDaysOver: None; // 600: the first days are over
    taskTapped: None; // 601: the running task was tapped (sent by task tracker)
    taskWalksOn: None; // 602: the task walks on (sent by map instance)
    tasks: None; // 603: tasks came or went
    demonTasks: None; // 605: demon slaying, recovery and random bosses
    crystalTasks: None; // 606: the guild's crystals
    mightTasks: None; // 607: divine might
    warTasks: None; // 998: tasks of the nation war
    warTasksShown: None; // 999: the nation war's tasks shall show (sent by chat)
  };
  thor: {
    thunderPart: unknown; // 799: a part rose
    thunderPartActive: unknown; // 800: a part became active
    thunderDrawn: None; // 804: the page is to be drawn again
    thunderAmplified: None; // 821: amplification
  };
  tianfuData: {
    talents: None; // 458: all talents of a role
    talentPoints: None; // 459: talent points
    talent: unknown; // 460: one talent
  };
  tianti: {
    ladderFights: None; // 506: fights left
    ladderLeaders: None; // 507: the leaders
    ladderOpponent: None; // 508: an opponent
  };
  trade: {
    trade: None; // 1020: the trade with another player began, changed or ended
    tradeRequests: None; // who asks for one
  };
  trea: {
    bodyTreasures: None; // 48: treasures of the body
    godAxe: None; // 291: the god axe (sent by routing)
  };
  union: {
    nextGuild: None; // 83: when another guild may be joined (sent by routing)
    guild: None; // 84: the own guild and its members
    guildList: number; // 85: the list of guilds
    redPackets: None; // 94: red packets
    applicants: None; // 97: who wants to join, and who offers an alliance
    guildBeasts: None; // 98: the guild's beasts
    alliances: None; // 99: wars and alliances
    siegeHistory: None; // 268: history of the siege
    siegeRanking: None; // guilds of the siege by points
    castleLord: None; // 267: whose castle it is, and when the next siege begins
    callsForHelp: boolean; // 835: requests for help; whether there are any
    newCall: None; // 836: a new request for help
    helped: None; // 837: whom the player helps
    territoryGuilds: None; // 838: which guilds have hurt the territory's lord
    territoryPlayers: None; // 852: which players have hurt him
    territory: None; // whose land it is, and how its lord fares
    guildGrowth: None; // 853: the guild's growth (sent by routing)
    invincible: number; // 855: seconds of invincibility
  };
  warrior: {
    cardFormation: None; // 896: the formation of cards (sent by routing)
    cardReset: unknown; // 897: a card was reset, with its new record (sent by routing)
    cardBag: None; // 899: the bag of cards
  };
  weeklyBoss: {
    huntTeam: None; // 946: the own team
    huntTeams: readonly unknown[]; // 947: all teams
    huntTeamGone: None; // 948: the team is gone
  };
  wing: Appearance;
  xdRace: {
    raceStrongholds: None; // 987: strongholds
    raceScore: None; // 988: own score
    raceGuildScores: None; // 989: scores of guilds
  };
  xuanShang: {
    leaderStates: None; // 275: the leaders' states
    pinnedKinds: None; // 278: pinned kinds
    bounties: None; // 706: bounties
    leadersKilled: None; // 707: leaders that the player has killed
  };
  xunbao: {
    huntRecords: None; // 128: records of the hunt
    huntStore: number; // 129: the hunt's store, with cells a page
    secretRecords: None; // 130: records of secret treasures
    secretStore: unknown; // 131: the store of secret treasures
    specialHunts: None; // 133: special hunts
    huntedPiece: unknown; // 135: a piece that was hunted
    cutStones: None; // 136: cut stones
    huntsToday: number; // 140: hunts of today
    specialHuntResult: unknown; // 141: result of a special hunt
  };
  yabiao: {
    escortResult: None; // 615: the result of an escort
    escortsLeft: None; // 616: escorts left
    escortManual: None; // 683: the escort's manual
  };
  yihuo: NonNullable<unknown>;
  zhanling: {
    warSpirits: None; // 979: all war spirits
    spiritTalents: None; // 980: all talents of spirits
    warSpirit: None; // 981: a war spirit
    spiritTalent: None; // 982: a talent of a spirit
  };
  zhuxainpeishi: {
    ornamentSlot: number | undefined; // 587: a slot of ornaments
  };
}

/** Every notification by its name, whatever its subject. */
export type Note = { [Name in keyof Notifications]: keyof Notifications[Name] }[keyof Notifications];
