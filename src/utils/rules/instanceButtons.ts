// The buttons that only some maps have.
import { cm, gd } from '../../globals.ts';

export const FBButtonID = { hj: 1, guwu: 2, zhanjiang: 3, jiuguan: 4, guozhan: 5, guide: 6 } as const;
const HJ_PLAYS = [22, 24, 25, 26, 36];
const NATION_WAR = 188;
/** Whether the current map has an instance button. */
export const checkFuBenBtn = (button: number): boolean => {
  const { config, curMapId } = gd.map;
  if (!config) return false;
  if (button === FBButtonID.hj) return HJ_PLAYS.includes(cm.mapPlay[curMapId]?.mapType ?? 0);
  if (button === FBButtonID.guwu) return cm.guwu[curMapId] !== undefined;
  return config.cls === NATION_WAR;
};
