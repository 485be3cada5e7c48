// The base of every data singleton: a subject with the notifications that stand under its name.
import { Subject } from '../utils/Subject.ts';
import type { Notifications } from './notifications.ts';

export class DataBase<Name extends keyof Notifications> extends Subject<Notifications[Name]> {}
