// Texts with numbered placeholders, given or configured.
import { cm } from '../globals.ts';
import type { TextId } from '../tables/names/texts.ts';

const fill = (template: string, values: unknown[]): string =>
  template.replace(/\{(\d+)\}/g, (placeholder, n) => (values[n] === undefined ? placeholder : String(values[n])));

export const Lang = {
  /** Values may come as one list. */
  get: (template: string, ...values: unknown[]): string => fill(template, Array.isArray(values[0]) ? values[0] : values),
  /** The text of `cm.lang`, nothing for an id without one. */
  getId: (id: TextId, ...values: unknown[]): string => Lang.get(cm.lang[id]?.text ?? '', ...values),
};
