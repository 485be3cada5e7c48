import { DataBase } from './DataBase.ts';

export class MedalData extends DataBase<'medal'> {}
