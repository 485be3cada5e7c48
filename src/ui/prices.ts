// Where 灵符 are asked for: a key that is pressed in passing must not spend them.
import type { Container } from 'pixi.js';
import { cm } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { ItemCol } from '../tables/items.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';

const CHARMS = 2;

/** Prices show their picture, and questions name them. What is shown beside a button that is `free` is no price. */
export function showsPrice(at: Container): boolean {
  if (!at.visible) return false;
  if (at instanceof Image) return at.source === CommonUtils.getMoneyIcon(CHARMS);
  if (at instanceof Label) return /[？?]/.test(at.text) && at.text.includes(cm.item[CHARMS]?.[ItemCol.name] ?? '灵符');
  return at.children.some(showsPrice);
}
