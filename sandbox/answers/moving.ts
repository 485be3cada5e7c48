// Steps.
import { MapModule } from '../../src/net/modules/map.ts';
import { answers } from '../game/answers.ts';
import { step } from '../world/steps.ts';

export const movingAnswers = answers(MapModule, {
  step: (player, x, y, mode) => void step(player.game.world.person(player), x, y, mode),
});
