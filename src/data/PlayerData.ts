// The own character.
import { DataBase } from './DataBase.ts';

export class PlayerData extends DataBase<'player'> {}
