import type { Rows } from '../../tables.ts';

const buttons = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  99: { zhushi: '是否花费{0}绑定灵符找回该奖励？', buttons },
  100: { zhushi: '是否花费{0}绑定灵符找回全部奖励？', buttons },
  212: { zhushi: '是否花费{0}绑定灵符购买一次刷新？<br>今日还可购买{1}/{2}次', buttons },
  213: { zhushi: '是否花费{0}绑定灵符购买一次挖矿？<br>今日还可购买{1}/{2}次', buttons },
};
