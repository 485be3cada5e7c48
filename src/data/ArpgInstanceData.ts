// What happens on the current map.
import { DataBase } from './DataBase.ts';

export class ArpgInstanceData extends DataBase<'arpgInst'> {}
