// Blinks while something can be raised; unfolded it lists what, three rows at a time.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { alertDlgManager, clock, gd, mStage } from '../globals.ts';
import { Renderer } from '../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { Logic } from '../utils/Logic.ts';
import { possibleUpgrades, type Upgrade } from './upgrades.ts';

const ROW = 37;
const GAP = 3;
const MOST = 3;
/** Dots come in bursts: the table is looked through at most that often. */
const PAUSE = 2000;

const UpgradeRowSkin = skin(
  { width: 116, height: ROW },
  {
    bg: image('tip-plate', { width: 116, height: ROW, grid: 8 }),
    txt_name: label('', { width: 116, height: ROW, align: 'center', valign: 'middle', size: 14 }),
  },
);
class UpgradeRow extends skinned(Renderer<Upgrade>, UpgradeRowSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
  }
}

const UpgradeListSkin = skin(
  { width: 124, height: 172 },
  {
    grp_list: group(
      { x: -56, visible: false },
      {
        img_list: image('glass', { width: 124, grid: 8 }),
        scro_up: scroller({ x: 4, y: 4, width: 116 }, { list_up: list(UpgradeRow, { gap: GAP }) }),
      },
    ),
    btn_upgrade: button('提升', { x: 72, y: 128, width: 52, height: 44, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 }),
  },
);

export class UpgradeList extends skinned(UIBase, UpgradeListSkin) {
  showUpgradeBtnsFlag = false;
  private upgradableMatrix: Upgrade[] = [];
  private updateTimer = 0;

  protected override myCreated(): void {
    this.btn_upgrade.on(TP, () => {
      this.showUpgradeBtnsFlag = !this.showUpgradeBtnsFlag;
      this.updateUpgradableInfo();
    });
    this.list_up.itemTap.on((upgrade) => this.follow(upgrade));
  }
  protected override refr(): void {
    this.bindSubject(gd.angler);
    this.checkUpgradableInfo();
  }
  override update(id: Note): void {
    if (id !== 'dots' || this.updateTimer) return;
    this.updateTimer = this.after(PAUSE, () => {
      this.updateTimer = 0;
      this.checkUpgradableInfo();
    });
  }
  checkUpgradableInfo(): void {
    this.upgradableMatrix = possibleUpgrades();
    this.visible = this.upgradableMatrix.length > 0;
    clock.stopTweens(this.btn_upgrade);
    this.btn_upgrade.alpha = 1;
    if (this.visible) clock.tween(this.btn_upgrade).to({ alpha: 0 }, 600).wait(500).to({ alpha: 1 }, 600).wait(500).loop();
    this.updateUpgradableInfo();
  }
  private updateUpgradableInfo(): void {
    const rows = Math.min(MOST, this.upgradableMatrix.length);
    this.grp_list.visible = this.showUpgradeBtnsFlag && rows > 0;
    if (!this.grp_list.visible) return;
    this.list_up.items = this.upgradableMatrix;
    this.scro_up.scrollV = 0;
    this.scro_up.height = ROW * rows + GAP * (rows - 1);
    this.img_list.height = this.scro_up.height + 8;
    this.grp_list.y = this.height - this.img_list.height;
  }
  private follow({ name, link, alert }: Upgrade): void {
    if (alert) alertDlgManager.showAlertById(alert, (answer) => answer === 'AGREE' && Logic.checkLinkOpen2(link), [name]);
    else Logic.checkLinkOpen2(link);
  }
  override onResize(width: number, height: number): void {
    // Left of the keys and below the system buttons.
    this.position.set(width - mStage.safeRight - 300 - this.width, height - 362);
  }
}
