import { goalNumber, groups, MASTER } from '../../activities/masterTrial.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'master'> = {
  [MASTER]: Object.fromEntries(
    groups.map(({ id, day, group, name, goals }) => [
      id,
      { id, day, group, name, goals: goals.map((_, at) => goalNumber(id, at)).join('#') },
    ]),
  ),
};
