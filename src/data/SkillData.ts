// Skills of player and hero.
import { DataBase } from './DataBase.ts';

export class SkillData extends DataBase<'skill'> {}
