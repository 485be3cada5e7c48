// The sheet that a name stands for: a model's action, or an animation with a name of its own.
import { Action } from '../../src/world/animation/actions.ts';
import { RANKS, rows as ranks } from '../tables/junxian/ranks.ts';
import { isThing, thingFilm } from './divine.ts';
import { numbered } from './effectSheets.ts';
import { MOVIE, namedSheet, rankSheet } from './named.ts';
import { figureSheet, type Moving, posedSheet } from './sheets.ts';
import { groundFilm, isOnGround } from './strikes.ts';

/** Nothing for what doesn't move. Of a figure that stands `still` there is one frame, whichever way it faces. */
export function moving(name: string, still = false): Moving | null {
  if (name.startsWith(MOVIE)) return namedSheet(name.slice(MOVIE.length));
  const [found, model, action] = /^action\/(\d+)\/(\d+)$/.exec(name)?.map(Number) ?? [];
  if (found === undefined || model === undefined || action === undefined) return null;
  if (isThing(model)) return thingFilm(model);
  if (isOnGround(model)) return groundFilm(model);
  const rank = ranks[model - RANKS]?.name;
  if (rank) return rankSheet(rank);
  if (action === Action.posed) return posedSheet(model, still);
  return model >= 10000 && model < 20000 ? numbered(model) : figureSheet(model, action, still);
}
