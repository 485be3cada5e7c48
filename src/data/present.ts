// The records of a list that are there: any of them may be absent in a message.
export const present = <T>(list: readonly (T | undefined)[] = []): T[] => list.filter((one) => one !== undefined);
