// The testers' console: commands for the server with a history, windows by their number, layers on and off. Only debug pages have it.

import { gd, mStage, net, uim, zorlGame } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { input, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { MainLayer } from '../ui/MainLayer.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';

const ESCAPE = 'Escape';
const GmPopSkin = popSkin(
  { title: '控制台', width: 480, height: 150 },
  {
    txt_help: label('help 列出全部命令；输入窗口编号后按 Esc 打开窗口', { x: 24, y: 56, size: 14, color: 'quiet' }),
    input: input({ x: 24, y: 88, width: 432, height: 40, limit: 100 }),
  },
);
export class GmPop extends skinned(PopUpBase, GmPopSkin) {
  /** What `showLayer` hides and shows. */
  static readonly layerArr: readonly (keyof MainLayer)[] = ['hud', 'commonLayer', 'storyLayer', 'topLayer', 'notices'];
  private readonly _history: string[] = [];
  /** How far back the input shows; 1 is the newest command. */
  private _curHistory = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.owns(mStage.on('keydown', (event) => this.onPCKeyHandler(event)));
  }
  protected override refr(): void {
    super.refr();
    if (gameVars.debug) this.input.focus();
    else this.closeUI();
  }
  onPCKeyHandler({ key }: { key: string }): void {
    if (key === 'Enter') this.submitHandler();
    else if (key === ESCAPE && this.inView) this.openByNumber();
    else if (key === 'ArrowUp' && this._curHistory < this._history.length) this.recall(this._curHistory + 1);
    else if (key === 'ArrowDown' && this._curHistory > 1) this.recall(this._curHistory - 1);
  }
  /** What stands in the input is a window's number. */
  get keepsEscape(): boolean {
    return !!this.wanted;
  }
  private get wanted(): number {
    return Number.parseInt(this.input.text, 10);
  }
  private openByNumber(): void {
    if (this.wanted) uim.show(this.wanted);
    gd.player.sendNotif('firstChargeAsked');
    gd.recharge.checkShouChongDJS();
    this.input.text = '';
  }
  private recall(back: number): void {
    this._curHistory = back;
    this.input.text = this._history.at(-back) ?? '';
  }
  submitHandler(): void {
    const command = this.input.text.trim();
    if (!command) return;
    this._history.push(command);
    this._curHistory = 0;
    this.input.text = '';
    if (command === 'layers') GmPop.showLayer(!zorlGame.baseLayer.hud.visible);
    else net.UserModel.ins().command(command);
  }
  static showLayer(visible: boolean): void {
    for (const name of GmPop.layerArr) {
      const layer = zorlGame.baseLayer[name];
      if (layer && typeof layer === 'object') layer.visible = visible;
    }
  }
}
