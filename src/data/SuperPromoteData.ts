import { DataBase } from './DataBase.ts';

export class SuperPromoteData extends DataBase<'superPromote'> {}
