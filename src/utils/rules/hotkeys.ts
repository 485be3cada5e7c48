// Windows that have a key on the desktop.
import { UIType } from '../../ui/uiTypes.ts';

const HOTKEYS: Record<string, number> = {
  M: UIType.worldMap,
  O: UIType.store,
  P: UIType.auction,
  I: UIType.compound,
  F: UIType.guild,
  G: UIType.social,
  J: UIType.rebirth,
  K: UIType.wardrobe,
  L: UIType.forge,
  N: UIType.rankings,
  U: UIType.casting,
};
/** The window that a key of the desktop opens, 0 for none. */
export const getUIByKey = (key: string): number => HOTKEYS[key.toUpperCase()] ?? 0;
