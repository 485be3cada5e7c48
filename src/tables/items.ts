// Items, currencies included, and what can be built into equipment.

/** The columns of `cm.item` by name: `row[ItemCol.name]`. */
export const ItemCol = {
  id: 0,
  kind: 1,
  name: 2,
  secondName: 3,
  /** Level within its line: a compound product counts as a gain only above the worn piece's. */
  rank: 4,
  typeText: 5,
  subKind: 8,
  quality: 9,
  /** "id#n&id#n" */
  recycleYield: 12,
  /** The same thing bound or unbound. */
  twin: 14,
  /** Key of `cm.wayGeter`. */
  ways: 15,
  stack: 16,
  /** "male/female" */
  model: 17,
  cardModel: 18,
  icon: 19,
  groundIcon: 20,
  useType: 21,
  useParam: 22,
  /** The server slot of a piece of equipment, a sub-type of anything else. */
  slot: 23,
  needLevel: 24,
  needRebirth: 25,
  /** "1#uiType#a#b#c": opened once the piece is worn, or when the material is used. */
  link: 26,
  /** 1: listed as its contents where drops are shown. */
  listContents: 33,
  power: 39,
  /** "id#v|id#v" */
  attributes: 40,
  buff: 41,
  description: 42,
  dropEffect: 45,
  extraAttributes: 48,
  /** "0#wait in s#start#step#buy-out#minutes#last s#currency#free bids", several joined by "|" for the kinds of auctions; a step marks what can only be consigned. */
  auction: 50,
  career: 52,
  sex: 56,
  durability: 57,
  /** The career whose attribute set the piece carries. */
  attributeCareer: 59,
  animatedIcon: 61,
  insurable: 62,
  /** 1 the player, 2 the hero, 0 either. */
  user: 63,
} as const;

type TextColumn =
  | 'name'
  | 'secondName'
  | 'typeText'
  | 'recycleYield'
  | 'model'
  | 'icon'
  | 'groundIcon'
  | 'useParam'
  | 'link'
  | 'attributes'
  | 'description'
  | 'extraAttributes'
  | 'auction';
type Columns = { readonly [C in keyof typeof ItemCol as (typeof ItemCol)[C]]: C extends TextColumn ? string : number };
type Always = (typeof ItemCol)['id' | 'kind' | 'name'];
/** A row by column number; most columns may lack. */
export type ItemRow = Pick<Columns, Always> & Partial<Omit<Columns, Always>>;

export const ItemKind = { currency: 1, equipment: 2, item: 3, rune: 5, card: 10 } as const;

/** Slots of equipment that are treated like no other; `getPosName` tells of all. */
export const Slot = { mount: 407, formation: 421, fire: 511 } as const;

