// Binds every routing table of this folder to its protocol model.
import { net } from '../globals.ts';
import type { ModelBase } from '../net/ModelBase.ts';
import type { Control } from './control.ts';

const files = import.meta.glob<Record<string, Control>>(['./*.ts', '!./*.test.ts', '!./control.ts', '!./GameObserverManager.ts'], {
  eager: true,
});

export class GameObserverManager {
  /** Before the first message is handled, and before any window observes a model. */
  init(): void {
    const models = net as Record<string, { ins(): ModelBase }>;
    for (const file of Object.values(files)) {
      for (const control of Object.values(file)) models[control.module.name]?.ins().addObserver(control);
    }
  }
}
