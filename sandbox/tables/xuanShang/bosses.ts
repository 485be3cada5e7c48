import type { Rows } from '../../tables.ts';

const bounty = (id: number, typeName: string, monsterId: string, txt: string, deliver: string, rewards: string) => ({
  ...{ id, typeName, monsterId, txt, deliver, rewards },
});
export const rows: Rows<'xuanShang'> = {
  1: bounty(1, '初级悬赏', '111#1&103#10', '出没于狼王谷&盘踞在旧营地', '31#4', '1#20000&3041#10&93901#4'),
  2: bounty(2, '中级悬赏', '115#1&113#1', '出没于千丝洞&出没于无名冢', '33#35', '1#50000&3042#10&93902#2'),
  3: bounty(3, '高级悬赏', '114#1&110#1', '出没于裂天营&出没于沉睡者之地', '36#7', '2#100&3042#20&93902#5'),
};
