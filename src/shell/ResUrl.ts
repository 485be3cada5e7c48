// The addresses of resources by their kind.
const FOLDERS: Record<number, string> = {
  6: 'worldmap',
  8: 'item',
  9: 'skill',
  14: 'data',
  17: 'data',
  21: 'model',
  22: 'mount',
  34: 'activity',
  36: 'activity/picture',
  38: 'activity/title',
  47: 'contact',
  49: 'dragon',
  50: 'member',
  53: 'activity/page',
  55: 'fashion',
  56: 'mark',
  57: 'head',
  59: 'cells',
  60: 'map',
  61: 'member/code',
  62: 'guardian',
  63: 'title',
  64: 'fame',
  65: 'cut',
};

export const ResUrl = {
  /** The folder of the configuration files and the list of versions. */
  Data: 'data/',
  url(name: string | number, kind: number): string {
    return `${FOLDERS[kind] ?? kind}/${name}`;
  },
};
