// Teams.
import { gd } from '../globals.ts';
import { Group } from '../net/modules/group.ts';
import { control } from './control.ts';

export const groupControl = control(Group, {
  101008: (own) => own && gd.group.setTeam(own.groupBean),
  101011: (people) => gd.group.applyInforUpdate(people),
  101013: (teams) => gd.group.nearTeamUpdate(teams),
  101016: (people) => gd.group.invitationsUpdate(people),
  101018: (people) => gd.group.setInvitable('nearPlayer', people),
  101020: (people) => gd.group.setInvitable('myFriend', people),
  101022: (people) => gd.group.setInvitable('unionMember', people),
  101024: (change) => gd.group.updateOtherPlayerGroupid(change),
  101026: (places) => gd.group.setallteamMember(places),
});
