// Robbers beside the road: they strike at the cart until its guard turns on them.

import type { Spot } from '../maps/types.ts';
import { ROAD } from '../maps/valley.ts';
import { type Beast, beastOf, Visitor } from '../world/beasts.ts';
import { Monster } from '../world/Monster.ts';
import { suited } from '../world/suited.ts';
import type { Cart } from './Cart.ts';

/** How likely they lie in wait at the first places of the road. */
const AMBUSHES = [1, 0.5];
const ROBBERS = 3;
/** Blows of its guard that each takes, and of theirs that she bears. */
const [TAKES, BEARS] = [8, 40];
const AROUND = 5;
const LOOK = 5000;

class Robber extends Monster {
  protected override readonly leash = Number.POSITIVE_INFINITY;
  private readonly cart: Cart;

  constructor(cart: Cart, beast: Beast) {
    super(cart.scene, beast, { monsterId: Visitor.robber, ...cart.spot, count: 1, radius: AROUND });
    this.cart = cart;
  }
  protected override roam(now: number): void {
    const { cart } = this;
    if (cart.dead) super.roam(now);
    else if (this.near(cart)) this.strike(cart);
    else this.go(cart.spot, true);
  }
}
export function ambush(cart: Cart, place: Spot): void {
  if (Math.random() >= (AMBUSHES[ROAD.indexOf(place)] ?? 0)) return;
  const { scene, master } = cart;
  const beast = suited(TAKES, BEARS)(beastOf(Visitor.robber) as Beast, master);
  const robbers = Array.from({ length: ROBBERS }, () => scene.add(new Robber(cart, beast)));
  master.player.notice('劫匪来了，护住镖车！');
  const look = () => {
    if (master.companions.has(cart)) scene.after(LOOK, look);
    else for (const one of robbers) scene.dismiss(one);
  };
  scene.after(LOOK, look);
}
