// The figures of the own attack: its upper value, what it cuts off on top, and what it gives back as life.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { gd, tipsManager } from '../globals.ts';
import { group, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { careerOf } from '../utils/careers.ts';
import { Html } from '../utils/Html.ts';
import { enlarge } from './letters.ts';
import { place } from './places.ts';

const CUT = 50;
const DRAIN = 87;
/** Hundredths of a per cent, with one decimal where there is one. */
export const drainText = (value: number): string => `${Number((value / 100).toFixed(1))}%`;

const TEXT_TIP = 5;
const FROM_SCREEN = 4;
const EXPLAINED = '攻：攻击上限<br>切：切割，每次攻击额外造成的伤害<br>吸：吸血，伤害转为自身生命的比例';

const SIZE = { width: 122, height: 18 };
const look = { lineHeight: SIZE.height } as const;
const AttackFiguresSkin = skin(SIZE, {
  bg: image('glass', { ...SIZE, grid: 8, touchEnabled: true }),
  row: group(
    { x: 4, columns: Number.POSITIVE_INFINITY, gap: 5 },
    { txt_gj: label('', look), txt_qg: label('', look), txt_xx: label('', look) },
  ),
});

export class AttackFigures extends skinned(UIBase, AttackFiguresSkin) {
  protected override myCreated(): void {
    this.bg.on(TP, ({ global }) => tipsManager.showTips(TEXT_TIP, EXPLAINED, FROM_SCREEN, global.x, global.y));
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.updateAttack();
  }
  override update(id: Note): void {
    if (id === 'figures') this.updateAttack();
  }
  private updateAttack(): void {
    const { attribute, career } = gd.player;
    this.txt_gj.text = `攻${Html.numToWan(attribute[careerOf(career).attack[1]] ?? 0)}`;
    this.txt_qg.text = `切${Html.numToWan(attribute[CUT] ?? 0)}`;
    this.txt_xx.text = `吸${drainText(attribute[DRAIN] ?? 0)}`;
    enlarge([this.txt_gj, this.txt_qg, this.txt_xx], 11, 13, () => this.row.contentWidth + 8 <= SIZE.width);
    this.bg.width = this.row.contentWidth + 8;
  }
  override onResize(): void {
    this.position.copyFrom(place('figures'));
  }
}
