// What can be done with another player whose name was tapped. Opened with the player's id and name; a touch elsewhere closes it.
import { E_LookOtherPlayer_From as From } from '../../data/viewedRole.ts';
import { TP } from '../../engine/touch.ts';
import { gd, mStage, ncm, net, uim } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';

const CHAT = 302;
const PARTNER = 2;
const REQUEST = 1;

type Action = { name: string; run: (uid: Long, name: string) => void };
const ACTIONS: readonly Action[] = [
  { name: '查看信息', run: (uid) => gd.chat.sendGetPlayerInfo(uid, From.chat_menu) },
  {
    name: '私聊',
    run(uid, name) {
      if (Capability.mobileUI) uim.show(CHAT, new UIData(undefined, PARTNER, uid, name));
      else gd.chat.storageFindPrivateChatRoleInfo({ uid, name });
    },
  },
  { name: '交易', run: (uid) => net.BagModel.ins().send13(uid) },
  {
    name: '添加好友',
    run(uid) {
      if (gd.friend.isInHeiMingDan(uid)) ncm.err('对方在你的黑名单中，请先从黑名单中删除');
      else net.FriendModel.ins().send4(REQUEST, uid);
    },
  },
];

const ROW = { width: 120, height: 36 };
const AIR = 10;
const SIZE = { width: ROW.width + 2 * AIR, height: 44 + ACTIONS.length * (ROW.height + 4) };
const PlayerMenuSkin = skin(SIZE, {
  bg: image('panel', { ...SIZE, grid: 48, touchEnabled: true }),
  txt_name: label('', { x: AIR, y: 8, width: ROW.width, height: 24, align: 'center', valign: 'middle', color: 0xf7d187 }),
  actions: group({ x: AIR, y: 34, columns: 1, gap: 4 }, {}),
});
export class PlayerMenu extends skinned(UIBase, PlayerMenuSkin) {
  protected override myCreated(): void {
    for (const { name, run } of ACTIONS) {
      const button = this.actions.addChild(Object.assign(new Button(), { ...ROW, label: name }));
      button.on(TP, () => {
        const [uid, who] = this.opd.args;
        this.closeUI();
        if (uid instanceof Long) run(uid, String(who));
      });
    }
    this.actions.arrange();
    this.owns(mStage.on('pointerdown', ({ global }) => this.hitTest(global.x, global.y) || this.closeUI()));
  }
  protected override refr(): void {
    this.txt_name.text = String(this.opd.args[1] ?? '');
    const { x, y } = mStage.pointer;
    this.x = Math.min(x + 8, mStage.stageWidth - SIZE.width);
    this.y = Math.max(0, Math.min(y - SIZE.height / 2, mStage.stageHeight - SIZE.height));
  }
}
