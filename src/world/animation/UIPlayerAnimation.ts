// A role as it is dressed, inside a window.
import type { RoleData } from '../../data/RoleData.ts';
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import { clock } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Logic } from '../../utils/Logic.ts';
import { DirectionType } from '../Direction.ts';
import { AnimationPlayer } from './AnimationPlayer.ts';
import { Action } from './actions.ts';
import { Part } from './SkinSorts.ts';
import { UISceneEffectAnimation } from './UISceneEffectAnimation.ts';

const DAIS = { width: 80, height: 28 };

export class UIPlayerAnimation {
  animal: AnimationPlayer | null = null;
  /** Under a weapon of the wardrobe. */
  readonly sceneEffect = new UISceneEffectAnimation();
  private readonly container: Box;
  private readonly x: number;
  private readonly y: number;

  /** The light on which a body of its own stands. */
  private uiSkinsBg: Image | null = null;
  private gone = () => {};
  private dressed = '';

  /** It stands with its feet at `x`, `y`. */
  constructor(container: Box, x = 0, y = 0) {
    this.container = container;
    this.x = x;
    this.y = y;
  }
  init({ sex, equipInfo, fashionId, weaponId }: Pick<RoleData, 'sex' | 'equipInfo' | 'fashionId' | 'weaponId'>, scale = 1): void {
    const worn = (slot: number) => Logic.getStarItemIdByEquip(equipInfo[slot]);
    const plain = (slot: number) => equipInfo[slot]?.itemId ?? 0;
    this.init2(sex, worn(1), worn(5), plain(402), plain(401) || worn(4), plain(406), fashionId, weaponId, scale);
  }
  /** Items by where they are worn, then what the wardrobe lays over them. Whoever is dressed as before goes on breathing. */
  init2(
    sex: number,
    weapon: number,
    cloth: number,
    shield: number,
    hat: number,
    ornament = 0,
    titleId = 0,
    weaponLook = 0,
    scale = 1,
  ): void {
    const dress = String([sex, weapon, cloth, shield, hat, ornament, titleId, weaponLook, scale]);
    if (this.animal && dress === this.dressed) return;
    this.dressed = dress;
    this.dispose();
    const armed = Logic.showWeapon(titleId);
    const bare = Logic.showHead(titleId);
    if (bare) this.addModelBg(scale);
    const animal = AnimationPlayer.create();
    this.animal = animal;
    assign(animal, { inUI: true, shadowDisabled: true, sex, playMaxCount: AnimationPlayer.LOOP });
    const parts: [part: number, model: number][] = [
      [Part.body, Logic.getEquipId(sex, cloth, 0, titleId)],
      [Part.wing, Logic.getEquipEffectId(sex, cloth, titleId)],
      [Part.ornament, bare ? Logic.getEquipId(sex, ornament, 5) : 0],
      [Part.hat, bare && hat ? Logic.getEquipId(sex, hat, 3) : 0],
      [Part.weapon, armed ? Logic.getEquipId(sex, weapon, 1, weaponLook) : 0],
      [Part.weaponEffect, armed ? Logic.getEquipEffectId(sex, weapon, weaponLook) : 0],
      [Part.secondWeapon, Logic.getEquipId(sex, shield, 4)],
    ];
    for (const [part, model] of parts) animal.addType(part, model);
    animal.scale.set(scale);
    animal.position.set(this.x, this.y);
    animal.setAction(Action.stand, DirectionType.DOWN);
    // It lies on the ground, behind her.
    const glow = Logic.getEquipEffectId2(sex, weaponLook);
    if (glow) this.sceneEffect.init(this.container, glow, 100 * scale);
    this.sceneEffect.x = this.x;
    this.sceneEffect.y = this.y;
    this.container.addChild(animal);
    clock.frame.add(this.tick);
    this.gone = this.container.owns(() => this.end());
  }
  private addModelBg(scale: number): void {
    const [width, height] = [DAIS.width * scale, DAIS.height * scale];
    const place = { x: this.x - width / 2, y: this.y - height / 2 };
    const light = assign(new Image(), { source: 'dais', width, height, ...place, touchEnabled: false, measurable: false });
    this.uiSkinsBg = this.container.addChild(light);
  }
  setAction(action: number, dir: number = DirectionType.DOWN): void {
    this.animal?.setAction(action, dir);
  }
  private readonly tick = (ms: number): void => this.animal?.advance(ms);
  private end(): void {
    clock.frame.delete(this.tick);
    this.uiSkinsBg?.dispose();
    this.uiSkinsBg = null;
    this.sceneEffect.dispose();
    this.animal?.dispose();
    this.animal = null;
  }
  dispose(): void {
    this.gone();
  }
}
