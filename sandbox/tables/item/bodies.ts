// What a body that is tempered can take in, once for the player and once for the hero.
import { UIType } from '../../../src/ui/uiTypes.ts';
import { UseType } from '../../bag/effects.ts';
import { itemRows, thing } from '../itemRow.ts';

/** By the type of body. */
export const [HEART, BEADS] = [93416, 93417];
const special = (id: number, type: number, name: string, icon: string, attributes: string, description: string) =>
  thing(id, name, icon, 5, description, {
    ...{ attributes, useType: UseType.bodyItem, useParam: String(type), link: `1#${UIType.treasureHunt}` },
  });
export const rows = itemRows([
  special(HEART, 1, '血魔之心', 'heart-organ', '1#3000', '离了身子还在跳。炼入血魔之体，生命增加3000点；主角先得，英雄后得。'),
  special(
    BEADS,
    2,
    '金刚念珠',
    'prayer-beads',
    '6#60|7#60|20#60|21#60',
    '一百零八颗，颗颗砸得碎石头。炼入金刚之体，防御和魔防各增加60点；主角先得，英雄后得。',
  ),
]);
