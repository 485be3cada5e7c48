// What helping others has brought today.
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { ground, listPop, middleOf } from '../../ui/listPop.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { splitNum } from '../../utils/packed.ts';

export const assistType = { emjt: 2, wzad: 10 } as const;
const KINDS: Record<number, string> = { 1: '荒原首领', [assistType.emjt]: '恶魔祭坛', 8: '紧急求援', [assistType.wzad]: '王者暗殿' };
type Assist = { itemId: number; name: string; nowCount: number; maxCount: number };
const AssistRewardRenderSkin = skin(
  { width: 340, height: 40 },
  {
    bg: ground(340, 40),
    txt_name: label('', { x: 16, ...middleOf(40) }),
    txt_num: label('', { x: 240, width: 84, align: 'right', ...middleOf(40) }),
  },
);
export class AssistRewardRender extends skinned(Renderer<Assist>, AssistRewardRenderSkin) {
  protected override dataChanged(): void {
    const { itemId, name, nowCount, maxCount } = this.data;
    const item = cm.item[itemId];
    this.txt_name.text = item ? `${item[ItemCol.name]}(${name})` : '';
    this.txt_num.text = item ? `${nowCount}/${maxCount}` : '';
  }
}
/** What helping others has brought today. */
export class AssistRewardDialog extends skinned(PopUpBase, listPop('协助奖励', 380, 260, AssistRewardRender, [])) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union);
    this.update('helped');
  }
  override update(id: Note): void {
    if (id !== 'helped') return;
    this.rows.items = String(cm.global[GlobalId.assistRewards]?.value ?? '')
      .split('&')
      .map((entry) => splitNum(entry, '#'))
      .map(([kind = 0, itemId = 0, maxCount = 0]) => ({
        itemId,
        name: KINDS[kind] ?? '',
        nowCount: gd.union.renownList[kind] ?? 0,
        maxCount,
      }));
  }
}
