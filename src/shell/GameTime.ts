// The clocks that members of the update lists get; deadlines are stamped on them.
import { clock } from '../globals.ts';

export type GameClock = { readonly totalGameTime: number };

const time: GameClock = {
  get totalGameTime() {
    return clock.now;
  },
};
export const GameTime = { Instance: time, InstanceLogic: time };
