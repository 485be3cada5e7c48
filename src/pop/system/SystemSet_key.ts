// The keys of the desktop, and the windows that are opened most; a tap opens what it can.
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { RolePopRadio } from '../role/RolePop.ts';

/**
 * A row names its window directly by `uiLink` or indirectly by `key`. The key is also what the
 * player sees on the right.
 */
type KeyRow = { str: string; key?: string; uiLink?: string };
const KEYS: readonly KeyRow[] = [
  { str: '背       包', uiLink: '541#0' },
  { str: '角       色', uiLink: '501#0' },
  { str: '技       能', uiLink: `501#${RolePopRadio.jn}` },
  { str: '设       置', uiLink: '579#0' },
  { str: '挂       机', key: 'Z' },
  { str: '地       图', key: 'M' },
  { str: '商       铺', key: 'O' },
  { str: '拍       卖', key: 'P' },
  { str: '合       成', key: 'I' },
  { str: '行       会', key: 'F' },
  { str: '组       队', key: 'G' },
  { str: '转       生', key: 'J' },
  { str: '装       扮', key: 'K' },
  { str: '排       行', key: 'N' },
  { str: '熔       炉', key: 'U' },
  { str: '社       交', key: 'G' },
  { str: '模式切换', key: 'H' },
  { str: '切换目标', key: 'Y' },
  { str: '宠物切换', key: 'A' },
  { str: '关闭界面', key: 'Esc' },
  { str: '返回创角', key: 'Alt+X' },
  { str: '骑       乘', key: 'D' },
  { str: '合       击', key: 'Space' },
];
/**
 * A direct link wins over the key. A key that belongs to no window gives an empty string, which
 * counts as "nothing to open" for the cursor. So the first row gives '541#0', while the row for
 * 'Z' gives whatever the lookup finds.
 */
const linkOf = ({ uiLink, key = '' }: KeyRow): string => uiLink ?? String(CommonUtils.getUIByKey(key) || '');

const SIZE = { width: 268, height: 44 };
const middle = { height: SIZE.height, valign: 'middle' } as const;
const SystemSetKeySkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  txt_name: label('', { x: 16, ...middle }),
  txt_key: label('', { x: 150, width: 104, align: 'right', color: 'heading', ...middle }),
});
/**
 * The link is worked out anew whenever a row is set, so the pointer follows the present meaning of
 * the keys.
 */
class SystemSetKeyItem extends skinned(Renderer<KeyRow>, SystemSetKeySkin) {
  protected override dataChanged(): void {
    const { str, key } = this.data;
    this.txt_name.text = str;
    // Rows without a key show an underlined word for opening instead, since there is no key to
    // print.
    this.txt_key.textFlow = [key ? { text: key } : { text: '打开', underline: true }];
    this.cursor = linkOf(this.data) ? 'pointer' : 'default';
  }
}
/**
 * Three columns take 3 * 268 + 2 * 8 = 820 of the width. The 23 rows make eight lines, which end
 * at 20 + 408 = 428; a ninth line would end at 480, below the page's 460.
 */
const keySkin = skin({ width: 848, height: 460 }, { list_keys: list(SystemSetKeyItem, { x: 14, y: 20, columns: 3, gapX: 8, gapY: 8 }) });
export class SystemSet_key extends skinned(UIBase, keySkin) {
  protected override myCreated(): void {
    // The link is looked up at the moment of the tap, by the same function that chose the cursor.
    this.list_keys.itemTap.on((row) => Logic.checkLinkOpen(linkOf(row)));
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.list_keys.items = KEYS;
  }
  override update(id: Note): void {
    // The rows themselves are constant, but what a key opens is looked up while a row is drawn, so
    // the same list is assigned again.
    if (id === 'keys') this.list_keys.items = KEYS;
  }
}
