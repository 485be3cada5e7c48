// The slots that rise by nirvana.
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
export const NIRVANA_SLOTS = [...range(1, 10), ...range(41, 44), ...range(49, 54), ...range(159, 210), ...range(408, 413)];
