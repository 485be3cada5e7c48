// Places of the stage by name.
import { fresh } from '../utils/fresh.ts';

export const GlobelUtil = fresh(() => ({
  /** `bag`: where flying items land. */
  pointsDic: { bag: { x: 1072, y: 160 } },
}));
