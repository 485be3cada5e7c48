// The war of gods and demons.
import { list, long, nothing, record, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shenmo = module({
  id: 194,
  name: 'ShenmoModel',
  requests: {
    send2: [],
  },
  replies: {
    194001: record({ bossId: long, state: varint, bossName: text, overTime: long }),
    194005: record({ groupDemon: list(long), groupGod: list(long), noGroup: list(long) }),
    194006: varint,
    194007: nothing,
  },
});
