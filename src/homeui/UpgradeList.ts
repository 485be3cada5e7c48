// Blinks while something can be raised; unfolded it lists what, three rows at a time.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { Signal } from '../engine/signal.ts';
import { TP } from '../engine/touch.ts';
import { alertDlgManager, clock, gd } from '../globals.ts';
import { Renderer } from '../kit/renderer.ts';
import { group, image, label, list, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { UIBase } from '../ui/UIBase.ts';
import { Logic } from '../utils/Logic.ts';
import { grownTo } from './growth.ts';
import { RoundButton } from './line/RoundButton.ts';
import { Unfolding } from './line/Unfolding.ts';
import { place } from './places.ts';
import { possibleUpgrades, type Upgrade } from './upgrades.ts';

const ROW = 37;
const GAP = 3;
const MOST = 3;
const PAUSE = { touch: 2000, desktop: 100 };
/** Fainter it would look switched off. */
const DIM = 0.65;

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
  { width: 0, height: 0 },
  {
    grp_list: group(
      { width: 124 },
      {
        img_list: image('glass', { width: 124, grid: 8 }),
        scro_up: scroller({ x: 4, y: 4, width: 116 }, { list_up: list(UpgradeRow, { gap: GAP }) }),
      },
    ),
  },
);

/** The list itself; its button stands in the line of reminders. */
export class UpgradeList extends skinned(UIBase, UpgradeListSkin) {
  readonly btn_upgrade = assign(new RoundButton(), { name: 'btn_upgrade', text: '提升', up: 'btn_upgrade' });
  /** Whether there is anything to raise has changed. */
  readonly offered = new Signal();
  private upgradableMatrix: Upgrade[] = [];
  private updateTimer = 0;
  private unfolding: Unfolding | null = null;

  get offers(): boolean {
    return this.upgradableMatrix.length > 0;
  }
  protected override myCreated(): void {
    const { btn_upgrade } = this;
    // Prompts stand above the button: what they ask stays in sight.
    this.unfolding = new Unfolding(this, this.grp_list, () => {
      const { x, y } = btn_upgrade.toGlobal({ x: btn_upgrade.width / 2, y: 0 });
      const { width, height } = this.grp_list;
      return { x: Math.min(x - width / 2, place('prompts').x - width - 4), y: y - height - 8 };
    });
    btn_upgrade.on(TP, () => {
      this.unfolding?.toggle();
      this.scro_up.scrollV = 0;
      this.updateUpgradableInfo();
    });
    this.list_up.itemTap.on((upgrade) => this.follow(upgrade));
  }
  protected override refr(): void {
    this.bindSubject(gd.angler, gd.player);
    this.checkUpgradableInfo();
  }
  /** Dots come in bursts: the touch layout looks some time after the first of them, the desktop right after the last. */
  override update(id: Note): void {
    const { mobileUI } = Capability;
    if ((id !== 'dots' && id !== 'level') || (mobileUI && this.updateTimer)) return;
    clock.clear(this.updateTimer);
    this.updateTimer = this.after(mobileUI ? PAUSE.touch : PAUSE.desktop, () => {
      this.updateTimer = 0;
      this.checkUpgradableInfo();
    });
  }
  checkUpgradableInfo(): void {
    const { btn_upgrade, offers } = this;
    this.upgradableMatrix = grownTo('upgrades') ? possibleUpgrades() : [];
    if (offers !== this.offers) {
      clock.stopTweens(btn_upgrade);
      btn_upgrade.alpha = 1;
      if (this.offers) clock.tween(btn_upgrade).to({ alpha: DIM }, 600).wait(500).to({ alpha: 1 }, 600).wait(500).loop();
      else this.unfolding?.fold();
      this.offered.emit();
    }
    this.updateUpgradableInfo();
  }
  private updateUpgradableInfo(): void {
    const rows = Math.min(MOST, this.upgradableMatrix.length);
    if (!this.unfolding?.isOpen || !rows) return;
    this.list_up.items = this.upgradableMatrix;
    this.scro_up.height = ROW * rows + GAP * (rows - 1);
    this.grp_list.height = this.img_list.height = this.scro_up.height + 8;
    this.unfolding.place();
  }
  private follow({ name, link, alert }: Upgrade): void {
    if (alert) alertDlgManager.showAlertById(alert, (answer) => answer === 'AGREE' && Logic.checkLinkOpen2(link), [name]);
    else Logic.checkLinkOpen2(link);
  }
}
