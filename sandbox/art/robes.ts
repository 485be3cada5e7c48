// What the wardrobe lays over a role: the cut of a career, in colours that no career has.
import type { Colors } from './costumes.ts';

type Color = Colors['main'];
type Robe = readonly [cut: 'warrior' | 'mage' | 'monk', rank: number, main: Color, dark: Color, trim: Color, metal: Color, jewel?: Color];
/** Model 940S is the first, 941S the second; a new one goes last. */
export const ROBES: readonly Robe[] = [
  // 星河长衣, 赤霄战甲, 沧海法袍, 金秋道衣, 白虹将铠
  ['monk', 4, '#3c2f78', '#1a1440', '#c8d8ff', '#e6ecff', '#fff3b0'],
  ['warrior', 3, '#8a1420', '#3a0c14', '#ffb04a', '#d23a2e', '#ffe27a'],
  ['mage', 3, '#1f8a9a', '#0f4a5c', '#e8f6f0', '#8fe0dc', '#dffcff'],
  ['monk', 3, '#b84a24', '#6a2416', '#f4c860', '#8a5a2c', '#ffd27a'],
  ['warrior', 4, '#cfe0f8', '#5a6a8a', '#8fc8ff', '#f4f8ff', '#ffb8e8'],
  // 凤舞九天, 玉羽临风, 少年游侠, 青衫客
  ['mage', 4, '#d8342a', '#7a1420', '#ffd27a', '#ffb04a', '#fff0a0'],
  ['monk', 3, '#e6f4ec', '#5aa08a', '#9fe6c8', '#3f8a74', '#bff6e0'],
  ['warrior', 1, '#4a7a3a', '#2f4a26', '#e8c979', '#b08a5a'],
  ['monk', 1, '#4a8aa8', '#28506a', '#e4eef4', '#6d5a46'],
  // 破军, 天机, 长生
  ['warrior', 4, '#4a1a3c', '#1c0a1a', '#ff6a3a', '#5f5074', '#ff3a3a'],
  ['mage', 4, '#0f6a54', '#08302a', '#ffe27a', '#c8f0d0', '#7affc0'],
  ['monk', 4, '#f4ecd4', '#b88a2e', '#fffaf0', '#e0ac48', '#ffc83a'],
  // 武圣, 木兰, 飞将, 卧龙, 黑旋风, 铁扇
  ['warrior', 4, '#1f6a3a', '#0f3a20', '#e8c050', '#7a9a6a', '#ff5a48'],
  ['warrior', 2, '#c85a7a', '#6a2a40', '#ffe0c0', '#d8c0c8'],
  ['warrior', 3, '#2f2f3a', '#141418', '#e8a23c', '#8a8a96', '#ffb84a'],
  ['monk', 2, '#e4e6e0', '#3a4a5a', '#a8b8c8', '#5a6a7a'],
  ['warrior', 1, '#2f2a28', '#1a1614', '#a8442c', '#6a5a50'],
  ['mage', 2, '#e07a2a', '#8a3a14', '#fff0c0', '#ffc27a'],
];
