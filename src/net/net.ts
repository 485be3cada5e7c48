// The protocol models of all modules, as callers reach them: net.BagModel.ins().send4(…).
import type { MessageHandler } from './MessageHandler.ts';
import { type Model, ModelBase, type Send } from './ModelBase.ts';
import type { Module } from './module.ts';
import { Bag } from './modules/bag.ts';
import { Buff } from './modules/buff.ts';
import { Equip } from './modules/equip.ts';
import { Fight } from './modules/fight.ts';
import { FunctionOpen } from './modules/functionOpen.ts';
import { Hero } from './modules/hero.ts';
import { MapModule } from './modules/map.ts';
import { Notice } from './modules/notice.ts';
import { Role } from './modules/role.ts';
import { SevenStar } from './modules/sevenStar.ts';
import { Skill } from './modules/skill.ts';
import { Task } from './modules/task.ts';
import { User } from './modules/user.ts';

export const modules = [Bag, Buff, Equip, Fight, FunctionOpen, Hero, MapModule, Notice, Role, SevenStar, Skill, Task, User] as const;

type AnyModule = (typeof modules)[number];
export type Net = { readonly [M in AnyModule as M['name']]: { ins(): Model<M> } };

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
