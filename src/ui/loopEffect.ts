// A picture that breathes or turns on a part for as long as something holds: added once however often it is asked for, ended with its part.
import type { Box } from '../engine/box.ts';
import { clock } from '../globals.ts';
import { Image } from '../kit/image.ts';
import type { Props } from '../kit/skin.ts';

class Effect extends Image {}
export type Motion = 'breathe' | 'turn';

/** `name` is the picture's; it stands centred at `x` and `y` of `props`. */
export function loopEffect(host: Box, name: string, on: boolean, motion: Motion, props: Props<Image> = {}): void {
  const old = host.children.find((child) => child instanceof Effect && child.name === name) as Effect | undefined;
  if (!on) old?.dispose();
  if (!on || old) return;
  const effect = host.addChild(Object.assign(new Effect(), { name, source: name, measurable: false, ...props }));
  effect.whenLoaded(() => effect.pivot.set(effect.width / 2, effect.height / 2));
  if (motion === 'turn') clock.tween(effect).to({ rotation: 360 }, 2400).loop();
  else clock.tween(effect).to({ alpha: 0.35 }, 600).to({ alpha: 1 }, 600).loop();
}
