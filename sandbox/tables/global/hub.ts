import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** Carts across servers: robbed so often at most. */
  9604: { value: '0#3' },
  /** Out of the escorts' valley: a teleport. */
  35301: { value: '1' },
  /** The ladder's instance. */
  177: { value: '17701' },
  /** The magic tower's kinds with their conditions, and three-star clears of the trial tower a day. */
  37303: { value: '1#10001&2#10090' },
  32502: { value: '5' },
  /** Crystals: rewards by ring, free changes a day and what another one costs. */
  38509: { value: '1#38509|3#38510' },
  38506: { value: '1#38506|3#38506' },
  38504: { value: '1#38504|3#38504' },
  38505: { value: '1#38505|3#38505' },
  38507: { value: '2' },
  38508: { value: '2#20' },
  /** From this level on leaders' tasks cannot be finished for a price. */
  39501: { value: '10120' },
};
