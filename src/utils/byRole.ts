// What the player and the hero each have: 1 is the player's character, 2 the hero.
export const byRole = <P, H = P>(role: number, player: P, hero: H): P | H => (role === 2 ? hero : player);
