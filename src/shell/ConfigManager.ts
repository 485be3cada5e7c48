// Loads the configuration tables and the maps' data; every table becomes a member.
export class ConfigManager {}
