// Maps and what lies on them.
export type MapRow = {
  id: number;
  name: string;
  /** The map's picture: minimap and world map. */
  img: string;
  /** The cell file; empty for maps of the older tile set. */
  fmap: string;
  /** Pixels. */
  width: number;
  height: number;
  cls: number;
  /** The auto mode on entering, 0 none. */
  automatic: number;
  serverType: number;
  /** One of `Revival`. */
  canBuyRelive: number;
  /** "a#b#c" */
  hereReliveCost: string;
  /** What the fallen lose of what they wear: the chance in per cent and how many pieces, or `NO_DROPS`. */
  deathDrop: string;
  /** 0: entities block their cells. */
  cancross: number;
  safe: number;
  convene: number;
  /** 1: an ordinary map. */
  symbol?: number;
};

export const NO_DROPS = '0#0';

/** Where the fallen stand up again: in town, on the spot for a price, by themselves, where they came in after a while, on the spot at a rising price. */
export const Revival = { town: 0, spot: 1, battle: 2, entrance: 4, rising: 5 } as const;

/** The classes of maps on which players fight each other. */
export const Battlefield = {
  ...{
    town: 36,
    guilds: 50,
    island: 57,
    contest: 58,
    canyon: 61,
    territory: 69,
    ladder: 74,
    prize: 86,
    castle: 85,
    race: 91,
    nations: 188,
  },
} as const;

/** Outside of battles nobody strikes players below this level, nor do they strike players. */
export const GROWN = 30;

/** The class of the map on which the weekly hunt finds its beast. */
export const HUNT_MAP = 76;
/** A portal: whoever steps on the cell comes out on another map. */
export type TransferRow = { id: number; mapId: number; x: number; y: number; toMapId: number; toX: number; toY: number };

/** An instance, by the id of its map. */
export type DuplicateRow = {
  id: number;
  mapId: number;
  name?: string;
  /** Its kind of scene, see `src/homeui/side/scenes.ts`. */
  duplicateType?: number;
  /** Seconds that it lasts. */
  totalTime?: number;
  /** A single condition to be offered, and a list of them to be fought. */
  showCondition?: number | '';
  condition?: string;
  monsterId?: number;
  /** A box. */
  showRewards?: number;
  /** What entering costs, and what completing it at once costs besides: "id#n". */
  param?: string;
  consume?: string;
  showText?: string;
  /** The cell that one shall keep an eye on: "x#y". */
  point?: string;
  tips?: string;
  /** "…#times a day", and "times that can be bought#what one costs". */
  limitTimes?: string;
  buyTimes?: string;
};

/** What is played on a map. */
export type MapPlayRow = {
  id: number;
  mapType: number;
  name?: string;
  monsterId?: number;
  /** How great its boss is among others. */
  nbValue?: number;
  /** To enter, to be listed, and to be listed behind the other open maps. */
  condition?: string;
  xscondition?: string;
  toLast?: string;
  /** "id#n&id#n", or a box. */
  showRewards?: string;
  /** Entries that can be bought a day, and what one costs: "limit#price". */
  param1?: string;
  /** Rewards: how many at most, and how many come back every so many minutes. */
  maxEnterCount?: number;
  fixTimeAddCount?: number;
  fixTimeAdd?: string;
};
/** Where a boss stands on a map. */
export type MonzdxlRow = { x: number; y: number };
/** What a dig with a treasure book costs: "id#n". */
export type DigCostRow = { cost?: string };
/** A room to train in: what so many seconds bring from a level on, "level#seconds#exp|level#seconds#exp". */
export type TrainingRoomRow = { id: number; pointXp: string };
/** A teleport: to a cell of a map, and on to the NPC that stands there. */
export type DeliverRow = {
  id: number;
  name: string;
  /** Must hold to use it, and to see it. */
  condition?: string;
  showCondition?: string;
  toMapId: number;
  toX: number;
  toY: number;
  /** Who stands there to be talked to: a place of `mapnpc`. */
  npcId?: number;
  /** Beasts live there: whoever is led there by a link hunts, and where it is the place of one kind, that `monster`. */
  hunt?: 1;
  monster?: number;
};

/** A place of bosses, or a kind of them; `deliver` are the teleports to where they live, `mapid` the maps: "id#id". */
export type ChallengeRow = {
  id: number;
  deliver: string;
  mapid?: string;
  type?: number;
  /** The list that shows it: 6 leaders, others groups of overlords. */
  type1?: number;
  typeName?: string;
  /** To be listed, and to be fought in the escorts' valley. */
  condition?: string;
  openCondition?: string;
  /** Monsters. */
  showid?: string;
  /** Items, "id#id"; of places with how many, "id#n&id#n". */
  showReward?: string;
  /** Stands on each of its rewards. */
  mark?: string;
  txt?: string;
};
/** A cart to escort: what it costs, and what it brings. */
export type CartRow = { id: number; type: number; biaolv: number; name?: string; cost?: string; reward?: string };
/** The beast-taming manual. */
export type TamingRow = { id: number; cost: string; attribute: string };
/** What encouragement costs on a map, in gold and in diamonds: "id#n". */
export type GuwuRow = { gold: string; diamond: string };
/** A stronghold of the island race: its cell, and a colour as six hexadecimal digits. */
export type StrongholdRow = {
  id: number;
  mapName: string;
  posX: number;
  posY: number;
  coulour: string;
  name?: string;
  score?: number /** Seconds that taking it needs. */;
  time?: number;
  npcid?: number;
  /** How far its ground reaches, in cells. */
  round?: number;
};

/** What an event on the ground is, and how it looks. */
export type SysEventRow = { id: number; eventids: number };
export type EventRow = { id: number; effectid: number };
