// Where a resource is fetched: under its content's hash when the manifest knows it, so that nothing old is ever shown.
import { gameVars } from '../host/gameVars.ts';
import { Logic } from '../utils/Logic.ts';
import { ResUrl } from './ResUrl.ts';

export function getVirtualUrl(path: string): string {
  if (Logic.isRemotePath(path)) return path;
  const name = decodeURIComponent(path);
  if (ResUrl.carries(name)) return `severResource/${path}`;
  if (Logic.isMiniGame()) return carried(name) ? path : gameVars.cdnServer + path;
  const entry = Object.hasOwn(gameVars.allManifast, name) ? gameVars.allManifast[name] : undefined;
  if (!entry) return gameVars.cdnServer + path;
  const dot = path.lastIndexOf('.');
  return `${gameVars.cdnServer}resource/${entry.v.slice(0, 2)}/${entry.v}_${entry.s}${dot < 0 ? '' : path.slice(dot)}`;
}
/** Files that a mini-game's package brings along; those of the second list are asked for only once. */
function carried(path: string): boolean {
  const once = gameVars.MLocalResource2.indexOf(path);
  if (once >= 0) gameVars.MLocalResource2.splice(once, 1);
  return once >= 0 || gameVars.MLocalResource.includes(path);
}
