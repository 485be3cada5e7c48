// A cart on its road: it goes only while its guard is near.
import type { Given } from '../../src/net/fields.ts';
import { Long } from '../../src/net/Long.ts';
import { EscortResult } from '../../src/net/modules/escort.ts';
import { MapModule, type monster } from '../../src/net/modules/map.ts';
import type { Spot } from '../maps/types.ts';
import { ROAD } from '../maps/valley.ts';
import { Companion } from '../world/Companion.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import type { Person } from '../world/Person.ts';

const PIXELS = 60 / 1000;
const NEAR = 6;
/** It bears so many times as much as its guard: there is time to help. */
const STURDY = 3;
const HELD = 2000;

/** How its way has ended; a robber is whoever struck it down. */
type Over = (result: EscortResult, robber?: Person) => void;

export class Cart extends Companion {
  readonly id = this.scene.game.nextId();
  readonly name = '镖车';
  override readonly staysBehind = true;
  readonly most = { hp: this.master.most.hp * STURDY, mp: 0 };
  readonly life = { ...this.most };
  readonly attack = [0, 0] as const;
  readonly defence = this.master.defence;
  protected readonly pace = [2.6 * PIXELS, 2.6 * PIXELS] as const;
  protected readonly reach = 0;
  private readonly way = [...ROAD];
  private readonly monsterId: number;
  private over: Over | undefined;
  private readonly passes: (cart: Cart, place: Spot) => void;

  /** `passes`: it comes by a place of its road. */
  constructor(master: Person, monsterId: number, over: Over, passes: Cart['passes'] = () => {}) {
    super(master);
    this.monsterId = monsterId;
    this.over = over;
    this.passes = passes;
  }
  get figure(): Given<typeof monster> {
    const { id, monsterId, life, most, spot, master } = this;
    return { lid: id, monsterId, hp: Long.from(life.hp), maxHp: Long.from(most.hp), ...spot, masterId: master.id };
  }
  show(): void {
    this.scene.tell(MapModule, 67002, { addMonsters: [this.figure] });
  }
  override think(now: number): void {
    this.wear(now);
    if (this.dead || now < this.busyUntil) return;
    const [next] = this.way;
    if (!next) {
      this.finish(EscortResult.arrived);
      this.end();
    } else if (distance(this.spot, next) <= 1) {
      this.way.shift();
      this.passes(this, next);
    } else if (distance(this.spot, this.master.spot) <= NEAR) this.go(next, false);
  }
  /** Whoever strikes at it holds it up. */
  override lose(hurt: number, by: Fighter): void {
    super.lose(hurt, by);
    this.busyUntil = this.scene.game.now + HELD;
  }
  /** Also left alone by a guard who goes elsewhere. */
  override end(): void {
    super.end();
    this.finish(EscortResult.left);
  }
  override fell(by: Fighter): void {
    this.finish(EscortResult.robbed, by.master);
    super.fell(by);
  }
  private finish(result: EscortResult, robber?: Person): void {
    const { over } = this;
    this.over = undefined;
    over?.(result, robber);
  }
}
