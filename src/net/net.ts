// The protocol models of all modules, as callers reach them: net.BagModel.ins().use(…).
import type { AnyField } from './fields.ts';
import type { MessageHandler } from './MessageHandler.ts';
import { type Model, ModelBase, type Send } from './ModelBase.ts';
import { fieldsOf, type Module, requestId } from './module.ts';
import { Activity } from './modules/activity.ts';
import { Alchemy } from './modules/alchemy.ts';
import { Anchor } from './modules/anchor.ts';
import { Assist } from './modules/assist.ts';
import { Awake } from './modules/awake.ts';
import { Bag } from './modules/bag.ts';
import { BeastTasks } from './modules/beastTasks.ts';
import { Bossdrop } from './modules/bossdrop.ts';
import { Bourse } from './modules/bourse.ts';
import { Broadcast } from './modules/broadcast.ts';
import { Buff } from './modules/buff.ts';
import { CangBaoTu } from './modules/cangBaoTu.ts';
import { CanyonHegemony } from './modules/canyonHegemony.ts';
import { Cardstar } from './modules/cardstar.ts';
import { Castsoul } from './modules/castsoul.ts';
import { Chat } from './modules/chat.ts';
import { Cheatcheck } from './modules/cheatcheck.ts';
import { Compound } from './modules/compound.ts';
import { Country } from './modules/country.ts';
import { Cross } from './modules/cross.ts';
import { CrossTalmor } from './modules/crossTalmor.ts';
import { Cure } from './modules/cure.ts';
import { Cut } from './modules/cut.ts';
import { Dailyactive } from './modules/dailyactive.ts';
import { Decompose } from './modules/decompose.ts';
import { Deliver } from './modules/deliver.ts';
import { Devour } from './modules/devour.ts';
import { Dragonking } from './modules/dragonking.ts';
import { Dragonpattern } from './modules/dragonpattern.ts';
import { Duplicate } from './modules/duplicate.ts';
import { Email } from './modules/email.ts';
import { Equip } from './modules/equip.ts';
import { Escort } from './modules/escort.ts';
import { Fairyisland } from './modules/fairyisland.ts';
import { Fakevip } from './modules/fakevip.ts';
import { Fcm } from './modules/fcm.ts';
import { Fight } from './modules/fight.ts';
import { Footmark } from './modules/footmark.ts';
import { Friend } from './modules/friend.ts';
import { Fullservicehelp } from './modules/fullservicehelp.ts';
import { FunctionOpen } from './modules/functionOpen.ts';
import { Fuxi } from './modules/fuxi.ts';
import { Gamepvp } from './modules/gamepvp.ts';
import { Genius } from './modules/genius.ts';
import { Gmsz } from './modules/gmsz.ts';
import { Godax } from './modules/godax.ts';
import { Godcast } from './modules/godcast.ts';
import { Goldboss } from './modules/goldboss.ts';
import { Gossip } from './modules/gossip.ts';
import { Group } from './modules/group.ts';
import { Growup } from './modules/growup.ts';
import { Hero } from './modules/hero.ts';
import { Holdpoint } from './modules/holdpoint.ts';
import { Holyland } from './modules/holyland.ts';
import { Hongbao } from './modules/hongbao.ts';
import { Hunt } from './modules/hunt.ts';
import { Illustration } from './modules/illustration.ts';
import { Insureequip } from './modules/insureequip.ts';
import { Jewelryinlay } from './modules/jewelryinlay.ts';
import { Junxian } from './modules/junxian.ts';
import { Killgod } from './modules/killgod.ts';
import { Leishenequip } from './modules/leishenequip.ts';
import { Lianhun } from './modules/lianhun.ts';
import { Lingqi } from './modules/lingqi.ts';
import { Loginaward } from './modules/loginaward.ts';
import { MapModule } from './modules/map.ts';
import { Mingwen } from './modules/mingwen.ts';
import { Mining } from './modules/mining.ts';
import { Mkmtimelimit } from './modules/mkmtimelimit.ts';
import { Mohun } from './modules/mohun.ts';
import { Nest } from './modules/nest.ts';
import { Newfakevip } from './modules/newfakevip.ts';
import { Newtianfu } from './modules/newtianfu.ts';
import { Niepan } from './modules/niepan.ts';
import { Notice } from './modules/notice.ts';
import { Npc } from './modules/npc.ts';
import { Ostel } from './modules/ostel.ts';
import { Platform } from './modules/platform.ts';
import { Platformgift } from './modules/platformgift.ts';
import { Play } from './modules/play.ts';
import { Privacy } from './modules/privacy.ts';
import { PvpTalmor } from './modules/pvpTalmor.ts';
import { Rank } from './modules/rank.ts';
import { Recharge } from './modules/recharge.ts';
import { Refine } from './modules/refine.ts';
import { Rewardfind } from './modules/rewardfind.ts';
import { Robtreasure } from './modules/robtreasure.ts';
import { Role } from './modules/role.ts';
import { Ronglian } from './modules/ronglian.ts';
import { SecondaryCode } from './modules/secondaryCode.ts';
import { SevenStar } from './modules/sevenStar.ts';
import { Shenbao } from './modules/shenbao.ts';
import { Shenbing } from './modules/shenbing.ts';
import { Shenmo } from './modules/shenmo.ts';
import { Shenwu } from './modules/shenwu.ts';
import { Shenxiao } from './modules/shenxiao.ts';
import { ShenxuanEquip } from './modules/shenxuanEquip.ts';
import { Shieldcompound } from './modules/shieldcompound.ts';
import { Shouhu } from './modules/shouhu.ts';
import { Shuxingdan } from './modules/shuxingdan.ts';
import { Skill } from './modules/skill.ts';
import { Slave } from './modules/slave.ts';
import { SoulPet } from './modules/soulPet.ts';
import { Soulrefine } from './modules/soulrefine.ts';
import { Starequips } from './modules/starequips.ts';
import { Store } from './modules/store.ts';
import { Strengthen } from './modules/strengthen.ts';
import { Stronghold } from './modules/stronghold.ts';
import { Talmon } from './modules/talmon.ts';
import { Task } from './modules/task.ts';
import { Territory } from './modules/territory.ts';
import { Tianguan } from './modules/tianguan.ts';
import { Tianti } from './modules/tianti.ts';
import { Title } from './modules/title.ts';
import { Treasure } from './modules/treasure.ts';
import { Union } from './modules/union.ts';
import { User } from './modules/user.ts';
import { Vip } from './modules/vip.ts';
import { Weektask } from './modules/weektask.ts';
import { Welfare } from './modules/welfare.ts';
import { Wing } from './modules/wing.ts';
import { Wnfc } from './modules/wnfc.ts';
import { Worldgarden } from './modules/worldgarden.ts';
import { Worldrank } from './modules/worldrank.ts';
import { Wushu } from './modules/wushu.ts';
import { Xisui } from './modules/xisui.ts';
import { Xuanshang } from './modules/xuanshang.ts';
import { Yushoupu } from './modules/yushoupu.ts';
import { Zhanling } from './modules/zhanling.ts';

