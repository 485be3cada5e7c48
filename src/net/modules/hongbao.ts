// Red envelopes that one is quick enough to open.
import { bool, record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Hongbao = module({
  id: 63,
  name: 'HongbaoModel',
  requests: {},
  replies: { 63003: record({ isSuc: bool, redEnvelopId: varint }) },
});
