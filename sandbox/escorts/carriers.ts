// Others bring carts along the road of all servers: something to rob, and somebody to fear.
import type { CartRow } from '../../src/tables/maps.ts';
import { facesFor } from '../battles/faces.ts';
import { onceAGame } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { ROAD, valleys } from '../maps/valley.ts';
import { sampleTables } from '../tables.ts';
import { distance } from '../world/Fighter.ts';
import { Mode } from '../world/friends.ts';
import type { Person } from '../world/Person.ts';
import type { Scene } from '../world/Scene.ts';
import { Stroller } from '../world/Stroller.ts';
import { Cart } from './Cart.ts';
import { rob } from './escorts.ts';

const [LOOK, PAUSE] = [10_000, 180_000];
const CART = 142;
const GOOD = 3;
/** Cells within which a cart tempts, and from its guard on which nobody dares. */
const [TEMPTS, GUARDED] = [5, 3];
const BREATH = 400;
const STRENGTH = 0.8;

class Carrier extends Stroller {
  private readonly way = [...ROAD];
  private cart: Cart | undefined;

  constructor(scene: Scene, { role: { name, career, sex, level } }: Player, first: Person) {
    super(scene, { name, career, sex, level, radius: 2, ...scene.map.born });
    const { person } = this;
    person.match(first, STRENGTH);
    person.life.mode = Mode.everybody;
  }
  /** Sets out with a cart. */
  start(): void {
    const { person } = this;
    const { scene } = person;
    const row = sampleTables().biaoche[GOOD] as CartRow;
    this.cart = new Cart(person, CART, (_arrived, robber) => {
      if (robber) rob(robber.player, row);
      scene.after(BREATH, () => scene.part(this));
    });
    person.companions.add(this.cart);
    this.cart.show();
  }
  override think(now: number): void {
    const { person, cart, way } = this;
    if (now < this.waits || this.lay(now) || !cart) return;
    const foe = this.foe(cart);
    if (foe && this.fight(foe, now)) return;
    const [next] = way;
    if (next && distance(person.spot, next) <= 1) way.shift();
    else if (!next || distance(person.spot, cart.spot) > GUARDED || !this.go(next, now)) this.waits = now + BREATH;
  }
  /** Whoever strikes at the cart or its guard; else a cart that nobody guards. */
  private foe(cart: Cart) {
    const { person } = this;
    const others = [...person.scene.people].filter((one) => one !== person && !one.dead);
    const robber = others.find(({ prey }) => prey === person || prey === cart);
    if (robber && person.mayHurt(robber)) return robber;
    return others
      .flatMap(({ companions }) => [...companions])
      .find((one) => one instanceof Cart && distance(one.spot, person.spot) <= TEMPTS && distance(one.spot, one.master.spot) > GUARDED);
  }
}

/** As long as somebody is on the road, the next one comes every few minutes. */
export const keepCarriers = onceAGame((game) => {
  const road = valleys[1]?.id ?? 0;
  let next = 0;
  game.clock.every(LOOK, () => {
    if (game.now < next) return;
    const first = [...game.players.values()].map((player) => game.world.find(player)).find((one) => one?.scene.map.id === road);
    if (!first) return;
    next = game.now + PAUSE;
    const carrier = new Carrier(first.scene, facesFor(game)[0] as Player, first);
    first.scene.join(carrier);
    carrier.start();
  });
});
