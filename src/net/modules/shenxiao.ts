// Zodiac pieces of player and hero.
import { module } from '../module.ts';
import { familyChanges, familyLists } from './items.ts';

export const Shenxiao = module({
  id: 47,
  name: 'ShenxiaoModel',
  requests: {},
  replies: { 47008: familyLists, 47009: familyChanges },
});
