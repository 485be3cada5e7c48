import type { Rows } from '../../tables.ts';

/** Channel 0 is the local world's own, 529 lets the server choose the contact. */
export const rows: Rows<'supervip'> = {
  1: {
    channel: 0,
    vipReward: '2#500&3044#5&39051#1',
    picture: 'crown',
    money: 100_000,
    number: '2#CuiguVIP888',
    picture1: 'envelope',
    money1: 200_000,
    number1: '4#cuigu-service#添加时请注明区服与角色名',
    link: './platform',
    phone: './platform/phone?server={0}&user={1}&role={2}',
    vipLink: './platform',
    icon1: '1#3#57#7#111',
    icon2: '8#10&25#28',
    icon3: '11#17#21#32#48#55',
    icon4: '45&46&43&44',
    lumo3: 'cuigu-service&扫码关注翠谷社区，领取每周福利',
    lumoReward: '6#50&3044#2',
  },
  2: {
    channel: 529,
    vipReward: '2#500&3044#5',
    picture: 'crown',
    money: 100_000,
    number: '4#cuigu-529',
    picture1: 'crown',
    money1: 200_000,
    number1: '1#翠谷镇',
  },
};
