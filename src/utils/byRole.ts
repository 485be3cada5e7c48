// What the player and the hero each have: 1 is the player's character, 2 the hero.
export const byRole = <T>(role: number, player: T, hero: T): T => (role === 2 ? hero : player);
