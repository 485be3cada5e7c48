// With what the windows of the guilds' battles open.
import { Long } from '../../src/net/Long.ts';
import { UIType } from '../../src/ui/uiTypes.ts';

export const opened = {
  [UIType.guildFightCarrier]: [{ name: '剑吹雪', x: 15, y: 21 }],
  [UIType.invincibility]: [12],
  [UIType.captureProgress]: [{ cfgId: 1, occupyTime: Long.Zero }],
};
