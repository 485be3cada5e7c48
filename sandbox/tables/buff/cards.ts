import type { Rows } from '../../tables.ts';

const row = (id: number, name: string, icon: string, txt: string) => ({ id, name, icon, txt, buffeffect: 0, bufferType: 0, cdTime: 0 });
/** What privilege cards add to the gains of those who are away. */
export const rows: Rows<'buff'> = {
  60005: row(60005, '月度会员', 'star-medal', '月度会员：离线收益提升20%'),
  60020: row(60020, '平台护佑', 'healing-shield', '平台会员：生命提升500，攻击提升'),
  60018: row(60018, '霸主会员', 'crown', '霸主会员：离线收益提升50%'),
};
