import { DataBase } from './DataBase.ts';

export class MaterialPartData extends DataBase<'material'> {}
