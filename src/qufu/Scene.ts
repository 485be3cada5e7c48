// The launcher shows one scene at a time, over the whole stage.
import { Graphics } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { clock, mStage } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { mainButton } from '../kit/mainButton.ts';
import { build, type Skin } from '../kit/skin.ts';
import { whenComplete } from '../ui/whenComplete.ts';

const TALLEST = 4000;
/** What some phones need to the left of everything. */
export const notch = (): number => (gameVars.isRK ? 0 : Math.max(0, gameVars.adaptationBang));

export class Scene extends Box {
  protected get skin(): Skin | null {
    return null;
  }
  protected override createChildren(): void {
    if (this.skin) build(this, this.skin);
    this.owns(mStage.on('resize', () => this.place()));
    this.created();
    this.place();
  }
  private place(): void {
    this.onResize(mStage.stageWidth - notch(), mStage.stageHeight);
  }
  protected created(): void {}
  onResize(_width: number, _height: number): void {}
}

export class SceneManager {
  readonly rootContainer = new Box();
  private scene: Scene | null = null;
  /** They lie above until the new scene can be seen. */
  private leaving: Scene[] = [];

  constructor() {
    this.rootContainer.owns(
      mStage.on('keydown', ({ key, repeat }) => {
        const top = this.rootContainer.children.findLast((one) => one instanceof Scene);
        if (key === 'Enter' && !repeat && top) mainButton(top)?.press();
      }),
    );
    const width = notch();
    if (!width) return;
    this.rootContainer.x = width;
    // Above the scenes: some paint over their edges.
    this.rootContainer.addChild(new Graphics().rect(-width, 0, width, TALLEST).fill(0));
  }

  /** The old scene stays until the new one has its pictures. */
  changeScene<S extends Scene>(scene: S): S {
    const old = this.scene;
    this.scene = scene;
    this.rootContainer.addChildAt(scene, 0);
    if (old) {
      old.touchChildren = false;
      this.leaving.push(old);
    }
    scene.alpha = 0;
    whenComplete(scene, () => this.reveal(scene));
    return scene;
  }
  private reveal(scene: Scene): void {
    if (scene !== this.scene) return;
    scene.alpha = 1;
    for (const old of this.leaving.splice(0))
      clock
        .tween(old as Box)
        .to({ alpha: 0 }, 200)
        .call(() => old.dispose());
  }
  get current(): Scene | null {
    return this.scene;
  }
}
