// The package of resources that the phone host carries with the game.
export const LoadInGame = (): void => {};
export const loadGet_name1 = (): void => {};
