// What is done by itself when life or magic run low, and which potions may be used for it.
import { settingsIn } from '../../data/settings.ts';
import { cm } from '../../globals.ts';
import { group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { constants } from '../../shell/constants.ts';
import { ItemCol } from '../../tables/items.ts';
import { HEAD, LINES, PAGE } from './layers.ts';
import { SetSelectItem } from './SetSelectItem.ts';
import { flipped, recordOf, SettingPage, sendSetting } from './SettingPage.ts';
import { SettingSlider } from './SettingSlider.ts';

/**
 * Taken once when the module loads. The order matters: `draw` pairs these settings by position
 * with the item numbers in `constants.chiyaoItem[0]`.
 */
const POTIONS = settingsIn('potions');

const baohuSkin = skin(PAGE, {
  scroller: scroller(PAGE, {
    grp_lines: group(LINES, {
      grp_heads: group({ columns: 2 }, { head1: label('角色保护', { width: 424, ...HEAD }), head2: label('英雄保护', HEAD) }),
      grp_bars: group(
        { columns: 2, gapX: 152 },
        { list_player: list(SettingSlider, { gap: 8 }), list_hero: list(SettingSlider, { gap: 8 }) },
      ),
      line: image('com_line', { width: 824 }),
      head3: label('自动使用的药品', HEAD),
      list_potions: list(SetSelectItem, { columns: 4, gapX: 8 }),
    }),
  }),
});
/**
 * The sliders only need their lists filled here; the potion cells need a tap handler as well,
 * because a tap on one has to be turned into a setting.
 */
export class SystemSet_bh extends skinned(SettingPage, baohuSkin) {
  protected override myCreated(): void {
    // The record's present value goes out together with the flipped state, so that a tap changes
    // whether a potion is used and leaves its value as it was.
    this.list_potions.itemTap.on(({ id }) => sendSetting(id, { state: flipped(id), value: recordOf(id).value }));
  }
  protected override draw(): void {
    this.list_player.items = settingsIn('player');
    this.list_hero.items = settingsIn('hero');
    // Without an entry the list of items is empty, and then no potion is offered at all.
    const items = constants.chiyaoItem[0] ?? [];
    // The shorter of the two lists decides: with three item numbers only the first three settings
    // get a cell, cell 0 named after item 0 and so on. An item that has no row in the table leaves
    // the name undefined.
    this.list_potions.items = POTIONS.slice(0, items.length).map(({ id }, i) => ({ id, str: cm.item[items[i] ?? 0]?.[ItemCol.name] }));
  }
}
