// What an item cell shows: the item, what is known of this one piece, and the marks of the window that owns the cell.
import type { Long } from '../../net/Long.ts';
import type { ItemRow } from '../../tables/items.ts';
import type { ItemRecord } from './records.ts';

export class GridData {
  showeff = true;
  double = false;
  hideGrid = false;
  /** The place in its bag, from 0. */
  gridIndex = Number.NaN;
  /** 1 the player, 2 the hero. */
  heroType = 1;

  // Absent parts are unknown, not 0: which ones are there depends on who made the object.
  declare itemId?: number;
  declare config?: ItemRow;
  declare lid?: Long;
  declare count?: number;
  /** The server slot of a worn piece. */
  declare index?: number;
  /** Where the slot stands in its page. */
  declare clientIndex?: number;
  /** Expires then, in server seconds. */
  declare time?: number;
  declare bind?: number;
  declare extraType?: number[];
  declare extraValue?: number[];
  /** 1: may be offered in the auction house. */
  declare business?: number;
  /** 1: may be devoured. */
  declare devour?: number;
  declare stoneLevel?: number;
  declare improveLevel?: number;
  declare jingLianLevel?: number;
  declare refineSoulLevel?: number;
  declare starArm?: number;
  declare mohun?: number;
  declare shenbingBox?: number;
  declare shenbingPercent?: number;
  declare shenbingTeshu?: number;

  /** The list that shows the cell: 2 the bag, 3 the warehouse, 4 the trade, 8 and 9 what player and hero wear. */
  declare from?: number;
  /** An empty cell. */
  declare isNull?: boolean;
  /** Locked: beyond the bag's size. */
  declare bagSuo?: boolean;
  /** Kept free for the quick-use bar. */
  declare handItem?: boolean;
  /** Of a material: how many there are, when it is not just what lies in the bag. */
  declare owned?: number;
  declare selected?: boolean;
  declare selectedHover?: boolean;
  declare hidebg?: boolean;
  declare showRed?: boolean;
  /** The player has it already: a stamp says so. */
  declare taken?: boolean;
  /** Out of print. */
  declare jueban?: boolean;
  /** Covered by a dark mask. */
  declare showRect?: boolean;
  declare showHint?: boolean;
  declare hideGridEff?: boolean;
  /** What limits the ways to get a piece that a box shows. */
  declare waylimit?: number;
  /** The pointer's place on the stage, for the tooltip. */
  declare xx?: number;
  declare yy?: number;
  /** A short mark on the cell. */
  declare param?: string | number;
  declare fromBean?: ItemRecord['fromBean'];
  declare bestAttBean?: ItemRecord['bestAttBean'];
  declare jiPinBean?: ItemRecord['jiPinBean'];
  declare itemStarBean?: ItemRecord['itemStarBean'];
  declare healStoneBean?: ItemRecord['healStoneBean'];
  declare mingWenListBean?: ItemRecord['mingWenListBean'];
  declare goals?: ItemRecord['goals'];
  declare extraExp?: ItemRecord['extraExp'];
}

export class ItemGridData extends GridData {}
export class MailItemGridData extends ItemGridData {
  /** The attachment was taken. */
  getShow = false;
  showGray = false;
}
/** Equipment and records of the bag. */
export class BagEquipGridData extends GridData {}
/** A fragment of a divine weapon: `index` is its place, `sbid` the weapon's. */
export class ShenbingGridData extends GridData {
  sbid = 0;
}
