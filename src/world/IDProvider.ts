// Ids for what the client puts into the scene by itself: negative, where the server gives none.
import { Long } from '../net/Long.ts';

let last = 0;

export const IDProvider = {
  getEntityInsID(): Long {
    return Long.from(--last);
  },
};
