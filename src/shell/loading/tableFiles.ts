// Where the files of tables come from: the data server, or on mini-game hosts an archive that the host unpacks.
import { resources } from '../../engine/resources.ts';
import { gameVars } from '../../host/gameVars.ts';
import type { HostFiles } from '../../host/page.ts';
import { platform } from '../../host/platform.ts';
import { ResUrl } from '../ResUrl.ts';
import { attempt, fetchOnce } from './attempt.ts';

export type TableFiles = { count: number; read(n: number): Promise<Uint8Array> };

/** All are on their way at once; whichever fails is asked for again in its turn. */
export function servedFiles(): TableFiles {
  const cached = gameVars.noCache ? '' : gameVars.resVersion;
  const addresses = Array.from({ length: 6 }, (_, n) => `${ResUrl.Data}${n}config${cached}.json${gameVars.resver}`);
  for (const address of addresses) resources.load(address, 'bytes').catch(() => {});
  return { count: addresses.length, read: (n) => fetchOnce(addresses[n] as string, 'bytes') };
}

/** A new archive is unpacked once; what it held stays for the following starts. */
export async function unpackedFiles(host: HostFiles): Promise<TableFiles> {
  const folder = host.root + gameVars.zipTargetDir;
  const archive = `${folder}/${gameVars.cfgZipName}`;
  if (gameVars.newCfgZip) await attempt('配置包', async () => gameVars.loadedCfgZip || platform.downLoadCfgZip());
  if (gameVars.newCfgZip || (await host.exists(archive))) {
    await attempt('配置包', () => host.unzip(archive, folder));
    try {
      if (gameVars.MVersionTxt) await host.write(`${folder}/version.txt`, gameVars.MVersionTxt);
      await host.remove(archive);
    } catch (error) {
      console.warn('the unpacked archive stays:', error);
    }
  }
  return { count: gameVars.cfgTotalCount, read: async (n) => new TextEncoder().encode(await host.read(`${folder}/${n}config.json`)) };
}
