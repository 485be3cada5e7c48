// The bodies that everybody wears until their own pictures are there: fetched once, at the start, and kept.
import { actionLoader, cacheManager } from '../../globals.ts';
import { ActionLoader, type ActionWaiter } from '../cache/ActionLoader.ts';
import type { AnimationPlayerData } from '../cache/AnimationPlayerData.ts';
import { Action } from './actions.ts';

const FEMALE = 2;
export const defaultBody = (sex: number): number => (sex === FEMALE ? 9004 : 9003);
const keeper: ActionWaiter = { loadComplete: (sourceId) => cacheManager.addReference(sourceId) };

export const DefaultBody = {
  load(): void {
    for (const action of [Action.stand, Action.walk, Action.attack, Action.cast, Action.hit, Action.die])
      for (const sex of [1, FEMALE]) actionLoader.load(defaultBody(sex), action, keeper);
  },
  get(sex: number, action: number): AnimationPlayerData | undefined {
    const find = (wanted: number) => cacheManager.skinCache.get(ActionLoader.sourceId(defaultBody(sex), wanted));
    return find(action) ?? find(Action.stand);
  },
};
