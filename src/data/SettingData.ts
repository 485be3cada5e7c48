// Automatic protection and other rules of the settings.
import { DataBase } from './DataBase.ts';

export class SettingData extends DataBase<'setting'> {}
