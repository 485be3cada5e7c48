// Values kept on the device for each account and channel, as one text.
import { assign } from '../engine/assign.ts';
import { ports } from '../engine/ports.ts';
import { fresh } from '../utils/fresh.ts';
import { gameVars } from './gameVars.ts';

/** Mini-game hosts keep nothing unless the edition says so. */
const off = () =>
  (gameVars.isRK || gameVars.isLM || gameVars.isJV || gameVars.isULAN || gameVars.isMARLO || gameVars.isTEVRA || gameVars.isSORN) &&
  !gameVars.miniGameUseLocalCache;

const key = () => `vemq_${gameVars.username}_${gameVars.qudao}`;
const cache = fresh(() => ({ key: '', values: {} as Record<string, unknown> }));
/** Read again when another account has come. */
const record = () => {
  if (cache.key !== key()) LocalCache.initGlobal();
  return cache.values;
};

export const LocalCache = {
  /** Reads the record of the current account. */
  initGlobal(): void {
    assign(cache, { key: key(), values: {} });
    if (off()) return;
    try {
      const read: unknown = JSON.parse(ports.storage.getItem(key()) ?? '{}');
      if (read && typeof read === 'object' && !Array.isArray(read)) cache.values = { ...read };
    } catch (error) {
      console.warn('Failed to LocalCache initGlobal', error);
    }
  },
  getValue(name: string): unknown {
    const values = record();
    return Object.hasOwn(values, name) ? values[name] : undefined;
  },
  putValue(name: string, value: unknown): void {
    if (off()) return;
    const values = record();
    values[name] = value;
    LocalCache.setItem(cache.key, JSON.stringify(values));
  },
  /** Single keys of the device's storage. */
  getItem: (name: string): string | null => ports.storage.getItem(name),
  setItem(name: string, value: string | number): void {
    try {
      ports.storage.setItem(name, String(value));
    } catch (error) {
      console.warn(`localStorage setItem fail, key${name}`, error);
    }
  },
};
