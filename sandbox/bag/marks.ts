// What the server says of an item in a bag besides what it is.
import { sampleTables } from '../tables.ts';

const { devouritem } = sampleTables();
/** 1: can be devoured. */
export const marksOf = (itemId: number): { devour?: number } => (devouritem[itemId] ? { devour: 1 } : {});
