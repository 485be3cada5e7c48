// Lists that the configuration fills once it is loaded (`CommonUtils.setGlobalConfigValue`); until then they hold what works without it.
import { fresh } from '../utils/fresh.ts';

export const constants = fresh(() => ({
  /** Lines kept of each chat channel. */
  CHAT_MSG_MAX_LEN: 100,
  /** What the settings use by themselves: eight potions, instant potions, random stones, return stones. */
  chiyaoItem: [[]] as number[][],
  /** Milliseconds between two potions, for each list. */
  chiyaoCD: [] as number[],
  /** Potion packs by kind. */
  yaobao: {} as Record<string, number[]>,
  TrainRooms: [] as number[],
  TrainRoomCoin: [] as number[],
  /** The plain body of each career, career 1 first. */
  JJ_SHOWMODELARR: [9003, 9003, 9003],
  heji_skillspecial: [] as number[],
  /** The common cool-down of each career in milliseconds, career 1 first. */
  CarrerCommonCd: [800, 800, 800],
}));
