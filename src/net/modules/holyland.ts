// Holy places.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const place = record({ duplicateId: varint, state: varint, count: varint });

export const Holyland = module({
  id: 164,
  name: 'HolylandModel',
  requests: {},
  replies: { 164001: records(place), 164006: place },
});
