// Taps beside windows, and the second of a hasty double tap: each does one thing.
import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import { TextId } from '../tables/names/texts.ts';
import type { PopCommon } from './PopCommon.ts';
import { UIType } from './uiTypes.ts';

const GROUND = { x: 60, y: 450 };
/** The trader's town, and where its teacher of talents stands. */
const TEACHER = { map: 1, x: 31, y: 40 };

function play() {
  const me = new Client();
  me.enterVeteran();
  me.wait(500);
  const { uim, emIns, gd } = me.game;
  const tap = ({ x, y } = GROUND) => {
    me.pointer('pointerdown', x, y);
    me.pointer('pointerup', x, y);
  };
  const cell = () => {
    const { gridX, gridY } = emIns.firstPlayer?.gameObject ?? {};
    return [gridX, gridY];
  };
  return { me, uim, emIns, gd, tap, cell };
}

test('a tap beside windows closes the topmost one and leads nowhere; what one uses while playing stays', () => {
  const { me, uim, tap, cell } = play();
  const windows = [UIType.bag, UIType.targets, UIType.warSignUp, UIType.rules, UIType.rewards];
  for (const uiType of windows) me.open(uiType, new UIData(uiType === UIType.rules ? TextId.siege : undefined));
  const open = () => windows.filter((uiType) => uim.getUI(uiType));
  const from = cell();
  for (const left of [4, 3, 2]) {
    tap();
    me.wait(700);
    expect([open(), cell()]).toEqual([windows.slice(0, left), from]);
  }
  tap();
  me.wait(700);
  expect(open()).toEqual([UIType.bag, UIType.targets]);
  expect(cell()).not.toEqual(from);
});

test('a tap that opens a window does not close it', () => {
  const { me, uim, emIns, gd, tap } = play();
  gd.map.gotoStagePoint(TEACHER.x, TEACHER.y + 1, TEACHER.map);
  const teacher = () => Object.values(emIns.getAllEntity()).find(({ gameObject }) => gameObject.name.startsWith('传功长老'));
  for (let i = 0; i < 600 && !(gd.map.curMapId === TEACHER.map && teacher() && !emIns.firstPlayer?.isMove); i++) me.wait(100);
  me.wait(1000);
  const { x = 0, y = 0 } = teacher() ?? {};
  tap(me.game.gameSceneManager.root.toGlobal({ x, y: y - 30 }));
  me.wait(100);
  expect(uim.getUI(UIType.talents)).toBeDefined();
});

test('the second of a double tap reaches nothing that lay behind', () => {
  const { me, uim, tap } = play();
  me.open(UIType.mainScreen);
  const map = me.open(UIType.smallMap);
  const window = me.open<PopCommon>(UIType.rules, new UIData(TextId.siege));
  const at = map.toGlobal({ x: 60, y: 60 });
  window.position.set(at.x - window.btn_close.x - 10, at.y - window.btn_close.y - 10);
  for (const opened of [false, true]) {
    tap(at);
    tap(at);
    expect([uim.getUI(UIType.rules), !!uim.getUI(UIType.worldMap)]).toEqual([undefined, opened]);
    me.wait(1000);
  }
});

test('a tap beside the menu on a person only closes it', () => {
  const { me, uim, tap, cell } = play();
  me.open(UIType.playerMenu, new UIData(undefined, undefined, '路人'));
  const from = cell();
  tap();
  me.wait(700);
  expect([uim.getUI(UIType.playerMenu), cell()]).toEqual([undefined, from]);
});
