// Recycling and the warehouse: a privilege card opens them anywhere, without one an NPC does it.
import { alertDlgManager, cm, gd, uim } from '../../globals.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';

/** `question` offers the card; `npc` is the global value that leads to who does it without. */
type Service = { opens: number; right: 'recovery' | 'warehouse'; question: QuestionId; npc: GlobalId };
export const RECYCLE: Service = {
  opens: UIType.recycling,
  right: 'recovery',
  question: QuestionId.recycleAnywhere,
  npc: GlobalId.recycler,
};
export const WAREHOUSE: Service = {
  opens: UIType.storage,
  right: 'warehouse',
  question: QuestionId.warehouseAnywhere,
  npc: GlobalId.warehouseKeeper,
};

export function openService({ opens, right, question, npc }: Service): void {
  const walk = () => Logic.setOut(Logic.deliverToFindNpc(Number(cm.global[npc]?.value)));
  if (gd.player.hasPrivilege(right)) {
    if (!uim.getUI(opens)) uim.show(opens);
  } else
    alertDlgManager.showAlertById(question, (answer) => {
      if (answer === 'AGREE') uim.show(UIType.vip);
      if (answer === 'CANCEL') walk();
    });
}
