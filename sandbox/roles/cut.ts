// The hero's cutting level: stages of ten steps.
export const CUT_STAGES = ['淬体', '通脉', '凝气', '化劲', '入微', '归真'] as const;
export const stageOf = (level: number): string => CUT_STAGES[Math.max(0, Math.ceil(level / 10) - 1)] ?? '';
