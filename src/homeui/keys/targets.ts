// The next target of a kind, and its marker beside the large key: at rest, and lit when it was chosen.
import { emIns } from '../../globals.ts';
import type { Entity } from '../../world/Entity.ts';

type Search = { marker: 'img_m' | 'img_h' | 'img_p'; rest: string; lit: string; find: () => Entity | undefined; none: string };
const ai = () => emIns.firstPlayer?._entityAI;

export const monster: Search = {
  marker: 'img_m',
  rest: 'y_h5h_img32',
  lit: 'y_h5h_img33',
  find: () => ai()?.tabSelectMonster(),
  none: '当前没有可攻击目标！！！',
};
const hero: Search = {
  marker: 'img_h',
  rest: 'y_h5h_img37',
  lit: 'y_h5h_img38',
  find: () => ai()?.tabSelectHero(),
  none: '当前没有可攻击英雄！！！',
};
const player: Search = {
  marker: 'img_p',
  rest: 'y_h5h_img34',
  lit: 'y_h5h_img35',
  find: () => ai()?.tabSelectPlayer(),
  none: '当前没有可攻击玩家！！！',
};
export const SEARCHES: readonly Search[] = [monster, hero, player];
/** Down to the right monsters, down to the left heroes, any other way players. */
export const searchTowards = (dx: number, dy: number): Search => (dy > 0 && dx > 0 ? monster : dy > 0 && dx < 0 ? hero : player);
