import { uim } from '../globals.ts';
import type { TextId } from '../tables/names/texts.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

/** Opens the rules of a feature, or closes them: their text, or its number in `cm.lang`. */
export const showRules = (text: string | TextId, title?: string): void =>
  void uim.showOrHide(UIType.rules, Number(text) ? new UIData(text) : new UIData(0, text, title));
