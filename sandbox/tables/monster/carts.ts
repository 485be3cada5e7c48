import { MonsterKind } from '../../../src/tables/monsters.ts';
import type { Rows } from '../../tables.ts';

/** They carry it on their backs. */
const cart = (id: number, name: string, scale: number) => ({ id, name, type: MonsterKind.cart, model: 4009, head: '4009', scale });
export const rows: Rows<'monster'> = { 141: cart(141, '低级镖车', 80), 142: cart(142, '高级镖车', 100) };
