// Login, roles, entering the game, the server's calendar, heartbeat, rewards of members.
import { bool, long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const User = module({
  id: 1,
  name: 'UserModel',
  requests: {
    /** account, token, server id */
    login: [1, text, text, varint],
    /** name, sex, career */
    createWithoutCode: [3, text, varint, varint],
    /** the client's time */
    beat: [5, long],
    askName: [8],
    leaveRole: [24],
    /** role */
    enter: [28, long],
    /** name, sex, career, invitation code */
    create: [30, text, varint, varint, text],
    askInvitationCode: [26],
    askSuperMember: [38],
    /** a line of text, for testers */
    command: [90, text],
  },
  replies: {
    1002: record({
      roleList: records(record({ roleId: long, name: text, career: varint, sex: varint, level: varint, rebirth: varint })),
      randomName: text,
    }),
    /** A login, a name or a role is refused; once a role has entered: it is sent away. */
    1004: text,
    1006: long,
    1007: record({
      now: long,
      openDay: varint,
      createDay: varint,
      openTime: long,
      mergeTime: long,
      zeroTime: long,
      weekDay: varint,
    }),
    1009: nothing,
    1010: text,
    /** The own invitation code, and whether new roles need one. */
    1025: text,
    1027: bool,
    /** Why the invitation code of a new role is refused. */
    1031: text,
    /** Whom a super member may write to, as JSON. */
    1039: text,
  },
});
