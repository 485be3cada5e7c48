// Every feature folder says in its index.ts what it brings; a number given twice is an error at start.
import type { ScenePanels } from './homeui/side/scenes.ts';
import type { Skin } from './kit/skin.ts';
import type { NpcDialogTable } from './ui/NpcDialogManager.ts';
import type { TipActions, TipTable } from './ui/TipsManager.ts';
import type { UIBase } from './ui/UIBase.ts';

export type Feature = {
  /** Windows by UI type. */
  windows?: Record<number, new () => UIBase>;
  /** What the desktop layout shows in place of a window of that number. */
  desktop?: Record<number, new () => UIBase>;
  /** Activity pages by show type. */
  pages?: Record<number, new () => UIBase>;
  /** Views of the activity treasure hunt: 0 drawing, 1 the log, 2 the warehouse. */
  huntViews?: Record<number, new () => UIBase>;
  /** NPC dialogs by dialog kind. */
  npcDialogs?: NpcDialogTable;
  /** What the side panel shows of a scene, by its kind. */
  scenePanels?: ScenePanels;
  /** Tooltips by tip type. */
  tips?: TipTable;
  /** What can be done with a piece from its tooltip, by the list that shows it. */
  tipActions?: TipActions;
};
type Table<K extends keyof Feature> = NonNullable<Feature[K]>;

const found = import.meta.glob<{ feature: Feature }>(['./*/index.ts', './pop/*/index.ts'], { eager: true });

/** By the name of its folder. */
export const features = Object.fromEntries(Object.entries(found).map(([path, { feature }]) => [path.split('/').at(-2) ?? '', feature]));

export function registered<K extends keyof Feature>(kind: K): Table<K> {
  const all: Record<string, unknown> = {};
  const owner: Record<string, string> = {};
  for (const [path, { feature }] of Object.entries(found)) {
    for (const [id, made] of Object.entries(feature[kind] ?? {})) {
      if (id in all) throw new Error(`${kind} ${id} is registered by ${owner[id]} and by ${path}`);
      all[id] = made;
      owner[id] = path;
    }
  }
  return all as Table<K>;
}

const skins = import.meta.glob<Record<string, Skin | undefined>>('./**/*.skin.ts', { eager: true });

/** A skin by its name, for whoever learns only at run time which one it is. */
export function skinNamed(name: string): Skin {
  const [skin, other] = Object.values(skins).flatMap((module) => module[name] ?? []);
  if (!skin || other) throw new Error(`${skin ? 'more than one' : 'no'} skin is named ${name}`);
  return skin;
}
