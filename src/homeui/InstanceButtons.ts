// Buttons that only some maps have: the call for help, encouragement, and what the nation war offers.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, ncm, net, uim } from '../globals.ts';
import { partOf, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Long } from '../net/Long.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import type { MonsterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';
import { ButtonLine } from './line/ButtonLine.ts';
import { RoundButton } from './line/RoundButton.ts';
import { place } from './places.ts';

/** The number of the request that calls the guild to a play on a map. */
const PLAY = 10;
/** Maps, encouragements and the own guild. */
const CHANGED = new Set<Note>(['mapChanged', 'mapEntered', 'encouragement', 'mapReady']);

/** Tells which boss it is about, as long as that is the player's own. */
export function callHelp(): void {
  if (!gd.union.haveUnion) {
    ncm.err('您还没有行会');
    return;
  }
  const target = emIns.getEntity(emIns.firstPlayer?._entityTargetId ?? '');
  const owns = target?.entityType === EntityType.MONSTER && gd.arpgInst.ownerDic[target.uid]?.lid.equals(gd.player.uid);
  const config = owns ? (target.gameObject as MonsterObject).config : undefined;
  net.UnionModel.ins().callForHelp(PLAY, gd.map.curMapId, config?.id ?? 0, owns ? target.id : Long.Zero);
}

type InstanceButton = {
  id: number;
  picture: string;
  text: () => string;
  opens?: number;
  tab?: number;
  act?: () => void;
};
const { hj, guwu, zhanjiang, jiuguan, guozhan, guide } = CommonUtils.FBButtonID;
const BUTTONS: readonly InstanceButton[] = [
  { id: hj, picture: 'fubenBtn_hj', text: () => '求援', act: callHelp },
  {
    id: guwu,
    picture: 'fubenBtn_gw',
    text: () => (gd.arpgInst.guwuTimes ? `鼓舞+${gd.arpgInst.guwuTimes}` : '鼓舞'),
    opens: UIType.encouragement,
  },
  { id: guozhan, picture: 'fubenBtn_guozhan', text: () => '国战', opens: UIType.nationWar },
  { id: zhanjiang, picture: 'fubenBtn_zj', text: () => '战将', opens: UIType.warOfficers },
  { id: jiuguan, picture: 'fubenBtn_jg', text: () => '酒馆', opens: UIType.activities, tab: 80 },
  { id: guide, picture: 'fubenBtn_guide', text: () => '指南', opens: UIType.warGuide },
];

export class FBButtonView extends skinned(UIBase, skin({ width: 0, height: 0 }, { line: partOf(ButtonLine)({ pitch: 58 }) })) {
  private shown: RoundButton[] = [];

  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.checkShowButton();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.checkShowButton();
  }
  checkShowButton(): void {
    const before = this.shown;
    this.shown = BUTTONS.filter(({ id, opens }) => CommonUtils.checkFuBenBtn(id) && (!opens || uim.has(opens))).map((row) =>
      assign(before.find(({ name }) => name === row.picture) ?? this.make(row), { text: row.text() }),
    );
    for (const button of before) if (!this.shown.includes(button)) button.dispose();
    this.line.lay(this.shown);
  }
  private make({ picture, opens, tab, act }: InstanceButton): RoundButton {
    const button = assign(new RoundButton(), { name: picture, up: picture });
    button.on(TP, () => (opens ? uim.showOrHide(opens, tab === undefined ? null : new UIData(undefined, tab)) : act?.()));
    return button;
  }
  override onResize(): void {
    this.line.stand(place('battleButtons'));
  }
}
