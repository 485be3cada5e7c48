// The page's own input field, laid exactly over the text input that is being edited. Only the page's entry imports this.
import { Color } from 'pixi.js';
import { assign } from './assign.ts';
import { colourOf } from './inks.ts';
import { type Editor, TextInput } from './input.ts';
import { OVERLAY, overlay } from './overlay.ts';
import { FONT } from './text.ts';

const STYLE = `${OVERLAY}outline:none;resize:none;background:none;font-family:${FONT};line-height:1.4;`;

export function pageEditor(canvas: HTMLCanvasElement): Editor {
  let close = () => {};
  const open = (input: TextInput) => {
    close();
    const field = document.createElement(input.multiline ? 'textarea' : 'input');
    if (field instanceof HTMLInputElement) field.type = input.masked ? 'password' : 'text';
    assign(field, { inputMode: input.keys, autocomplete: 'off', spellcheck: false, value: input.text });
    field.style.cssText = STYLE;
    assign(field.style, {
      color: new Color(colourOf(input.color)).toHex(),
      fontSize: `${input.size}px`,
      padding: `${input.multiline ? TextInput.PADDING : 0}px ${TextInput.PADDING}px`,
    });

    // While an input method puts a character together, the field's text belongs to it.
    let composing = false;
    const typed = () => composing || input.type(field.value);
    field.addEventListener('input', typed);
    field.addEventListener('compositionstart', () => {
      composing = true;
    });
    field.addEventListener('compositionend', () => {
      composing = false;
      typed();
    });
    const keepText = () => {
      if (!composing && field.value !== input.text) field.value = input.text;
    };
    const left = () => input.blur();
    field.addEventListener('blur', left);
    // Escape leaves the field first, and closes what it stands in only when pressed again.
    field.addEventListener('keydown', (key) => {
      if (!(key instanceof KeyboardEvent) || key.key !== 'Escape' || key.isComposing) return;
      key.stopPropagation();
      input.blur();
    });
    const remove = overlay(canvas, field, input, keepText);
    close = () => {
      field.removeEventListener('blur', left);
      remove();
    };
    field.focus();
    if (input.makesWay) field.select();
  };
  return { open, close: () => close() };
}
