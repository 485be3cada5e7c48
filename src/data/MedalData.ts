import { DataBase } from './DataBase.ts';

/** Medals: nothing fills this. */
export class MedalData extends DataBase<'medal'> {}
