// What improving a slot adds: weapon and trinkets raise the attack, by career, everything else what protects.
const HURTS = [1, 3, 8, 10, 402];

/** `n` is about one point of attack. */
export function gains(slot: number, n: number): string {
  const low = Math.round(n);
  const high = Math.round(n * 2.2);
  if (!HURTS.includes(slot)) return `1#${low * 18}|6#${low}|7#${high}`;
  return [4, 92, 94].map((id) => `${id}#${low}|${id + 1}#${high}`).join('&');
}
/** The same in words. */
export const toldGains = (slot: number, n: number): string => {
  const range = `${Math.round(n)}-${Math.round(n * 2.2)}`;
  return HURTS.includes(slot) ? `攻击 +${range}` : `生命 +${Math.round(n) * 18}　防御 +${range}`;
};
export const levels = <Row>(count: number, row: (level: number) => Row): Record<number, Row> =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [i + 1, row(i + 1)]));
/** The slots of the main equipment, and the special ones that can be tempered. */
export const MAIN = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
export const SPECIAL = [401, 402, 403, 404, 405, 406];
export const bySlot = <Row>(slots: readonly number[], row: (slot: number) => Row): Record<number, Row> =>
  Object.fromEntries(slots.map((slot) => [slot, row(slot)]));
