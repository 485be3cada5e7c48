// The role and, by its body, the hero: attributes, experience, levels, rebirth, VIP and settings.
import { gd } from '../globals.ts';
import { Role } from '../net/modules/role.ts';
import { control } from './control.ts';

const roleOf = (msg: { roleType: number }) => (msg.roleType === 1 ? gd.player : gd.hero);

export const roleControl = control(Role, {
  8001: (role) => gd.player.setBaseInfo(role),
  8002: (change) => roleOf(change).attributeChange(change),
  8003: (change) => roleOf(change).setExp(change),
  8004: (change) => roleOf(change).setExpLevelUID(change),
  8005: (change) => roleOf(change).updateReinInfo(change),
  8007: (vip) => gd.player.setVipInfo(vip),
  8008: (settings) => gd.player.initSetting(settings),
  8010: (success) => gd.player.sendNotif('starLit', success),
  8024: (setting) => gd.player.changeSetting(setting),
  8039: (gains) => gd.fuli.setOffline(gains),
  8047: (blessing) => gd.player.setBlessing(blessing),
  8054: (changes) => gd.player.setCareerChanges(changes),
  8058: (stored) => gd.player.setExpBank(stored),
  8059: (runs) => gd.player.setExpBuff(runs),
});
