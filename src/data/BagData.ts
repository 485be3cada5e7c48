// The bag: items, currencies and counts.
import { DataBase } from './DataBase.ts';

export class BagData extends DataBase<'bag'> {}
