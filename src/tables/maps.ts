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
  canBuyRelive: number;
  /** "a#b#c" */
  hereReliveCost: string;
  /** "0#0" */
  deathDrop: string;
  /** 0: entities block their cells. */
  cancross: number;
  safe: number;
  convene: number;
  /** 1: an ordinary map. */
  symbol?: number;
};

/** A portal: whoever steps on the cell comes out on another map. */
export type TransferRow = { id: number; mapId: number; x: number; y: number; toMapId: number; toX: number; toY: number };

/** An instance, by the id of its map. */
export type DuplicateRow = {
  id: number;
  mapId: number;
  name?: string /** Its kind of scene, see `src/homeui/side/scenes.ts`. */;
  duplicateType?: number;
};

/** What is played on a map. */
/** `nbValue`: how great its boss is among others. */
export type MapPlayRow = { id: number; mapType: number; name?: string; monsterId?: number; nbValue?: number };
/** Where a boss stands on a map. */
export type MonzdxlRow = { x: number; y: number };
/** A room to train in: experience a minute by level, "level#n#exp|level#n#exp". */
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
  npcId?: number;
};

/** A kind of challenge; `deliver` is the teleport to the NPC who gives it. */
export type ChallengeRow = { id: number; deliver: string };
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
};

/** What an event on the ground is, and how it looks. */
export type SysEventRow = { id: number; eventids: number };
export type EventRow = { id: number; effectid: number };
