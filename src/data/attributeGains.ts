// The lines that float up when attributes rise; the two ends of a range share one.
import { cm } from '../globals.ts';
import { RANGES } from '../utils/attributeRanges.ts';

export type AttributeMsg = { name: string; text: string };

export function gainLines(gains: readonly (readonly [id: number, gain: number])[]): AttributeMsg[] {
  const shown = new Map(gains.filter(([id, gain]) => gain > 0 && cm.attribute_score[id]?.show));
  const lines = new Map<string, string>();
  for (const [id, gain] of shown) {
    const range = RANGES.find(([min, max]) => id === min || id === max);
    // Ends that rise alike are told once.
    if (range) lines.set(range[2], [...new Set([range[0], range[1]].map((end) => shown.get(end) ?? 0))].join('-'));
    else lines.set(cm.attribute_score[id]?.description ?? '', cm.attribute_score[id]?.type === 2 ? `${gain / 100}%` : String(gain));
  }
  return [...lines].map(([name, text]) => ({ name: name.replace(/\s/g, ''), text: `+${text}` }));
}
