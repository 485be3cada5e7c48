// Treasure hunts: who has found what, the stores that hold it until it is taken, and the questions that are asked once.
import { assign } from '../engine/assign.ts';
import { cm, net } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Hunt } from '../net/modules/hunt.ts';
import { Capability } from '../shell/Capability.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import type { ItemGridData } from './items/GridData.ts';
import { GridFactory } from './items/GridFactory.ts';
import { StoneCuts } from './StoneCuts.ts';

type Finds = Payload<typeof Hunt, 11007>['records'];
type Store = Payload<typeof Hunt, 11005>;
type Special = Payload<typeof Hunt, 11026>;
/** `desc` tells it in marked-up text. */
export type RecordMsg = { playerName: string; itemId: number; count: number; time: number; desc: string };

/** Cells a page. */
const PAGE = { touch: 123, desktop: 69 };
const BALLS = 35;

function createRecord(find: Finds[number]): RecordMsg | [] {
  const row = cm.item[find?.itemId ?? 0];
  if (!find || !row) return [];
  const item = Html.str(`${row[ItemCol.name]}${find.count > 1 ? `×${find.count}` : ''}`, Html.ofQuality(row[ItemCol.quality]));
  return { ...find, desc: `${Html.str(find.playerName, 'heading')} 获得了 ${item}` };
}
/** The newest first; the server tells the oldest first. */
const told = (finds: Finds): RecordMsg[] => finds.flatMap(createRecord).reverse();
const cells = ({ item }: Store): ItemGridData[] =>
  item.flatMap((one) => {
    if (!one) return [];
    const { uniqueId, itemId, count, ...rolled } = one;
    return assign(GridFactory.createItemGridVo(itemId, uniqueId, count), rolled);
  });

export class XunBaoData extends StoneCuts {
  showRewardDialog = true;
  /** Asks before each draw; shows its animation. */
  ask_xunbao = true;
  ask_jumpAnimation = false;
  /** Of everybody and of the player, newest first. */
  records: RecordMsg[] = [];
  myRecords: RecordMsg[] = [];
  /** The same by kind of hunt. */
  mibaoRecords: Record<number, RecordMsg[]> = {};
  mibaoMyRecords: Record<number, RecordMsg[]> = {};
  dayCount = 0;
  activitydayCount = 0;
  warehouses: ItemGridData[] = [];
  mibaoWarehouseData?: Store;
  xunlongck: ItemGridData[] = [];
  Xunbao8888Info?: Special;
  /** By treasure. */
  Xunbao8888List: Record<number, number> = {};
  /** Milestones of the equipment hunt, and its hunts of this week. */
  equipRecord: number[] = [];
  equipTime = 0;

  private readMilestones({ equipHuntExtInfo: more }: Payload<typeof Hunt, 11007>): void {
    if (more) assign(this as XunBaoData, { equipRecord: more.drawRecord, equipTime: more.weekHuntCount });
  }
  setRecordsInfo(finds: Payload<typeof Hunt, 11007>): void {
    this.readMilestones(finds);
    this.records = told(finds.records);
    this.myRecords = told(finds.record);
    this.dayCount = finds.huntCount;
    this.sendNotif('huntsToday', this.dayCount);
    this.sendNotif('huntRecords');
  }
  setRecordsMiBaoInfo(finds: Payload<typeof Hunt, 11007>): void {
    this.readMilestones(finds);
    this.mibaoRecords[finds.type] = told(finds.records);
    this.mibaoMyRecords[finds.type] = told(finds.record);
    this.sendNotif('secretRecords');
  }
  setActivityRecordsInfo({ huntCount, records }: Payload<typeof Hunt, 11014>): void {
    this.records = told(records);
    this.dayCount = huntCount;
    this.sendNotif('huntsToday', huntCount);
    this.sendNotif('huntRecords');
  }
  showHuntResult(result: Payload<typeof Hunt, 11003>): void {
    this.dayCount = result.huntCount;
    this.sendNotif('huntsToday', result.huntCount);
    this.sendNotif('specialHuntResult', result);
  }
  showActivityHuntResult(result: Payload<typeof Hunt, 11012>): void {
    this.activitydayCount = result.huntCount;
    this.sendNotif('huntsToday', result.huntCount);
    this.sendNotif('specialHuntResult', result);
  }

  setWareHouseInfo(store: Store): void {
    this.warehouses = cells(store);
    this.sendNotif('huntStore', Capability.mobileUI ? PAGE.touch : PAGE.desktop);
  }
  setWareHouseMiBaoInfo(store: Store): void {
    this.warehouses = cells(store);
    this.mibaoWarehouseData = store;
    this.sendNotif('secretStore', store);
  }
  setXunLongInfo(store: Store): void {
    this.xunlongck = cells(store);
    this.sendNotif('huntStore', Capability.mobileUI ? PAGE.touch : PAGE.desktop);
  }

  setXunbao8888Info(state: Special): void {
    this.Xunbao8888Info = state;
    this.count(state);
    this.sendNotif('specialHunts');
  }
  updateXunbao8888Info(result: Payload<typeof Hunt, 11025>): void {
    const { todayCount, summaryCount, huntCount } = result;
    this.Xunbao8888Info = { specialList: [], ...this.Xunbao8888Info, todayCount, summaryCount, huntCount };
    this.count(result);
    net.ActivityModel.ins().askGroup(BALLS);
    this.sendNotif('specialHuntResult', result);
  }
  private count({ specialList }: Special): void {
    for (const one of specialList) if (one) this.Xunbao8888List[one.treasureId] = one.count;
  }
  updateXunbao8888Log(finds: Finds): void {
    this.records = told(finds);
    this.sendNotif('huntRecords');
  }
  setEquipRecord(milestones: number[]): void {
    this.equipRecord = milestones;
    this.sendNotif('huntedPiece', milestones.at(-1));
  }
}
