// Tunable values and conditions.
export type GlobalRow = { value: string };
/** What `conditionParam` means depends on the type. */
export type ConditionRow = { conditionType: number; conditionParam: string; show?: number; txt?: string };
