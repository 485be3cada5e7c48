// Skins: typed plain data that name the parts of a window or row; `build` makes them.
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { TextInput } from '../engine/input.ts';
import { Button } from './button.ts';
import { Group } from './group.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';
import { List, type RendererClass } from './list.ts';
import { ProgressBar } from './progress.ts';
import { Scroller } from './scroller.ts';
import { Slider } from './slider.ts';
import { CheckBox, RadioButton, RadioGroup } from './toggle.ts';

export type Props<T> = { [K in keyof T]?: T[K] };
/** `Inner`: the named parts inside, which the owner of the skin gets as its own members too. */
export type Part<T extends Box = Box, Inner = unknown> = {
  readonly make: new () => T;
  readonly props: object;
  readonly parts: SkinParts | null;
  readonly inner?: Inner;
};
export type SkinParts = { readonly [name: string]: Part };
export type Skin<P = SkinParts> = { readonly width: number; readonly height: number; readonly parts: P };

type Together<U> = (U extends unknown ? (u: U) => void : never) extends (i: infer I) => void ? I : never;
type Named<P> = { readonly [K in keyof P]: P[K] extends Part<infer T> ? T : never } & Together<
  { [K in keyof P]: P[K] extends Part<Box, infer I> ? I : never }[keyof P]
>;
/** The members that a class gets from its skin. */
export type Parts<S> = S extends Skin<infer P> ? Named<P> : never;

/** A part of any component class: `export const itemCell = partOf(BagEquipRender)`. */
export const partOf =
  <T extends Box>(make: new () => T) =>
  (props: Props<T> = {}): Part<T, never> => ({ make, props, parts: null });

export const skin = <P extends SkinParts>(size: { width: number; height: number }, parts: P): Skin<P> => ({ ...size, parts });
export const group = <P extends SkinParts>(props: Props<Group>, parts: P): Part<Group, Named<P>> => ({ make: Group, props, parts });
export const radioGroup = <P extends SkinParts>(props: Props<RadioGroup>, parts: P): Part<RadioGroup, Named<P>> => ({
  make: RadioGroup,
  props,
  parts,
});
export const scroller = <P extends SkinParts>(props: Props<Scroller>, parts: P): Part<Scroller, Named<P>> => ({
  make: Scroller,
  props,
  parts,
});
/** From that height on a cell is a hollow in the panel: a frame stretched so far would blur. */
const WELL_FROM = 180;
export const image = (source: string, props: Props<Image> = {}): Part<Image, never> => ({
  make: Image,
  props: source === 'cell' && (props.height ?? 0) >= WELL_FROM ? { ...props, source: 'well', grid: 24 } : { ...props, source },
  parts: null,
});
export const label = (text: string, props: Props<Label> = {}): Part<Label, never> => ({
  make: Label,
  props: { text, ...props },
  parts: null,
});
export const button = (text: string, props: Props<Button> = {}): Part<Button, never> => ({
  make: Button,
  props: { width: 120, height: 36, ...props, label: text },
  parts: null,
});
export const radio = (text: string, value: number, props: Props<RadioButton> = {}): Part<RadioButton, never> => ({
  make: RadioButton,
  props: { width: 120, height: 36, ...props, label: text, value },
  parts: null,
});
export const checkBox = (text: string, props: Props<CheckBox> = {}): Part<CheckBox, never> => ({
  make: CheckBox,
  props: { ...props, label: text },
  parts: null,
});
export const list = <T>(itemRenderer: RendererClass<T>, props: Props<List<T>> = {}): Part<List<T>, never> => ({
  make: List<T>,
  props: { ...props, itemRenderer },
  parts: null,
});
export const progressBar = partOf(ProgressBar);
export const slider = partOf(Slider);
export const input = partOf(TextInput);

/** Makes the parts of a skin under `owner` and gives them to it by name. */
export function build(owner: Box, { width, height, parts }: Skin): void {
  owner.width = width;
  owner.height = height;
  make(owner, owner, parts);
}
function make(owner: Box, host: Box, parts: SkinParts): void {
  for (const [name, { make: Made, props, parts: inner }] of Object.entries(parts)) {
    if (name in owner) throw new Error(`the part ${name} has the name of a member of ${owner.constructor.name}`);
    const made = new Made();
    made.name = name;
    assign(made, props);
    if (inner) make(owner, made instanceof Scroller ? made.content : made, inner);
    host.addChild(made);
    (owner as unknown as Record<string, unknown>)[name] = made;
  }
}