/** The sub-kind of star arms. */
export const STAR_ARM = 999;
/** Star arms: special equipment fused into a piece. */
export type StarRow = {
  id: number;
  name: string;
  itemid: number;
  /** Of building it in, and of taking it out again, "id#n&id#n". */
  cost?: string;
  splitCost?: string;
  icon?: string;
  /** What it adds to the piece: groups joined by "&". */
  attribute1?: string;
  /** Played over the tooltip. */
  effect?: number;
  /** What the tooltip says of it. */
  txt?: string;
};
/** Enchants. */
export type MohunRow = {
  id: number;
  name: string;
  /** The slot of the pieces that take it. */
  subType?: number;
  txt?: string;
  attribute?: string;
  /** Of building it in, and of taking it out again. */
  cost?: string;
  cleanCost?: string;
};
/** What the player may tick for automatic recycling (type 1), the cloud trader (2) and resolving (3). */
export type HuishouRow = { id: number; type: number; name: string /** "id#id" */; itemId: string; condition?: string };
/** How an item is taken apart; the first row of a group has its name and conditions ("id#id"). */
export type ResolveRow = {
  itemid: number;
  type: number;
  name?: string;
  condition?: string;
  txt?: string;
  /** "id#n&id#n" */
  harvest?: string;
  /** In its place while the condition `betterResolve` of `cm.global` holds. */
  superHarvest?: string;
};
/** Raw stones by item and stone level. */
export type YuanshiRow = { /** "id#n&id#n" */ cost: string };
/** Clothes, weapons, footprints, titles, emblems and mounts of the wardrobe. */
export type TitleRow = {
  id: number;
  name?: string;
  /** What a level of it gives. */
  attribute?: string;
  /** 0 cloth, 1 weapon, 2 footprint, 3 title, 4 emblem, 9 mount. */
  type: number;
  /** "male/female", as the two effects. */
  model: string;
  /** 2: a whole body, without weapon and hat. */
  roles?: number;
  effect?: string;
  sceneEffect?: string;
  /** An effect of the scene: a footprint's, a title's, an emblem's. */
  specially?: number;
  /** Cloths and weapons: 0 ordinary, 1 special, 2 classic. */
  paging?: number;
  /** Its place among its like. */
  index?: number;
  /** Where it is to be had. */
  showText?: string;
  /** Listed before it is owned: 0 never, 1 for the player, 2 for the hero, otherwise for both. */
  isShow?: number;
  /** The highest level, and the item that one level takes. */
  upgrade?: number;
  needItem?: number;
  /** Of `cm.attgrowup`. */
  growupId?: number;
};
/** A step of a guardian: its stage and the stars in it. `newid` is the next one. */
export type ShouhuRow = {
  id: number;
  type: number;
  level: number;
  xlevel: number;
  attribute: string;
  /** Of the next step. */
  cost?: string;
  newid?: number;
  icon?: string;
  /** The buff that its talent begins as. */
  tianfu?: number;
  effect?: number;
};
/** A guardian's talent, a buff; without a price it is the last one. */
export type ShouhutfRow = { tianfuid: number; type: number; cost?: string };
/** What a guardian learns. */
export type ShouhuSkillRow = { skillid: number; icon: string; type: number };
/** Wings. */
export type RingRow = {
  id: number;
  model: string;
  name?: string;
  /** How many grades it has grown. Not 0: it has a ring of light. */
  group?: number;
  /** Of the scene. */
  effect?: number;
  /** The ring of light in windows. */
  showeffect?: number;
  /** How many levels lie below this one, with it. */
  totalLv?: number;
  /** Blessing that fills this level, and what one step takes; the last level has none. */
  costValue?: number;
  cost?: string;
  /** A list for each career when joined by "&". */
  attribute?: string;
};
/** A level of the footprints; `cost` and `condition` are the player's, `yxCost` and `condition1` the hero's. */
export type FootprintRow = Omit<RingRow, 'model'> & { yxCost?: string; condition?: string; condition1?: string };

/** Where an item comes from: ids of `iconLinker` joined by "&", `bset` of them shown at once; shop rows joined by "#". */
export type WayGeterRow = { name?: string; iconLink?: string; bset?: number; storeId?: string };
export type IconLinkerRow = {
  id: number;
  txt: string;
  icon: string;
  link: string;
  conditions?: string;
  /** Higher ones come first. */
  recommend: number;
};

/** How something is made: by group and sub-group, a list of these. */
export type CompoundRow = {
  id: number;
  name: string;
  /** Whose recipe: 1 the player's, 2 the hero's. */
  hero: number;
  /** "id#n" */
  product: string;
  /** "id#n&id#n" */
  itemid1: string;
  condition?: string;
  condition2?: string;
  /** 998 with `prompt`: only tells how the product is got. 7: the batch is limited by level. */
  type?: number;
  /** A worn piece may be used up. */
  type2?: number;
  /** The batch dialog counts the worn piece. */
  type3?: number;
  /** Forged, for exactly what it names, and also when a piece as good is worn. */
  tab?: number;
  prompt?: number;
  /** 1: asks first. */
  prompt1?: number;
  /** Goes through the batch dialog. */
  prompt2?: number;
  /** Warns that improved pieces cannot be used. */
  tiptype?: number;
  /** Ten-thousandths. */
  probability?: number;
  quickCost?: string;
};
/** Three pieces of a rank become one of the next; `type` 13 trigrams, 12 and 14 divine weapons. */
export type ComposeRow = { id: number; type: number /** "id#n" */; needitem2: string; targetId: number };
