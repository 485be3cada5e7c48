// The nation war and its errands.
import { Country } from '../../src/net/modules/country.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Task } from '../../src/net/modules/task.ts';
import { answers, closing, daily, entering } from '../game/answers.ts';
import '../nationWar/called.ts';
import '../nationWar/defenders.ts';
import { battleEnds, endBattle } from '../nationWar/evening.ts';
import { tellErrands } from '../nationWar/tasks.ts';
import {
  appoint,
  chooseCamp,
  drawSalary,
  enterWar,
  keepHours,
  publish,
  signUp,
  tellCamp,
  tellCamps,
  tellCities,
  tellHours,
  tellOfficers,
  tellRanking,
} from '../nationWar/war.ts';

const NATION_WAR = 10;
export const countryAnswers = answers(Country, {
  signUp,
  chooseCamp,
  askCities: tellCities,
  askCamps: tellCamps,
  enterWar,
  askCamp: tellCamp,
  appoint,
  drawSalary,
  publish,
  askRanking: tellRanking,
  askOfficers: tellOfficers,
});
export const battleClosing = closing('nationWar', battleEnds, endBattle);
export const errandAnswers = answers(Task, {
  askErrands(player, type) {
    if (type === NATION_WAR) tellErrands(player);
  },
});
/** Whoever leaves the war fights as before: the map has told it already. */
export const warModeAnswers = answers(MapModule, { leaveWar: () => {} });
export const nationWarDaily = daily((player) => {
  tellCamp(player);
  tellErrands(player);
});
export const nationWarEntering = entering('features', (player) => {
  keepHours(player.game);
  tellHours(player);
});
