// The current map.
import { DataBase } from './DataBase.ts';

export class MapData extends DataBase<'map'> {}
