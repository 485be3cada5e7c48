import type { Feature } from '../../features.ts';
import { BEASTS_WINDOW, SpiritEquip } from './SpiritEquip.ts';
import { shenxuanAlert } from './shenxuanAlert.ts';

export const feature: Feature = { windows: { [BEASTS_WINDOW]: SpiritEquip, 679: shenxuanAlert } };
