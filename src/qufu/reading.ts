// The agreements: their links, and how each is read.
import { callHost } from '../host/bridge.ts';
import { gameVars } from '../host/gameVars.ts';
import { qufu } from './qufu.ts';
import type { Tips } from './tips.ts';

const gold = (name: string, text: string) => `<a href="event:${name}"><font color="#f7d187">${text}</font></a>`;
/** What the tick box says. */
export const CONSENT = `我已阅读并同意 ${gold('userProtect_1', '《用户协议》')} ${gold('privacyProtect_1', '《隐私政策》')}`;
export const MUST_AGREE = '请先勾选用户协议和隐私政策';

const LIST = '《第三方信息共享清单》';
/** Some hosts give one text, others one for each channel. */
const ofChannel = (texts: string | Record<string, string>): string => (typeof texts === 'string' ? texts : (texts[gameVars.qudao] ?? ''));
/** Each agreement's link, the code by which a host shows it itself, and its text here. */
const AGREEMENTS: Record<string, [code: string, text: () => string]> = {
  userProtect_1: ['1051', () => gameVars.userProtect || qufu.yhxyStr],
  privacyProtect_1: ['1052', () => ofChannel(gameVars.privacyProtect) || qufu.yszcStr],
  childPrivacyProtect_1: ['1053', () => gameVars.childPrivacyProtect || qufu.etbhxyStr],
  thirdPartyProtect_1: ['1054', () => gameVars.thirdParty || qufu.dsfxxStr],
};

const COLUMNS = 58;
/** Lines of plain text, none longer than a row holds. */
export const contentSplit = (text: string): string[] =>
  text
    .split('\n')
    .flatMap((line) =>
      Array.from({ length: Math.max(1, Math.ceil(line.length / COLUMNS)) }, (_, i) => line.slice(i * COLUMNS, (i + 1) * COLUMNS)),
    );

export function readAgreement(tips: Tips, name: string): void {
  const [code, text] = AGREEMENTS[name] ?? [];
  if (!code || !text) return;
  if (gameVars.isDHLogout) {
    callHost(code);
    return;
  }
  const reading = tips.read();
  reading.txt.link.on((link) => {
    reading.dispose();
    readAgreement(tips, link);
  });
  reading.txt.markup = text().replaceAll(LIST, `<a href="event:thirdPartyProtect_1"><font color="#01f801">${LIST}</font></a>`);
  // Plain lines are what is left to read.
  if (!gameVars.xyType) reading.txt.text = contentSplit(reading.txt.text).join('\n');
}
