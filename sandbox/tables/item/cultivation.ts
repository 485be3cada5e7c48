// What rebirth, talents, war spirits, guardians, pills and the cutting level are paid with.
import { UseType } from '../../bag/effects.ts';
import { itemRows, material } from '../itemRow.ts';

export const rows = itemRows([
  material(91601, '初阶转生石', 'blue-soul-stone', 2, '握在手里，能听见前世的风声。转生试炼时点亮星位使用。'),
  material(91602, '中阶转生石', 'purple-soul-stone', 3, '裂纹里有光，一明一暗，像在呼吸。转生试炼时点亮星位使用。'),
  material(91603, '高阶转生石', 'golden-soul-stone', 4, '据说轮回走到尽头，就剩下这么一颗。转生试炼时点亮星位使用。'),
  material(91604, '破军石', 'sword-in-stone', 3, '剑插得进去，拔不出来。提升英雄境界时使用。'),
  material(91605, '战灵精魄', 'spark-spirit', 3, '战场上不肯散去的一口气。提升战灵等级时使用。'),
  material(91606, '通灵真言', 'scroll-quill', 4, '念对了，它会回答你。激活和提升战灵天赋时使用。'),
  material(91607, '守护灵羽', 'feather', 3, '落在谁肩上，谁就不再是一个人。激活和提升守护时使用。'),
  material(91608, '守护天印', 'jade-seal', 4, '盖在额头上，不疼。提升守护天赋时使用。'),
  material(30004, '洗髓丹', 'drop', 4, '苦得人把少年时的倔劲都想起来了。使用后佩戴十件主装备所需等级降低1级，最多降低10级。', {
    typeText: '道具',
    useType: UseType.marrow,
  }),
  material(30003, '天赋丹', 'pill', 4, '吃下去之前，先想好要什么。使用后获得1点天赋点。', { typeText: '道具', useType: UseType.talent }),
  material(2016, '英雄生命丹', 'heart-bottle', 3, '英雄服用后永久提升生命。', { typeText: '丹药', user: 2 }),
  material(2017, '英雄攻击丹', 'pills', 3, '英雄服用后永久提升攻击。', { typeText: '丹药', user: 2 }),
  material(2018, '英雄防御丹', 'pill', 3, '英雄服用后永久提升防御。', { typeText: '丹药', user: 2 }),
]);
