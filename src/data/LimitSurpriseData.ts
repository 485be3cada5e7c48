import { DataBase } from './DataBase.ts';

export class LimitSurpriseData extends DataBase<'surprise'> {}
