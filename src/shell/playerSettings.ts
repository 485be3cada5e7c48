// What the player's settings change on the whole screen; figures, automatic fighting and windows read theirs by themselves.
import type { PlayerData } from '../data/PlayerData.ts';
import { sounds } from '../engine/sounds.ts';
import { gameSceneManager, gd, mStage } from '../globals.ts';

/** Settings of the screen and of sounds; their values are per cent. */
export const Sliders = { zoom: 1185, music: 1183, sounds: 1184 } as const;
export const ZOOM = { from: 80, to: 140 } as const;
/** Switches that hide or silence something, so that nothing is lost as long as nobody has touched them. */
export const Quiet = { hurts: 1193, gains: 1151, music: 1194, sounds: 1196, banners: 1197, horns: 1238, frames: 2019 } as const;

const percent = (id: number): number => gd.player.settingDic[id]?.value ?? 100;
const volume = (id: number, off: number) => (gd.player.getSetState(off) ? 0 : percent(id) / 100);

const music = () => sounds.setVolume('music', volume(Sliders.music, Quiet.music));
const effects = () => sounds.setVolume('effects', volume(Sliders.sounds, Quiet.sounds));
const APPLIED: Record<number, () => void> = {
  [Sliders.zoom]() {
    const chosen = gd.player.settingDic[Sliders.zoom]?.value;
    if (chosen) gameSceneManager.setRootScale(Math.max(ZOOM.from, Math.min(chosen, ZOOM.to)) / 100);
  },
  [Sliders.music]: music,
  [Quiet.music]: music,
  [Sliders.sounds]: effects,
  [Quiet.sounds]: effects,
  [Quiet.hurts]() {
    gameSceneManager.hurtEffectLayer.visible = !gd.player.getSetState(Quiet.hurts);
  },
  [Quiet.frames]() {
    mStage.calm = !!gd.player.getSetState(Quiet.frames);
  },
};
/** One that has changed, and all of them when they come. */
export function followSettings(player: PlayerData): void {
  player.addObserver({
    update(event, payload) {
      if (event === 'setting') APPLIED[(payload as { key: number }).key]?.();
      if (event === 'heroCallable') for (const apply of Object.values(APPLIED)) apply();
    },
  });
}
