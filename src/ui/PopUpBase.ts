// A window in the middle of the stage, with a close button when its skin has one.
import { TP } from '../engine/touch.ts';
import { gameVars } from '../host/gameVars.ts';
import type { Button } from '../kit/button.ts';
import { Logic } from '../utils/Logic.ts';
import { UIBase } from './UIBase.ts';

export abstract class PopUpBase extends UIBase {
  declare readonly btn_close?: Button;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_close?.on(TP, () => this.closeUI());
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    const { width, height } = this;
    this.x = Math.floor((stageWidth - width) / 2);
    this.y = Math.floor((stageHeight - height) / 2);
    if (gameVars.isLM) {
      const below = gameVars.menuBtnBottom + 10;
      if (this.y < below && below + height < stageHeight) this.y = below;
    } else if (Logic.isQuickGame()) this.position.set(this.x - 25, this.y + 35);
  }
}
