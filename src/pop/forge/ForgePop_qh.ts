// Star strengthening: one more star for a piece, if luck will have it.

import { ALTAR } from '../../controls/pieces/PiecePage.skin.ts';
import { PiecePage } from '../../controls/pieces/PiecePage.ts';
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Equip } from '../../net/modules/equip.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { ForgePop_qhSkin, starsOf } from './ForgePop_qh.skin.ts';
import { clearBuynum, missing, raiseStar } from './raiseStar.ts';

export class ForgePop_qh extends skinned(PiecePage, ForgePop_qhSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.upBtn.on(TP, () => this.attempt());
    this.btn_add.on(TP, () => uim.show(UIType.starChance, new UIData(this.stars?.next)));
    this.bgGrp.on(TP, () => {
      if (gd.bag.QStarBuyGailvLock) return;
      clearBuynum();
      this.showGaiLv();
    });
    this.btn_question.on(TP, () => this.showRules(TextId.stars));
    this.ckb_auto.change.on(() => {
      gd.player.autoBuyQStarNum = 0;
      this.updaAttr();
    });
    this.owns(clearBuynum);
  }
  protected override refr(): void {
    super.refr();
    this.showHint();
  }
  protected override fits(piece: Piece): boolean {
    return gd.forge.isStarAble(piece);
  }
  protected override choose(): void {
    clearBuynum();
    super.choose();
  }
  private get stars() {
    return this.chosen && gd.forge.starsOf(this.chosen);
  }
  /** The next star, unless the piece is at its limit. */
  private get next() {
    return this.full ? undefined : this.stars?.next;
  }
  /** What holds a piece at its limit; '' below it. */
  private get full(): string {
    const { stars } = this;
    if (!stars || stars.level < stars.most) return '';
    return stars.levelMax <= stars.level ? '当前强星已达上限' : '提升炼魂等级可继续强星';
  }

  protected override updaAttr(): void {
    const { chosen, stars, next, full } = this;
    const table = cm.upStar[chosen?.config?.[ItemCol.slot] ?? 0];
    this.compare(table?.[stars?.level ?? 0]?.attributeShow, next?.attributeShow);
    this.txt_no.visible = false;
    this.txt_next.visible = !full;
    this.txt_full.text = full;
    this.starList.items = stars ? starsOf(stars) : [];
    this.starList.x = (ALTAR.width - this.starList.width) >> 1;
    // Grey, but a tap still answers.
    assign(this.upBtn, { enabled: !!chosen, main: !full, filters: full ? [grey()] : [] });
    this.ckb_auto.visible = this.ckb_auto.selected = gd.player.autoBuyQStarNum > 0;
    this.showGaiLv();
    this.updaCost();
  }
  private updaCost(): void {
    const { next } = this;
    this.addUseConsumption(next && { cost: next.cost, addbol: true, row: false }, 168, 348);
    this.updateUIEff(this.upBtn, next && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  /** The chance, with what was bought of it. */
  private showGaiLv(): void {
    const { next } = this;
    const bought = gd.bag.QStarBuyGailv ? gd.bag.QStarBuyGailvSelectNum * (next?.addChance ?? 0) : 0;
    const more = bought ? Html.str(` +${bought / 100}%`, 'good') : '';
    this.txt_chance.markup = next ? `成功率：${Html.str(`${next.chance / 100}%`, 'heading')}${more}` : '';
    this.txt_gailv.text = next ? '失败不会降低星级' : '';
    this.txt_chance.followedBy(this.btn_add);
    this.btn_add.visible = !!next && next.chance < 10_000 && next.addMost > 0;
  }
  private showHint(): void {
    this.updateHint(this.btn_radio0, byRole(this.heroType, gd.angler.forgeReinForce, gd.angler.forgeReinForceHero) === 1);
  }

  private attempt(): void {
    const { chosen: equip, stars, full, radioSelect: type, heroType } = this;
    if (!equip || !stars) return;
    if (full) {
      ncm.show(Html.str(full, Logic.getCol(46)));
      return;
    }
    if (gd.player.autoBuyQStarNum || !missing(stars.next?.cost)) raiseStar({ equip, type, heroType });
    else uim.show(UIType.starMaterial, new UIData({ equip, cfg: stars.next, type, heroType }));
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id);
    if (id === 'bag') {
      this.updaCost();
      this.updateRows();
    } else if (id === 'pieceStars') this.changed(payload as Payload<typeof Equip, 13026>);
    else if (id === 'chanceBought') this.showGaiLv();
    else if (id === 'dots') this.showHint();
  }
  private changed({ success }: Payload<typeof Equip, 13026>): void {
    this.updateInfo();
    this.playResult(success === 1, ['qStarSuccessEff', 'qStarFailEff']);
    const won = this.starList.row(((this.stars?.level ?? 0) + 9) % 10);
    if (success !== 1 || !won) return;
    // The new star falls into its place.
    won.scale.set(2.4);
    clock.tween(won.scale).to({ x: 1, y: 1 }, 350);
  }
}
