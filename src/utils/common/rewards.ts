// Icons of currencies and lists of rewards.

const MONEY: Record<number, string> = {
  1: 'bag_7',
  499: 'bag_7',
  2: 'c_zuanshi1',
  6: 'c_zuanshi1',
  3: 'img_bossjifen_png',
  7: 'img_banggong_png',
  13: 'ryzc_zhi',
  14: 'ryzc_jf',
  20: 'c_mifashi1',
  26: 'img_xbj_png',
  41: 'c_chuanqibi1',
  69: 'equipicon_png',
  3024353: 'icon_xyzx',
};
export const getMoneyIcon = (itemId: number): string => MONEY[itemId] ?? '';
