import type { Rows } from '../../tables.ts';

const SUITS = [
  { cards: [5005, 5006], quality: 1, name: '火上浇油', does: '攻击时有几率灼烧敌人，伤害' },
  { cards: [5002, 5003], quality: 2, name: '百步穿杨', does: '暴击伤害提高' },
  { cards: [5001, 5004], quality: 3, name: '义薄云天', does: '受到的伤害降低' },
  { cards: [5001, 5003, 5004], quality: 3, name: '三足鼎立', does: '所有属性提高' },
];
/** They do more with every star. */
export const rows: Rows<'cardSuit'> = Object.fromEntries(
  SUITS.map(({ cards, quality, name, does }, i) => [
    i + 1,
    Object.fromEntries(
      [1, 2, 3, 4, 5].map((star) => [
        star,
        { cardId: cards.join('#'), quality, star, name: `${name}（${star}星）`, describe: `${does}${star * 2 + quality * 2}%` },
      ]),
    ),
  ]),
);
