import { ncm } from '../globals.ts';
import { openLink } from '../host/page.ts';

/** Opens a page of the platform beside the game, and says so, or that there is none. */
export function openPage(name: string, address = ''): void {
  if (openLink(address)) ncm.show(`已打开${name}页面`);
  else ncm.err(`本平台暂不提供${name}`);
}
