// The data singletons by their short names.
export type Gd = object;
