// Tells what each group of the recycling takes.
import { cm, gd } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { RecycleTipsDialogSkin } from './RecycleTipsDialog.skin.ts';

export class RecycleTipsDialog extends skinned(PopUpBase, RecycleTipsDialogSkin) {
  protected override refr(): void {
    super.refr();
    this.kinds.items = Object.entries(gd.bag.recycleCfg).flatMap(([group, items]) => {
      const row = cm.huishou[group];
      return row && Logic.checkCondition(row.condition) ? [{ name: row.name, items: [...items].filter((id) => cm.item[id]) }] : [];
    });
  }
}
