// The player's own team, or the teams that she could join: one place shows either, each with its buttons.
import type { Group } from '../kit/group.ts';
import type { Label } from '../kit/label.ts';
import type { List, RendererClass } from '../kit/list.ts';
import { group, list, type SkinParts, scroller } from '../kit/skin.ts';

type Place = { x?: number; y: number; width: number; height: number };
type Kind<T, P> = { row: RendererClass<T>; buttons: P };

export const teamParts = <M, T, P extends SkinParts, Q extends SkinParts>(place: Place, own: Kind<M, P>, others: Kind<T, Q>) => ({
  grp_own: group({}, { scro: scroller(place, { members: list<M>(own.row, { gap: 4 }) }), ...own.buttons }),
  grp_others: group(
    {},
    { scro_teams: scroller(place, { teams: list<T>(others.row, { gap: 4, empty: '还没有队伍，创建一个吧' }) }), ...others.buttons },
  ),
});
type Shown<M, T> = { txt_head: Label; grp_own: Group; grp_others: Group; members: List<M>; teams: List<T> };
/** `members` are there for whoever has a team. */
export function showTeam<M, T>(window: Shown<M, T>, head: string, members: readonly M[] | undefined, teams: readonly T[]): void {
  window.txt_head.text = head;
  window.grp_own.visible = !!members;
  window.grp_others.visible = !members;
  window.members.items = members ?? [];
  window.teams.items = teams;
}
