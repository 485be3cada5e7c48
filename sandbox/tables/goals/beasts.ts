// What the sacred beasts want to see first.
import { BEASTS, TRIALS, trialGoal } from '../../roles/beasts.ts';
import type { Rows } from '../../tables.ts';
import { beasts } from '../../world/beasts.ts';

export const rows: Rows<'goals'> = Object.fromEntries(
  BEASTS.flatMap(({ prey }, at) =>
    Array.from({ length: TRIALS }, (_, i) => {
      const id = trialGoal(at + 1, i + 1);
      const name = beasts.find(({ look }) => look.id === prey)?.look.name ?? '';
      return [id, { id, desc: `击败${name}`, goInfo: `击败${name}`, count: 5 * (i + 1), monsterId: prey }];
    }),
  ),
);
