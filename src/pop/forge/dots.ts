/** The dots of a tab that player and hero have each. */
export const dots = (of: (role: number) => boolean) => ({ roleHint: of, hint: () => of(1) || of(2) });
