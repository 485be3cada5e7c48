// The battles that several servers share, a tab for each that is open.
import { DaKuafuyrzc } from '../../data/KuafuData.ts';
import { cm, gd } from '../../globals.ts';
import { label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { activityTab } from '../../ui/ActivityPages.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { GuozhanEnterPop } from '../nationWar/GuozhanEnterPop.ts';
import { ActivityPreferenceGifts } from '../offers/gifts.ts';
import { KuafuCaptureStrongholdPop, KuafuHonourBattlePop, KuafuQXZLPop, KuafuWzzbPop } from './battles.ts';
import { KuafuWorldBossPop } from './worldBoss.ts';

const KEY = UIType.sharedServers * 100 + DaKuafuyrzc;
const GIFTS = 324069;
export const KuafuRadio = { Haidao: 0, Zhengba: 1, ZbLiBao: 2, Zxzl: 3, DaKuaqzjd: 5, guozhan: 6, WorldBoss: 7 } as const;

const NoGiftsSkin = skin(
  { width: 848, height: 418 },
  { txt_none: label('礼包暂未上架', { y: 190, width: 848, align: 'center', size: 18, color: 'quiet' }) },
);
class NoGifts extends skinned(UIBase, NoGiftsSkin) {}

function battles(): Record<number, Tab> {
  const gifts = cm.activitys[GIFTS];
  const all: Record<number, Tab> = {
    [KuafuRadio.Haidao]: { name: '决战海岛', page: KuafuHonourBattlePop },
    [KuafuRadio.Zhengba]: { name: '跨服决战', page: KuafuWzzbPop },
    [KuafuRadio.Zxzl]: { name: '群雄逐鹿', page: KuafuQXZLPop },
    [KuafuRadio.DaKuaqzjd]: { name: '勇者峡谷', page: KuafuCaptureStrongholdPop },
    [KuafuRadio.ZbLiBao]: gifts
      ? { name: gifts.name, page: ActivityPreferenceGifts, activity: gifts, hint: () => gd.activity.zblibaoHint() }
      : { name: '绝战礼包', page: NoGifts },
    [KuafuRadio.guozhan]: { name: '巅峰争霸', page: GuozhanEnterPop },
    [KuafuRadio.WorldBoss]: { name: '世界BOSS', page: KuafuWorldBossPop },
  };
  return Object.fromEntries(Object.entries(all).filter(([tab]) => Logic.checkOpenLevel(KEY, Number(tab))));
}
export class KuafuPanel extends TabCommon {
  protected override parentType = UIType.sharedServers;
  protected override parentIndex = DaKuafuyrzc;
  protected override tabs = { ...battles(), ...activityTab(UIType.sharedServers, DaKuafuyrzc, this.tabKey) };

  /** Pages of activities are narrower. */
  protected override pageOf(tab: number): UIBase | null {
    const page = super.pageOf(tab);
    if (page instanceof ActivityPreferenceGifts) page.x = 64;
    return page;
  }
  /** The window keeps the title of its own tab. */
  protected override setLabelTitle(): void {}
}
