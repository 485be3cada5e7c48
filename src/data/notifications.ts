// Every notification by its subject: its id, what comes with it, the event, and who sends it when that is not the subject's own data.
// An id means the same event wherever it is sent; a new kind of event takes a new one. `unknown` is what its feature will say more of.
import type { Long } from '../net/Long.ts';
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
  1: None; // player: power changed
  2: None; // player: the main figures have changed: power, level
  21: Changes; // player: worn pieces changed; without a list all of them
  22: None; // player: zhuxian pieces and ornaments changed
  23: None; // player: fuxi pieces changed
  24: None; // player: zhuzai pieces changed
  25: unknown; // player: god-xuan pieces changed
  26: unknown; // hero: god-xuan pieces changed
  27: None; // player: artifact pieces changed
  28: None; // hero: artifact pieces changed
  29: None; // player: pomo pieces changed
  30: None; // hero: pomo pieces changed
  31: None; // player: level, rebirth or experience to be drawn again
  32: None; // hero: there is one, or another one
  33: None; // player: experience flies in
  34: unknown; // player: experience changed
  35: None; // player: level changed
  36: unknown; // hero: experience changed
  37: None; // hero: level changed
  38: None; // hero: out fighting or taken back
  39: None; // hero: fight mode changed
  40: None; // hero: attributes and power changed
  41: None; // player: zodiac pieces of either role changed
  42: None; // player: dragon patterns of either role changed
  43: number; // player: the level from which the VIP icon shows was reached
  44: None; // player: attributes changed
  45: unknown; // player: the next experience of a running buff comes in 2.1 s
  49: None; // player: the treasure NPC's window closed (sent by that window)
  51: None; // player: the main screen was shown or hidden
  52: None; // player: the fame title to show changed (sent by fame)
  53: None; // player: a stacked window closed (sent by UIManager)
  55: None; // player: trigram pieces changed
  57: None; // hero: attributes to be drawn again
  69: None; // player: the picture of the head changed
  70: None; // hero: the picture of the head changed
  71: number; // player: a rebirth star was lit, 1 with success (sent by rebirth)
  102: None; // hero: rebirth points changed
  103: None; // player: rebirth points changed
  104: None; // hero: rebirth level rose
  105: None; // player: rebirth level rose
  107: None; // rebirth level rose
  108: None; // player: the first-charge dialog shall show (sent by testers' console)
  110: None; // player: the experience buff began or ended
  149: boolean; // player: the guide or the nation war takes over (sent by chat, guides)
  187: None; // player: VIP level changed
  188: string; // player: the answer to the super member's claim, JSON (sent by super member)
  190: None; // player: an activity button may have changed (sent by activity buttons)
  258: None; // player: guild or faction of the player changed (sent by guild)
  270: boolean; // player: a platform option may be shown (sent by settings)
  271: { key: number }; // player: a setting changed on the server
  272: None; // player: the keys may have changed: one setting or all
  273: None; // player: the hero may be called out by itself
  299: { lid: Long; weaponId: number; clothId: number }; // weapon or clothes changed
  317: unknown; // player: bubbles beside activity buttons (sent by activity buttons)
  318: { id: number; bool: boolean }; // player: an activity button's dot went out (sent by activity window)
  319: boolean; // player: activity buttons fold; the state of before (sent by GameSceneManager)
  320: None; // player: activity buttons hide on this map (sent by GameSceneManager)
  363: None; // player: life or magic changed, or the hero may come out (sent by map data)
  371: None; // player: the combined skill's cool-down ended (sent by HUD)
  372: boolean; // player: the automatic button changed (sent by HUD)
  375: number; // player: the kind of automatic fighting changed (sent by map data)
  445: None; // player: the own player was put elsewhere (sent by map instance)
  448: None; // player: minions changed (sent by map instance)
  451: None; // player: the revival dialog shows (sent by map data)
  456: number; // player: the phone is bound, 1, or not
  464: None; // player: another main task, or another state of it (sent by task data)
  468: unknown; // stars of a worn piece changed
  470: unknown; // player: refining level of a worn piece changed
  479: number; // player: a skill of the automatic options was ticked, by setting (sent by settings)
  489: None; // player: fight mode changed (sent by map instance)
  657: number; // player: something was dropped on a worn cell, by slot (sent by that cell)
  658: None; // player: a drag from the model ended nowhere (sent by drag service)
  661: None; // hero: look changed
  682: None; // player: the revival point changed (sent by map instance)
  717: number; // player: a tab of the character window to show after wearing (sent by bag data)
  735: None; // player: a privilege card changed
  736: None; // player: all privilege cards
  752: None; // what is open may have changed with level or rebirth
  779: None; // player: a growth line was activated (sent by wings, footprints, treasures)
  795: boolean; // player: the luck view came or went (sent by that view)
  895: None; // player: the cards in use changed
  898: None; // player: cards were taken out (sent by cards)
  906: None; // player: the window of rebirth materials closed (sent by that window)
  920: None; // player: the stick walks or runs (sent by map data)
  927: None; // player: a safe zone was entered or left (sent by player entity)
  931: None; // player: what a change of career costs now
  935: None; // player: god-slaying pieces of either role changed
  957: None; // player: ranking of a world boss (sent by map data)
  958: None; // player: state of a world boss (sent by map data)
  959: None; // player: all damage done to a world boss (sent by world boss)
  964: None; // player: an emblem over a head changed (sent by map instance)
  965: None; // the hero's locked target changed; on the player's: draw it again (sent by routing, HUD)
  967: Changes; // hero: worn pieces changed; without a list all of them
  968: unknown; // player: rage changed
  969: None; // player: a key holds something else
  983: None; // player: time left of buffs without loss changed
  1006: { group: number; daysType: number; count: number }; // player: how often personal data was used (sent by privacy settings)
}
/** Footprints and wings. */
interface Appearance {
  60: number; // changed; 0 when only by a message
  61: None; // the level rose
  62: None; // the look changed
}
/** The player's and the hero's dragon-emperor equipment. */
interface DragonEmperor {
  822: unknown; // amplification changed
  825: unknown; // release changed
  984: unknown; // a part changed
  985: unknown; // an empowerment changed
  986: None; // all empowerments
}

