// Copies what the player wants to take along, and tells whether it worked.
import { ncm, platformManager } from '../globals.ts';

export async function copyText(text: string): Promise<void> {
  if (await platformManager.setClipboardData(text)) ncm.show('已复制');
  else ncm.err('复制失败');
}
