// The picture of the world: its layers, the ground and the current map.
export class GameSceneManager {}
