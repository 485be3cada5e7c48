// One-shot effects, and places on the stage.
import type { Container } from 'pixi.js';
import { NameMovieClip } from '../../engine/movie.ts';
import { cm, gd } from '../../globals.ts';
import type { Scroller } from '../../kit/scroller.ts';
import { MonsterKind } from '../../tables/monsters.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Entity } from '../../world/Entity.ts';
import type { MonsterObject } from '../../world/GameObject.ts';

/** Plays a named effect once; it goes by itself. */
export const showonceEffect = (name: string, parent: Container, x: number, y: number, scale = 1): void => {
  const clip = Object.assign(new NameMovieClip(), { source: name, x, y });
  clip.scale.set(scale);
  clip.complete.on(() => clip.dispose());
  parent.addChild(clip);
  clip.play(1);
};
/** Scrolls a list so that a row is in view. */
export const showInViewport = (scroller: Scroller, rowHeight: number, index: number): void => {
  const top = rowHeight * index;
  if (top < scroller.scrollV) scroller.scrollV = top;
  else if (top + rowHeight > scroller.scrollV + scroller.height) scroller.scrollV = top + rowHeight - scroller.height;
};

const HOTKEYS: Record<string, number> = {
  M: UIType.worldMap,
  O: UIType.store,
  P: UIType.auction,
  I: UIType.compound,
  F: UIType.guild,
  G: UIType.social,
  J: UIType.rebirth,
  K: UIType.wardrobe,
  L: UIType.forge,
  N: UIType.rankings,
  U: UIType.casting,
};
/** The window that a key of the desktop opens, 0 for none. */
export const getUIByKey = (key: string): number => HOTKEYS[key.toUpperCase()] ?? 0;

export const FBButtonID = { hj: 1, guwu: 2, zhanjiang: 3, jiuguan: 4, guozhan: 5, guide: 6 } as const;
const HJ_PLAYS = [22, 24, 25, 26, 36];
const NATION_WAR = 188;
/** Whether the current map has an instance button. */
export const checkFuBenBtn = (button: number): boolean => {
  const { config, curMapId } = gd.map;
  if (!config) return false;
  if (button === FBButtonID.hj) return HJ_PLAYS.includes(cm.mapPlay[curMapId]?.mapType ?? 0);
  if (button === FBButtonID.guwu) return cm.guwu[curMapId] !== undefined;
  return config.cls === NATION_WAR;
};
/** Whether a monster is something to gather. */
export const checkIsCJ = (monster: Entity): boolean => (monster.gameObject as MonsterObject).config?.type === MonsterKind.gathering;
