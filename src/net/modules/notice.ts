// Texts that the server shows.
import { text } from '../fields.ts';
import { module } from '../module.ts';

export const Notice = module({
  id: 7,
  name: 'NoticeModel',
  requests: {},
  /** 7002 and 7003 tell why something was refused. */
  replies: { 7001: text, 7002: text, 7003: text, 7004: text, 7005: text },
});
