// The fight for the territory of a guild: who has hurt its lord most.

import type { Feature } from '../../features.ts';
import { gd } from '../../globals.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { Html } from '../../utils/Html.ts';
import { RankRowSkin } from './parts.ts';
import { H5DuplicateCtrl } from './plain.ts';

type HurtRank = { type: number; msg: { rank: number; totalHurt: Long; unionName?: string; unionId?: Long; roleName?: string; rId?: Long } };
const GUILD = 1;
export class UnionLzItemRender extends skinned(Renderer<HurtRank>, RankRowSkin) {
  protected override dataChanged(): void {
    const { type, msg } = this.data;
    const own = type === GUILD ? msg.unionId?.equals(gd.player.unionid) : msg.rId?.equals(gd.player.uid);
    const [mine, others] = Capability.mobileUI ? [50, 46] : [174, 200];
    this.txt_rank.text = msg.rank;
    this.txt_name.text = type === GUILD ? msg.unionName : msg.roleName;
    this.txt_score.text = Html.numToWan(msg.totalHurt.toNumber());
    this.txt_rank.style = this.txt_name.style = own ? mine : others;
  }
}
export const scene: Feature = { scenePanels: { [T.bhlz]: () => new H5DuplicateCtrl() } };
