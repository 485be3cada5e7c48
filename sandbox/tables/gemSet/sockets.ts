import type { Rows } from '../../tables.ts';
import { bySlot } from '../gains.ts';

const ARTIFACTS = Array.from({ length: 12 }, (_, i) => 159 + i);
const SOCKETS = [0, 1, 2, 3, 4];
export const rows: Rows<'gemSet'> = bySlot(ARTIFACTS, () =>
  bySlot(SOCKETS, (socket) => {
    const level = 35 + socket * 10;
    return {
      cost: `93401#${(socket + 1) * 10}`,
      condition: String(10_000 + level),
      condition1: String(70_000 + level),
      showCondition: `${level}级开启`,
      showCondition1: `英雄${level}级开启`,
    };
  }),
);
