import { BEASTS, TRIALS, trialGoal, trialOf } from '../../roles/beasts.ts';
import type { Rows } from '../../tables.ts';

const WORDS = ['寻踪', '试胆', '结契'];
export const rows: Rows<'shenxuantask'> = Object.fromEntries(
  BEASTS.flatMap(({ prey, way }, at) =>
    Array.from({ length: TRIALS }, (_, i) => {
      const [type, group] = [at + 1, i + 1];
      const id = trialOf(type, group);
      return [
        id,
        {
          id,
          type,
          group,
          txt: `<font color="#f7d187">${WORDS[i]}</font>`,
          link: `2#${way}#${prey}`,
          goals: String(trialGoal(type, group)),
        },
      ];
    }),
  ),
);
