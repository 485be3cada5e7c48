// The line of buttons that open the big windows, of both layouts. Bag and character come first.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { gd, uim } from '../globals.ts';
import { partOf, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { normalTips } from '../ui/normalTips.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { GlobelUtil } from './GlobelUtil.ts';
import { ButtonLine } from './line/ButtonLine.ts';
import { RoundButton } from './line/RoundButton.ts';
import { isLit, offeredButtons, type SystemButton } from './mainMenu.ts';
import { Growth, introduce } from './NewButtons.ts';
import { place } from './places.ts';

/** From button to button, and their size. */
const Look = { touch: { pitch: 56, size: 42 }, desktop: { pitch: 47, size: 36 } } as const;
const SystemButtonsSkin = skin({ width: 0, height: 0 }, { line: partOf(ButtonLine)({ sign: 'btn_toggle' }) });

export class SystemButtons extends skinned(UIBase, SystemButtonsSkin) {
  private shown: { row: SystemButton; button: RoundButton }[] = [];
  private readonly growth = new Growth();

  protected override refr(): void {
    this.initSysBtnsInfoMatrix();
    this.growth.rose();
    this.bindSubject(gd.angler, gd.player, gd.bag, gd.union, gd.paimai);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'dots' || id === 'guildAuction') this.updaRedHint();
    else if (id === 'bag') this.updateBagGridNumber();
    else if (id === 'functionsOpened' || id === 'guild') this.initSysBtnsInfoMatrix();
    else if (id === 'level') this.grow();
    else if (id === 'guideTakesOver') this.line.unfold(payload === false);
  }
  private grow(): void {
    const known = this.shown.map(({ row }) => row.name);
    this.initSysBtnsInfoMatrix();
    const added = this.shown.filter(({ row }) => !known.includes(row.name));
    if (this.growth.rose())
      introduce(
        this,
        added.map(({ row }) => ({ picture: row.name, text: row.text, open: () => this.follow(row) })),
      );
  }

  /** One that is offered, by its name. */
  button(name: string): RoundButton | undefined {
    return this.shown.find(({ row }) => row.name === name)?.button;
  }
  private initSysBtnsInfoMatrix(): void {
    const before = this.shown;
    this.shown = offeredButtons().map((row) => before.find((one) => one.row === row) ?? { row, button: this.make(row) });
    for (const one of before) if (!this.shown.includes(one)) one.button.dispose();
    this.lay();
    this.updaRedHint();
    this.updateBagGridNumber();
  }
  private make(row: SystemButton): RoundButton {
    const { name, text, tip = text, key } = row;
    const made = assign(new RoundButton(), { name, text, up: name, down: `${name}-on` });
    made.on(TP, () => this.follow(row));
    if (key) normalTips(made, `${tip}(${key})`);
    return made;
  }
  private follow({ opens, tab }: SystemButton): void {
    uim.showOrHide(opens, tab === undefined ? null : new UIData(undefined, tab));
  }
  private updaRedHint(): void {
    for (const { row, button } of this.shown) button.hint(isLit(row));
    this.line.hint();
  }
  /** How many cells are free. Without any, what beasts leave stays on the ground. */
  private updateBagGridNumber(): void {
    const bag = this.button('btn_bag');
    const { emptyItemGridCount: free } = gd.bag;
    if (bag) assign(bag, { text: free ? `背包 余${free}` : '背包已满', warns: !free });
  }
  /** What was won flies to the bag, wherever that stands. */
  private lay(): void {
    this.line.lay(this.shown.map(({ button }) => button));
    const { x, y, width } = this.line;
    const { pitch, size } = this.line;
    GlobelUtil.pointsDic.bag = { x: x + width - pitch / 2, y: y + size / 2 };
  }
  override onResize(): void {
    assign(this.line, Capability.mobileUI ? Look.touch : Look.desktop);
    this.line.stand(place('system'));
    this.lay();
  }
}
