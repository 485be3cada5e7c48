// Binds every routing table of this folder to its protocol model.
import { net } from '../globals.ts';
import type { ModelBase } from '../net/ModelBase.ts';
import type { Module } from '../net/module.ts';
import { Control } from './control.ts';

const files = import.meta.glob<object>(['./*.ts', '!./*.test.ts', '!./GameObserverManager.ts'], { eager: true });

export class GameObserverManager {
  /** Before the first message is handled, and before any window observes a model. */
  init(): void {
    const models = net as Record<string, { ins(): ModelBase }>;
    const routed = new Map<Module, string>();
    for (const [path, file] of Object.entries(files)) {
      for (const one of Object.values(file)) {
        if (!(one instanceof Control)) continue;
        const { module } = one;
        const other = routed.get(module);
        if (other) throw new Error(`${module.name} is routed in ${other} and again in ${path}: a module has one control`);
        routed.set(module, path);
        models[module.name]?.ins().addObserver(one);
      }
    }
  }
}
