// Pictures of shops and of the auction house.
import { quality } from './icons.ts';
import { badge, type Recipe } from './plates.ts';
import { tag } from './words.ts';

const RED = ['#c8402c', '#7a1c14'] as const;
const TENTHS = [...'一二三四五六七八九'];
const PILES = ['rune-stone', 'ore', 'swap-bag', 'locked-chest', 'open-treasure-chest', 'mine-wagon'];

export const MARKET: Record<string, Recipe> = {
  follow: [24, 24, badge('round-star', ['#7d7263', '#4a4138'], 0.95)],
  'follow-on': [24, 24, badge('round-star', ['#fff1b8', '#e0a030'], 0.95)],
  auction_joined: [52, 22, tag('已出价', ['#3c7a3a', '#1d4a1c'], '#d8ffc8')],
  store_best: [40, 22, tag('热卖', RED, '#ffe0a8')],
  ...Object.fromEntries(TENTHS.map((tenth, i): [string, Recipe] => [`discount_${i + 1}`, [48, 24, tag(`${tenth}折`, RED, '#ffe0a8')]])),
  ...Object.fromEntries(
    PILES.map((name, i): [string, Recipe] => [`recharge_${i + 1}`, [80, 80, badge(name, ['#ffffff', quality(i + 1)[1]], 0.95)]]),
  ),
};
