// Server clock, calendar and state of the login.
import { DataBase } from './DataBase.ts';

export class ServerData extends DataBase<'serv'> {}
