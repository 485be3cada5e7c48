// What Enter does on a page: a tap on its golden button, when there is just one.
import type { Container } from 'pixi.js';
import { TextInput } from '../engine/input.ts';
import { isWithin } from '../engine/touch.ts';
import { Button } from './button.ts';

function* golden(at: Container): Generator<Button> {
  if (!at.visible) return;
  if (at instanceof Button && at.isGolden) yield at;
  else if (at.interactiveChildren) for (const child of at.children) yield* golden(child);
}
/** Not while the player writes elsewhere, or in lines. The answer says whether it did. */
export function pressMain(page: Container): boolean {
  const { active } = TextInput;
  if (active && (active.multiline || !isWithin(active, page))) return false;
  const [only, other] = golden(page);
  if (!only || other) return false;
  active?.blur();
  only.press();
  return true;
}
