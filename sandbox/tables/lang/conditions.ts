import type { Rows } from '../../tables.ts';

/** How conditions read; each stands in `conditions` under the type that it belongs to. */
export const rows: Rows<'lang'> = {
  3001: { text: '等级需达到{0}级' },
  3004: { text: '开服第{0}天开启' },
  3005: { text: 'VIP需达到{0}级' },
  3006: { text: '英雄等级需达到{0}级' },
  3008: { text: '战斗力需达到{0}' },
  3009: { text: '英雄战斗力需达到{0}' },
  3010: { text: '当前平台暂未开放' },
  3011: { text: '需要加入行会' },
  3012: { text: '创建角色第{0}天开启' },
  3013: { text: '合服后开启' },
  3014: { text: '等级不超过{0}级' },
  3073: { text: '{0}需达到{1}' },
  3107: { text: '{0}需达到{1}级' },
};
