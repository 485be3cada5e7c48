import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { H5RightActiveCtrl } from './H5RightActiveCtrl.ts';

const SMALL_MAP = 213;
function play() {
  const me = new Client();
  const player = me.enter();
  // What a beast drops first of all players announces itself.
  me.game.gd.bag.equipFirstGetTips = false;
  me.open(UIType.mainScreen);
  me.wait(100);
  const panel = me.game.uim.getUI<H5RightActiveCtrl>(UIType.sidePanel) as H5RightActiveCtrl;
  const wait = (until: () => unknown) => {
    for (let second = 0; second < 90 && !until(); second++) me.wait(1000);
  };
  return { me, player, panel, wait, ...me.game };
}

test('a tap on the task leads to its hunt, each task to the next, and over to another map when the player agrees', () => {
  const { me, gd, net, wait } = play();
  const hunts = () => gd.arpgInst.autoFightType === 1 && gd.arpgInst.findMonsterid;
  expect(me.texts.join()).toContain('在营地东边猎野兔 0/8');
  me.tap('初入荒原');
  wait(hunts);
  expect(hunts()).toBe(101);
  // The next one is done in a window, and the one after leads back to the hunt.
  wait(() => me.texts.includes('留个名字'));
  net.WelfareModel.ins().signIn(1);
  wait(() => me.texts.includes('会咬人的蘑菇') && hunts());
  expect(hunts()).toBe(108);

  gd.arpgInst.setAutoFight();
  gd.map.gotoStagePoint(30, 30, 1);
  wait(() => gd.map.curMapId === 1);
  me.tap('会咬人的蘑菇');
  expect(gd.map.curMapId).toBe(1);
  me.tap('前往');
  wait(hunts);
  expect([gd.map.curMapId, hunts()]).toEqual([2, 108]);
});

test('a scene brings its own page and the way out, and takes both away again', () => {
  const { me, panel, gd, cm, scenePanels, uim } = play();
  const Control = uim.bindingrelation[SMALL_MAP] as new () => UIBase;
  let shown = 0;
  scenePanels[35] = () => {
    shown++;
    return new Control();
  };
  (cm as { duplicate: object }).duplicate = { 900: { id: 900, mapId: gd.map.curMapId, duplicateType: 35 } };
  gd.arpgInst.cfgId = 900;
  gd.arpgInst.sendNotif('mapChanged');
  expect([panel.type, shown, panel.taskGroup.visible, panel.activeGroup.visible]).toEqual([35, 1, false, true]);
  me.tap('退 出');
  expect(me.texts.join()).toContain('是否离开');
  me.tap('取 消');

  // The pages turn from the scene to the tasks and on.
  const pages = [0, 1, 2].map(() => {
    me.tap(panel.btn_toggle);
    return panel.isShowGrpnum;
  });
  expect(pages).toEqual([0, 1, 2]);

  gd.arpgInst.cfgId = undefined;
  gd.player.level = 8;
  gd.arpgInst.sendNotif('mapChanged');
  expect([panel.type, panel.scene.ui, panel.taskGroup.visible]).toEqual([-1, null, true]);
  expect(me.texts).not.toContain('退 出');

  // Another map leaves the page open, and a single tap turns it.
  me.tap(panel.btn_toggle);
  gd.arpgInst.sendNotif('mapChanged');
  expect(panel.taskGroup.visible).toBe(false);
  me.tap(panel.btn_toggle);
  expect(panel.taskGroup.visible).toBe(true);
});

test('folded away it leaves the view free, and comes back', () => {
  const { me, panel } = play();
  me.tap(panel.shouBtn1);
  me.wait(200);
  expect(me.texts).not.toContain('初入荒原');
  me.tap(panel.shouBtn1);
  me.wait(200);
  expect(me.texts).toContain('初入荒原');
});
