// Numbers of the windows that nothing else fixes. Nobody else uses them.
export const UIType = { npcFunction: 782, npcDeliver: 784, skillKeys: 787, trigrams: 789 } as const;
