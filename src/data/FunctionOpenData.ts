// Which features are open.
import { DataBase } from './DataBase.ts';

export class FunctionOpenData extends DataBase<'funcopen'> {}
