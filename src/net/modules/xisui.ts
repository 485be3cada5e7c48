// Marrow washing.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Xisui = module({
  id: 195,
  name: 'XisuiModel',
  requests: {
    unused1: [1],
  },
  replies: {
    195002: record({ xiSuiLevel: varint, downLevel: varint }),
  },
});
