// The line of experience along the lower edge; a tap tells the figures.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, mStage, tipsManager } from '../globals.ts';
import { image, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { UIBase } from '../ui/UIBase.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { ratio } from '../utils/ratio.ts';

const HEIGHT = 5;
const TEXT_TIP = 5;
const FROM_SCREEN = 4;
const INK = 46;

/** A little higher than it looks. */
const ExpBarSkin = skin(
  { width: 1136, height: 8 },
  { img_back: image('exp-bar', { y: 8 - HEIGHT, height: HEIGHT }), img_exp: image('exp-fill', { y: 8 - HEIGHT, height: HEIGHT }) },
);

/** Experience and what the next level asks; without a row the level counts as full. */
function figures(): { exp: number; upgrade: number } {
  const exp = gd.player.exp.toNumber();
  return { exp, upgrade: cm.level[gd.player.level]?.upgrade ?? exp };
}
export function expTip(): string {
  const { exp, upgrade } = figures();
  // Only a new level is a hundred per cent.
  const percent = upgrade > 0 ? Math.min(99, Math.round((exp / upgrade) * 100)) : 99;
  const text = [`等           级:${gd.player.level}级${percent}%`, `当前经验:${exp}`, `升级经验:${upgrade}`].join('\n');
  return Html.str(text, Logic.getCol(INK));
}

export class ExpBar extends skinned(UIBase, ExpBarSkin) {
  protected override myCreated(): void {
    this.touchEnabled = true;
    this.on(Capability.mobileUI ? TP : 'pointerover', ({ global }) =>
      tipsManager.showTips(TEXT_TIP, expTip(), FROM_SCREEN, global.x, global.y),
    );
    if (!Capability.mobileUI) this.on('pointerout', () => tipsManager.closeTip());
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.updateExp();
  }
  override update(id: Note): void {
    if (id === 'experienceDrawn' || id === 'experience' || id === 'level') this.updateExp();
  }
  private updateExp(): void {
    const { exp, upgrade } = figures();
    this.img_exp.width = Math.round(this.width * ratio(exp, upgrade));
    this.img_exp.visible = this.img_exp.width > 0;
  }
  override onResize(width: number, height: number): void {
    this.width = this.img_back.width = width;
    this.position.set(0, height - this.height - mStage.safeBottom);
    this.updateExp();
  }
}
