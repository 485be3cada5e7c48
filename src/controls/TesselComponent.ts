// The badge of a member of the platform: her level on a stone, which is golden for the yearly and the luxurious form.
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { partOf } from '../kit/skin.ts';
import { type Memberships, membershipOf } from '../utils/rules/membership.ts';

const SIZE = 20;

export class TesselComponent extends Box {
  private readonly stone = new Image();
  private readonly level = assign(new Label(), { align: 'center', valign: 'middle', bold: true, color: 0xffffff });

  override get contentWidth(): number {
    return SIZE;
  }
  override get contentHeight(): number {
    return SIZE;
  }
  protected override createChildren(): void {
    this.addChild(this.stone, this.level);
    this.resized();
  }
  protected override resized(): void {
    const { width, height } = this;
    assign(this.stone, { width, height });
    assign(this.level, { width, height, size: Math.round(height * 0.6) });
  }
  setdata(isMember: number, level: number, yearPay: number, luxury: number): void {
    this.visible = isMember > 0;
    this.stone.source = yearPay || luxury ? 'member_year' : 'member';
    this.level.text = level || '';
  }
  /** Another mark in its place. */
  showIcon(name: string): void {
    this.stone.source = name;
    this.level.text = '';
  }
  /** Stands right after a name when its owner is a member. */
  follow(name: Label, owner: Memberships): void {
    const { isMember, level, yearPay, luxury } = membershipOf(owner) ?? { isMember: 0, level: 0, yearPay: 0, luxury: 0 };
    this.setdata(isMember, level, yearPay, luxury);
    name.followedBy(this);
  }
}
export const tessel = partOf(TesselComponent);
