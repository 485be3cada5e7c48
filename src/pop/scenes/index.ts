import type { Feature } from '../../features.ts';
import { type ScenePanels, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import {
  H5AnDianCtrl,
  H5CapTureStrongholdCtrl,
  H5GangFightingWNFCCtrl,
  H5GoldBattleFieldCtrl,
  H5HomeVoskCtrl,
  H5HonourBattleCtrl,
  H5KuafuQxzlCtrl,
  H5KuafuWzzbCtrl,
  H5OsTelCtrlFight,
  H5ShenMoWarCtrl,
  H5ShenMoWarRank,
  H5WorldGardenCtrl,
  H5XianDaoRaceGRJF,
  H5XianDaoRaceRank,
} from './battles.ts';
import {
  H5BxwdCtrl,
  H5CbtDugBookCtrl,
  H5DuplicateCtrl,
  H5GMTreasureCtrl,
  H5PigGiftCtrl,
  H5WeeklyBossCtrl,
  H5YsValleyCtrl,
  HomeYaBiaoCtrl,
} from './instances.ts';

/** They have a name, a time and somebody to fell, and nothing else to tell. */
const PLAIN = [
  ...[T.cbtboss, T.hitme, T.allfind, T.nmgz, T.yewai, T.baiLianTa, T.kuafuField, T.KuafuZZ, T.Ele, T.zombieKingdup, T.boomdrop],
  ...[T.hidedup, T.samsarahell, T.endorsement, T.xlsd, T.fairyland, T.kuafuluandou, T.BXGD, T.bhlz, T.sealmap, T.kingTomb],
  ...[T.tianguan, T.ZOMBIE_HUNTER, T.fmpk, T.pkms, T.HLMJ, T.CrownFall],
];
const scenePanels: ScenePanels = {
  ...Object.fromEntries(PLAIN.map((kind) => [kind, () => new H5DuplicateCtrl()])),
  [T.pigGift]: () => new H5PigGiftCtrl(),
  [T.petpart]: () => new H5PigGiftCtrl(),
  [T.ostel]: () => new H5OsTelCtrlFight(),
  [T.dugBook]: () => new H5CbtDugBookCtrl(),
  [T.honourbattle]: () => new H5HonourBattleCtrl(),
  [T.kuafuwzzb]: () => new H5KuafuWzzbCtrl(),
  [T.capturettronghold]: () => new H5CapTureStrongholdCtrl(),
  [T.qxzl]: () => new H5KuafuQxzlCtrl(),
  [T.worldGarden]: () => new H5WorldGardenCtrl(),
  [T.goldBattleField]: () => new H5GoldBattleFieldCtrl(),
  [T.gm_treasure]: () => new H5GMTreasureCtrl(),
  [T.WEEKLY_BOSS]: () => new H5WeeklyBossCtrl(),
  [T.shenmovwar]: () => new H5ShenMoWarCtrl(),
  [T.ysValley]: () => new H5YsValleyCtrl(),
  [T.escort]: () => new HomeYaBiaoCtrl(),
  [T.vosk]: () => new H5HomeVoskCtrl(),
  [T.gangFightingWNFC]: () => new H5GangFightingWNFCCtrl(),
  [T.MapType_30]: () => new H5AnDianCtrl(),
  [T.xiandaoRace]: (first) => (first ? new H5XianDaoRaceGRJF() : new H5XianDaoRaceRank()),
  [T.BXWD]: () => new H5BxwdCtrl(),
};
export const feature: Feature = { windows: { [UIType.warRanks]: H5ShenMoWarRank }, scenePanels };
