// Skins: typed plain data that name a window's parts; `build` makes them.
import type { Box } from '../engine/box.ts';
import { Button } from './button.ts';
import { Group } from './group.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';
import { List } from './list.ts';
import { RadioButton } from './radio.ts';
import { Scroller } from './scroller.ts';

const kinds = { group: Group, image: Image, label: Label, button: Button, radio: RadioButton, list: List, scroller: Scroller };
type Kind = keyof typeof kinds;
type Made<K extends Kind> = InstanceType<(typeof kinds)[K]>;
// biome-ignore lint/suspicious/noExplicitAny: the inner parts are carried as a type only
export type Part<K extends Kind = Kind, Inner = any> = { kind: K; props: object; parts?: Record<string, Part>; inner?: Inner };
type Props<K extends Kind> = { [P in keyof Made<K>]?: Made<K>[P] };

type Together<U> = (U extends unknown ? (u: U) => void : never) extends (i: infer I) => void ? I : never;
type Inner<P> = Together<{ [K in keyof P]: P[K] extends Part<'group', infer I> ? I : never }[keyof P]>;
export type Named<P> = { [K in keyof P]: P[K] extends Part<infer K2> ? Made<K2> : never } & (unknown extends Inner<P> ? unknown : Inner<P>);
export type Skin<P = Record<string, Part>> = { width: number; height: number; parts: P };
export type Parts<S> = S extends Skin<infer P> ? Named<P> : never;

const part =
  <K extends Kind>(kind: K) =>
  (props: Props<K> = {}): Part<K, never> => ({ kind, props });
export const image = (source: string, props: Props<'image'> & { grid?: number } = {}): Part<'image', never> => ({
  kind: 'image',
  props: { ...props, source },
});
export const label = (text: string, props: Props<'label'> & { style?: object } = {}): Part<'label', never> => ({
  kind: 'label',
  props: { ...props, text },
});
export const button = (text: string, props: Props<'button'> = {}): Part<'button', never> => ({
  kind: 'button',
  props: { ...props, label: text },
});
export const list = part('list');
export const scroller = part('scroller');
export const group = <P extends Record<string, Part>>(props: Props<'group'>, parts: P): Part<'group', Named<P>> => ({
  kind: 'group',
  props,
  parts,
});
export const skin = <P extends Record<string, Part>>(size: { width: number; height: number }, parts: P): Skin<P> => ({ ...size, parts });

/** Makes the parts under `host` and gives them to `owner` by name. */
export function build(owner: object, host: Box, parts: Record<string, Part>): void {
  for (const [name, { kind, props, parts: inner }] of Object.entries(parts)) {
    const made = new kinds[kind]();
    made.name = name;
    Object.assign(made, props);
    host.addChild(made);
    (owner as Record<string, unknown>)[name] = made;
    if (inner) build(owner, made, inner);
  }
}
