// Joins a class with its skin: `class GemPop extends skinned(PopCommon, GemPopSkin)`.
import type { Box } from '../engine/box.ts';
import type { Parts, Skin } from './skin.ts';

/** `Base` with the parts of `skin` as typed members; they exist as soon as the object is added, never in its constructor. */
export function skinned<B extends Box, S extends Skin>(Base: abstract new () => B, skin: S): new () => B & Parts<S> {
  class Skinned extends (Base as unknown as new () => Box) {}
  Object.defineProperty(Skinned.prototype, 'skin', { value: skin });
  return Skinned as never;
}
