// With what the gallery opens the common dialogs.
import { Long } from '../../src/net/Long.ts';
import { CangBaoTu } from '../../src/net/modules/cangBaoTu.ts';
import { Illustration } from '../../src/net/modules/illustration.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Shenmo } from '../../src/net/modules/shenmo.ts';
import { TextId } from '../../src/tables/names/texts.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import type { Player } from '../game/Player.ts';
import { equipmentId } from '../tables/tiers.ts';

const rewards = [
  { itemId: 1, count: 12000 },
  { itemId: 2, count: 100 },
];
const death = { id: 74, param: ['【荒原狼】'], times: 30, cost: '2#15' };

const recipe = { id: 1, name: '大瓶金创药', hero: 1, product: '3005#1', itemid1: '3003#4' };

const goods = { id: 1, name: '60灵符', money: 6, cost: '3061#1' };
const names = ['风无痕', '白芷', '林小满', '陆九针', '沈青'];
const ranked = names.map((name, i) => ({ rank: i + 1, name, score: 900 - i * 120, killCount: 30 - i * 4, value: 128_000 - i * 9000 }));
const guilds = ['青锋会', '听雨楼', '长风镖局'].map((unionName, i) => ({
  rank: i + 1,
  unionName,
  unionId: Long.from(i + 9),
  score: 5200 - i * 800,
}));
const dug = [3005, 3041, 3042, 3031, 93901, 3007, 3008, 2, 1].map((itemid, i) => ({ itemid, count: i + 1, state: Number(i % 4 === 0) }));
const tellTimes = (player: Player) =>
  player.send(MapModule, 67075, [{ monsterId: 110, reliveTime: Math.floor(player.game.now / 1000) + 600 }]);
/** What the server tells before they open. */
export const asked = {
  [UIType.digPrizes]: (player: Player) => player.send(CangBaoTu, 88001, { bookItemid: 0, bookDugIndexs: [1, 4], prizes: dug }),
  [UIType.warResult]: (player: Player) => {
    player.send(Shenmo, 194003, ranked);
    player.send(Shenmo, 194004, { rank: 1, score: 900, deeds: [] });
  },
  [UIType.atlasRanking]: (player: Player) => player.send(Illustration, 76007, { rankData: ranked, heroRankData: ranked }),
  [UIType.bossDetails]: tellTimes,
  [UIType.altarBosses]: tellTimes,
  [UIType.crossBosses]: tellTimes,
};
const got = (itemId: number) => ({ itemId, count: 1, lid: Long.from(1), gridIndex: 0 });

export const opened = {
  [UIType.platformHall]: [undefined, 2],
  [UIType.useItem]: [got(3032), 3],
  [UIType.wearEquipment]: [got(equipmentId(1, 3, 1)), 1280, Long.from(1)],
  [UIType.batchCompound]: [recipe],
  [UIType.careerCard]: [{ type: 2 }],
  [UIType.rewards]: [rewards, 1],
  [UIType.heroAwakening]: [{ sex: 2, career: 2 }],
  [UIType.batchRebirthMaterials]: [{ id: 91602, gives: 15, takes: 30 }, 1],
  [UIType.batchUse]: [{ itemId: 3031, count: 5 }],
  [UIType.batchResolve]: [{ itemId: 3041, count: 260 }, 1],
  [UIType.rechargeByItem]: [{ rcfg: goods, type: 1 }],
  [UIType.payByCode]: [goods],
  [UIType.payByCodeDetails]: [goods],
  [UIType.rewardList]: [undefined, '2#20&3041#10&3031#1', 1, 1, 3],
  [UIType.guildFightRanks]: [guilds],
  [UIType.bossPrompt]: [9101, 1],
  [UIType.batchTalents]: [1, 1, 1, 0],
  [UIType.batchExchange]: [{ cfgId: 9101, changeCount: 2 }],
  [UIType.buyItem]: [{ storeId: 111, initNum: 2 }],
  [UIType.rules]: [TextId.siege],
  [UIType.itemSources]: [undefined, 3005],
  [UIType.relive]: [death],
};
