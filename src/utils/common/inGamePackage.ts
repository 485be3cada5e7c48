// Resources that the phone app carries with it, so that they need not be fetched.
import { resources } from '../../engine/resources.ts';
import { onHost } from '../../host/bridge.ts';
import { gameVars } from '../../host/gameVars.ts';
import { page } from '../../host/page.ts';
import { type Catalogue, ResUrl } from '../../shell/ResUrl.ts';

const PRESENT = '1';

/** Asks the host for the package that is fetched while playing. */
export function LoadInGame(): void {
  if (!gameVars.ingameVersion || gameVars.ingameVersion === PRESENT) return;
  onHost('ResLoad_inGame', () => {
    gameVars.ingameVersion = PRESENT;
    void loadGet_name1();
  });
  page.call?.('1009', '1');
}
/** What that package has; folders that are listed already stay as they are. */
export async function loadGet_name1(): Promise<void> {
  if (gameVars.ingameVersion !== PRESENT) return;
  const address = 'severResource/get_name1.json';
  const added = (await resources.load(address, 'json')) as Catalogue;
  resources.release(address);
  for (const [kind, folders] of Object.entries(added)) ResUrl.modelName[kind] = { ...folders, ...ResUrl.modelName[kind] };
}
