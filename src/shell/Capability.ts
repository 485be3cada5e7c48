// The layout, and how much memory and time the caches may take.
import { assign } from '../engine/assign.ts';
import { fresh } from '../utils/fresh.ts';
import { GameDefine } from './GameDefine.ts';

const MB = 1048576;
const start = () => ({
  /** True for the touch layout, false for the desktop layout. */
  mobileUI: true,
  ActionCacheMax: 400 * MB,
  LazyCacheMax: 360 * MB,
  WingCacheMax: 360 * MB,
  ActionLoadSlow: 540 * MB,
  MaxPeople: 500,
  ImageMaxCache: 30 * MB,
  /** How many pictures the image cache may drop in one sweep. */
  CLEAR_MAX_NUM: 20,
  IMPERATIVE_TIME: 2000,
  SKIN_TIME_OUT: 20000,
  EFFECT_TIME_OUT: 30000,
  /** Open full windows that cover the main screen on the touch layout. */
  onBack: 0,
  androidScale: 640 / 540,

  miniGameMediumCacheSize(): void {
    shrink({ action: 50, wing: 75, lazy: 40, slow: 85, images: 20, skins: 8000, clear: 15 });
  },
  miniGameLowCacheSize(): void {
    shrink({ action: 35, wing: 50, lazy: 30, slow: 55, images: 14, skins: 10000, clear: 20 });
  },
});
export const Capability = fresh(start);

type Budget = { action: number; wing: number; lazy: number; slow: number; images: number; skins: number; clear: number };
function shrink({ action, wing, lazy, slow, images, skins, clear }: Budget): void {
  assign(Capability, {
    ActionCacheMax: action * MB,
    WingCacheMax: wing * MB,
    LazyCacheMax: lazy * MB,
    ActionLoadSlow: slow * MB,
    ImageMaxCache: images * MB,
    SKIN_TIME_OUT: skins,
    EFFECT_TIME_OUT: skins,
    MaxPeople: 30,
    CLEAR_MAX_NUM: clear,
  });
  GameDefine.MAX_MAP_CACHE = 30;
}
