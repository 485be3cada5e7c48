// The worn pieces whose slots have a legend; the three signs turn with each level of the chosen one.
import { itemCell } from '../../controls/cells.ts';
import { type Piece, PieceRow } from '../../controls/pieces/PieceRow.ts';
import { ownPiece } from '../../controls/worn.ts';
import { amplifies } from '../../data/angler/lines.ts';
import type { Note } from '../../data/notifications.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net } from '../../globals.ts';
import type { Group } from '../../kit/group.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { NiepanZengfuRow } from '../../tables/roles.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart, type Pair, packPairs, pairs } from '../../utils/packed.ts';

const [LEFT, HEIGHT] = [282, 460];
const RIGHT = LEFT + 12;
const SIDE = 848 - RIGHT;
const IconPos = [
  [446, 180],
  [334, 10],
  [562, 10],
] as const;
const TURNS = 500;
/** Legends, what is worn, and the bag that pays. */
const REDRAWS = new Set<Note>(['nirvanaAmplifications', 'nirvanaAmplification', 'worn', 'heroWorn', 'bag']);
/** What plays on each sign, small and then large, and from which level on. */
const EFFECTS = [
  ['lianhun/shenMC', 4, 7],
  ['lianhun/xianMC', 5, 8],
  ['lianhun/shengMC', 6, 9],
] as const;

const sign = (n: number) => ({ x: IconPos[n - 1]?.[0] ?? 0, y: IconPos[n - 1]?.[1] ?? 0, width: 96, height: 96 });
const heading = { y: 292, size: 17, color: 'heading' } as const;
const column = { y: 318, width: 230, lineHeight: 24 } as const;

class LianhunRender extends PieceRow {
  protected override note(): string {
    const level = gd.niepan.gainOf(this.data.index ?? 0, this.data.heroType ?? 1);
    return super.note() + (level ? `　传说${level}级` : '');
  }
  protected override ready(): boolean {
    return amplifies(this.data.index ?? 0, this.data.heroType ?? 1);
  }
}
const LianhunSkin = skin(
  { width: 848, height: HEIGHT },
  {
    scro: scroller({ width: LEFT, height: HEIGHT }, { pieces: list(LianhunRender, { gap: 4, empty: '没有可以提升的装备' }) }),
    bg0: image('cell', { x: RIGHT, width: SIDE, height: 280, grid: 8 }),
    bg1: image('cell', { x: RIGHT, y: 284, width: SIDE, height: 116, grid: 8 }),
    grp_signs: group(
      { x: RIGHT + SIDE / 2 - 494 },
      {
        grp1: group(sign(1), { img_sign1: image('lianhun_icon1') }),
        grp2: group(sign(2), { img_sign2: image('lianhun_icon2') }),
        grp3: group(sign(3), { img_sign3: image('lianhun_icon3') }),
        item: itemCell({ x: 466, y: 88 }),
      },
    ),
    txt_tip: label('请选择一件装备', { x: RIGHT, y: 332, width: SIDE, align: 'center', color: 'quiet' }),
    txt_now: label('当前', { x: RIGHT + 28, ...heading }),
    txt_cur: label('', { x: RIGHT + 28, ...column }),
    txt_then: label('提升后', { x: RIGHT + 300, ...heading }),
    txt_next: label('', { x: RIGHT + 300, ...column }),
    txt_con: label('', { x: RIGHT + 28, y: 404, size: 14, color: 'quiet' }),
    btn_up: button('提 升', { main: true, x: 848 - 160, y: 410, width: 160, height: 44 }),
  },
);

/** Of an attribute that is listed more than once, the first value that is not 0 counts. */
export function firstValues(attributes: string): string {
  const values = new Map<number, number>();
  for (const [id, value] of pairs(attributes, '|')) values.set(id, values.get(id) || value);
  return packPairs([...values] as Pair[], '|');
}

export class LianhunPanel extends skinned(UIBase, LianhunSkin) {
  private _curPos = 0;
  private _curlevel = 0;

  protected override myCreated(): void {
    this.pieces.itemTap.on(({ index = 0 }) => this.choose(index));
    this.btn_up.on(TP, () => net.NiepanModel.ins().raiseLegend(this.heroType, this._curPos));
  }
  protected override refr(): void {
    this.bindSubject(gd.niepan, gd.bag, gd.player, gd.hero);
    this.choose(0);
    this.updateInfo();
  }
  /** The chosen piece stays. */
  protected override conditionsChanged(): void {
    this.updateInfo();
    this.showData();
  }
  override btnChangeHero(): void {
    this.choose(0);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (!REDRAWS.has(id)) return;
    this.updateInfo();
    this.showData(id === 'nirvanaAmplification');
  }
  private updateInfo(): void {
    const worn = byRole(this.heroType, gd.player, gd.hero).equipInfo;
    const slots = Object.keys(worn)
      .map(Number)
      .filter((slot) => worn[slot]?.itemId && cm.niepanZengfu[slot]);
    this.pieces.items = slots.map((slot): Piece => ownPiece(slot, this.heroType));
    if (!slots.includes(this._curPos)) this._curPos = 0;
    this.pieces.selectedIndex = slots.indexOf(this._curPos);
  }
  private choose(slot: number): void {
    this._curPos = slot;
    this.showData();
  }

  private showData(turns = false): void {
    const { _curPos: slot, heroType } = this;
    this._curlevel = slot ? gd.niepan.gainOf(slot, heroType) : 0;
    const rows = cm.niepanZengfu[slot];
    const [row, next] = [rows?.[this._curlevel], rows?.[this._curlevel + 1]];
    this.item.data = slot ? ownPiece(slot, heroType) : null;
    this.txt_tip.visible = !slot;
    this.txt_now.visible = this.txt_then.visible = !!slot;
    this.txt_cur.markup = row ? this.told(row, true) : '';
    this.txt_next.markup = next ? this.told(next, false) : slot ? '已满级' : '';
    const cost = byRole(heroType, next?.cost, next?.heroCost);
    this.addUseConsumption(cost ? { cost, addbol: true } : null, RIGHT + 28, 424);
    const condition = byRole(heroType, next?.condition, next?.condition1);
    this.txt_con.text = condition ? Logic.getConditionListShow(condition) : '';
    this.btn_up.enabled = amplifies(slot, heroType);
    this.setIconState(turns);
  }
  private told({ attribute, text = '' }: NiepanZengfuRow, isCur: boolean): string {
    const isHero = this.heroType === 2;
    const own = careerPart(attribute, byRole(this.heroType, gd.player, gd.hero).career);
    return CommonUtils.getAttr(firstValues(own), { isCur, isHero }) + text;
  }
  private setIconState(turns: boolean): void {
    const level = this._curlevel;
    for (const [at, grp] of [this.grp1, this.grp2, this.grp3].entries()) {
      const [x = 0, y = 0] = IconPos[(level + at) % 3] ?? [];
      clock.stopTweens(grp);
      if (turns) clock.tween(grp).to({ x, y }, TURNS);
      else grp.position.set(x, y);
      grp.filters = level > at ? null : [grey()];
      grp.alpha = level > at ? 1 : 0.5;
      this.shine(grp, at);
    }
  }
  private shine(grp: Group, at: number): void {
    const [name, small, large] = EFFECTS[at] ?? ['', 0, 0];
    const level = this._curlevel;
    loopEffect(grp, name, level >= small && level < large, 0, 0, 0.3);
    loopEffect(grp, `${name}1`, level >= large, -10, -10);
  }
}
