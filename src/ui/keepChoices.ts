// What the player has chosen on a page, and where she has scrolled to, stay while it is drawn anew.
import type { Container } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { List } from '../kit/list.ts';
import { Scroller } from '../kit/scroller.ts';
import { RadioButton } from '../kit/toggle.ts';

type Choice = readonly [part: Container, again: () => void];

/** Each is made again, so that what is shown beside it follows. */
function* choicesOn(page: Container): Generator<Choice> {
  for (const part of page.children) {
    yield* choicesOn(part);
    if (part instanceof RadioButton && part.selected && part.group?.picked) yield [part, () => part.group?.select(part.value)];
    if (part instanceof List && part.choice.isHeard && part.picked >= 0) {
      const { picked } = part;
      yield [part, () => part.selectedIndex !== picked && picked < part.items.length && part.choose(picked)];
    }
    if (part instanceof Scroller) {
      const { scrollH, scrollV } = part;
      yield [part, () => assign(part, { scrollH, scrollV })];
    }
  }
}

export function keepChoices(page: Container, draw: () => void): void {
  const choices = [...choicesOn(page)];
  draw();
  for (const [part, again] of choices) if (!part.destroyed) again();
}
