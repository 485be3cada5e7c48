// Who the player is and how this client runs; filled from the page's configuration when the game starts.
import { fresh } from '../utils/fresh.ts';

export const Vars = fresh(() => ({
  username: '',
  roleid: '',
  createRoleName: '',
  serverid: 0,
  mergedServerid: 0,
  userIp: '10.0.0.1',
  appid: '',
  token: '',
  is_adult: 0,

  /** The platform's number. */
  platform: 0,
  /** The channel's number as text. */
  $channel: '',
  /** The sub-channel, compared as a number. */
  qudao: '',
  /** The platform's own membership level on channels 2 and 21. */
  otherneedmsg: '',
  /** 1 in the browser, 2 in the desktop shell, 5 on the phone page. */
  client: 1,
  /** Runs in the desktop shell. */
  weiduan: false,
  isWyrn: false,
  ios: false,

  debug: false,
  middleVersion: 0,
  modelScale: false,
  /** Maps with a cell file are drawn from their cells. */
  newmap: false,
  usektx: false,
  /** Put before the address of every resource. */
  cdnServer: '',
  resJsonName: 'default.res.json',
  ThemeName: 'default.thm.json',
  qufuType: 4,

  /** 1 a QR code or a web page, 2 the host's own purchase, other: an order of a mini-game host. */
  payType: 0,
  testPay: false,
  erweiurlType: 0,
  erweiurl: '',
  erweicode: '',

  // Switches of the platform editions.
  $focus: 0,
  $focusbonus: 0,
  $sharebonus: 0,
  $showdesktop: 0,
  $showforum: 0,
  $changelogin: 0,
  $fuid: 0,
  $verify: 0,
  $verifybonus: 0,
  $switchUserBtn: 0,
}));
