// A step of the loading: what fails is tried again with growing pauses, then when the player wants it.
import { type Kind, type Kinds, resources } from '../../engine/resources.ts';
import { clock, uim } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { LoadingWindow } from './LoadingWindow.ts';

/** Milliseconds before each try that the game makes by itself. */
const PAUSES = [1000, 3000, 8000];

export const loadingWindow = (): LoadingWindow =>
  (uim.getUI<LoadingWindow>(UIType.loading) ?? uim.show(UIType.loading, null, false)) as LoadingWindow;

export async function attempt<T>(what: string, step: () => Promise<T>): Promise<T> {
  for (let tries = 0; ; tries++) {
    try {
      const done = await step();
      if (tries) loadingWindow().setFailure('');
      return done;
    } catch (error) {
      console.warn(`${what}:`, error);
    }
    const pause = PAUSES[tries];
    if (pause) {
      loadingWindow().setFailure(`${what}加载失败，${pause / 1000}秒后重试`);
      await new Promise<void>((go) => clock.after(pause, go));
    } else {
      await loadingWindow().askAgain(`${what}加载失败，请检查网络后重试`);
      tries = -1;
    }
  }
}

/** A file that is read once and then not held any longer; one that failed to be of use can so be fetched anew. */
export async function fetchOnce<K extends Kind>(address: string, kind: K): Promise<Kinds[K]> {
  loadingWindow().showScript(address);
  const file = await resources.load(address, kind);
  resources.release(address);
  return file;
}
