import { MonsterKind } from '../../../src/tables/monsters.ts';
import type { Rows } from '../../tables.ts';

const cart = (id: number, name: string, model: number) => ({ id, name, type: MonsterKind.cart, model, head: `${model}` });
export const rows: Rows<'monster'> = { 141: cart(141, '低级镖车', 4401), 142: cart(142, '高级镖车', 4402) };
