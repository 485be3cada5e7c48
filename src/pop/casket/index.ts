import type { Feature } from '../../features.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityMysticalReward } from './ActivityMysticalReward.ts';

class MysticalRewardPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '神匣', page: ActivityMysticalReward, hint: () => gd.angler.mysticalcheck },
  };
}
export const feature: Feature = { windows: { [UIType.mysteryReward]: MysticalRewardPop } };
