// What the wardrobe takes in: its tooltip shows it on the player.
import { ItemKind } from '../../../src/tables/items.ts';
import { itemRows } from '../itemRow.ts';

const WARDROBE = 4;
const look = (id: number, title: number, name: string, icon: string, description: string) => ({
  id,
  kind: ItemKind.item,
  name,
  description,
  typeText: '时装',
  quality: 4,
  useType: WARDROBE,
  useParam: `${title}`,
  icon: `${icon}.4`,
  groundIcon: `${icon}.4`,
  stack: 1,
});

export const rows = itemRows([
  look(3101, 101, '星河长衣', 'robe', '袖中藏着半条银河，抬手便有星光落下。'),
  look(3102, 102, '流光飞剑', 'winged-sword', '剑未到，光已到。'),
  look(3109, 109, '踏雪白虎', 'tiger-head', '脾气不大，胃口不小。'),
]);
