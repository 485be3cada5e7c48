import { DataBase } from './DataBase.ts';

export class QuestionData extends DataBase<'question'> {}
