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
