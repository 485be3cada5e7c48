// Tasks.
import { DataBase } from './DataBase.ts';

export class TaskData extends DataBase<'task'> {}
