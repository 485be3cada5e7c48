// Calls for help in the guild: all of them in a list, and the last one as it comes.
import type { Note } from '../../data/notifications.ts';
import type { AssistCall } from '../../data/UnionData.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, uim } from '../../globals.ts';
import { PROMPT, Prompt } from '../../homeui/Prompt.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { help, mapName } from './help.ts';

function monsterName({ assistMonsterId }: AssistCall): string {
  const { name = '', showLevel } = cm.getMonsterConfig(assistMonsterId) ?? {};
  return showLevel ? `${name} ${showLevel}级` : name;
}
/** Seconds until the same call can be answered again. */
const REST = 3;

const ROW = { width: 520, height: 56 };
const AssistRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 16, y: 7, width: 360 }),
  txt_where: label('', { x: 16, y: 30, width: 360, size: 14, color: 'quiet' }),
  btn_assist: button('协 助', { x: 404, y: 10, width: 100 }),
});
export class AssistRender extends skinned(Renderer<AssistCall>, AssistRenderSkin) {
  private rests = 0;
  private left = 0;

  protected override createChildren(): void {
    super.createChildren();
    this.btn_assist.on(TP, () => {
      // The help may close the window, and this row with it.
      this.rest();
      help(this.data);
    });
    this.owns(() => this.clearCDTime());
  }
  protected override dataChanged(): void {
    this.txt_name.text = this.data.seekerName;
    this.txt_where.text = [mapName(this.data), monsterName(this.data)].filter(Boolean).join('　');
    this.clearCDTime();
  }
  private rest(): void {
    this.clearCDTime();
    this.left = REST;
    this.btn_assist.enabled = false;
    this.btn_assist.label = `${this.left}秒`;
    this.rests = clock.every(1000, () => {
      this.left--;
      if (this.left) this.btn_assist.label = `${this.left}秒`;
      else this.clearCDTime();
    });
  }
  clearCDTime(): void {
    clock.clear(this.rests);
    this.btn_assist.enabled = true;
    this.btn_assist.label = '协 助';
  }
}

const AssistSkin = popSkin(
  { title: '行会协助', width: 560, height: 400 },
  {
    scro: scroller({ x: 20, y: 56, width: 532, height: 276 }, { calls: list(AssistRender, { gap: 4, empty: '暂无行会成员求援' }) }),
    btn_rewards: button('协助奖励', { x: 220, y: 348 }),
  },
);
export class Assist extends skinned(PopUpBase, AssistSkin) {
  static readonly traits = { leadsToMap: true } as const;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_rewards.on(TP, () => uim.showOrHide(UIType.assistRewards));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union);
    if (gd.union.assistHint) gd.union.hint(false);
    this.update('helped');
  }
  override update(id: Note): void {
    if (id === 'helped') this.calls.items = gd.union.assistList;
  }
}

/** It goes by itself; the last seconds are told. */
const STAYS = 15;
const TOLD = 3;
const AssistTipSkin = skin(PROMPT, {
  bg: image('card', { ...PROMPT, grid: 16, touchEnabled: true }),
  txt_title: label('帮众求援', { x: 14, y: 8, color: 'heading' }),
  txt_desc: label('', { x: 10, y: 32, width: 184, height: 54, align: 'center', valign: 'middle', size: 13 }),
  btn_go: button('前往', { main: true, x: 12, y: 90, width: 86, height: 26 }),
  btn_no: button('取消', { x: 106, y: 90, width: 86, height: 26 }),
  txt_time: label('(3)', { x: 146, y: 8, width: 44, align: 'right', color: 'quiet', visible: false }),
});
/** Opens with the call. */
export class AssistTip extends skinned(Prompt, AssistTipSkin) {
  private ticks = 0;
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      const call = this.opd.data as AssistCall;
      this.closeUI();
      help(call);
    });
    this.btn_no.on(TP, () => this.closeUI());
  }
  protected override refr(): void {
    super.refr();
    const call = this.opd.data as AssistCall;
    const monster = monsterName(call);
    // Each name has a line of its own, so that neither is broken.
    this.txt_desc.text = `${call.seekerName}请求协助${monster && `\n击杀${monster}`}。\n是否前往？`;
    clock.clear(this.ticks);
    let left = STAYS;
    this.txt_time.visible = false;
    this.ticks = this.every(1000, () => {
      if (!this.visible) return;
      left--;
      this.txt_time.visible = left <= TOLD;
      this.txt_time.text = `(${left})`;
      if (left <= 0) this.closeUI();
    });
  }
}
