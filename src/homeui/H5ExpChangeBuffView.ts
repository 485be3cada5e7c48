// While an experience buff runs: what it brings flies from here to the line of experience.
import type { Note } from '../data/notifications.ts';
import { gd, mStage, uim } from '../globals.ts';
import { group, image, label, partOf, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Logic } from '../utils/Logic.ts';
import { ExpFlight } from './ExpFlight.ts';
import type { H5HomeUIDownCtrl } from './H5HomeUIDownCtrl.ts';

const BOTTOM_BARS = [UIType.touchBar, UIType.desktopBar];

/** The middle of the plate. */
const SOURCE = { x: 133, y: 69 };

/** The side panel stands on its place: what is seen lies to the right of that. */
const H5ExpChangeSkin = skin(
  { width: 0, height: 0 },
  {
    buff: group(
      { x: 84, y: 44 },
      {
        img_bg: image('tip-plate', { width: 100, height: 26, grid: 8 }),
        txt_buff: label('经验加成中', { width: 100, height: 26, align: 'center', valign: 'middle', size: 13, color: 0x01f801 }),
      },
    ),
    source: group(SOURCE, { expGro: partOf(ExpFlight)() }),
  },
);
export class H5ExpChangeBuffView extends skinned(UIBase, H5ExpChangeSkin) {
  protected override refr(): void {
    this.bindSubject(gd.funcopen, gd.spiritPet, gd.player);
    this.updateExpBuff();
  }
  override update(id: Note): void {
    if (id === 'experienceBuff') this.updateExpBuff();
    if (id === 'nextExperience') this.playerGetExpBuff();
  }
  private updateExpBuff(): void {
    this.buff.visible = gd.player.isExpBuff;
  }
  private playerGetExpBuff(): void {
    const { expGro } = this;
    const bar = BOTTOM_BARS.map((uiType) => uim.getUI<H5HomeUIDownCtrl>(uiType)).find((one) => one);
    if (!bar) return;
    const { x, y } = bar.grp_b1.toGlobal({ x: 0, y: 0 });
    const to = { x: x - this.x - SOURCE.x - 92, y: y - this.y - SOURCE.y - 106 };
    expGro.fly({ x: 0, y: 0 }, to, { x: -42, y: -55 }, { x: 32, y: 56 });
  }
  override onResize(): void {
    this.position.set((Logic.isMiniGame() ? Logic.getMiniGameSafeAreaTop() : mStage.safeLeft) + 170, 188);
  }
}
