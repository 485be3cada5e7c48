// Dragon patterns of player and hero.
import { module } from '../module.ts';
import { familyChanges, familyLists } from './items.ts';

export const Dragonpattern = module({
  id: 138,
  name: 'DragonpatternModel',
  requests: {},
  replies: { 138010: familyChanges, 138011: familyLists },
});
