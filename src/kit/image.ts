// A picture by name; size 0 until it has arrived, stretched when it is given a size.
import { NineSliceSprite, Sprite, Texture } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { resources } from '../engine/resources.ts';
import { tellHost } from './layout.ts';

export class Image extends Box {
  private view: Sprite | NineSliceSprite | null = null;
  private release: (() => void) | null = null;
  private waiting: (() => void)[] = [];
  private sourceName = '';
  private edge = 0;

  get source(): string {
    return this.sourceName;
  }
  set source(name: string) {
    if (name === this.sourceName) return;
    this.release?.();
    this.release = null;
    this.sourceName = name;
    this.waiting = [];
    if (this.view) this.view.texture = Texture.EMPTY;
    if (name) this.release = resources.take(name, (texture) => this.arrived(texture));
  }
  /** Width of the border that keeps its shape when the picture is stretched. */
  get grid(): number {
    return this.edge;
  }
  set grid(edge: number) {
    this.edge = edge;
    if (this.loaded) this.arrived((this.view as Sprite).texture);
  }
  /** Runs once when the picture is there, also when it already is. */
  whenLoaded(run: () => void): void {
    if (this.loaded) run();
    else this.waiting.push(run);
  }
  get loaded(): boolean {
    return !!this.view && this.view.texture !== Texture.EMPTY;
  }
  override get contentWidth(): number {
    return this.loaded ? (this.view as Sprite).texture.width : 0;
  }
  override get contentHeight(): number {
    return this.loaded ? (this.view as Sprite).texture.height : 0;
  }
  protected override resized(): void {
    if (!this.loaded) return;
    const view = this.view as Sprite;
    view.setSize(this.width, this.height);
  }
  private arrived(texture: Texture): void {
    if (!this.view || this.view instanceof NineSliceSprite !== this.edge > 0) {
      this.view?.destroy();
      this.view = this.addChildAt(this.edge ? new NineSliceSprite(texture) : new Sprite(texture), 0);
    }
    this.view.texture = texture;
    if (this.view instanceof NineSliceSprite) {
      const { edge } = this;
      assign(this.view, { leftWidth: edge, rightWidth: edge, topHeight: edge, bottomHeight: edge });
    }
    this.resized();
    tellHost(this);
    for (const run of this.waiting.splice(0)) run();
  }
  override dispose(): void {
    this.source = '';
    super.dispose();
  }
}
