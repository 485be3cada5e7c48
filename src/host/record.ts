// What a publisher's page may set: one JSON record that stands in the page, in a script with the id "host".
import { gameVars } from './gameVars.ts';
import { folder } from './settings.ts';

type Field = keyof typeof gameVars;
/** Web addresses; they may stand for a place beside the page. */
const FOLDERS = ['APIlocation', 'cdnServer'] as const satisfies readonly Field[];
const ADDRESSES = [...FOLDERS, 'resUrl', 'payPage', 'erweiurl', 'erweicode'] as const satisfies readonly Field[];
const OTHERS = [
  // Who plays, and where.
  'username',
  'token',
  'platform',
  'qudao',
  'channel',
  'is_adult',
  'otherneedmsg',
  'qufuType',
  'serverid',
  'serverName',
  'sNum',
  'serverHost',
  'serverPort',
  'cdn_version',
  // The program that carries the page.
  'client',
  'isAdroid',
  'isIOS',
  'isLM',
  'isJV',
  'isRK',
  'isULAN',
  'isMARLO',
  'isTEVRA',
  'isSORN',
  'isWyrn',
  'isDHLogout',
  'loginout',
  'waitname',
  'canChangeId',
  'miniGameUseLocalCache',
  // The screen.
  'mobileUI',
  'gameHeight',
  'safeTop',
  'isRKSafeAdapte',
  'adaptationBang',
  'adaptationMenuBtn',
  'menuBtnBottom',
  'mGoodEquipment',
  // Files.
  'resver',
  'resVersion',
  'qufu_version',
  'noCache',
  'ingameVersion',
  'MLocalResource',
  'MLocalResource2',
  'newCfgZip',
  'MVersionTxt',
  'zipTargetDir',
  'cfgZipName',
  'cfgTotalCount',
  // What is sold, and how it is paid.
  'banshu',
  'payType',
  'erweiurlType',
  'rk_ios_Allow_pay',
  'phoneKey',
  'phonePartner',
  // Launcher and settings.
  'debug',
  'guide',
  'bgImg',
  'android_copyright',
  'splashs',
  'isAddSplashs',
  'addSplashs',
  'isChild',
  'newCreateRole',
  'xyType',
  'userProtect',
  'privacyProtect',
  'childPrivacyProtect',
  'thirdParty',
  'showPersonBtn',
  'logoutTxt',
] as const satisfies readonly Field[];
export type HostRecord = Partial<Pick<typeof gameVars, (typeof ADDRESSES)[number] | (typeof OTHERS)[number]>>;

const isTexts = (value: object) => Object.values(value).every((one) => typeof one === 'string');
/** Records and lists that stand in the place of a text or of nothing. */
const SHAPES: Partial<Record<Field, (value: object) => boolean>> = {
  privacyProtect: isTexts,
  MLocalResource: (value) => Array.isArray(value) && isTexts(value),
  MLocalResource2: (value) => Array.isArray(value) && isTexts(value),
};
function webAddress(text: string, here: string): string | undefined {
  const address = URL.canParse(text, here) ? new URL(text, here) : undefined;
  return address && /^https?:$/.test(address.protocol) ? address.href : undefined;
}

/** What is fit for its field, or nothing. Numbers may stand for their digits. */
function fit(name: Field, value: unknown, here: string): unknown {
  if (value && typeof value === 'object') return SHAPES[name]?.(value) ? value : undefined;
  const wanted = typeof gameVars[name];
  const text = wanted === 'string' && typeof value === 'number' ? String(value) : value;
  if (typeof text !== wanted) return undefined;
  if (!(ADDRESSES as readonly Field[]).includes(name)) return text;
  const address = webAddress(text as string, here);
  return address && (FOLDERS as readonly Field[]).includes(name) ? folder(address) : address;
}

/** `refused` names what is not taken. `here` is the page's own address. */
export function readHostRecord(json: string | null | undefined, here: string): { values: HostRecord; refused: string[] } {
  if (!json?.trim()) return { values: {}, refused: [] };
  let given: unknown;
  try {
    given = JSON.parse(json);
  } catch {
    given = null;
  }
  if (!given || typeof given !== 'object' || Array.isArray(given))
    return { values: {}, refused: ['the whole record: it is no JSON object'] };
  const known = new Set<string>([...ADDRESSES, ...OTHERS]);
  const values: Record<string, unknown> = {};
  const refused: string[] = [];
  for (const [name, value] of Object.entries(given)) {
    const taken = known.has(name) ? fit(name as Field, value, here) : undefined;
    if (taken === undefined) refused.push(name);
    else values[name] = taken;
  }
  return { values, refused };
}
