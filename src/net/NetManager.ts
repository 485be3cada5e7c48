// The connection to the game server, as the rest of the game uses it.
export class NetManager {}
