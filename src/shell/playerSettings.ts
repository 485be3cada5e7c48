// What the player's settings change on the whole screen; figures, automatic fighting and windows read theirs by themselves.
import type { PlayerData } from '../data/PlayerData.ts';
import { SettingId, ZOOM } from '../data/settings.ts';
import { sounds } from '../engine/sounds.ts';
import { gameSceneManager, gd, mStage } from '../globals.ts';

const percent = (id: number): number => gd.player.settingDic[id]?.value ?? 100;
const volume = (id: number, off: number) => (gd.player.getSetState(off) ? 0 : percent(id) / 100);

const music = () => sounds.setVolume('music', volume(SettingId.musicVolume, SettingId.muteMusic));
const effects = () => sounds.setVolume('effects', volume(SettingId.soundVolume, SettingId.muteSounds));
const APPLIED: Record<number, () => void> = {
  [SettingId.zoom]() {
    const chosen = gd.player.settingDic[SettingId.zoom]?.value;
    if (chosen) gameSceneManager.setRootScale(Math.max(ZOOM.from, Math.min(chosen, ZOOM.to)) / 100);
  },
  [SettingId.musicVolume]: music,
  [SettingId.muteMusic]: music,
  [SettingId.soundVolume]: effects,
  [SettingId.muteSounds]: effects,
  [SettingId.hideHurts]() {
    gameSceneManager.hurtEffectLayer.visible = !gd.player.getSetState(SettingId.hideHurts);
  },
  [SettingId.savePower]() {
    mStage.calm = !!gd.player.getSetState(SettingId.savePower);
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
