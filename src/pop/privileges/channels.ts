// What single publishing channels show otherwise: a row for each. Pages read it and never ask for a channel.

import { gd } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { Logic } from '../../utils/Logic.ts';

type Told = readonly [caption: string, value: string | number];
export type Look = {
  /** The name of the picture on top, without its folder. */
  banner: string;
  told: readonly Told[];
  /** Links to the platform's page and to that of its membership. */
  link: string;
  vipLink: string;
  /** The buttons of membership, of both badges, and of the download. */
  member: boolean;
  badges: boolean;
  download: string;
};
type Channel = {
  /** The list of gifts, and the page of a single one. */
  list?: (page: number) => Partial<Look>;
  single?: (page: number) => Partial<Look>;
  /** Pages for a single gift show only this one. */
  part?: number;
  /** Claims wait a second, and only the last of them is sent: everywhere but in the hall's lists. */
  waits?: true;
  /** What cannot be claimed leads to the platform. */
  leads?: true;
  /** Pages that tell the server the platform's level, beside those that always do. */
  tells?: readonly number[];
  tiers?: string;
};

const MORE = '更多礼包领取>>';
const TIERS: Record<number, string> = { 1: '金牌会员', 2: '钻石会员', 3: '新秀会员', 4: '银牌会员' };
export const tierName = (code = gd.operData.ferroLv): string => TIERS[code] ?? '无';
const NAMES = ['无', '白金会员', '超级会员', '年费白金会员', '年费超级会员'];
const vip = (level = Logic.getOperLv()) => `VIP${level}`;
const own = (): string => `topBg${Number(gameVars.channel)}`;
const YOUR = '您的会员等级：';
const BADGE_PAGE = 6;
const POINTS = [41, 42];
const BOX = [32, 37, 48, 55];

const CHANNELS: Record<number, Channel> = {
  0: { list: () => ({ link: MORE, told: [[YOUR, vip()]] }) },
  2: {
    list: (page) => ({
      member: false,
      link: [20, 25, 28].includes(page) ? '马上下载' : MORE,
      ...([30, 31].includes(page) && { link: '更多福利特权，请关注官网>>', vipLink: '成为vip' }),
      ...(POINTS.includes(page) && { told: [[YOUR, vip()]] }),
    }),
  },
  6: { tiers: '会员特权' },
  19: {
    part: 2,
    list: (page) => ({
      member: false,
      link: [20, 21, 24, 25, 27, 28, 31].includes(page) ? '立即下载' : MORE,
      told: page === 28 ? [] : page === 20 ? [['您的会员等级：', vip(gd.operData.operVipExtra)]] : [['当前等级：', vip()]],
      ...(page === 20 && { banner: 'topBg19_2' }),
    }),
    single: (page) => ({
      member: false,
      link: '',
      ...(page === 22 && { banner: 'topBg19_2', told: [['您的会员等级：', vip(gd.operData.operVipExtra)]] }),
    }),
  },
  21: { leads: true, list: () => ({ banner: own(), link: '更多特权', told: [['当前等级：', NAMES[Logic.getOperLv()] ?? '无']] }) },
  22: { list: () => ({ banner: own() }) },
  24: {
    list: () => ({ banner: own(), link: '', vipLink: '', told: [], download: '下载游戏' }),
    single: (page) => (page === 37 ? { banner: 'topBg24_2' } : {}),
  },
  31: {
    list: (page) => ({
      banner: own(),
      member: false,
      told: [[YOUR, vip()]],
      vipLink: [53, 54].includes(page) ? '如何成为会员, 前往查看>>' : '',
    }),
  },
  111: { waits: true },
  131: { tells: BOX },
  132: { tells: BOX },
  147: { list: (page) => ({ member: false, badges: page === BADGE_PAGE, banner: page === BADGE_PAGE ? 'halcorBg2' : 'halcorBg1' }) },
};

export const channel = (): Channel => CHANNELS[Number(gameVars.channel)] ?? {};

const plain = (): Look => ({
  banner: own(),
  told: [],
  link: '',
  vipLink: '',
  member: !!gd.operData.getSuperVipCfg()?.vipLink,
  badges: false,
  download: '',
});
export function listLook(page: number): Look {
  const badges = page === BADGE_PAGE && { badges: true, banner: 'halcorBg2' };
  const told: Told[] = [
    ['我的会员值：', gd.operData.ferroExp],
    ['我的等级：', tierName(gd.operData.ferroLv > 4 ? 2 : gd.operData.ferroLv)],
  ];
  const points = POINTS.includes(page) && { told, banner: 'halcorBg3' };
  return { ...plain(), ...badges, ...points, ...channel().list?.(page) };
}
export const singleLook = (page: number): Look => ({
  ...plain(),
  told: [['当前会员等级：', vip(gd.operData.operLv)]],
  ...channel().single?.(page),
});
