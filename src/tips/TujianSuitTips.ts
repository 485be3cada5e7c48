// A suit of the monster atlas: its steps, green as far as they are reached.
import { cm, gd } from '../globals.ts';
import { getAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { TextTips } from './NormalTips.ts';

type Suit = { tujiangrp: number; type: number };
export class TujianSuitTips extends TextTips<Suit> {
  protected textOf({ tujiangrp, type }: Suit): string {
    const steps = cm.tujianSuit[tujiangrp] ?? [];
    const { jihuo } = gd.illustration.getOneGroupSuitInfo(steps, type);
    const told = steps.map(({ name, number, attribute }) => {
      const color = Logic.getCol(jihuo >= number ? 50 : 208);
      const title = Html.str(`${name}(${Math.min(jihuo, number)}/${number})`, color);
      return `${title}\n${getAttr(attribute, { nameColor: color, valueColor: color, isHero: type === 2 })}`;
    });
    return told.join('\n');
  }
}
