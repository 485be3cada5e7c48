// A setting with a number, such as the share of life below which something is done. Most can be switched off, too.
import { SettingId, type SettingRow } from '../../data/settings.ts';
import { assign } from '../../engine/assign.ts';
import { gd, ncm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin, slider } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { flipped, recordOf, sendSetting } from './SettingPage.ts';

const INDENT = 32;
/** Those without a switch stand close beside each other. */
const SHORT = 216;
const tick = { touchEnabled: true, cursor: 'pointer' } as const;
const SettingSliderSkin = skin(
  { width: 272, height: 56 },
  {
    img_select: image('hide_unselect', { y: 3, width: 24, height: 24, ...tick }),
    txt: label('', { height: 30, valign: 'middle', ...tick }),
    /** As long as the taps on it are counted. */
    bar: slider({ y: 30, width: 257, height: 24, rounding: Math.floor }),
  },
);
export class SettingSlider extends skinned(Renderer<SettingRow>, SettingSliderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    for (const part of [this.img_select, this.txt]) part.on('pointertap', () => this.flip());
    this.bar.change.on((value) => this.tell(value));
    this.bar.changeEnd.on((value) => sendSetting(this.data.id, { state: recordOf(this.data.id).state, value }));
  }
  private flip(): void {
    const { id, list } = this.data;
    if (list === 'sliders' || (id === SettingId.takeHeroBack && !mayTakeBack())) return;
    sendSetting(id, { state: flipped(id), value: recordOf(id).value });
  }
  private tell(value: number): void {
    const { str, str1 } = this.data;
    this.txt.text = `${str}${value}${str1}`;
  }
  protected override dataChanged(): void {
    const { id, list, from = 0, to = 100, step = 1 } = this.data;
    const { state, value = this.data.value ?? 0 } = recordOf(id);
    const switched = list !== 'sliders';
    this.img_select.visible = switched;
    this.img_select.source = state ? 'hide_select' : 'hide_unselect';
    this.txt.x = this.bar.x = switched ? INDENT : 0;
    if (!switched) this.bar.width = SHORT;
    assign(this.bar, { minimum: from, maximum: to, step, value });
    this.tell(this.bar.value);
  }
}
/** Only who owns a certain card may; else the player learns which. */
function mayTakeBack(): boolean {
  gd.player.checkCanAutoTakeBackHero();
  const { canAutoTakeBackHero, canAutoTakeBackHeroTQName } = gd.player;
  if (!canAutoTakeBackHero) ncm.err(`需要：${canAutoTakeBackHeroTQName}`);
  return canAutoTakeBackHero;
}
