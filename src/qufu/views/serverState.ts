// How the state of a server is shown.
import { type NServerData, ServerState } from '../qufu.ts';

const STATES: Record<number, [color: number, word: string]> = {
  [ServerState.smooth]: [0x01f801, '流畅'],
  [ServerState.busy]: [0xfcd132, '繁忙'],
  [ServerState.full]: [0xff6a3a, '爆满'],
  [ServerState.maintenance]: [0xa6a6a6, '维护'],
};
const stateOf = ({ show_state }: NServerData) => STATES[show_state] ?? (STATES[ServerState.smooth] as [number, string]);
export const stateColor = (server: NServerData): number => stateOf(server)[0];
export const stateWord = (server: NServerData): string => stateOf(server)[1];
