// Binds every routing table of this folder to its protocol model.
import { net } from '../globals.ts';
import type { ModelBase } from '../net/ModelBase.ts';
import { Control } from './control.ts';

const files = import.meta.glob<object>(['./*.ts', '!./*.test.ts', '!./GameObserverManager.ts'], { eager: true });

export class GameObserverManager {
  /** Before the first message is handled, and before any window observes a model. */
  init(): void {
    const models = net as Record<string, { ins(): ModelBase }>;
    for (const file of Object.values(files)) {
      for (const one of Object.values(file)) if (one instanceof Control) models[one.module.name]?.ins().addObserver(one);
    }
  }
}
