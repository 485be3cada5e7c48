// Operating activities.
export type ActivityRow = { id: number; group: number; extand?: string };
