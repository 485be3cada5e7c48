// Packed texts of the configuration: numbers and entries joined by signs, as "1#19|36#15" or "101#2&102#5".

/** "3#0#12" with "#" is [3, 0, 12]; nothing gives an empty list. */
export function splitNum(packed: string | number | null | undefined, sign: string, limit?: number): number[] {
  if (packed === '' || packed === null || packed === undefined) return [];
  return String(packed).split(sign, limit).map(Number);
}

/** An item and how many, or an attribute and its value. */
export type Pair = [id: number, count: number];

/** Entries of two numbers joined by "#": items are joined by "&", attributes by "|". */
export function pairs(packed: string | null | undefined, sign: '&' | '|' = '&'): Pair[] {
  if (!packed) return [];
  return packed
    .split(sign)
    .map((entry) => splitNum(entry, '#', 2))
    .map(([id = 0, count = 0]) => [id, count]);
}
export const packPairs = (list: readonly Pair[], sign: '&' | '|' = '&'): string => list.map((pair) => pair.join('#')).join(sign);

/** The part of one career in a text that has one for each, joined by `sign`; a text without parts holds for all. */
export function careerPart(packed: string | null | undefined, career: number, sign = '&'): string {
  const parts = (packed ?? '').split(sign);
  return (parts.length > 1 ? parts[career - 1] : parts[0]) ?? '';
}
/** "10#20#50": the price of the next purchase after `bought`; the last one stays. */
export const priceAfter = (packed: string | number | null | undefined, bought: number): number => {
  const prices = splitNum(packed, '#');
  return prices[Math.min(bought, prices.length - 1)] ?? 0;
};
/** An attribute list with every value multiplied, and rounded down. */
export const multiplied = (attributes: string | undefined, by: number): string =>
  (attributes ?? '').replace(/#(\d+)/g, (_, value) => `#${Math.floor(Number(value) * by)}`);
