// Where 灵符 are asked for: a key that is pressed in passing must not spend them.
import type { Container } from 'pixi.js';
import { UseConsumption } from '../controls/UseConsumption.ts';
import { cm } from '../globals.ts';
import type { Button } from '../kit/button.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { ItemCol } from '../tables/items.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';

const CHARMS = 2;

/** Prices show their picture, and questions name them. A price that belongs to another button doesn't count. */
export function asksForCharms(at: Container, button: Button): boolean {
  if (!at.visible) return false;
  if (at instanceof Image) return at.source === CommonUtils.getMoneyIcon(CHARMS);
  if (at instanceof Label) return /[？?]/.test(at.text) && at.text.includes(cm.item[CHARMS]?.[ItemCol.name] ?? '灵符');
  if (at instanceof UseConsumption && at.pays && at.pays !== button) return false;
  return at.children.some((child) => asksForCharms(child, button));
}
