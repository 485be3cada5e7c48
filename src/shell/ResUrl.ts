// The addresses of resources by their kind.
import { fresh } from '../utils/fresh.ts';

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

/** Files that the app carries: kind, folder, file. */
export type Catalogue = Record<string, Record<string, unknown>>;

export const ResUrl = fresh(() => ({
  modelName: {} as Catalogue,
  /** Whether the app carries the file of that path. */
  carries(path: string): boolean {
    const [kind = '', folder = '', file] = path.split('/');
    const files = ResUrl.modelName[kind]?.[folder];
    return file === undefined ? files === 1 : Object(files)[file] === 1;
  },
  /** The folder of the configuration files and the list of versions. */
  Data: 'data/',
  url(name: string | number, kind: number): string {
    return `${FOLDERS[kind] ?? kind}/${name}`;
  },
}));
