// What the player does goes on when the connection is lost for a moment.
import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import type { H5HeroCtrl } from '../homeui/H5HeroCtrl.ts';
import type { H5RightActiveCtrl } from '../homeui/side/H5RightActiveCtrl.ts';
import type { CangBaoTuCtrl } from '../pop/bag/CangBaoTuCtrl.ts';
import type { SecondaryPop } from '../pop/system/SecondaryCode.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { Npc } from '../world/Npc.ts';

const ON_MAP = 8;
const TOWER = 110048;
const TREASURE_MAP = 39055;

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.game.gameStateManager.changeGameState(ON_MAP);
  me.wait(300);
  me.open(UIType.mainScreen);
  const [npc] = Object.values(me.game.emIns.getAllNpc()) as [Npc];
  return { me, player, npc, ...me.game };
}
/** Each begins something, and returns what must be the same afterwards. */
const deeds: Record<string, (it: ReturnType<typeof start>) => () => unknown> = {
  'a talk': ({ me, npc, gd, emIns }) => {
    gd.map.gotoStagePoint(npc.gameObject.gridX + 1, npc.gameObject.gridY + 1);
    me.wait(6000);
    gd.arpgInst.openNPCDialog(npc);
    return () => [me.texts.includes('退出'), gd.arpgInst.mDialogNPC === emIns.getEntity(npc.uid)];
  },
  'a look at somebody': ({ npc, emIns }) => {
    emIns.selectEntity(npc.uid);
    return () => emIns.lastSelect;
  },
  'a fight begun by hand': ({ me, player, emIns }) => {
    const { scene } = player.game.world.person(player);
    const beast = scene.monsters.find(({ dead, beast }) => !dead && beast.exp);
    if (!beast) throw new Error('there are no beasts');
    beast.lose = () => {};
    player.game.world.travel(player, { mapId: scene.map.id, ...scene.freeNear(beast.spot, 1) });
    me.wait(500);
    emIns.selectEntity(beast.id.toString());
    emIns.firstPlayer?._entityAI?.attack(beast.id.toString(), false);
    return () => [emIns.firstPlayer?._entityTargetId, emIns.firstPlayer?._entityAI?.attacking];
  },
  'what one reads of the leaders here': ({ me, uim }) => {
    me.open(UIType.bossDetails);
    return () => !!uim.getUI(UIType.bossDetails);
  },
  'a hero who can be taken back': ({ me, uim }) => {
    me.wait(3000);
    return () => uim.getUI<H5HeroCtrl>(UIType.heroStrip)?.btn_sure.enabled;
  },
  'an open dial of orders': ({ me, uim }) => {
    const { btn_ms, round_grp } = uim.getUI<H5HeroCtrl>(UIType.heroStrip) as H5HeroCtrl;
    me.tap(btn_ms);
    return () => round_grp.visible;
  },
  'a code half typed': ({ me, net, uim }) => {
    net.SecondaryCodeModel.ins().setCode('1234');
    me.wait(500);
    const { input_code } = me.open<SecondaryPop>(UIType.bagLock);
    input_code.type('12');
    return () => [!!uim.getUI(UIType.bagLock), input_code.text];
  },
  'a panel turned to the tasks': ({ me, net, uim }) => {
    net.DuplicateModel.ins().enter(TOWER);
    me.wait(2000);
    const panel = uim.getUI<H5RightActiveCtrl>(UIType.sidePanel) as H5RightActiveCtrl;
    me.tap(panel.btn_toggle);
    return () => panel.tasks.visible;
  },
};
test.each(Object.entries(deeds))('%s goes on', (_what, begin) => {
  const it = start();
  const state = begin(it);
  it.me.wait(100);
  const before = state();
  it.netManager.giveUp();
  it.me.wait(2000);
  expect([it.zorlGame.connection.reconnectActivate, state()]).toEqual([false, before]);
});

test.each([1000, 2500])('whoever has dug for %i ms digs on', (ms) => {
  const { me, gd, uim, netManager } = start();
  gd.bag.sendReqUseItem(1, TREASURE_MAP, 0, Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === TREASURE_MAP)?.lid);
  me.wait(100);
  const { btn } = uim.getUI<CangBaoTuCtrl>(UIType.treasureMap) as CangBaoTuCtrl;
  me.tap(btn);
  me.wait(6000);
  me.tap(btn);
  me.wait(ms);
  netManager.giveUp();
  me.wait(5500);
  expect([!!uim.getUI(UIType.treasureMap), gd.bag.getCount(TREASURE_MAP)]).toEqual([false, 0]);
});
