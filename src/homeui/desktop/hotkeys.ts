// The keyboard of the desktop layout.
import type { Key } from '../../engine/stage.ts';
import { emIns, gd, mStage, ncm, net, uim } from '../../globals.ts';
import { askToLeave } from '../../ui/askToLeave.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import type { H5HomeUIUpCtrl } from '../H5HomeUIUpCtrl.ts';
import { monster } from '../keys/targets.ts';
import { buttonOf, offeredButtons } from '../mainMenu.ts';
import { canRide, ride } from '../ride.ts';

/** By position: those of the first row, then of the second. */
export const HAND_KEYS = [...'12345678', ...'QWERTCVB'];
const AUTO = { on: 1, off: 3 } as const;
/** Follow, fight, hold, rest. */
const PET_ORDERS = 4;
let petOrder = 0;

const ACTIONS: Record<string, (up: H5HomeUIUpCtrl) => void> = {
  Z: () => gd.arpgInst.setAutoFight(gd.arpgInst.autoFightType === AUTO.on ? AUTO.off : AUTO.on),
  H: (up) => up.showMoshi(!up.msGro.visible),
  Y: () => void (monster.find() ?? ncm.err(monster.none)),
  A: () => {
    if (!emIns.firstPet) {
      ncm.err('还没有召唤兽');
      return;
    }
    petOrder = (petOrder % PET_ORDERS) + 1;
    net.SlaveModel.ins().order(petOrder);
  },
  D: () => (canRide() ? ride() : ncm.err('还没有坐骑')),
  ' ': () => (Logic.haveHero() ? gd.player.checkUseNuQiSkill() : ncm.err('还没有英雄')),
};

/** A window has its key from the day on which it has its button. */
function openWindow(window: number): void {
  const { text = '', level } = buttonOf(window) ?? {};
  if (offeredButtons().some(({ opens }) => opens === window)) uim.showOrHide(window);
  else ncm.err(uim.has(window) && level ? `${text}${level}级开启` : '暂未开放');
}
function press({ key, ctrlKey, altKey }: Key, up: H5HomeUIUpCtrl): void {
  // What lies behind a question hears no key, as it hears no click.
  if (uim.topmost?.bgRect?.touchEnabled) return;
  const name = key.toUpperCase();
  if (altKey) {
    if (name === 'X') askToLeave();
    return;
  }
  if (ctrlKey) return;
  const hand = HAND_KEYS.indexOf(name);
  const window = CommonUtils.getUIByKey(name);
  if (hand >= 0) gd.player.usehandyKey(hand);
  else if (window) openWindow(window);
  else ACTIONS[name]?.(up);
}
export const bindHotkeys = (up: H5HomeUIUpCtrl): (() => void) => mStage.on('keydown', (key) => press(key, up));
