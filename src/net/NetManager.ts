// The connection to the game server, as the rest of the game uses it.
import type { Output } from './Output.ts';

export class NetManager {
  send(_id: number, _body: Output): void {}
  disconnect(): void {}
  reconnect(): void {}
  reconnect2(): void {}
}
