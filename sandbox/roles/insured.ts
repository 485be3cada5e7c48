// Which pieces of a role are insured.
import { part } from '../game/answers.ts';

export const insured = part('insured', (): { lids: string[] } => ({ lids: [] }));
