import type { Rows } from '../../tables.ts';

const [HARDER, SOFTER] = ['造成的伤害提高', '受到的伤害降低'];
type Suit = { cards: readonly number[]; quality: number; name: string; does: string; gives: 'deals' | 'spares' };
export const SUITS: readonly Suit[] = [
  { cards: [5005, 5006], quality: 1, name: '火上浇油', does: HARDER, gives: 'deals' },
  { cards: [5002, 5003], quality: 2, name: '百步穿杨', does: HARDER, gives: 'deals' },
  { cards: [5001, 5004], quality: 3, name: '义薄云天', does: SOFTER, gives: 'spares' },
  { cards: [5001, 5003, 5004], quality: 3, name: '三足鼎立', does: SOFTER, gives: 'spares' },
];
export const SUIT_STARS = [1, 2, 3, 4, 5];
/** In per cent: they do more with every star. */
export const suitGives = (star: number, quality: number): number => star + quality;
export const rows: Rows<'cardSuit'> = Object.fromEntries(
  SUITS.map(({ cards, quality, name, does }, i) => [
    i + 1,
    Object.fromEntries(
      SUIT_STARS.map((star) => [
        star,
        { cardId: cards.join('#'), quality, star, name: `${name}（${star}星）`, describe: `${does}${suitGives(star, quality)}%` },
      ]),
    ),
  ]),
);
