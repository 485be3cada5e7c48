// How the state of a server is shown.
import type { Colour } from '../../engine/inks.ts';
import { type NServerData, ServerState } from '../qufu.ts';

const STATES: Record<number, [color: Colour, word: string]> = {
  [ServerState.smooth]: ['good', '流畅'],
  [ServerState.busy]: ['golden', '繁忙'],
  [ServerState.full]: [0xff6a3a, '爆满'],
  [ServerState.maintenance]: ['faded', '维护'],
};
const stateOf = ({ show_state }: NServerData) => STATES[show_state] ?? (STATES[ServerState.smooth] as [Colour, string]);
export const stateColor = (server: NServerData): Colour => stateOf(server)[0];
export const stateWord = (server: NServerData): string => stateOf(server)[1];
