// The nation war.
import { gd } from '../globals.ts';
import { Country } from '../net/modules/country.ts';
import { control } from './control.ts';

export const countryControl = control(Country, {
  201002: (hours) => gd.guozhan.setBaomingInfo(hours),
  201005: (cities) => gd.guozhan.updateCityInfo(cities),
  201007: (camps) => gd.guozhan.updateCampRankInfo(camps),
  201010: (camp) => gd.guozhan.updateCampInfo(camp),
  201012: (offices) => gd.guozhan.changeCampResult(offices),
  201015: (notice) => gd.guozhan.setGzNotice(notice),
  201016: () => gd.guozhan.gotRwd(),
  201017: (owner) => gd.guozhan.updateCurMonsterOwnInfo(owner),
  201018: (called) => gd.guozhan.updateCallMonsterInfo(called),
  201019: (called) => gd.guozhan.addCallMonster(called),
  201020: (uid) => gd.guozhan.delCallMonster(uid),
  201022: (ranking) => gd.guozhan.updateGuanzhiRankInfo(ranking),
  201024: (officers) => gd.guozhan.setOfficers(officers),
});
