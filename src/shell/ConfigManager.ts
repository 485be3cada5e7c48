// Loads the configuration tables and the maps' data; every table becomes a member.
export class ConfigManager {
  /** The bytes of each map from the packed map file. */
  readonly mapDatas: Record<number, Uint8Array | undefined> = {};
}
