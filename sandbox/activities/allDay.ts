// Battles and events that are open at any hour. The calendar lists them and leads to where one comes in; nobody is reminded of them.
import { UIType } from '../../src/ui/uiTypes.ts';
import { FLOORS } from '../../src/utils/rules/diceTower.ts';
import { GuildBattle } from '../battles/plays.ts';
import { island } from '../maps/battlefields.ts';
import { rows as prizes } from '../tables/guozhanRwd/war.ts';
import { rows as hunts } from '../tables/yishoutiaozhan/hunt.ts';
import { boxOf } from '../towers/diceFloors.ts';
import { PRIZES } from '../towers/floors.ts';

/** The teleports to those in the town who let people in somewhere. */
export const Gate = {
  battles: 51,
  events: 52,
  island: 54,
  magicTower: 56,
  lairs: 57,
  training: 58,
  shop: 59,
  towers: 506028,
  hunts: 506080,
} as const;
/** Its guide reads there where he leads to. */
export const ISLAND_RACE = 211;
/** The boxes of what the winners get; those of all servers share one. */
export const Won = { ladder: 27001, race: 27002, siege: 27003, guildFight: 27004, territory: 27005, crossServer: 25001 } as const;
/** For the leader of the guild that takes the castle. */
export const LORDS_CHEST = '3032#10';
/** For everybody of the guild that takes the territory, once a day. */
export const TRIBUTE = { items: '1#30000&3041#10', told: '金币×30000、精铁石×10' };
type AllDay = {
  id: number;
  name: string;
  icon: string;
  /** "1#window#tab", "2#teleport", or "2#teleport#0#play" to who lets people in there. */
  link: string;
  info: string;
  /** What is won at best, or its box; `forAll`: everybody gets it. */
  items: string;
  forAll?: true;
  /** From which on the server lets one in. */
  level?: number;
  /** Guild against guild: nobody is let in without one. */
  guilds?: true;
  /** What else a window or an NPC reads there. */
  param?: string;
};
const battle = (id: number, name: string, icon: string, info: string, more: Partial<AllDay> = {}): AllDay => ({
  ...{ id, name, icon, info, link: `2#${Gate.battles}`, items: String(Won.crossServer) },
  ...more,
});

export const allDay: readonly AllDay[] = [
  battle(201, '王者争霸', 'laurel-crown', '一对一，能帮你的只有自己的英雄。<br>五颗星升一阶，周日晚上发奖。', {
    link: `1#${UIType.ladder}`,
    items: String(Won.ladder),
  }),
  battle(202, '决战海岛', 'island', '海岛上没有朋友，只有先后倒下的人。', { link: `1#${UIType.sharedServers}#1#0` }),
  battle(203, '跨服决战', 'crossed-swords', '各服的高手都在等一个对手。', { link: `1#${UIType.sharedServers}#1#1` }),
  battle(204, '勇者峡谷', 'castle', '五处据点，站稳了才算数。', { link: `1#${UIType.sharedServers}#1#5` }),
  battle(205, '群雄逐鹿', 'flying-flag', '行会对行会，旗子倒了就散场。', { link: `1#${UIType.sharedServers}#1#3`, guilds: true }),
  battle(207, '起始镇乱战', 'village', '一条街，六个人，四分钟。谁都不认识谁。', {
    ...{ link: '2#53', items: prizes[5]?.[1]?.reward },
  }),
  battle(208, '神魔大战', 'angel-wings', '神魔战场上，每隔一刻钟开战，来者有份。', {
    ...{ link: '2#8', items: prizes[4]?.[1]?.reward, level: 40 },
  }),
  battle(138, '鸿蒙灵气', 'sparkles', '四家行会抢一口仙气，抢到的人跑得最快。', {
    link: `2#${Gate.battles}#0#${GuildBattle.prize}`,
    items: String(Won.guildFight),
    guilds: true,
  }),
  battle(ISLAND_RACE, '仙岛争夺', 'floating-crystal', '五座石台，在圈里站稳八秒就是行会的。<br>守在圈里的人，积分加倍。', {
    link: `2#${Gate.island}`,
    items: String(Won.race),
    guilds: true,
    param: String(island.id),
  }),
  battle(212, '行会领地', 'mining', `谁把领主打得最疼，地就归谁一天。<br>当天行会每人得${TRIBUTE.told}。`, {
    link: `2#${Gate.battles}#0#${GuildBattle.territory}`,
    items: String(Won.territory),
    guilds: true,
  }),
  battle(209, '主城争霸', 'castle', '每十分钟一场，推倒石像，坐稳王座。<br>最后坐在上面的行会，就是城主。', {
    ...{ link: '1#536#83#2351', items: String(Won.siege), guilds: true },
  }),
  battle(210, '跨服主城', 'castle-ruins', '各服行会争一座城，随到随打，一场六分钟。', {
    ...{ link: `1#${UIType.crossSiege}`, items: String(Won.siege), guilds: true },
  }),
  battle(213, '试炼之塔', 'white-tower', '四十八关，一关一个首领。越快，星越多。', {
    ...{ link: `1#${UIType.trialTower}`, items: '1#96000&3041#13&2#53' },
  }),
  battle(214, '玲珑塔', 'rolling-dices', '掷出骰子往上走，一百层，层层有人守着。', {
    ...{ link: `1#${UIType.diceTower}`, items: String(boxOf(FLOORS)) },
  }),
  battle(215, '通天魔塔', 'evil-tower', '每过一层，带走一件宝藏。<br>钥匙比楼梯难找。', {
    ...{ link: `1#${UIType.magicTower}`, items: PRIZES[1].map((prize) => prize.join('#')).join('&') },
  }),
  battle(216, '兽巢', 'cave-entrance', '约上同伴，清剿巢穴。<br>巢主倒下，人人有份。', {
    link: `1#${UIType.nests}`,
    items: '6001',
    forAll: true,
    level: 10,
  }),
  battle(218, '围剿异兽', 'beast-eye', '八头异兽，一周为期，约上两名同伴去追。', {
    ...{ link: `2#${Gate.hunts}`, items: Object.values(hunts).at(-1)?.item1, level: 40 },
  }),
  battle(217, '练功房', 'meditation', '站着也长功夫，动手长得更快。<br>一间房，十分钟，得的全是经验。', {
    ...{ link: `2#${Gate.training}`, items: '', level: 10 },
  }),
  battle(206, '世界BOSS', 'dragon-head', '所有服务器一起砍它，砍得最疼的留名。', {
    ...{ link: `2#${Gate.events}#0#42001`, items: '42001' },
  }),
];
