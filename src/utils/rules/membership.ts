// Memberships of the platform: some channels have a second kind, and there that one counts.
import { gameVars } from '../../host/gameVars.ts';

export type Membership = { isMember: number; level: number; yearPay: number; luxury: number };
export type Memberships = { bean?: Membership | null | undefined; extraBean?: Membership | null | undefined };

/** The hall knows levels only. */
const HALL = '19';
const SECOND_KIND = ['155', '177'];
export function membershipOf({ bean, extraBean }: Memberships): Membership | undefined {
  const member = SECOND_KIND.includes(gameVars.channel) ? extraBean : bean;
  const counts = gameVars.qudao === HALL ? member?.level : member?.isMember;
  return counts ? (member ?? undefined) : undefined;
}
