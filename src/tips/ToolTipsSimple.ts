// The tooltip of everything that is not equipment. What can be worn from the wardrobe is shown on the player.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol, type ItemRow, type TitleRow } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { UIPlayerAnimation } from '../world/animation/UIPlayerAnimation.ts';
import { UISceneEffectAnimation } from '../world/animation/UISceneEffectAnimation.ts';
import { INNER } from './ItemTips.skin.ts';
import { ItemTips } from './ItemTips.ts';
import type { Piece } from './piece.ts';
import { ITEM } from './sections.ts';

/** Use types of what can be looked at before. */
const WARDROBE = 4;
const GUARDIAN = 50;
/** Kinds of the wardrobe. */
const WEAPON = 1;
const TITLE = 3;
/** The folder of pictures of titles that are no effects. */
const TITLES = 21;
const MOUNT = 9;
/** Footprints, titles and emblems are effects: their size in per cent, and the room that they take. */
const EFFECTS: Record<number, [scale: number, height: number]> = { 2: [100, 90], 3: [100, 76], 4: [30, 90] };
const FIGURE = 200;
const SCALE = 1.4;

export class ToolTipsSimple extends ItemTips {
  protected readonly sections = ITEM;
  private readonly titleAnimal = new UISceneEffectAnimation();
  private animal: UIPlayerAnimation | null = null;
  private img_title: Image | null = null;

  /** Its kind, how many the player has, and from which level it can be used. */
  protected about({ row, data }: Piece): string {
    const level = row[ItemCol.needLevel] ?? 0;
    const met = Logic.itemConditon(row, 1) ? 228 : 49;
    return [
      `类型：${row[ItemCol.typeText] ?? '道具'}`,
      // Inscriptions are not counted: each is its own.
      data.itemId && `拥有：${Html.numToWan(gd.bag.getCount(row[ItemCol.id], { merge: true }))}`,
      level > 1 && Html.str(`需要等级：${level}级`, Logic.getCol(met)),
    ]
      .filter(Boolean)
      .join('\n');
  }

  protected override setCosplayInfor(row: ItemRow): number {
    const [id = 0] = splitNum(row[ItemCol.useParam], '#');
    const useType = row[ItemCol.useType];
    if (useType === GUARDIAN) {
      const guardian = Object.values(cm.shouhu).find((one) => one?.type === id && one.tianfu);
      return this.play(guardian?.effect, 150, 220);
    }
    const look = useType === WARDROBE ? cm.title[id] : undefined;
    if (!look) return 0;
    const effect = EFFECTS[look.type];
    if (look.type === TITLE && !look.specially) return this.showTitle(look.model);
    return effect ? this.play(look.specially, ...effect) : this.dress(look);
  }
  private play(effect: number | undefined, scale: number, height: number): number {
    if (!effect) return 0;
    this.titleAnimal.init(this.mainGro, effect, scale);
    this.titleAnimal.x = INNER / 2;
    this.titleAnimal.y = height / 2;
    return height;
  }
  private showTitle(picture: string): number {
    this.img_title ??= this.mainGro.addChild(assign(new Image(), { x: (INNER - 168) / 2, y: 10, width: 168, height: 56 }));
    this.img_title.source = picture && ResUrl.url(picture, TITLES);
    return picture ? 76 : 0;
  }
  /** The new piece takes its place, the rest stays as the player wears it. */
  private dress({ id, type }: TitleRow): number {
    const { sex, equipInfo, fashionId, weaponId } = gd.player;
    const worn = (slot: number) => Logic.getStarItemIdByEquip(equipInfo[slot]);
    const [hat, ornament] = [worn(401) || worn(4), worn(406)];
    this.animal ??= new UIPlayerAnimation(this.mainGro, INNER / 2, FIGURE - 36);
    const { animal } = this;
    if (type === WEAPON) animal.init2(sex, 0, worn(5), worn(402), hat, ornament, fashionId, id, SCALE);
    else if (type === MOUNT) animal.init2(sex, worn(1), 0, 0, hat, ornament, id, 0, SCALE);
    else animal.init2(sex, worn(1), 0, worn(402), hat, ornament, id, weaponId, SCALE);
    return FIGURE;
  }
  protected override clear(): void {
    super.clear();
    this.titleAnimal.dispose();
    this.animal?.dispose();
    if (this.img_title) this.img_title.source = '';
  }
}
/** An item that is only shown: whether the player has any does not matter. */
export class SpecialItemTips extends ToolTipsSimple {
  protected override about({ row }: Piece): string {
    return `类型：${row[ItemCol.typeText] ?? '道具'}`;
  }
}
