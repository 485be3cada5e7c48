// What the launcher tells and asks: a sentence that passes, a sentence with a button, a text to read.
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { clock, mStage } from '../globals.ts';
import { Ground } from '../kit/ground.ts';
import { Label } from '../kit/label.ts';
import { button, image, label, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { notch, Scene, type SceneManager } from './Scene.ts';

/** Dims and blocks what lies behind. */
export class Veil extends Scene {
  protected override createChildren(): void {
    super.createChildren();
    this.addChildAt(new Ground(), 0);
    this.owns(mStage.on('keydown', ({ key }) => key === 'Escape' && this.isTopmost && this.leave()));
  }
  private get isTopmost(): boolean {
    return this.parent?.children.findLast((one) => one instanceof Veil) === this;
  }
  protected leave(): void {
    this.dispose();
  }
  override onResize(width: number, height: number): void {
    this.position.set((width - this.width) >> 1, (height - this.height) >> 1);
  }
}

const AskSkin = skin(
  { width: 440, height: 200 },
  {
    bg: image('panel', { width: 440, height: 200, grid: 32 }),
    txt: label('', { x: 32, y: 28, width: 376, height: 92, align: 'center', valign: 'middle', size: 17 }),
    btn: button('', { main: true, x: 150, y: 140, width: 140, height: 40 }),
  },
);
export class Ask extends skinned(Veil, AskSkin) {
  /** It waits for its answer. */
  protected override leave(): void {}
}

const ReadSkin = skin(
  { width: 960, height: 500 },
  {
    bg: image('panel', { width: 960, height: 500, grid: 32 }),
    s1: scroller({ x: 32, y: 28, width: 896, height: 396 }, { txt: label('', { width: 880, size: 15, lineHeight: 24 }) }),
    btn: button('我知道了', { main: true, x: 410, y: 440, width: 140, height: 40 }),
  },
);
export class Reading extends skinned(Veil, ReadSkin) {
  protected override created(): void {
    this.btn.on(TP, () => this.dispose());
  }
}

export class Tips {
  private readonly scenes: SceneManager;
  private readonly layer: Box;
  private asked: Ask | null = null;
  constructor(scenes: SceneManager) {
    this.scenes = scenes;
    this.layer = scenes.rootContainer;
  }
  /** Above everything that may be open, and gone with the scene that it is about. */
  tell(text: string): void {
    const note = new Label();
    this.scenes.current?.owns(() => note.destroyed || note.dispose());
    assign(note, { text, size: 18, color: 0xffe4c7, stroke: 4 });
    this.layer.addChild(note);
    note.position.set((mStage.stageWidth - notch() - note.textWidth) >> 1, 36);
    clock
      .tween(note as Box)
      .to({ y: note.y - 24 }, 250)
      .wait(1800)
      .to({ alpha: 0 }, 400)
      .call(() => note.dispose());
  }
  /** Kept until the player taps the button. */
  ask(text: string, answer: string): Promise<void> {
    this.asked?.dispose();
    const ask = this.layer.addChild(new Ask());
    this.asked = ask;
    ask.txt.text = text;
    ask.btn.label = answer;
    return new Promise((done) => {
      ask.btn.on(TP, () => {
        ask.dispose();
        done();
      });
    });
  }
  read(): Reading {
    return this.layer.addChild(new Reading());
  }
}
