import { itemRows, material } from '../itemRow.ts';

/** What it takes to meet leaders. */
export const rows = itemRows([
  material(93901, '挑战令', 'tied-scroll', 2, '上面只写了一个字：来。挑战个人首领时使用。'),
  material(93902, '速胜符', 'talisman-胜', 3, '贴在额头上，醒来时架已经打完了。立即完成个人首领时使用。'),
  material(93903, '兽纹残页', 'torn-beast-page', 3, '页角有牙印，不知道是谁先动的口。激活驭兽谱时使用。'),
]);
