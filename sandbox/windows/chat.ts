// Whose name the gallery taps in a chat.
import { Long } from '../../src/net/Long.ts';

export const opened = { 786: [undefined, Long.from(2), '白芷'] };
