// The smelter: what wakes slots, casts them anew, and joins pieces with star arms.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { byRole } from '../../utils/byRole.ts';
import { CloudTraderPanel } from '../market/CloudTraderPanel.ts';
import { dots } from './dots.ts';
import { ForgePop_sz } from './ForgePop_sz.ts';
import { ForgePop_zh } from './ForgePop_zh.ts';
import { StarArmBuild } from './StarArmBuild.ts';
import { StarArmDisassemble } from './StarArmDisassemble.ts';

export class ZhuHunPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: {
      name: '觉醒',
      page: ForgePop_zh,
      hero: true,
      ...dots((role) => byRole(role, gd.angler.zhuHunHint, gd.angler.herozhuhunHint)),
    },
    1: {
      name: '融合',
      page: StarArmBuild,
      hero: true,
      ...dots((role) => byRole(role, gd.angler.starArmBuild, gd.angler.herostarArmBuild)),
    },
    2: { name: '拆分', page: StarArmDisassemble, hero: true },
    3: {
      name: '神铸',
      page: ForgePop_sz,
      hero: true,
      ...dots((role) => byRole(role, gd.angler.shenZhuHint, gd.angler.heroshenzhuHint)),
    },
    4: { name: '熔炉', page: CloudTraderPanel },
  };
}
