// The tunable values of the configuration, put where they are read.
export const setGlobalConfigValue = (): void => {};
