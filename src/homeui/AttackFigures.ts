// The figures of the own attack: its upper value, what it cuts off on top, and what it gives back as life.
import type { Note } from '../data/notifications.ts';
import { gd } from '../globals.ts';
import { group, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { careerOf } from '../utils/careers.ts';
import { place } from './places.ts';

const CUT = 50;
const DRAIN = 87;
/** Hundredths of a per cent, with one decimal where there is one. */
export const drainText = (value: number): string => `${Number((value / 100).toFixed(1))}%`;

const look = { size: 12, color: 'caption' } as const;
const AttackFiguresSkin = skin(
  { width: 160, height: 18 },
  {
    row: group(
      { columns: Number.POSITIVE_INFINITY, gap: 8 },
      { txt_gj: label('', look), txt_qg: label('', look), txt_xx: label('', look) },
    ),
  },
);

export class AttackFigures extends skinned(UIBase, AttackFiguresSkin) {
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.updateAttack();
  }
  override update(id: Note): void {
    if (id === 'figures') this.updateAttack();
  }
  private updateAttack(): void {
    const { attribute, career } = gd.player;
    this.txt_gj.text = `攻${attribute[careerOf(career).attack[1]] ?? 0}`;
    this.txt_qg.text = `切${attribute[CUT] ?? 0}`;
    this.txt_xx.text = `吸${drainText(attribute[DRAIN] ?? 0)}`;
  }
  override onResize(): void {
    this.position.copyFrom(place('figures'));
  }
}
