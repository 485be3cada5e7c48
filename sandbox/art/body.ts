// Flesh and hair hung on the joints: hair and build tell the sex, headgear and colour the career.
import type { Film, Paint } from './film.ts';
import type { Joints } from './movement.ts';
import { BOTH, type Color, within } from './numbers.ts';
import type { Place } from './space.ts';

const { abs, sin } = Math;

export type Sex = 'm' | 'f';
export type Hair = 'short' | 'tail' | 'long' | 'buns' | 'bald';
export type Person = { sex: Sex; hair: Color; style: Hair; beard?: Color; skin?: Color };

const face =
  (sex: Sex, hair: Color): Paint =>
  (x, y, z) => {
    const a = abs(x);
    if (z < 0 || y > 0.5 - 0.3 * a * a + 0.09 * sin(x * 16 + 1)) return z > 0 && hair;
    if (within(a, y, 0.37, -0.1, 0.135, 0.24)) return within(a, y, 0.32, 0.02, 0.045, 0.07) ? '#ffffff' : y < -0.2 ? '#68422c' : '#18100c';
    if (sex === 'f' ? within(a, y, 0.52, 0.06, 0.1, 0.05) : within(a, y, 0.37, 0.27, 0.17, 0.04)) return '#322018';
    return within(a, y, 0.62, -0.34, 0.17, 0.1) ? '#ee9c80' : within(x, y - 1.6 * x * x, 0, -0.49, 0.11, 0.03) && '#96463c';
  };

const BAND: Color = '#d23b2f';
/** What hangs or stands off the head. */
const HAIR: Record<Hair, (f: Film, b: Joints, hair: Color) => void> = {
  short() {},
  bald() {},
  tail(f, b, hair) {
    locks(f, b.head, hair);
    let tail = b.head.at(0, 12, -13).pitch(-50);
    for (let i = 0; i < 6; i++) {
      f.ball(tail.at(0, 3), i ? 6.6 - i * 0.6 : 4, 7, i ? 5.6 - i * 0.5 : 4, i ? hair : BAND, { fold: 0.2 });
      tail = tail.at(0, 7).pitch(-36 + i * 3 + b.blow * 0.5); // the wind takes it
    }
  },
  long(f, b, hair) {
    locks(f, b.head, hair);
    f.ball(b.head.at(0, -4, -10).pitch(b.blow).at(0, -9), 13, 18, 7, hair, { fold: 0.25, folds: 16 });
  },
  buns(f, b, hair) {
    locks(f, b.head, hair);
    for (const s of BOTH) {
      const bun = b.head.at(s * 12, 14, -4);
      f.ball(bun, 7, 7, 7, hair, { fold: 0.3 });
      f.rod(bun.roll(s * -40).at(0, -5), 5.6, 1.4, 5.6, BAND);
    }
  },
};
function locks(f: Film, head: Place, hair: Color): void {
  for (const s of BOTH) f.ball(head.roll(s * 6).at(s * 13.5, -8, 3), 3.4, 12, 4.6, hair);
}

export function body(f: Film, b: Joints, { sex, hair, style, beard, skin = sex === 'm' ? '#f0c299' : '#fad8b8' }: Person): void {
  const linen: Color = '#d9cbb0';
  const wool: Color = '#4b382a';
  const w = b.slim;
  for (const { thigh, shin, foot } of b.legs) {
    f.rod(thigh.at(0, -7), 4.8, 7, 5, wool, { top: 1.15 });
    f.rod(shin.at(0, -6), 4.2, 8, 4.4, wool, { top: 1.15 });
    f.ball(foot.at(0, 0, 2), 4.6, 3.6, 7, '#33231a');
  }
  for (const { upper, fore, hand } of b.arms) {
    f.rod(upper.at(0, -5), 4, 6, 4, linen, { top: 1.1 });
    f.rod(fore.at(0, -4.5), 3.6, 6.5, 3.6, skin, { top: 1.1 });
    f.ball(hand, 4.4, 4.4, 4.4, skin);
  }
  f.ball(b.waist.at(0, 2), 9.5 * w, 8, 7.5, wool);
  f.ball(b.chest.at(0, -3), 12 * w, 12, 8.5, linen);
  f.rod(b.chest.at(0, 9), 4.5, 5, 4.5, skin);
  const bald = style === 'bald';
  f.ball(b.head, 14.5, 14.5, 14, skin, { glow: 0.45, paint: face(sex, bald ? skin : hair) });
  if (!bald) f.ball(b.head.at(0, 3.2, -3), 16, 15, 15, hair, { fold: 0.22, folds: 14 });
  if (beard) f.ball(b.head.at(0, -12, 10).pitch(-10), 6, 11, 3.4, beard, { fold: 0.3, folds: 12 });
  HAIR[style](f, b, hair);
}
