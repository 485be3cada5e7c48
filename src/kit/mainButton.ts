// What Enter presses on a page: its golden button.
import type { Container } from 'pixi.js';
import { TextInput } from '../engine/input.ts';
import { isWithin } from '../engine/touch.ts';
import { Button } from './button.ts';

function* golden(at: Container): Generator<Button> {
  if (!at.visible) return;
  if (at instanceof Button && at.isGolden) yield at;
  else if (at.interactiveChildren) for (const child of at.children) yield* golden(child);
}
/** The one that the page is for comes before those that only glow; of several that say the same, as in the rows of a list, the first counts. There is none while the player writes elsewhere, or in lines. */
export function mainButton(page: Container): Button | undefined {
  const { active } = TextInput;
  if (active && (active.multiline || !isWithin(active, page))) return undefined;
  const all = [...golden(page)];
  const own = all.filter(({ main }) => main);
  const [first, ...others] = own.length ? own : all;
  return others.every(({ label }) => label === first?.label) ? first : undefined;
}
