// What is done by itself when life or magic run low, and which potions may be used for it.
import { SettingId, type SettingRow, settingsIn } from '../../data/settings.ts';
import { cm, gd, ncm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, skin, slider } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { constants } from '../../shell/constants.ts';
import { ItemCol } from '../../tables/items.ts';
import { SetSelectItem } from './SetSelectItem.ts';
import { flipped, recordOf, SettingPage, sendSetting } from './SettingPage.ts';

const POTIONS = settingsIn('potions');

const ROW = { width: 400, height: 62 };
const ThresholdSkin = skin(ROW, {
  img_select: image('hide_unselect', { y: 4, width: 24, height: 24, touchEnabled: true, cursor: 'pointer' }),
  txt: label('', { x: 32, width: ROW.width - 32, height: 30, valign: 'middle', touchEnabled: true, cursor: 'pointer' }),
  /** As long as the taps on it are counted. */
  bar: slider({ x: 32, y: 32, width: 257, height: 24, rounding: Math.floor }),
});
class ThresholdRow extends skinned(Renderer<SettingRow>, ThresholdSkin) {
  protected override createChildren(): void {
    super.createChildren();
    for (const part of [this.img_select, this.txt]) part.on('pointertap', () => this.flip());
    this.bar.change.on((value) => this.tell(value));
    this.bar.changeEnd.on((value) => sendSetting(this.data.id, { state: recordOf(this.data.id).state, value }));
  }
  private flip(): void {
    const { id } = this.data;
    if (id === SettingId.takeHeroBack && !mayTakeBack()) return;
    sendSetting(id, { state: flipped(id), value: recordOf(id).value });
  }
  private tell(value: number): void {
    const { str, str1 } = this.data;
    this.txt.text = `${str}${value}${str1}`;
  }
  protected override dataChanged(): void {
    const { state, value = 0 } = recordOf(this.data.id);
    this.img_select.source = state ? 'hide_select' : 'hide_unselect';
    this.bar.value = value;
    this.tell(value);
  }
}
/** Only who owns a certain card may; else the player learns which. */
function mayTakeBack(): boolean {
  gd.player.checkCanAutoTakeBackHero();
  const { canAutoTakeBackHero, canAutoTakeBackHeroTQName } = gd.player;
  if (!canAutoTakeBackHero) ncm.err(`需要：${canAutoTakeBackHeroTQName}`);
  return canAutoTakeBackHero;
}

const head = { size: 18, bold: true, color: 'heading' } as const;
const baohuSkin = skin(
  { width: 848, height: 460 },
  {
    head1: label('角色保护', { x: 12, y: 4, ...head }),
    head2: label('英雄保护', { x: 436, y: 4, ...head }),
    list_player: list(ThresholdRow, { x: 12, y: 36, gap: 4 }),
    list_hero: list(ThresholdRow, { x: 436, y: 36, gap: 4 }),
    line: image('com_line', { x: 12, y: 308, width: 824 }),
    head3: label('自动使用的药品', { x: 12, y: 322, ...head }),
    list_potions: list(SetSelectItem, { x: 12, y: 356, columns: 4, gap: 6 }),
  },
);
export class SystemSet_bh extends skinned(SettingPage, baohuSkin) {
  protected override myCreated(): void {
    this.list_potions.itemTap.on(({ id }) => sendSetting(id, { state: flipped(id), value: recordOf(id).value }));
  }
  protected override draw(): void {
    this.list_player.items = settingsIn('player');
    this.list_hero.items = settingsIn('hero');
    const items = constants.chiyaoItem[0] ?? [];
    this.list_potions.items = POTIONS.slice(0, items.length).map(({ id }, i) => ({ id, str: cm.item[items[i] ?? 0]?.[ItemCol.name] }));
  }
}
