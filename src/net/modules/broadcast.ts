// Announcements that are written out, for what no table foresees.
import { record, text } from '../fields.ts';
import { module } from '../module.ts';

export const Broadcast = module({
  id: 43,
  name: 'BroadcastModel',
  requests: {},
  /** Channels as in the announcements' table. */
  replies: { 43023: record({ channels: text, text }) },
});
