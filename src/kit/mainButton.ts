// What Enter presses on a page: its golden button.
import type { Container } from 'pixi.js';
import { TextInput } from '../engine/input.ts';
import { isWithin } from '../engine/touch.ts';
import { Button } from './button.ts';

function* golden(at: Container): Generator<Button> {
  if (!at.visible) return;
  if (at instanceof Button && (at.main || at.isGolden)) yield at;
  else if (at.interactiveChildren) for (const child of at.children) yield* golden(child);
}
/** One that can be pressed comes before those that rest, the one that the page is for before those that only glow; of several that say the same, as in the rows of a list, the first counts. There is none while the player writes elsewhere, or in lines. */
export function mainButton(page: Container): Button | undefined {
  const { active } = TextInput;
  if (active && (active.multiline || !isWithin(active, page))) return undefined;
  const all = [...golden(page)];
  const ready = all.filter(({ enabled }) => enabled);
  const own = ready.filter(({ main }) => main);
  const [first, ...others] = [own, ready, all].find(({ length }) => length) ?? [];
  return others.every(({ label }) => label === first?.label) ? first : undefined;
}
