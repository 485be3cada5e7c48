// What the program around the page tells by itself: notches, a maker's privacy state, how the device is held, who plays.
import { assign } from '../engine/assign.ts';
import { gameEventCenter, mStage, zorlGame } from '../globals.ts';
import { callHost, onHost } from '../host/bridge.ts';
import { gameVars } from '../host/gameVars.ts';
import { splitNum } from '../utils/packed.ts';

const RESIZED = 1;

export function hearHost(): void {
  callHost('ReqGetUserName');
  onHost('ResSafeInsetTop', (insets) => {
    gameVars.safeTop = insets;
    zorlGame?.updateStageSafeArea();
  });
  onHost('ResMlProtect', (state) => {
    gameVars.mlShowProtect = state;
  });
  onHost('ResOrientationChange', (degrees) => {
    gameVars.Orientation = degrees;
    turn(degrees);
  });
}
/** The notch comes to the other side when the device is turned round. */
function turn(degrees: string): void {
  if (!zorlGame?.eminsInit || !gameVars.safeTop) return;
  const [, , left = 0, right = 0] = splitNum(gameVars.safeTop, ':');
  if (degrees === '90') assign(mStage, { safeLeft: right, safeRight: left });
  else if (degrees === '270') assign(mStage, { safeLeft: left, safeRight: right });
  else return;
  gameEventCenter.dispatcher(RESIZED, { w: mStage.stageWidth, h: mStage.stageHeight });
}

/** The client's public address, for the customer service; nothing waits for it. */
export async function learnAddress(source: string, fetchText: (address: string) => Promise<string>): Promise<void> {
  if (!source) return;
  const address = (await fetchText(source).catch(() => '')).trim();
  if (/^[\da-f.:]{3,45}$/i.test(address)) gameVars.ip = address;
}