export interface Notifications {
  activity: {
    119: None; // golden eggs
    125: number; // daily gifts and tokens, by activity
    127: unknown; // the lucky trolley
    133: None; // special hunts
    146: None; // mystical chests
    147: None; // the chosen specials of mystical chests
    190: None; // activities have new times
    218: { reward: readonly ItemGridData[] }; // what a lighter burden gave (sent by routing)
    219: None; // what of a lighter burden was taken (sent by routing)
    220: { actid: number }; // a newer daily gift activity (sent by daily gift page)
    221: unknown; // a whole group
    222: unknown; // one goal
    223: unknown; // the progress of one goal
    224: unknown; // currency spent
    225: unknown; // login days
    226: unknown; // recharged in the week
    231: None; // final rewards
    237: unknown; // lucky dial
    238: unknown; // the value that a race compares
    239: None; // days counted for rebates
    240: unknown; // hunts
    241: unknown; // the time-limited task
    243: unknown; // refinings of experience
    255: unknown; // first pieces
    256: None; // first pieces may be claimed
    830: None; // the adventure board
    831: unknown; // a roll on the adventure board
    863: None; // goals of the hunt
    864: None; // investment plans
    885: { show: number; nowovertime: number; again: () => void }; // an alert counts down (sent by alert dialog)
    898: None; // chosen cards
    918: unknown; // the result of a hunt
    925: None; // treasure plates
    926: unknown; // treasure plates, one activity
    932: number; // the hunt's store shows pages of this size
    934: boolean; // a first piece was got
    942: None; // special bosses
    960: None; // help of the whole server, points
    961: None; // help of the whole server
    962: None; // activities with a new end
    1003: unknown; // the hall of fame
    1005: None; // rewards of month cards
    1010: None; // the naming activity
    1011: None; // recharges of the naming activity
    1012: None; // ranking of the naming activity
  };
  aegis: {
    912: number; // how often the recipe has succeeded
    913: { type: boolean; num: number }; // the chance changed; without a type to that number (sent by shield picker)
    914: { type: number; items: readonly ItemRecord[] }; // items were chosen (sent by shield picker)
    915: boolean; // whether the button shall glow
    916: boolean; // whether a shield was made
  };
  angler: {
    151: None; // dots came or went
  };
  arpgInst: {
    363: None; // life or magic of the own player (sent by map instance)
    364: None; // inner force of the own player (sent by map instance)
    365: None; // life or magic of the hero (sent by map instance)
    366: None; // inner force of the hero (sent by map instance)
    369: None; // the escorted cart is in view (sent by map instance)
    431: unknown; // a target was chosen; without one the bar is drawn again (sent by entity registry)
    433: None; // the owner of a boss changed
    436: None; // the next floor of the magic tower (sent by magic tower)
    438: None; // no target any more (sent by entity registry)
    443: None; // map, instance or play changed (sent by scene manager)
    444: None; // another map was entered (sent by scene manager)
    446: None; // graves on the world map (sent by map instance)
    447: unknown; // a place to dig (sent by treasure maps)
    484: unknown; // demon sealing: its events (sent by routing)
    485: None; // demon sealing: over (sent by routing)
    489: None; // fight mode changed (sent by map instance)
    512: { entity: unknown; id: number }; // a buff changed (sent by buff manager)
    513: { entity: unknown; id: number }; // a buff came (sent by buff manager)
    514: { entity: unknown; id: number }; // a buff went (sent by buff manager)
    515: { entity?: unknown; id: number }; // a shown buff came
    516: { entity?: unknown; id: number }; // a shown buff went
    518: None; // privilege buffs changed (sent by privileges)
    549: None; // teammates on the world map (sent by map instance)
    566: unknown; // gods and demons: the own rank (sent by routing)
    567: unknown; // gods and demons: ranking (sent by routing)
    570: None; // gods and demons: the countdown (sent by routing)
    571: None; // gods and demons: state of the battle (sent by routing)
    572: unknown; // gods and demons: where the commander is (sent by routing)
    614: None; // the scene's play changed (sent by map instance)
    618: None; // the instance's encouragement changed (sent by instances)
    629: unknown; // a button that runs to a place (sent by HUD)
    648: None; // buffs are to be drawn again (sent by HUD)
    688: Npc; // an NPC is near (sent by own player's AI)
    689: None; // no NPC is near (sent by own player's AI)
    692: unknown; // the capture bar starts (sent by map instance)
    693: None; // the capture bar ends
    695: unknown; // the hold bar starts (sent by honour battle)
    696: None; // the hold bar ends (sent by honour battle)
    711: None; // digging was broken off (sent by HUD)
    712: unknown; // the shovel shows (sent by treasure maps)
    781: None; // the magic tower's state (sent by magic tower)
    890: None; // markers on the world map (sent by map instance)
    919: None; // zombie hunt
    936: None; // falling crowns
    943: None; // tower of dice
    944: None; // tower of dice: a circle
    945: unknown; // tower of dice: a throw
    949: None; // buffs of pets (sent by pets)
    950: Long; // guild fight: who holds the prize
    951: number; // guild fight: own score
    952: unknown; // guild fight: ranking of guilds
    953: unknown; // guild fight: own state
    954: unknown; // guild fight: rewards
    955: number; // guild fight: buffs
    956: unknown; // guild fight: where the holder is
    975: None; // when bosses revive
    1007: MapRow; // the map was entered (sent by map data)
  };
  asuram: {
    101: None; // somebody wants to join the faction
  };
  awake: {
    4: number | undefined; // the level or piece of a slot; all of them without one
  };
  bag: {
    12: boolean | undefined; // the bag changed; true when the quick-use bar is concerned
    13: boolean; // inscriptions changed
    14: number; // cells were added
    16: None; // the recycle selection changed (sent by recycle window)
    20: None; // currencies changed
    452: None; // something lacks for what was asked
    468: unknown; // stars of a piece changed
    470: unknown; // refining level of a piece changed
    480: None; // exchanges left
    589: CompoundRow; // a recipe was chosen (sent by compound lists)
    591: None; // the bag has another size
    592: number; // so many were compounded, 0 by failure (sent by routing)
    698: unknown; // message 10018 (sent by routing)
    702: None; // a window that lists the bag's pieces opened (sent by that window)
    703: None; // the ticked recycle groups changed
    716: unknown; // message 10005 (sent by routing)
    750: unknown; // a piece's next level
    807: None; // something was decomposed (sent by routing)
    873: unknown; // more for window 832 (sent by routing)
    895: None; // warrior cards changed
    937: unknown; // a recipe of divine weapons was chosen (sent by that list)
    938: boolean; // divine weapon: result of 188002 (sent by routing)
    939: boolean; // divine weapon: result of 188004 (sent by routing)
    940: boolean; // divine weapon: result of 188006 (sent by routing)
    941: boolean; // divine weapon: result of 188008 (sent by routing)
  };
  baoshi: {
    746: None; // gems
    747: None; // unlocked sockets
    748: number; // a kind of gems was opened (sent by its row)
    749: { id: number; lid: Long }; // a gem of the bag was chosen (sent by its row)
  };
  boss: {
    156: number; // the bosses of a play
    158: number; // the life of the boss of a map
    159: number; // one boss of a play, or the rewards left there
    161: None; // the boss list shall be drawn again
    557: number; // the boss in focus; 999 releases it (sent by map data)
    673: None; // another floor of the magic tower has the welfare, or none
    862: unknown; // holy places
    863: None; // how often instances can be entered today
    887: None; // drops that were added
    907: None; // the prizes of the magic tower, or the stage of the trial tower
    908: None; // how often one instance can be entered today
  };
  cangbaotu: NonNullable<unknown>;
  chat: {
    166: ChatMessage; // a message came
    167: None; // the private partner who was looked up is there
    168: None; // whom the player has talked to in private
    169: None; // a message of channel 9 came
    172: None; // the own message is back
    173: None; // a private message waits, or no longer
    177: None; // messages were removed
    179: None; // the time of the next message
  };
  cure: {
    777: None; // cures: when the next one is free
    778: None; // cures left
  };
  devourdata: {
    974: None; // what is to be devoured
  };
  email: {
    1: None; // letters
  };
  equiptask: {
    511: None; // tasks of sacred-beast equipment
  };
  expMedal: {
    72: None; // stored experience
  };
  fame: {
    192: number | undefined; // something was gained, put on or raised
    193: None; // something was taken off or lost
    472: unknown; // the fame record
    678: None; // strength of title slots
    679: None; // special items of title slots
    680: None; // worn titles
    963: None; // emblems
  };
  fcm: {
    191: None; // state of the protection of minors
    457: number; // the identity is bound
  };
  foot: Appearance;
  forge: {
    162: unknown; // strengthening: all levels
    163: unknown; // strengthening: one level
    164: unknown; // tempering: all levels
    165: Tempered; // tempering: one level
    469: None; // a bought chance changed (sent by purchase dialog)
    474: unknown; // a stone's cutting line was drawn (sent by cutting window)
    674: unknown; // a star arm was built in (sent by routing)
    675: unknown; // a star arm was taken out (sent by routing)
    676: boolean; // an enchant was built in (sent by routing)
    677: boolean; // an enchant was taken out (sent by routing)
    892: None; // a piece has inherited from another
    900: boolean; // soul refining
    902: boolean; // washing: there is a result
    903: unknown; // washing: the result was kept, or false
    904: None; // soul casting
    905: None; // divine casting
  };
  friend: {
    632: { type: number }; // friends and requests; type 5 is requests
    633: None; // who was found by name
    634: None; // somebody wants to be friends
  };
  fuli: {
    211: { change: number }; // the calendar of signing in
    212: number; // rewards for logins: the last one that was claimed
    213: number; // what became of a code (sent by routing)
    214: string; // the own invitation code
    217: Missed; // a reward was retrieved
    1031: None; // what was earned offline
  };
  funcopen: NonNullable<unknown>;
  gmsz: {
    929: None; // levels of the outfit
  };
  goalVipData: {
    785: None; // all goals
    786: None; // one goal
    787: None; // a reward was claimed
  };
  group: {
    635: None; // no applications any more
    636: None; // the own team
    637: None; // no team any more
    638: number; // players to invite: 1 near, 2 friends, 3 guild; 0 teams to join
    639: None; // somebody invites
    640: unknown; // somebody's team changed
    641: readonly MemberPlace[]; // where the members are
    642: None; // somebody applies
  };
  guozhan: {
    991: None; // cities
    992: None; // camps
    993: None; // a notice
    994: None; // offices
    995: None; // called monsters
    996: None; // ranking of offices
    997: None; // a battle begins
  };
  hero: Role;
  herolonghuang: DragonEmperor;
  hongbao: NonNullable<unknown>;
  honourbattle: {
    529: None; // the own team
    530: None; // state and ranking of a battle across servers
    531: None; // how a battle goes: score, strongholds
    535: unknown; // all teams
    547: boolean; // ranking; true at the end
    553: number; // a blessing was chosen
    554: None; // it is gone with the battle
    755: None; // the battle opened or closed
    769: unknown; // the best-one battle opened or closed
  };
  illustration: {
    494: None; // a group became active
    495: None; // all groups
    496: None; // a group changed
    497: number; // the window shows the other role (sent by that window)
    498: None; // ranking
    499: number; // a monster to hunt (sent by routing)
  };
  inst: {
    315: None; // the map is full (sent by map instance)
    329: readonly unknown[]; // how often items with a limit were used (sent by routing)
    353: None; // score of the siege (sent by routing)
  };
  insure: {
    718: None; // a piece was insured
    719: None; // an insurance was removed
  };
  jianzhen: {
    815: None; // the sword array
  };
  juexue: {
    577: None; // the books in use
    578: unknown; // a book was put into an empty slot
    579: unknown; // a book was replaced
    580: unknown; // a study failed
    581: None; // a book was chosen for study
    582: unknown; // a study's result
    583: unknown; // a slot was locked or unlocked
    584: None; // the page in use
    585: None; // the bag of books
  };
  kuafu: {
    532: None; // whether the shared maps can be reached
  };
  liandan: {
    1000: None; // all levels of alchemy
    1001: None; // one level of alchemy
    1002: None; // gold used for a fusion
  };
  lianhunEq: {
    586: number | undefined; // a slot of soul-refined equipment
  };
  lilian: {
    290: unknown; // military rank
    573: None; // daily rewards
    574: None; // rewards of ranks
  };
  lingbao: {
    280: number | undefined; // a slot of spirit treasures
  };
  lingqi: {
    412: None; // all spirits
    413: None; // a spirit became active
    772: None; // costs of spirits
  };
  liveassist: {
    1013: None; // lists of the live assistant
  };
  longhuang: DragonEmperor;
  map: NonNullable<unknown>;
  material: NonNullable<unknown>;
  medal: NonNullable<unknown>;
  mingwen: {
    475: number; // a stone was cut: the inscription in it, 0 for none (sent by routing)
    476: boolean; // inscriptions chosen for recycling
    477: boolean; // an inscription was taken out, or not (sent by routing)
  };
  mining: {
    1009: None; // the mine
  };
  nest: {
    622: None; // the own team was dissolved (sent by routing)
    623: unknown; // a lair's event (sent by routing)
    624: unknown; // a lair's end (sent by routing)
    625: None; // teams for a lair, and the own one
  };
  newFakeVipData: {
    789: None; // all goals
    790: None; // a reward was claimed
    791: None; // one goal
    792: None; // seals of divine weapons
  };
  newTianfu: {
    970: None; // all talents
    971: unknown; // one talent
    972: unknown; // a talent was tapped (sent by talent tree)
    973: readonly [unknown, number, number]; // a talent is held, with the pointer's place (sent by talent tree)
  };
  niepan: {
    609: None; // a slot's level
    612: None; // all amplifications
    613: None; // one amplification
  };
  nlingbao: {
    845: None; // new spirit treasures
  };
  operData: {
    721: unknown; // a gift was claimed
    722: None; // the ferro level
    723: None; // the membership level
    724: None; // rewards of time online
    725: number; // a privilege buff
    726: number; // the crazy gift
  };
  paimai: {
    74: None; // goods on offer
    76: { show: boolean; data: unknown; index: number }; // a deal was tapped (sent by that row)
    78: None; // the guild's auction has news
    79: unknown; // an answer to a bid
    80: None; // limits of smelting
  };
  player: Role;
  qiege: {
    50: None; // level of cutting
    779: None; // cutting became active
  };
  question: {
    1030: None; // the guild's quiz opened or closed
    1040: None; // its question, ranking or dishes
  };
  recharge: {
    109: None; // the first charge's bubble (sent by activity buttons)
    247: None; // states of daily gifts
    248: readonly unknown[]; // purchases
    249: None; // packs of the VIP welfare
    1014: None; // the first charge's gifts
    843: None; // personal packs
    844: { cfg: PickGiftRow; index: number }; // a slot of a personal pack was tapped (sent by its row)
  };
  ronglian: {
    834: None; // levels of smelting
  };
  secondaryCode: {
    1020: None; // the bag's lock
  };
  serv: {
    668: None; // the connection's latency
  };
  setting: {
    478: boolean; // potions have run out
  };
  shenbao: {
    990: None; // level of divine treasure
  };
  shenbing: {
    733: None; // all fragments
    734: unknown; // a fragment
  };
  shenxuan: {
    827: None; // release of sacred beasts
    828: None; // amplification of sacred beasts
    829: None; // strengthening of sacred beasts
  };
  shouhu: {
    739: None; // costs of guardians
    740: None; // a guardian's level
    741: None; // a guardian's look
    742: None; // a guardian's talent
  };
  shuxingdan: {
    654: None; // all pills
    655: None; // one pill
  };
  skill: {
    66: None; // the skills of a role
    67: unknown; // a skill that can break through
    662: { param: number }; // a key's cool-down began
    875: number; // the skill waits for a place on the map
    876: number; // it waits no longer
  };
  soulPet: {
    1101: None; // soul pets, and which form is taken on
    1102: { type: number; level: number }; // a soul pet woke or rose
  };
  spiritPet: NonNullable<unknown>;
  sprint: NonNullable<unknown>;
  stall: NonNullable<unknown>;
  store: {
    113: number; // what was bought in a shop has arrived
    114: number; // the mystery shop can be refreshed for free: 1
    115: None; // a purchase went through
    116: unknown; // a bargain price
    117: None; // refreshes left
  };
  superPromote: NonNullable<unknown>;
  surprise: NonNullable<unknown>;
  task: {
    197: unknown; // a guide starts: its number or a task (sent by player data, windows)
    599: unknown; // a task changed
    600: None; // the first days are over
    601: None; // the running task was tapped (sent by task tracker)
    602: None; // the task walks on (sent by map instance)
    603: None; // tasks came or went
    605: None; // demon slaying, recovery and random bosses
    606: None; // the guild's crystals
    607: None; // divine might
    998: None; // tasks of the nation war
    999: None; // the nation war's tasks shall show (sent by chat)
  };
  thor: {
    799: unknown; // a part rose
    800: unknown; // a part became active
    804: None; // the page is to be drawn again
    821: None; // amplification
  };
  tianfuData: {
    458: None; // all talents of a role
    459: None; // talent points
    460: unknown; // one talent
  };
  tianti: {
    506: None; // fights left
    507: None; // the leaders
    508: None; // an opponent
  };
  trade: {
    1020: None; // the trade with another player began, changed or ended
  };
  trea: {
    48: None; // treasures of the body
    291: None; // the god axe (sent by routing)
  };
  union: {
    83: None; // when another guild may be joined (sent by routing)
    84: None; // the own guild and its members
    85: number; // the list of guilds
    94: None; // red packets
    95: unknown; // a donation (sent by routing)
    96: unknown; // the guild's fire (sent by routing)
    97: None; // who wants to join, and who offers an alliance
    98: None; // the guild's beasts
    99: None; // wars and alliances
    268: None; // history of the siege
    667: unknown; // the guild's skills (sent by routing)
    835: boolean; // requests for help; whether there are any
    836: None; // a new request for help
    837: None; // whom the player helps
    838: unknown; // the guild's boss (sent by routing)
    852: unknown; // the guild's feast (sent by routing)
    853: None; // the guild's growth (sent by routing)
    855: number; // seconds of invincibility
  };
  warrior: {
    896: None; // the formation of cards (sent by routing)
    897: unknown; // a card was reset, with its new record (sent by routing)
    898: None; // the first card is to be shown again
    899: None; // the bag of cards
  };
  weeklyBoss: {
    946: None; // the own team
    947: readonly unknown[]; // all teams
    948: None; // the team is gone
  };
  wing: Appearance;
  xdRace: {
    987: None; // strongholds
    988: None; // own score
    989: None; // scores of guilds
  };
  xuanShang: {
    275: None; // the leaders' states
    278: None; // pinned kinds
    706: None; // bounties
    707: None; // leaders that the player has killed
  };
  xunbao: {
    128: None; // records of the hunt
    129: number; // the hunt's store, with cells a page
    130: None; // records of secret treasures
    131: unknown; // the store of secret treasures
    132: readonly unknown[]; // runes
    133: None; // special hunts
    135: unknown; // a piece that was hunted
    136: None; // cut stones
    140: number; // hunts of today
    141: unknown; // result of a special hunt
    143: None; // the store's dot went out (sent by that page)
    144: None; // dots of the hunt
  };
  yabiao: {
    615: None; // the result of an escort
    616: None; // escorts left
    683: None; // the escort's manual
  };
  yihuo: NonNullable<unknown>;
  zhanling: {
    979: None; // all war spirits
    980: None; // all talents of spirits
    981: None; // a war spirit
    982: None; // a talent of a spirit
  };
  zhuxainpeishi: {
    587: number | undefined; // a slot of ornaments
  };
}
