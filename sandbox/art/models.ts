// What the numbers of models stand for: who wears what, which beast in which colours.
//
//   9003, 9004   the default body of a man and of a woman
//   9CTS         clothes of career C (1 warrior, 2 mage, 3 monk), tier T (1 to 4) and sex S (1, 2); 2CTS the same on a tiger, 3CTS on a wolf
//   8CT0         weapons of career C and tier T; 8910 and on: star arms
//   7CT0, 910N   hats: nothing to draw, clothes bring their own
//   4MNN         monster NN in colours M (0, 1): 01 slime, 02 hare, 03 bat, 04 mushroom, 05 wolf, 06 spider, 07 imp, 08 bones, 09 golem, 10 dragon
//   60NN         people who stand about: 01 guard, 02 elder, 03 merchant, 04 herbalist, 05 smith, 06 scribe
//   1NNNN        effects
//   5000N        wings: 1 feather, 2 flame, 3 jade
//
// Any other number is a stable choice among those of its kind.

/** The game's numbers of actions. Weapons and wings of a rider have theirs 100 higher. */
export const actions = { 0: 'stand', 2: 'walk', 4: 'attack', 5: 'cast', 6: 'hit', 10: 'die' } as const;
export type Action = (typeof actions)[keyof typeof actions];