export const modules = [
  User,
  Loginaward,
  Activity,
  Chat,
  Notice,
  Role,
  Skill,
  Bag,
  Hongbao,
  Hunt,
  Strengthen,
  Equip,
  Treasure,
  Store,
  FunctionOpen,
  Wing,
  Shouhu,
  Hero,
  Union,
  Rank,
  Welfare,
  Bossdrop,
  Compound,
  Title,
  Fcm,
  Recharge,
  Talmon,
  Platform,
  Growup,
  Robtreasure,
  Refine,
  Dailyactive,
  Junxian,
  Godax,
  Shenxiao,
  MapModule,
  Fight,
  Broadcast,
  Buff,
  Duplicate,
  Nest,
  Deliver,
  Play,
  Illustration,
  Tianti,
  Wushu,
  Newtianfu,
  Newfakevip,
  Leishenequip,
  Niepan,
  Group,
  Task,
  Escort,
  Xuanshang,
  Rewardfind,
  Jewelryinlay,
  Insureequip,
  Shuxingdan,
  Starequips,
  Genius,
  Gamepvp,
  Bourse,
  Dragonking,
  Dragonpattern,
  Platformgift,
  SecondaryCode,
  Stronghold,
  Holdpoint,
  SevenStar,
  Ronglian,
  PvpTalmor,
  Goldboss,
  Worldgarden,
  Holyland,
  Territory,
  Tianguan,
  ShenxuanEquip,
  Soulrefine,
  Castsoul,
  Gmsz,
  Godcast,
  Mohun,
  Killgod,
  Shenwu,
  Weektask,
  Mkmtimelimit,
  Devour,
  Shenmo,
  Ostel,
  Xisui,
  Zhanling,
  Fairyisland,
  Footmark,
  Shenbao,
  Country,
  Cardstar,
  Lingqi,
  Alchemy,
  Fullservicehelp,
  Privacy,
  Worldrank,
  Mining,
  Anchor,
  Assist,
  Awake,
  CanyonHegemony,
  Cheatcheck,
  Cross,
  CrossTalmor,
  Cure,
  Cut,
  Decompose,
  Fakevip,
  Friend,
  Email,
  Mingwen,
  Npc,
  Shenbing,
  Shieldcompound,
  Slave,
  Vip,
  Wnfc,
  Yushoupu,
  BeastTasks,
  SoulPet,
  Gossip,
  Lianhun,
  Fuxi,
  CangBaoTu,
] as const;

type AnyModule = (typeof modules)[number];
export type Net = { readonly [M in AnyModule as M['name']]: { ins(): Model<M> } };

/** Every request by its message id. */
export const requests: ReadonlyMap<number, { module: Module; name: string; fields: readonly AnyField[] }> = new Map(
  (modules as readonly Module[]).flatMap((module) =>
    Object.keys(module.requests).map((name) => [requestId(module, name), { module, name, fields: fieldsOf(module, name) }]),
  ),
);

/** All models exist from the start, so that a reply is known before any window asks for it. */
export function createNet(send: Send, handler: MessageHandler): Net {
  const net: Record<string, { ins(): ModelBase }> = {};
  for (const declared of modules as readonly Module[]) {
    const model = new ModelBase(declared, send);
    for (const id of Object.keys(declared.replies)) handler.reg(Number(id), model);
    net[declared.name] = { ins: () => model };
  }
  return net as unknown as Net;
}
