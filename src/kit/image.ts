// A picture by name, stretched to its size.
import { NineSliceSprite, Texture } from 'pixi.js';
import { Box } from '../engine/box.ts';
import { resources } from '../engine/resources.ts';

export class Image extends Box {
  private view = new NineSliceSprite({ texture: Texture.EMPTY });
  private release: (() => void) | null = null;
  private name_ = '';
  constructor() {
    super();
    this.addChild(this.view);
  }
  get source(): string {
    return this.name_;
  }
  set source(name: string) {
    if (name === this.name_) return;
    this.release?.();
    this.name_ = name;
    this.view.texture = Texture.EMPTY;
    this.release = name ? resources.take(name, (texture) => this.arrived(texture)) : null;
  }
  set grid(edge: number) {
    this.view.leftWidth = this.view.rightWidth = this.view.topHeight = this.view.bottomHeight = edge;
  }
  protected override resized(): void {
    if (this.width) this.view.width = this.width;
    if (this.height) this.view.height = this.height;
  }
  private arrived(texture: Texture): void {
    this.view.texture = texture;
    this.view.width = this.width || texture.width;
    this.view.height = this.height || texture.height;
    this.emit('loaded');
  }
  override dispose(): void {
    this.release?.();
    super.dispose();
  }
}
