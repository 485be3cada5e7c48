import type { Rows } from '../../tables.ts';

export const rows: Rows<'announce'> = {
  /** Somebody has found something good. */
  1001: { announce: '恭喜{u}获得了{i}！', channel: '3', sychannel: '3' },
  /** A guild has won. */
  1002: { announce: '{c}行会在{u}的带领下夺得了胜利！', channel: '4#3', sychannel: '4#3' },
};
