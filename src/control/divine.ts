// The divine treasure, divine weapons, sacred beasts, soul pets, smelting and the god axe.
import { gd } from '../globals.ts';
import { BeastTasks } from '../net/modules/beastTasks.ts';
import { Godax } from '../net/modules/godax.ts';
import { Ronglian } from '../net/modules/ronglian.ts';
import { Shenbao } from '../net/modules/shenbao.ts';
import { Shenbing } from '../net/modules/shenbing.ts';
import { Shenwu } from '../net/modules/shenwu.ts';
import { ShenxuanEquip } from '../net/modules/shenxuanEquip.ts';
import { SoulPet } from '../net/modules/soulPet.ts';
import { control } from './control.ts';

export const shenbaoControl = control(Shenbao, { 200002: (info) => gd.shenbao.setInfo(info) });
export const shenbingControl = control(Shenbing, {
  222001: (all) => gd.shenbing.setInfo(all),
  222002: (weapon) => gd.shenbing.changeZhan(weapon),
  222003: (fragment) => gd.shenbing.changeFragmen(fragment),
});
export const shenWuControl = control(Shenwu, {
  188002: (worked) => gd.bag.sendNotif(938, worked),
  188004: (worked) => gd.bag.sendNotif(939, worked),
  188006: (worked) => gd.bag.sendNotif(940, worked),
  188008: (worked) => gd.bag.sendNotif(941, worked),
});
export const shenXuanControl = control(ShenxuanEquip, {
  169007: (info) => gd.shenxuan.setShenxuanJfInfo(info),
  169009: (info) => gd.shenxuan.updateShenxuanJfInfo(info),
  169011: (souls) => gd.shenxuan.setShenxuanZfInfo(souls),
  169012: (slots) => gd.shenxuan.setShenxuanQHInfo(slots),
  169014: (slot) => gd.shenxuan.updateShenxuanQHInfo(slot),
});
export const equipTaskControl = control(BeastTasks, { 240001: (tasks) => gd.equiptask.setTasks(tasks) });
export const soulPetControl = control(SoulPet, {
  229001: (all) => gd.soulPet.setInfo(all),
  229003: (form) => gd.soulPet.updateInfo(form),
  229005: (type) => gd.soulPet.changeForm(type),
});
export const rongLianControl = control(Ronglian, {
  147001: (all) => {
    gd.ronglian.setInfo(all);
    gd.angler.checkWingEquipUp();
  },
  147003: (change) => {
    gd.ronglian.updateInfo(change);
    gd.angler.checkWingEquipUp();
  },
});
export const godAxeControl = control(Godax, {
  62002: (axe) => gd.trea.setFutou(axe),
  62003: (axe) => gd.trea.setFutou(axe),
});
