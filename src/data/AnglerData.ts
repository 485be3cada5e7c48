// The red-dot engine.
import { DataBase } from './DataBase.ts';

export class AnglerData extends DataBase<'angler'> {}
