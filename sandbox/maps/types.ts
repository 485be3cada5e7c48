// What a map of the sandbox is made of: how it looks, where it can be walked, and what lives there.
export type Ground =
  'grass' | 'forest' | 'sand' | 'snow' | 'ice' | 'dirt' | 'red' | 'rock' | 'ash' | 'stone' | 'slab' | 'jade' | 'mist' | 'dark';
export type Kind =
  | 'oak'
  | 'maple'
  | 'blossom'
  | 'bush'
  | 'pine'
  | 'snowpine'
  | 'deadwood'
  | 'slate'
  | 'clay'
  | 'rock'
  | 'gate'
  | 'fence'
  | 'lily'
  | 'wall'
  | 'column'
  | 'brazier'
  | 'nest'
  | 'bones'
  | 'post'
  | 'banner'
  | 'crack'
  | 'crag'
  | 'sword'
  | 'altar'
  | 'hoard'
  | 'crystal'
  | 'bamboo'
  | 'ridge'
  | 'tent'
  | 'palace';
/** Nobody walks there, but over roads that cross it. */
export type Liquid = 'water' | 'lava';
/** `path` is an SVG path in map pixels; with `road`, a way of that width along it, without, all that lies inside. Later areas cover earlier ones. */
export type Area = { kind: Ground | Liquid; path: string; road?: number };
/** Where it touches the ground, in map pixels; `yaw` in degrees. */
export type Placed = { kind: Kind; x: number; y: number; size?: number; yaw?: number };
/** Its gates bear its `name`. */
export type Land = { name?: string; width: number; height: number; base: Ground; areas: Area[]; things: Placed[] };

/** A cell. */
export type Spot = { x: number; y: number };
export type SampleMap = {
  id: number;
  name: string;
  cls: number;
  /** No way leads here: one is let in and out. */
  apart?: true;
  /** Foes or fighting company wait here: whoever comes in fights by herself at once. */
  awaits?: boolean;
  /** Players fight here: whoever falls stands up again by itself, and nobody pays for it. */
  battle?: true;
  /** One of `Revival`; without it the fallen pay to stand up on the spot. */
  revival?: number;
  /** So often, in per cent, the fallen lose a worn piece. */
  drops?: number | undefined;
  land: Land;
  /** The number of its sheets, when it is another one than its own: maps of the same land share them. */
  set?: number;
  /** An SVG path in map pixels: nobody fights inside. */
  safe: string;
  /** Where a role comes back to life, and where new ones begin. */
  born: Spot;
  portals: (Spot & { to: Spot & { mapId: number } })[];
  /** So many of a monster within so many cells. */
  haunts: (Spot & { monsterId: number; count: number; radius: number })[];
  /** Roles that nobody plays, and where they hunt. */
  strollers: (Spot & { name: string; career: number; sex: number; level: number; radius: number; member?: number })[];
};
