// On the battlefield everybody belongs to the demons or to the gods.
import { Shenmo } from '../../src/net/modules/shenmo.ts';
import type { Scene } from './Scene.ts';

export const BATTLEFIELD = 88;

/** Whoever comes evens the camps out; all hear who stands where. */
export function tellCamps(scene: Scene): void {
  const ids = [...scene.people].map(({ id }) => id);
  scene.tell(Shenmo, 194005, { groupDemon: ids.filter((_, i) => i % 2), groupGod: ids.filter((_, i) => i % 2 === 0) });
}
