import { cm } from '../../globals.ts';
import { constants } from '../../shell/constants.ts';
import { splitNum } from '../packed.ts';

type Constants = typeof constants;
const numbers = (packed: string) => splitNum(packed, '#');
const lists = (packed: string) => packed.split('|').map(numbers);

/** The row of `cm.global` that fills each constant, and how it is packed. */
const ROWS: { [K in keyof Constants]: [id: number, read: (packed: string) => Constants[K]] } = {
  CHAT_MSG_MAX_LEN: [60001, Number],
  HpTipsSet: [60002, numbers],
  Speeds: [60003, numbers],
  chiyaoItem: [60004, lists],
  chiyaoCD: [60005, numbers],
  maiyaoStoreId: [60006, numbers],
  maiyaoDay: [60007, Number],
  yaobao: [60008, (packed) => Object.fromEntries(lists(packed).entries())],
  UnShowModelArr: [60009, numbers],
  TrainRooms: [60010, numbers],
  TrainRoomCoin: [60011, numbers],
  JJ_SHOWMODELARR: [60012, numbers],
  heji_skillspecial: [60013, numbers],
  CarrerCommonCd: [60014, numbers],
};

/** Once the tables are loaded; a constant without a row keeps its start value. */
export function setGlobalConfigValue(): void {
  for (const [name, [id, read]] of Object.entries(ROWS)) {
    const value = cm.global[id]?.value;
    if (value !== undefined) Object.assign(constants, { [name]: read(String(value)) });
  }
}
