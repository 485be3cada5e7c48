// Every file here brings what the side panel shows of one scene, and the windows that belong to it.
import type { Feature } from '../../features.ts';

const scenes = import.meta.glob<Feature | undefined>(['./*.ts', '!./index.ts', '!./parts.ts', '!./*.test.ts'], {
  eager: true,
  import: 'scene',
});
const all = <K extends keyof Feature>(kind: K): Feature[K] => Object.assign({}, ...Object.values(scenes).map((scene) => scene?.[kind]));

export const feature: Feature = { windows: all('windows'), scenePanels: all('scenePanels') };
