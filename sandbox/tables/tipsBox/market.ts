import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  176: { zhushi: '出价已达到一口价，是否直接以一口价购买？', buttons: yesNo },
  206: { zhushi: '是否出价{0}竞拍该商品？', buttons: yesNo },
  1014: { zhushi: '是否花费{0}许愿灵羽寻宝{1}次？', buttons: yesNo },
};
