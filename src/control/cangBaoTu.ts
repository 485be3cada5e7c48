// Treasure books.
import { gd } from '../globals.ts';
import { CangBaoTu } from '../net/modules/cangBaoTu.ts';
import { control } from './control.ts';

export const cangBaoTuControl = control(CangBaoTu, {
  88001: (dig) => gd.cangbaotu.setDig(dig),
  88002: (books) => gd.cangbaotu.setLeft(books),
});
