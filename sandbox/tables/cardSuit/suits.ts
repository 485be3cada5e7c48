import { type Gift, gift } from '../../roles/gifts.ts';
import type { Rows } from '../../tables.ts';

type Suit = { cards: readonly number[]; quality: number; name: string; gives: 'deals' | 'spares' };
export const SUITS: readonly Suit[] = [
  { cards: [5005, 5006], quality: 1, name: '火上浇油', gives: 'deals' },
  { cards: [5002, 5003], quality: 2, name: '百步穿杨', gives: 'deals' },
  { cards: [5001, 5004], quality: 3, name: '义薄云天', gives: 'spares' },
  { cards: [5001, 5003, 5004], quality: 3, name: '三足鼎立', gives: 'spares' },
];
export const SUIT_STARS = [1, 2, 3, 4, 5];
/** They do more with every star. */
export const suitGift = ({ gives, quality }: Suit, star: number): Gift => gift[gives](star + quality);
export const rows: Rows<'cardSuit'> = Object.fromEntries(
  SUITS.map((suit, i) => [
    i + 1,
    Object.fromEntries(
      SUIT_STARS.map((star) => [
        star,
        {
          ...{ cardId: suit.cards.join('#'), quality: suit.quality, star, name: `${suit.name}（${star}星）` },
          describe: suitGift(suit, star).says,
        },
      ]),
    ),
  ]),
);
