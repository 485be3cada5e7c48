// Whose names and titles show: they lie neither over each other and the bars nor under anything of the main screen.
import type { Container } from 'pixi.js';
import { clock, emIns, gameSceneManager, gd, mStage, uim, zorlGame } from '../../globals.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { checkContinue } from '../ai/targets.ts';
import { DropEntity } from '../DropEntity.ts';
import type { Entity } from '../Entity.ts';
import type { EntityInfo } from '../EntityInfo.ts';
import { Minion } from '../Minion.ts';
import { EntityType } from '../types.ts';
import { meet, type Room } from './rooms.ts';

/** The main screen has hundreds of parts, which hardly move: they are measured less often. */
const MEASURE = 1000;
/** So much of the stage belongs to the buttons at its upper edge. */
const BUTTONS = 100;

export class Names {
  /** What bars, names and the main screen took at the last look. */
  taken: readonly Room[] = [];
  /** What the main screen shows, on the stage, and until when that holds. */
  private pieces: readonly Room[] = [];
  private measured = 0;

  /** Under the buttons at the top: names and numbers rise no higher on the map. */
  get ceiling(): number {
    return gameSceneManager.mapPoint(0, mStage.safeTop + BUTTONS).y;
  }
  /**
   * In a fight names belong to foes, to friends of the own team, to whoever is chosen, and to loot worth stopping for.
   * Those that show already stay, lest they flicker. `edge`: where the screen begins on the map.
   */
  look(edge: number): void {
    const { firstPlayer, firstHero, lastSelect } = emIns;
    const { ceiling: top } = this;
    const { x = 0, y = 0 } = firstPlayer ?? {};
    const { fights, hunts } = gd.arpgInst;
    const isFriend = (one: Entity) => one !== firstPlayer && gd.group.isTeamMenber(one.uid);
    const isBare = (one: Entity) => (one instanceof DropEntity ? fights && !isRare(one) : hunts && hasOnlyBar(one) && !isFriend(one));
    const turn = (one: Entity) => {
      if (one.uid === lastSelect) return 0;
      if (isRare(one) || isFriend(one)) return 1;
      // The own two stand at the upper left of the screen as well.
      if (one === firstPlayer || one === firstHero) return 4;
      return one._entityInfo?.named ? 2 : 3;
    };
    const above = roomsOf(upperParts());
    const isBeside = (line: Room) => line.top >= edge && above.every(({ left, right }) => line.right < left || line.left > right);
    if (clock.now >= this.measured) {
      this.measured = clock.now + MEASURE;
      this.pieces = drawnIn(zorlGame.baseLayer.hud).map((part) => part.getBounds());
    }
    const screen = this.pieces.map(roomOf).filter(isPiece);
    const isOnPiece = (line: Room) => screen.some((piece) => meet(line, piece));
    const isClear = (line: Room) => (line.top >= top || isBeside(line)) && !isOnPiece(line);
    const taken: Room[] = [];
    for (const { _entityInfo: info } of Object.values(emIns.getAllNpc())) {
      if (!info) continue;
      info.named = info.room.every(isClear);
      if (info.named) taken.push(...info.room);
    }
    const said = notices();
    const others = Object.values(emIns.getAllEntity()).filter((one) => one.inView && one.entityType !== EntityType.NPC);
    taken.push(...others.flatMap((one) => one._entityInfo?.barRoom ?? []));
    const isCovered = (line: Room) => [said, taken].some((rooms) => rooms.some((other) => meet(line, other)));
    const named: EntityInfo[] = [];
    others
      .map((one) => ({ one, turn: turn(one), far: (one.x - x) ** 2 + (one.y - y) ** 2 }))
      .sort((a, b) => a.turn - b.turn || a.far - b.far)
      .forEach(({ one }) => {
        const info = one._entityInfo;
        if (!info) return;
        info.sink(top);
        // Whoever is chosen keeps the name, whatever stands there; friends find each other in a throng.
        info.slip(one.uid === lastSelect || isFriend(one) ? taken : []);
        const { room } = info;
        const isFree = !isBare(one) && !room.some(isCovered);
        info.named = room.every(isClear) && (isFree || one.uid === lastSelect);
        if (!info.named) return;
        named.push(info);
        taken.push(...room);
      });
    // In the middle of a small screen they reach up to the buttons.
    for (const info of named) taken.push(...info.trim((title) => title.top >= edge && !isOnPiece(title) && !isCovered(title)));
    this.taken = [...taken, ...screen];
  }
}
/** What stands at the upper edge of the main screen. */
function upperParts(): Container[] {
  const pieces = [UIType.activityButtons, UIType.smallMap, UIType.targetBar].map((uiType) => uim.getUI(uiType));
  const head = uim.getUI<UIBase & { up?: Container }>(UIType.mainScreen)?.up;
  return [head, ...pieces].filter((part) => part !== undefined);
}
/** Every single picture and text; a list that is scrolled is as large as what shows of it. */
const drawnIn = (at: Container): Container[] =>
  at.visible ? (at.mask || !at.children.length ? [at] : at.children.flatMap((child) => drawnIn(child as Container))) : [];
/** A shine over half the screen hides nothing. */
const isPiece = ({ left, right, top, bottom }: Room): boolean =>
  right > left && bottom > top && (right - left < mStage.stageWidth / 2 || bottom - top < mStage.stageHeight / 2);
/** Where lines stand over the map for a moment, as "获得 …" does. */
const notices = () => roomsOf(zorlGame.baseLayer.notices.children.flatMap(({ children }) => children));
const roomsOf = (parts: readonly Container[]): Room[] => parts.map((part) => roomOf(part.getBounds()));
/** From the stage to the map. */
function roomOf(bounds: Room): Room {
  const { x: left, y: top } = gameSceneManager.mapPoint(bounds.left, bounds.top);
  const { x: right, y: bottom } = gameSceneManager.mapPoint(bounds.right, bounds.bottom);
  return { left, right, top, bottom };
}
/** In a fight the bar is enough for whoever is no foe, and creatures that follow somebody have one only while they are hurt. */
const hasOnlyBar = (one: Entity): boolean =>
  (one instanceof Minion || !!one._entityInfo?.barRoom.length) && checkContinue(one) && gd.arpgInst.struckBy?.uid !== one.uid;
/** What sparkles is worth stopping for. */
const isRare = (one: Entity): boolean => one instanceof DropEntity && !!one.sparkle;
