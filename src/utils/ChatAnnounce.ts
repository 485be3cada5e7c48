// The texts of announcements: what players are called joins them escaped.
import { cm } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from './Html.ts';
import { escapeMarkup } from './markup.ts';

/** How each kind of placeholder shows its value; others show it plainly. */
const SHOWN: Record<string, (value: string) => string> = {
  u: (name) => Html.str(name, 'heading'),
  c: (guild) => Html.str(guild, 'blue'),
  i(id) {
    const item = cm.item[id];
    return Html.str(item?.[ItemCol.name] ?? '', Html.ofQuality(item?.[ItemCol.quality]));
  },
};

export const ChatAnnounce = {
  /** The announcement's number, then a value for each placeholder; one with a number takes the value of that place. */
  getContent([id = '', ...values]: readonly string[]): string {
    let next = 0;
    return (cm.announce[id]?.announce ?? '').replace(/\{([a-z]|\d+)\}/g, (_, kind: string) => {
      const value = values[/\d/.test(kind) ? Number(kind) : next++] ?? '';
      return (SHOWN[kind] ?? escapeMarkup)(value);
    });
  },
};
