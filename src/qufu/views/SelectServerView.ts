// Chooses a server: groups on the left, their servers on the right.
import { Signal } from '../../engine/signal.ts';
import { TP } from '../../engine/touch.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { type GroupData, type NServerData, qufu } from '../qufu.ts';
import { getGroup, getRecommended, whyNoLists } from '../serverLists.ts';
import { Veil } from '../tips.ts';
import { stateColor, stateWord } from './serverState.ts';

const GroupRowSkin = skin(
  { width: 168, height: 44 },
  {
    bg: image('subtab', { width: 168, height: 44, grid: 8 }),
    txt: label('', { width: 168, height: 44, align: 'center', valign: 'middle' }),
  },
);
class GroupRow extends skinned(Renderer<GroupData>, GroupRowSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data.name;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
const ServerRowSkin = skin(
  { width: 262, height: 56 },
  {
    bg: image('cell', { width: 262, height: 56, grid: 8 }),
    txt_state: label('', { x: 14, height: 56, valign: 'middle', size: 14 }),
    txt_name: label('', { x: 64, width: 150, height: 56, valign: 'middle', size: 17 }),
    txt_known: label('', { width: 250, height: 56, align: 'right', valign: 'middle', size: 12, color: 'heading' }),
  },
);
class ServerRow extends skinned(Renderer<NServerData>, ServerRowSkin) {
  protected override dataChanged(): void {
    const { data } = this;
    this.txt_state.text = stateWord(data);
    this.txt_state.color = stateColor(data);
    this.txt_name.text = data.qufu_name;
    this.txt_known.text = data.Recently_login ? '玩过' : '';
  }
}
const RECOMMENDED: GroupData = { tag: '', name: '推荐' };
const RECENT: GroupData = { tag: ' ', name: '最近登录' };

const SelectSkin = skin(
  { width: 800, height: 480 },
  {
    bg: image('panel', { width: 800, height: 480, grid: 32 }),
    txt_title: label('选 择 服 务 器', { y: 20, width: 800, align: 'center', size: 22, bold: true, color: 'heading' }),
    btn_close: button('', { x: 748, y: 14, width: 36, height: 36, up: 'btn-close', grid: 0 }),
    scro_groups: scroller({ x: 24, y: 68, width: 176, height: 388 }, { groups: list(GroupRow, { gap: 6 }) }),
    scro_servers: scroller({ x: 220, y: 68, width: 556, height: 388 }, { servers: list(ServerRow, { columns: 2, gap: 12, empty: '' }) }),
    txt_note: label('', { x: 220, y: 220, width: 556, align: 'center' }),
  },
);
export class SelectServerView extends skinned(Veil, SelectSkin) {
  readonly chosen = new Signal<[server: NServerData]>();
  private asked = 0;

  protected override created(): void {
    this.btn_close.on(TP, () => this.dispose());
    this.groups.items = [RECOMMENDED, ...(qufu.lastLoginList.length ? [RECENT] : []), ...qufu.serverGroup];
    this.groups.itemTap.on((group) => void this.open(group));
    this.servers.itemTap.on((server) => this.chosen.emit(server));
    this.groups.selectedIndex = 0;
    void this.open(RECOMMENDED);
  }
  private async open(group: GroupData): Promise<void> {
    const turn = ++this.asked;
    this.setList([]);
    this.txt_note.text = '正在获取服务器列表…';
    let note = '暂无服务器';
    const servers = await this.listOf(group).catch((error) => {
      console.warn('server list', error);
      note = whyNoLists(error);
      return [];
    });
    // Another group may have been chosen while this one was on its way.
    if (this.destroyed || turn !== this.asked) return;
    this.txt_note.text = servers.length ? '' : note;
    this.setList(servers);
  }
  private async listOf(group: GroupData): Promise<NServerData[]> {
    if (group === RECENT) return qufu.lastLoginList;
    return group === RECOMMENDED ? getRecommended() : getGroup(group.tag);
  }
  setList(servers: NServerData[]): void {
    this.servers.items = servers;
  }
}
