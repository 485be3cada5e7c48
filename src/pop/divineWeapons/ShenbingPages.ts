// Tempering a divine weapon until its attributes are full, and forging its soul from effect to effect.
import { pieceSkin } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart, type Pair, packPairs, pairs } from '../../utils/packed.ts';

const WEAPON = 997;
const FULL = 10_000;
const MAIN_SLOTS = 10;

export const isWeapon = ({ itemId = 0 }: Piece): boolean => cm.item[itemId]?.[ItemCol.subKind] === WEAPON;
export const inMainSlot = ({ index = 0 }: Piece): boolean => index <= MAIN_SLOTS;
/** What lies in a piece: the weapon, how far it is tempered, and its special effect. */
export const weaponIn = ({ extraType, extraValue }: Piece) => ({
  box: gd.bag.getShenbingBoxid(extraType, extraValue),
  degree: gd.bag.getShenbingPercent(extraType, extraValue),
  special: gd.bag.getShenbingTeshuid(extraType, extraValue),
});

export class ShenbingRender extends PieceRow {
  protected override note(): string {
    return this.data.config?.[ItemCol.typeText] ?? '';
  }
}

/** Only the player's own pieces are worked on. */
abstract class WeaponPage extends skinned(PiecePage, pieceSkin(ShenbingRender, '', {})) {
  protected abstract readonly act: string;
  /** What tells how it ended, and the effects for both. */
  protected abstract readonly result: Note;
  protected abstract readonly shows: readonly [worked: string, failed: string];
  protected abstract send(lid: Long): void;

  protected override myCreated(): void {
    super.myCreated();
    this.upBtn.label = this.act;
    this.upBtn.on(TP, () => this.chosen?.lid && this.send(this.chosen.lid));
    this.btn_question.on(TP, () => this.showRules(TextId.enchants));
  }
  protected override firstPage(): number {
    return ForgeData.PAGE_INVENTORY;
  }
  protected override fits(piece: Piece): boolean {
    return isWeapon(piece) && inMainSlot(piece);
  }
  protected showCost(cost: string | undefined): void {
    this.addUseConsumption(cost ? { cost, addbol: true } : null, 222, 340);
    this.upBtn.enabled = !!cost;
    this.updateUIEff(this.upBtn, cost && Logic.checkCostItems(cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === this.result) this.playResult(payload === true, this.shows);
    if (id === this.result || id === 'bag') this.updateInfo();
  }
}

export class Shenbing_ch extends WeaponPage {
  protected readonly act = '淬 魂';
  protected readonly result = 'weaponInfused';
  protected readonly shows = ['cuihunSucEff', 'cuihunfailEff'] as const;

  protected send(lid: Long): void {
    net.ShenwuModel.ins().refine(lid);
  }
  protected override updaAttr(): void {
    const { box, degree } = weaponIn(this.chosen ?? {});
    const row = cm.shenbin[box];
    const isFull = degree >= FULL;
    const at = (share: number) =>
      packPairs(
        pairs(careerPart(row?.attribute, gd.player.career), '|').map(([id, value]): Pair => [id, Math.floor((value * share) / FULL)]),
        '|',
      );
    this.compare(row && at(degree), row && !isFull ? at(degree + row.attribute2) : undefined);
    this.txt_no.text = '属性已满';
    this.txt_no.color = 'good';
    this.txt_chance.text = row ? `淬魂程度 ${degree / 100}%` : '';
    this.showCost(isFull ? undefined : row?.cost2);
  }
}

export class Shenbing_dh extends WeaponPage {
  protected readonly act = '锻 魂';
  protected readonly result = 'weaponComposed';
  protected readonly shows = ['duanhunSucEff', 'duanhunfailEff'] as const;

  protected override myCreated(): void {
    super.myCreated();
    // Effects are told in words, which stay clear of the ring between them.
    this.txt_attr0.width = this.txt_attr1.width = 120;
  }
  protected send(lid: Long): void {
    net.ShenwuModel.ins().raiseSoul(lid);
  }
  protected override fits(piece: Piece): boolean {
    return super.fits(piece) && weaponIn(piece).special !== 0;
  }
  protected override updaAttr(): void {
    const { special } = weaponIn(this.chosen ?? {});
    const next = cm.duanhun[special];
    this.compare(undefined, undefined);
    this.txt_no0.visible = false;
    this.txt_attr0.markup = cm.teshu[special]?.txt ?? '';
    const last = special ? Html.str('神兵锻魂已达最高等级', 'good') : '';
    this.txt_attr1.markup = next ? (cm.teshu[next.teshu2]?.txt ?? '') : last;
    this.txt_no.visible = false;
    this.img_arrow.visible = !!next;
    this.showCost(next?.cost);
  }
}
