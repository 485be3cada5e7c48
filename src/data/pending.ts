// Rules of items that are about to land beside `Logic` and in the bag; gone with them.
import type { Long } from '../net/Long.ts';

export const pending = {
  getHjSkillId: (): number | undefined => undefined,
  getAllPower: (_row: unknown): number => 0,
  judge7: (_piece: unknown): [gain?: number] => [],
  check_item_can_be_use: (_row: unknown, _lid: Long): boolean => false,
  updatecck: (_lid: Long): void => {},
  sendReqUseItem: (_count: number, _itemId: number): void => {},
};
