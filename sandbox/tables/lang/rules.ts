import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  1009: {
    text: "<font color='#f7d187' size='18'>行走江湖</font><br>1. 点击地面行走，按住不放可持续前进。<br>2. 开启<font color='#01f801'>自动战斗</font>后，角色会自行寻找怪物并拾取掉落。<br>3. 生命不足时会自动使用背包中的药水。",
  },
};
