// While gods and demons are at war, whoever comes into view is coloured, titled and marked by camp.
import { inBattle } from '../../data/battlefields.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import type { Entity } from '../Entity.ts';
import type { PlayerObject } from '../GameObject.ts';
import type { Player } from '../Player.ts';
import { colorByCamp, markByCamp } from './camps.ts';

export class ARPGShenmoMap extends ARPGInstanceBase {
  override addPlayer(record: PlayerObject): Entity | undefined {
    const player = super.addPlayer(record) as Player | undefined;
    if (player && inBattle()) {
      colorByCamp(player);
      markByCamp(player);
    }
    return player;
  }
}
