// The settings window.
import { Capability } from '../../shell/Capability.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { CODE_TAB, SecondaryCode } from './SecondaryCode.ts';
import { SystemSet_bh } from './SystemSet_bh.ts';
import { SystemSet_jc } from './SystemSet_jc.ts';
import { SystemSet_key } from './SystemSet_key.ts';
import { SystemSet_sq } from './SystemSet_sq.ts';
import { SystemSet_zd } from './SystemSet_zd.ts';

/** Only the desktop has them. */
const KEYS: Record<number, Tab> = { 4: { name: '按键', page: SystemSet_key } };

/**
 * The window's own content is just the map of tabs below; which page stands behind each one is
 * settled once, when the instance is built.
 */
export class SystemSetPop extends PopCommon {
  /**
   * The spread comes last, so its entry 4 would replace one written above it under the same
   * number. On the mobile UI an empty object is spread and adds nothing.
   */
  protected override tabs: Record<number, Tab> = {
    0: { name: '基础', page: SystemSet_jc },
    1: { name: '保护', page: SystemSet_bh },
    2: { name: '战斗', page: SystemSet_zd },
    3: { name: '拾取', page: SystemSet_sq },
    [CODE_TAB]: { name: '安全', page: SecondaryCode },
    ...(Capability.mobileUI ? {} : KEYS),
  };
}
