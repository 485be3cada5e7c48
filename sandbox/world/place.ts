// Where a role stands; new ones begin at the edge of the hunting field.
import { part } from '../game/answers.ts';
import { field } from '../maps/field.ts';

export const place = part('place', () => ({ mapId: field.id, ...field.born }));
