// The system buttons, from right to left in rows; the toggle folds all but the bag's away.
import type { Note } from '../data/notifications.ts';
import { ease } from '../engine/ease.ts';
import { TP } from '../engine/touch.ts';
import { clock, gd, mStage, uim } from '../globals.ts';
import { Button } from '../kit/button.ts';
import { button, group, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { GlobelUtil } from './GlobelUtil.ts';
import { isLit, offeredButtons, type SystemButton } from './mainMenu.ts';

const SIZE = 52;
const PITCH = 60;
const COLUMNS = 6;
const look = (name: string) => ({ name, width: SIZE, height: SIZE, up: name, down: `${name}-on` });

/** The bag's place is the rightmost one, the toggle's beside it. */
const SystemButtonsSkin = skin(
  { width: PITCH * (COLUMNS + 1) + SIZE, height: PITCH + SIZE },
  {
    grp_folded: group({}, {}),
    grp_bag: group({ x: PITCH * (COLUMNS + 1) }, {}),
    btn_toggle: button('', { x: PITCH * COLUMNS, ...look('btn_toggle') }),
  },
);

export class SystemButtons extends skinned(UIBase, SystemButtonsSkin) {
  /** Unfolded. */
  toggleFlag = true;
  private shown: { row: SystemButton; button: Button }[] = [];

  protected override myCreated(): void {
    this.btn_toggle.on(TP, () => this.showOrHideTween());
  }
  protected override refr(): void {
    this.initSysBtnsInfoMatrix();
    this.bindSubject(gd.angler, gd.player);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'dots') this.updaRedHint();
    else if (id === 'functionsOpened') this.initSysBtnsInfoMatrix();
    else if (id === 'guideTakesOver') {
      this.toggleFlag = payload === true;
      this.showOrHideTween();
    }
  }

  /** One that is offered, by its name. */
  button(name: string): Button | undefined {
    return this.shown.find(({ row }) => row.name === name)?.button;
  }
  private initSysBtnsInfoMatrix(): void {
    for (const { button } of this.shown) button.dispose();
    this.shown = offeredButtons()
      .filter(({ opens }) => uim.has(opens))
      .map((row) => ({ row, button: this.make(row) }));
    const folded = this.shown.filter(({ row }) => row.opens !== UIType.bag);
    for (const [i, { button }] of folded.entries())
      button.position.set(PITCH * (COLUMNS - 1 - (i % COLUMNS)), PITCH * Math.floor(i / COLUMNS));
    this.btn_toggle.visible = folded.length > 0;
    this.updaRedHint();
  }
  private make(row: SystemButton): Button {
    const made = Object.assign(new Button(), look(row.name));
    made.on(TP, () => uim.showOrHide(row.opens, row.tab === undefined ? null : new UIData(undefined, row.tab)));
    return (row.opens === UIType.bag ? this.grp_bag : this.grp_folded).addChild(made);
  }
  private updaRedHint(): void {
    for (const { row, button } of this.shown) this.updateHint(button, isLit(row));
    this.updateToggleHint();
  }
  /** The toggle shows the dots of what it hides. */
  private updateToggleHint(): void {
    this.updateHint(this.btn_toggle, !this.toggleFlag && this.shown.some(({ row }) => row.opens !== UIType.bag && isLit(row)));
  }
  private showOrHideTween(): void {
    this.toggleFlag = !this.toggleFlag;
    const { grp_folded, toggleFlag } = this;
    clock.stopTweens(grp_folded);
    grp_folded.visible = true;
    clock
      .tween(grp_folded)
      .to({ alpha: toggleFlag ? 1 : 0, x: toggleFlag ? 0 : PITCH }, 160, ease.quadOut)
      .call(() => {
        grp_folded.visible = toggleFlag;
      });
    this.updateToggleHint();
  }

  override onResize(width: number, height: number): void {
    this.position.set(width - mStage.safeRight - 38 - this.width, height - 506);
    GlobelUtil.pointsDic.bag = { x: this.x + this.width - SIZE / 2, y: this.y + SIZE / 2 };
  }
}
