// Windows and effects that rules open and close.
import type { Container } from 'pixi.js';
import type { Box } from '../../engine/box.ts';

const SPECIAL = new Set([542, 541, 501, 671, 543, 797, 630, 609]);
/** Full windows of the touch layout that stand beside the scene and hide nothing. */
export const specialUI = (uiType: number): boolean => SPECIAL.has(uiType);
export const hideAllPopup = (): void => {};
export const showReliveDialog = (_data: unknown): void => {};
export const hideReliveDialog = (): void => {};
export const showSuitEff = (): void => {};
/** A text effect that plays once at a place of the stage. */
export const showFontEffect = (_name: string, _x: number, _y: number, _data?: unknown, _count = 1, _scale = 1): void => {};
/** Ends parts that a view made beside its skin. */
export const removeNew = (parts: readonly (Box | Container | null | undefined)[]): void => {
  for (const part of parts) part?.destroy();
};
