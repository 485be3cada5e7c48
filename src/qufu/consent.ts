// Whether the account has agreed. Two places remember it: either one counts when it is read, both are written.
import { gameVars } from '../host/gameVars.ts';
import { LocalCache } from '../host/LocalCache.ts';

const key = () => `REWARD_LIST_YSXY_${gameVars.username}`;
const inRecord = () => `vemq_${gameVars.username}_${gameVars.qudao}`;

export const hasAgreed = (): boolean => LocalCache.getItem(key()) === '1' || LocalCache.getValue(inRecord()) === 1;
export function setAgreed(on: boolean): void {
  LocalCache.setItem(key(), on ? '1' : '0');
  LocalCache.putValue(inRecord(), on ? 1 : 0);
}
