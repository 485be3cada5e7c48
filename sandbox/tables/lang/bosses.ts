import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.personalBosses]: {
    text: '1. 每名个人首领每日可挑战2次，每次消耗挑战令。\n2. 副本内只有自己，击败首领后拾取奖励即可离开。\n3. 达到40级后，可额外消耗速胜符立即完成。',
  },
  [TextId.darkHalls]: {
    text: '1. 暗殿首领由所有玩家争夺，伤害最高者获得奖励。\n2. 所有暗殿共用奖励次数，次数会随时间恢复，也可购买。\n3. 奖励次数不足时无法进入暗殿。',
  },
};
