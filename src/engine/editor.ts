// The page's own input field, laid exactly over the text input that is being edited. Only the page's entry imports this.
import { Color } from 'pixi.js';
import { clock, mStage } from '../globals.ts';
import { type Editor, TextInput } from './input.ts';
import { FONT } from './text.ts';

const STYLE = `position:fixed;left:0;top:0;transform-origin:0 0;box-sizing:border-box;margin:0;border:0;outline:none;resize:none;
background:none;font-family:${FONT};line-height:1.4;`;

export function pageEditor(canvas: HTMLCanvasElement): Editor {
  let close = () => {};
  const open = (input: TextInput) => {
    close();
    const field = document.createElement(input.multiline ? 'textarea' : 'input');
    if (field instanceof HTMLInputElement) field.type = input.masked ? 'password' : 'text';
    Object.assign(field, { inputMode: input.keys, autocomplete: 'off', spellcheck: false, value: input.text });
    field.style.cssText = STYLE;
    Object.assign(field.style, {
      color: new Color(input.color).toHex(),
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
    const follow = () => {
      if (!composing && field.value !== input.text) field.value = input.text;
      const scale = canvas.clientWidth / mStage.stageWidth;
      const { a, b, c, d, tx, ty } = input.worldTransform;
      field.style.transform = `matrix(${[a, b, c, d, tx, ty].map((n) => n * scale)})`;
      field.style.width = `${input.width}px`;
      field.style.height = `${input.height}px`;
    };
    const left = () => input.blur();
    field.addEventListener('blur', left);
    clock.frame.add(follow);
    close = () => {
      clock.frame.delete(follow);
      field.removeEventListener('blur', left);
      field.remove();
    };
    document.body.append(field);
    follow();
    field.focus();
  };
  return { open, close: () => close() };
}
