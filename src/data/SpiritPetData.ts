import { DataBase } from './DataBase.ts';

/** Spirit pets: nothing fills this. */
export class SpiritPetData extends DataBase<'spiritPet'> {
  spiritPet?: { servantId: number };
}
