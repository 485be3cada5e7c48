// The hero companion.
import { DataBase } from './DataBase.ts';

export class HeroData extends DataBase<'hero'> {}
