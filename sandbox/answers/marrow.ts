// What a role is told of its washed marrow when it enters.
import { entering } from '../game/answers.ts';
import { tellMarrow } from '../roles/marrow.ts';

export const marrowEntering = entering('role', tellMarrow);
