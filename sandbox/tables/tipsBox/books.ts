import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  88: { zhushi: '锁定后，该战技在修炼时不会被替换，是否锁定？' },
  89: { zhushi: '解锁后，该战技在修炼时可能被替换，是否解锁？' },
};
