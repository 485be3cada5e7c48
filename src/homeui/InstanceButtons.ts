// Buttons that only some maps have: the call for help, encouragement, and what the nation war offers.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, mStage, ncm, net, uim } from '../globals.ts';
import { Button } from '../kit/button.ts';
import { Label } from '../kit/label.ts';
import { Long } from '../net/Long.ts';
import { Capability } from '../shell/Capability.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import type { MonsterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';

/** The number of the request that calls the guild to a play on a map. */
const PLAY = 10;
const SIDE_PANEL = { touch: UIType.sidePanel, desktop: UIType.desktopPanel };
/** Maps, encouragements and the own guild. */
const CHANGED: readonly Note[] = ['mapChanged', 'mapEntered', 'encouragement', 'mapReady'];

/** Tells which boss it is about, as long as that is the player's own. */
export function callHelp(): void {
  if (!gd.union.haveUnion) {
    ncm.err('您还没有行会');
    return;
  }
  const target = emIns.getEntity(emIns.firstPlayer?._entityTargetId ?? '');
  const owns = target?.entityType === EntityType.MONSTER && gd.arpgInst.ownerDic[target.uid]?.lid.equals(gd.player.uid);
  const config = owns ? (target.gameObject as MonsterObject).config : undefined;
  net.UnionModel.ins().send85(PLAY, gd.map.curMapId, config?.id ?? 0, owns ? target.id : Long.Zero);
}

type InstanceButton = {
  id: number;
  /** Its picture, and the size of that. */
  picture: string;
  width: number;
  height: number;
  opens?: number;
  tab?: number;
  act?: () => void;
  /** What stands below it. */
  told?: () => string;
  /** Its place; `slot` counts the buttons of its kind. */
  at(slot: number, stageWidth: number): [x: number, y: number];
};
const { hj, guwu, zhanjiang, jiuguan, guozhan, guide } = CommonUtils.FBButtonID;
/** Two in a row; on the touch layout between the side panel and the target. */
const inWar = (slot: number, stageWidth: number): [number, number] => {
  const [x, y] = Capability.mobileUI ? [mStage.safeLeft + 396, 112] : [stageWidth - 242 - 68, 240];
  return [x + 68 * (slot % 2), y + 75 * Math.floor(slot / 2)];
};
/** At the side panel. */
function besidePanel(stageWidth: number): [number, number] {
  const panel = uim.getUI(Capability.mobileUI ? SIDE_PANEL.touch : SIDE_PANEL.desktop);
  const { x = 0, y = 0, width = 0 } = panel ?? {};
  return Capability.mobileUI ? [x + width + 8, y + 224 - 56] : [stageWidth - 290, y - 10];
}
const war = { width: 64, height: 61, at: inWar };
const BUTTONS: readonly InstanceButton[] = [
  {
    id: hj,
    picture: 'fubenBtn_hj',
    width: 56,
    height: 56,
    act: callHelp,
    told: () => '求援',
    at: (_, width) => (Capability.mobileUI ? [width - 576, 120] : [width - 450, 170]),
  },
  {
    ...{ id: guwu, picture: 'fubenBtn_gw', width: 56, height: 56, opens: UIType.encouragement },
    told: () => (gd.arpgInst.guwuTimes ? `鼓舞+${gd.arpgInst.guwuTimes}` : '鼓舞'),
    at: (_, width) => besidePanel(width),
  },
  { id: zhanjiang, picture: 'fubenBtn_zj', opens: 693, ...war },
  { id: jiuguan, picture: 'fubenBtn_jg', opens: UIType.activities, tab: 80, ...war },
  { id: guozhan, picture: 'fubenBtn_guozhan', opens: UIType.nationWar, ...war },
  { id: guide, picture: 'fubenBtn_guide', opens: 326, ...war },
];

export class FBButtonView extends UIBase {
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.checkShowButton();
  }
  override update(id: Note): void {
    if (CHANGED.includes(id)) this.checkShowButton();
  }
  checkShowButton(): void {
    for (const button of [...this.children] as Button[]) button.dispose();
    let slot = 0;
    for (const row of BUTTONS) {
      if (!CommonUtils.checkFuBenBtn(row.id) || (row.opens && !uim.has(row.opens))) continue;
      const button = this.addChild(this.make(row));
      button.position.set(...row.at(row.at === inWar ? slot++ : 0, mStage.stageWidth));
    }
  }
  private make({ picture, width, height, opens, tab, act, told }: InstanceButton): Button {
    const button = Object.assign(new Button(), { name: picture, width, height, grid: 0, up: picture });
    button.on(TP, () => (opens ? uim.showOrHide(opens, tab === undefined ? null : new UIData(undefined, tab)) : act?.()));
    const text = Object.assign(new Label(), { text: told?.(), x: -12, y: height - 8, width: width + 24, align: 'center', size: 13 });
    if (told) button.addChild(text);
    return button;
  }
  override onResize(): void {
    this.checkShowButton();
  }
}
