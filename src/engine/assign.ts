/** Sets several fields at once; one that the object doesn't declare doesn't compile. */
export const assign = <T extends object, V extends Partial<T>>(target: T, values: V & { [K in Exclude<keyof V, keyof T>]: never }): T =>
  Object.assign(target, values);
