// The configuration: every table as a member, and the data of all maps.
import { resources } from '../engine/resources.ts';
import { clock, cm, gameSceneManager, ncm } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { page } from '../host/page.ts';
import { gcm } from '../host/platform.ts';
import type { HalcorRewardRow } from '../tables/activities.ts';
import type { MonsterRow } from '../tables/monsters.ts';
import type { Table } from '../tables/tables.ts';
import { inPieces } from '../utils/inPieces.ts';
import { Logic } from '../utils/Logic.ts';
import { OriginalDataReader } from '../world/tiles/OriginalDataReader.ts';
import type { OriginalMapTileManager } from '../world/tiles/OriginalMapTileManager.ts';
import { attempt, fetchOnce, loadingWindow } from './loading/attempt.ts';
import { inflate, readCells, unpackMaps } from './loading/mapFiles.ts';
import { parseTables, type TableFile } from './loading/parseTables.ts';
import { servedFiles, unpackedFiles } from './loading/tableFiles.ts';
import { ResUrl } from './ResUrl.ts';

/** Milliseconds between tries to fetch the cells of a map, and after how many the player is told. */
const [PAUSE, LONGEST_PAUSE] = [1500, 15_000];
const PATIENCE = 3;

const EMPTY: Table<never> = Object.freeze(Object.create(null));

export class ConfigManager {
  /** The data of each map from the packed map file. */
  mapDatas: Record<number, Uint8Array | undefined> = {};
  /** The cells of the current map, and the version that their file ends with. */
  originalData: OriginalDataReader | null = null;
  newMapVersion = 0;
  private readonly tables = new Set(['halcorReward']);
  private _halcorReward: Table<HalcorRewardRow> = EMPTY;

  /** Channel 111 has gifts of its own. */
  get halcorReward(): Table<HalcorRewardRow> {
    return Number(gameVars.channel) === 111 ? cm.glentReward : this._halcorReward;
  }
  set halcorReward(table: Table<HalcorRewardRow>) {
    this._halcorReward = table;
  }

  /** Packed map data, then the tables; ends when the game's logic may run. */
  async initConfigItems(): Promise<void> {
    const maps =
      Logic.isQuickGame() && gameVars.qgMapDataRes
        ? gameVars.qgMapDataRes
        : ResUrl.url(`map${gameVars.noCache ? '' : gameVars.resVersion}`, 14);
    resources.load(maps, 'bytes').catch(() => {});
    const files = page.files ? await unpackedFiles(page.files) : servedFiles();

    this.mapDatas = await attempt('地图文件', async () => {
      const bytes = await fetchOnce(maps, 'bytes');
      loadingWindow().setText('解压地图文件...');
      loadingWindow().setProgress(1, 10);
      const unpacked = await inflate(bytes);
      loadingWindow().setText('读取地图文件...');
      loadingWindow().setProgress(2, 10);
      return unpackMaps(unpacked);
    });

    loadingWindow().setText('读取配置文件...');
    const all: TableFile[] = [];
    for (let n = 0; n < files.count; n++) {
      all.push(await attempt(`配置文件${n}`, async () => inPieces(parseTables(await files.read(n)))));
      loadingWindow().setProgress(3 + n, 10);
    }
    for (const tables of all) this.land(tables);
    loadingWindow().setProgress(10, 10);
    gcm.triggerGC();
  }

  getMonsterConfig(id: number): MonsterRow | undefined {
    return cm.monster[id];
  }
  /** Fetches the cells of a map, again and again while it is the current one. */
  async readOriginal(fmap: string, tiles: OriginalMapTileManager): Promise<void> {
    const address = ResUrl.url(fmap, 59);
    const isLeft = () => tiles.fmap !== fmap;
    for (let failures = 1; !isLeft(); failures++) {
      try {
        const bytes = await resources.load(address, 'bytes');
        resources.release(address);
        const { view, columns, rows, version } = readCells(await inflate(bytes));
        if (isLeft()) return;
        this.originalData = new OriginalDataReader(view, columns, rows);
        this.newMapVersion = version;
        tiles.isReaded = true;
        gameSceneManager.updateMap(1);
        return;
      } catch (error) {
        console.warn(`the cells of ${fmap}:`, error);
      }
      if (failures === PATIENCE) ncm.err('地图加载失败，请检查网络');
      await new Promise<void>((go) => clock.after(Math.min(failures * PAUSE, LONGEST_PAUSE), go));
    }
  }

  /** Every table becomes a member, unless its name is that of something else here. */
  land(tables: object): void {
    for (const [name, table] of Object.entries(tables)) {
      if (name in this && !this.tables.has(name)) {
        console.error(`no table can have the name ${name}`);
        continue;
      }
      this.tables.add(name);
      (this as unknown as TableFile)[name] = table;
    }
  }
}

// A table that no file has brought is empty: whoever reads it finds no row.
Object.setPrototypeOf(
  ConfigManager.prototype,
  new Proxy(Object.prototype, { get: (object, name) => (typeof name === 'symbol' || name in object ? Reflect.get(object, name) : EMPTY) }),
);
