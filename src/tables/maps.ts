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
};

/** A portal: whoever steps on the cell comes out on another map. */
export type TransferRow = { id: number; mapId: number; x: number; y: number; toMapId: number; toX: number; toY: number };

/** An instance, by the id of its map. */
export type DuplicateRow = { id: number; mapId: number };

/** What is played on a map. */
export type MapPlayRow = { id: number; mapType: number };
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

/** What an event on the ground is, and how it looks. */
export type SysEventRow = { id: number; eventids: number };
export type EventRow = { id: number; effectid: number };
