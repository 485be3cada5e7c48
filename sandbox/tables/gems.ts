// Gems of five kinds and ten levels: ids, names and strength are made from these.
export const GEMS = [
  [20, '攻击灵石', 'crystal-shine'],
  [21, '物防灵石', 'emerald'],
  [22, '魔防灵石', 'cut-diamond'],
  [23, '暴伤灵石', 'fire-gem'],
  [24, '混沌灵石', 'yin-yang'],
] as const;
export const GEM_LEVELS = 10;
export const gemId = (kind: number, level: number): number => 330_000 + kind * 100 + level;
/** Quality rises every other level. */
export const gemQuality = (level: number): number => Math.min(5, Math.ceil(level / 2));
export function gemAttributes(kind: number, level: number): string {
  const n = level * level * 2 + level * 4;
  const lines: Record<number, string> = {
    20: [4, 92, 94].map((id) => `${id}#${n}|${id + 1}#${n * 2}`).join('&'),
    21: `6#${n}|7#${n * 2}`,
    22: `20#${n}|21#${n * 2}`,
    23: `13#${level * 60}`,
    24: `64#${level}`,
  };
  return lines[kind] ?? '';
}
