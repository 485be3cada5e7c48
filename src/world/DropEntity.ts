// Something that lies on the ground: its picture, its name in the colour of its quality, its sparkle.
import { Container, Sprite, type Texture } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { ease } from '../engine/ease.ts';
import { resources } from '../engine/resources.ts';
import { clock, cm, gameSceneManager, gd, sceneEffectManager } from '../globals.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import type { ILimitedPoolItem } from '../utils/LimitedPool.ts';
import { Entity } from './Entity.ts';
import { EntityInfoType } from './EntityInfo.ts';
import type { DropObject } from './GameObject.ts';
import { IDProvider } from './IDProvider.ts';
import { Layer } from './layers.ts';
import { type EntityId, EntityType, type SceneEffect } from './types.ts';

const ITEM = 8;
const SIZE = 30;
/** What sparkles on it, by quality. */
const SPARKLES: Record<number, number> = { 5: 335, 4: 334 };
const [HIGH, RISE, FALL] = [46, 160, 260];

export class DropEntity extends Entity implements ILimitedPoolItem {
  private readonly picture = new Sprite({ anchor: 0.5 });
  private readonly view = new Container({ eventMode: 'none', children: [this.picture] });
  protected override shadowSize = 0.6;
  private give = () => {};
  private _dropeff: SceneEffect | undefined;

  constructor(id: EntityId = IDProvider.getEntityInsID()) {
    super(id, EntityType.DROP);
  }
  get _dropObject(): DropObject {
    return this.gameObject as DropObject;
  }
  /** The effect of what is worth stopping for. */
  get sparkle(): number | undefined {
    return SPARKLES[this._dropObject.dropdata?.[ItemCol.quality] ?? 0];
  }
  /** Taken from the pool for another drop. */
  reset(id: EntityId): void {
    assign(this as DropEntity, { id, uid: id.toString() });
  }

  override initDisplay(): void {
    this.display = gameSceneManager.getLayer(this.layerId).addChild(this.view);
    const { dropdata: row, extraType, extraValue, name } = this._dropObject;
    if (row) {
      const star = cm.star[gd.bag.getStarArmId(extraType as number[], extraValue as number[])];
      const icon = star?.icon ?? (row[ItemCol.groundIcon] || row[ItemCol.icon]);
      const arrived = (texture: Texture) => {
        this.picture.texture = texture;
        this.picture.scale.set(SIZE / Math.max(texture.width, texture.height));
      };
      this.give = resources.take(ResUrl.url(icon ?? row[ItemCol.id], ITEM), arrived);
      this._entityInfo?.setBloodY(22);
      this._entityInfo?.setText(EntityInfoType.NICKNAME, (star?.name ?? '') + name, Html.ofQuality(row[ItemCol.quality]));
      this.updateNameShow();
      const effect = row[ItemCol.dropEffect];
      if (effect) this._dropeff = sceneEffectManager.addEffect(effect, { target: this, x: this.x, y: this.y, layer: Layer.above });
    }
    this.draw();
    this.fall();
  }
  /** Out of whoever dropped it, or just down. */
  private fall(): void {
    const { fromX, fromY, gridX, gridY } = this._dropObject;
    const flies = fromX !== undefined && fromY !== undefined;
    const [dx, dy] = flies ? [(fromX - gridX) * 48, (fromY - gridY) * 32] : [0, 0];
    // Only once: whoever comes back finds it lying.
    assign(this._dropObject, { fromX: undefined, fromY: undefined });
    const { picture } = this;
    picture.position.set(dx, dy);
    clock.tween(picture).to({ x: 0 }, RISE + FALL);
    clock
      .tween(picture)
      .to({ y: dy / 2 - HIGH }, RISE, ease.quadOut)
      .to({ y: -6 }, FALL, ease.bounceOut);
  }
  /** The filter's rows stand under numbers of their own: whichever has changed, the name may come or go. */
  override checkSystemSet(): void {
    if (this.display) this.updateNameShow();
  }
  updateNameShow(): void {
    const { dropdata } = this._dropObject;
    const shown = dropdata && gd.player.checkShowDropName(dropdata[ItemCol.id]);
    if (shown) this._entityInfo?.showText(EntityInfoType.NICKNAME);
    else this._entityInfo?.hideText(EntityInfoType.NICKNAME);
  }
  override removeFromView(): void {
    clock.stopTweens(this.picture);
    this.give();
    this.give = () => {};
    this._dropeff?.die();
    this._dropeff = undefined;
    this.view.removeFromParent();
    this.display = null;
  }
  override hits(x: number, y: number): boolean {
    if (!this.inView) return false;
    return this._entityInfo?.hits(x, y) || (Math.abs(x - this.x) < 22 && Math.abs(y - this.y + 6) < 20);
  }
  returnToPool(): void {}
  disposePermanent(): void {
    this.view.destroy({ children: true });
  }
}
