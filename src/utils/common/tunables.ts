import { cm } from '../../globals.ts';
import { constants } from '../../shell/constants.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../packed.ts';

type Constants = typeof constants;
const numbers = (packed: string) => splitNum(packed, '#');
const lists = (packed: string) => packed.split('|').map(numbers);

/** The row of `cm.global` that fills each constant, and how it is packed. */
const ROWS: { [K in keyof Constants]: [id: GlobalId, read: (packed: string) => Constants[K]] } = {
  CHAT_MSG_MAX_LEN: [GlobalId.chatLines, Number],
  chiyaoItem: [GlobalId.potions, lists],
  chiyaoCD: [GlobalId.potionPauses, numbers],
  yaobao: [GlobalId.potionPacks, (packed) => Object.fromEntries(lists(packed).entries())],
  TrainRooms: [GlobalId.trainingRooms, numbers],
  TrainRoomCoin: [GlobalId.trainingCurrencies, numbers],
  JJ_SHOWMODELARR: [GlobalId.plainBodies, numbers],
  heji_skillspecial: [GlobalId.combinedSkillBuffs, numbers],
  CarrerCommonCd: [GlobalId.careerCooldowns, numbers],
};

/** Once the tables are loaded; a constant without a row keeps its start value. */
export function setGlobalConfigValue(): void {
  for (const [name, [id, read]] of Object.entries(ROWS)) {
    const value = cm.global[id]?.value;
    if (value !== undefined) Object.assign(constants, { [name]: read(String(value)) });
  }
}
