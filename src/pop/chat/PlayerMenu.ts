// What can be done with another player whose name was tapped. Opened with the player's id and name, and the names of the actions when they are others than usual; a touch elsewhere closes it.
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { mStage } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { act, type PlayerAction, playerActions } from '../../ui/playerActions.ts';
import { UIBase } from '../../ui/UIBase.ts';

const ROW = { width: 120, height: 36 };
const AIR = 10;
const SIZE = { width: ROW.width + 2 * AIR, height: 44 };
const PlayerMenuSkin = skin(SIZE, {
  bg: image('card', { ...SIZE, grid: 16, touchEnabled: true }),
  txt_name: label('', { x: AIR, y: 8, width: ROW.width, height: 24, align: 'center', valign: 'middle', color: 'heading' }),
  actions: group({ x: AIR, y: 34, columns: 1, gap: 4 }, {}),
});
export class PlayerMenu extends skinned(UIBase, PlayerMenuSkin) {
  protected override myCreated(): void {
    this.owns(mStage.on('pointerdown', ({ global }) => this.hitTest(global.x, global.y) || this.closeUI()));
  }
  protected override refr(): void {
    const [uid, who, names] = this.opd.args;
    this.txt_name.text = String(who ?? '');
    for (const old of [...this.actions.children] as Button[]) old.dispose();
    for (const action of (names as readonly PlayerAction[] | undefined) ?? playerActions) {
      const button = this.actions.addChild(assign(new Button(), { ...ROW, label: action }));
      button.on(TP, () => {
        this.closeUI();
        if (uid instanceof Long) act(action, uid, String(who));
      });
    }
    this.actions.arrange();
    this.height = this.bg.height = SIZE.height + this.actions.children.length * (ROW.height + 4);
    const { x, y } = mStage.pointer;
    this.x = Math.min(x + 8, mStage.stageWidth - SIZE.width);
    this.y = Math.max(0, Math.min(y - this.height / 2, mStage.stageHeight - this.height));
  }
}
