// What a level gives now and what the next one will give, in two columns.
import { gd } from '../globals.ts';
import type { Label } from '../kit/label.ts';
import { byRole } from '../utils/byRole.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Html } from '../utils/Html.ts';

type Gives = { readonly attribute?: string | undefined };
const [STRIP, RISES] = ['com_bg4', 'c_bg17'];
const LOOK = { height: 24 };

/** Before the first level the left column shows what the next one raises, at nothing; after the last the right one says so. */
export function nowAndNext([now, next]: readonly [Label, Label], role: number, has?: Gives, will?: Gives, full = '已满级'): void {
  const isHero = role === 2;
  const { career } = byRole(role, gd.player, gd.hero);
  const none = CommonUtils.getZeroAttr(will?.attribute, career);
  now.markup = CommonUtils.getAttr(has?.attribute ?? none, { isHero });
  next.markup = will ? CommonUtils.getAttr(will.attribute, { isHero, isCur: false }) : Html.str(full, 'good');
  strips(now);
  strips(next, !!will);
}
/** A strip behind each line, and an arrow beside it where the lines tell of growth. */
export function strips(label: Label, rises = false): void {
  CommonUtils.createAttrBgi(label, STRIP, { ...LOOK, ...(rises && { icon: RISES }) });
}
