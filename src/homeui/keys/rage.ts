// How the rage grows between two messages, and which of the 60 pictures shows it.
import { DateUtil } from '../../utils/DateUtil.ts';

export type Rage = { curAnger: number; curRoundAngerTop: number; recoverAngerFullTime: { toNumber(): number } };
const STEPS = 60;

/** Seconds until it is full. */
export const rageLeft = ({ recoverAngerFullTime }: Rage): number =>
  Math.max(0, (recoverAngerFullTime.toNumber() - DateUtil.serverNow()) / 1000);
/** What it is a second later: never more than full. */
export function grownRage(rage: Rage, left = rageLeft(rage)): number {
  const { curAnger, curRoundAngerTop: top } = rage;
  return left > 1 ? Math.min(top, curAnger + (top - curAnger) / left) : top;
}
export const ragePicture = (anger: number, top: number): string =>
  top > 0 && anger >= top ? 'sk_hjd_1' : `heji_${anger > 0 && top > 0 ? Math.min(STEPS - 1, Math.ceil((STEPS * anger) / top) - 1) : 0}`;
