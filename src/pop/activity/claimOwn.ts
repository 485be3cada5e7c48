// Activities that give or sell one thing and have no goals: it is claimed as goal 0 of type 0.
import { net } from '../../globals.ts';

export const claimOwn = (activityId: number): void => net.ActivityModel.ins().claim(activityId, 0, 0, 1);
