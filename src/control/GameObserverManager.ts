// Binds every routing table to its protocol model.
export class GameObserverManager {}
