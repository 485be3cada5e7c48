// With what the gallery opens the bag's dialogs.
import { Long } from '../../src/net/Long.ts';

export const opened = { 683: [1, [3001, Long.Zero, -1, 99]] };
