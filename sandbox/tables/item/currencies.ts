import { ItemKind } from '../../../src/tables/items.ts';
import { itemRows } from '../itemRow.ts';

const coin = (id: number, name: string, icon: string, quality: number, description: string) => ({
  id,
  kind: ItemKind.currency,
  name,
  typeText: '货币',
  quality,
  icon: `${icon}.${quality}`,
  groundIcon: `${icon}.${quality}`,
  description,
});

export const rows = itemRows([
  coin(1, '金币', 'two-coins', 6, '江湖通用的钱。打怪、卖货、跑腿，哪样都能挣。'),
  coin(499, '绑定金币', 'coins', 1, '与金币同值，只能自己花。'),
  coin(2, '灵符', 'rune-stone', 2, '稀罕物件，多少人为它翻山越岭。'),
  coin(6, '绑定灵符', 'rune-stone', 1, '与灵符同值，不能与他人交易。'),
  coin(3, '首领积分', 'medal-skull', 3, '讨伐首领所得，可向猎魔人换取奖赏。'),
  coin(7, '行会贡献', 'vertical-banner', 2, '为行会出过的力，都记在这里。'),
  coin(11, '修为', 'meditation', 4, '转生之路，一分修为一分根基。'),
  coin(13, '声望', 'laurels', 4, '战场上的名声，凭它可领军需。'),
  coin(19, '名望', 'trophy-cup', 4, '江湖上有多少人听过你的名字。'),
  coin(39, '荣誉值', 'rosa-shield', 4, '比武场上一拳一脚攒下的，武学阁只认这个。'),
  coin(20, '元宝', 'gold-bar', 3, '沉甸甸的一锭，掌柜见了都要站起来。'),
  coin(41, '绑定元宝', 'gold-bar', 1, '与元宝同值，不能与他人交易。'),
  coin(48, '将魂', 'spark-spirit', 4, '名将未冷的一口气。战将升级时使用。'),
  coin(3022812, '血龙晶', 'dragon-spiral', 4, '龙血落地成晶，识货的人拿稀罕材料来换。'),
  coin(3024353, '侠义值', 'tasselled-sword', 4, '路见不平时拔出的剑，都有人替你记着。'),
]);
