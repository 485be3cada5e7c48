import { DataBase } from './DataBase.ts';

export class SpiritPetData extends DataBase<'spiritPet'> {
  spiritPet?: { servantId: number };
}
