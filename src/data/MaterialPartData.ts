import { DataBase } from './DataBase.ts';

/** Parts of materials: nothing fills this. */
export class MaterialPartData extends DataBase<'material'> {}
