import { DataBase } from './DataBase.ts';

/** The battles' tab of the window that several servers share, and the strongholds, which have no button there. */
export const DaKuafuyrzc = 1;
export const DaKuaqzjd = 2;
export class KuafuData extends DataBase<'kuafu'> {
  /** Pages of its window. */
  static readonly Kuafuzz = 1;
  static readonly bossSky = 2;
  bossList: readonly unknown[] = [];
  /** The player is on a map that several servers share. */
  iskuafu = false;
}
