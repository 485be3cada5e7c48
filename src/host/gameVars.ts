// The page's configuration: the start page and the launcher fill it, the game reads it.
import { fresh } from '../utils/fresh.ts';

export type Manifest = Record<string, { v: string; s: number } | undefined>;

/** What carries the page: a browser, the desktop shell, a phone. */
export const ClientKind = { browser: 1, desktopShell: 2, phonePage: 5 } as const;

export const gameVars = fresh(() => ({
  // Who plays, and where.
  username: '',
  /** Of the role that plays, once it has come. */
  roleid: '',
  token: '',
  platform: '',
  qudao: '',
  channel: '',
  is_adult: '',
  ip: '',
  serverid: 0,
  serverName: '',
  sNum: '',
  qufunameshow: '',
  serverHost: '',
  serverPort: '9101',

  // Where files come from.
  resUrl: '',
  APIlocation: '',
  cdnServer: '',
  /** The query put behind the address of a data file, "?v=" and a version. */
  resver: '',
  resVersion: '',
  noCache: false,
  allManifast: {} as Manifest,
  ingameVersion: '',
  qgMapDataRes: '',
  MLocalResource: [] as string[],
  MLocalResource2: [] as string[],

  // The archive of tables on mini-game hosts.
  newCfgZip: false,
  loadedCfgZip: false,
  MVersionTxt: '',
  zipTargetDir: '',
  cfgZipName: '',
  cfgTotalCount: 6,

  // The screen.
  mobileUI: true,
  /** 0 for the whole height. */
  gameHeight: 0,
  /** The host's insets: top, bottom, left and right, joined by ":". */
  safeTop: '',
  Orientation: '',
  isRKSafeAdapte: false,
  adaptationBang: 0,
  adaptationMenuBtn: 0,
  menuBtnBottom: 0,
  mGoodEquipment: false,

  // The host.
  client: ClientKind.phonePage as number,
  /** The platform's own membership level, as text. */
  otherneedmsg: '',
  isAdroid: true,
  isIOS: false,
  isLM: false,
  isJV: false,
  isRK: false,
  isULAN: false,
  isMARLO: false,
  isTEVRA: false,
  isSORN: false,
  isWyrn: false,
  miniGameUseLocalCache: false,

  // What the edition shows and allows.
  debug: false,
  /** Nothing is sold for money here, and nothing that only money buys is shown. */
  banshu: false,
  guide: false,
  payType: '2',
  /** The page on the web where purchases are paid; empty where there is none. */
  payPage: '',
  /** With what some channels sign and name who binds a phone. */
  phoneKey: '',
  phonePartner: '',
  /** Addresses that answer with a payment page, or with the code that a phone scans. */
  erweiurl: '',
  erweicode: '',
  /** 1: what the second one answers is a page as well. */
  erweiurlType: 0,
  rk_ios_Allow_pay: false,
  lpUseLocalRes: false,
  perState: false,
  showPersonBtn: false,
  logoutTxt: '账号注销后，该账号下的个人信息将被删除或匿名化处理，与其关联的产品和服务将一并解除，且注销操作无法撤销。请确认是否注销账号？',

  // The launcher's own.
  qufuType: 3,
  qufuTest: false,
  bgImg: 'img/bg_loading.jpg',
  splashs: 'splash1.png',
  isAddSplashs: false,
  addSplashs: '',
  isChild: true,
  newCreateRole: true,
  createRolequfu: false,
  createRoleName: '',
  createRoleMsg: undefined as unknown,
  canChangeId: false,
  /** Who the game is for and whose it is, in lines: the start page shows them. */
  android_copyright: '',
  xyType: '1',
  userProtect: '',
  /** One text, or one for each channel. */
  privacyProtect: '' as string | Record<string, string>,
  childPrivacyProtect: '',
  thirdParty: '',
  mlShowProtect: '',
  forwardWs: '',
  waitname: false,
  loginout: false,
  isDHLogout: false,
  qufu_version: '',
  cdn_version: '',
}));
