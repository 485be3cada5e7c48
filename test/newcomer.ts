// A newcomer who plays the story to its end, by nothing but taps on what the game shows.
import type { Container } from 'pixi.js';
import { isHunt, STORY } from '../sandbox/story/line.ts';
import type { H5RightActiveCtrl } from '../src/homeui/side/H5RightActiveCtrl.ts';
import type { Button } from '../src/kit/button.ts';
import type { Client } from './client.ts';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const ACCEPTED = 2;
/** A task that takes longer has lost her, whatever she does. */
const LONGEST = 10 * MINUTE;
/** Parts of the main screen: the tasks, and the button that makes her fight by herself. */
const [TRACKER, FIGHT] = [226, 220];
const LOOK = 500;
/** After so long with nothing to tap she taps the task again; on a way or in a fight she waits longer. */
const [PATIENCE, ON_THE_WAY] = [10 * SECOND, 3 * MINUTE];
/** While she hunts the clock steps on by so much. */
const STRIDE = 100;

/** How long a tap takes her, and the least that she needs for what is done in a window. */
export type Pace = { tap: number; deed: number };
/** By what a window is left: a result without a close button by its only one. */
type Leaving = { btn_leave?: Button; btn_close?: Button; btn_go?: Button };

export class Newcomer {
  private readonly me: Client;
  private readonly pace: Pace;
  private dead = false;
  /** By beasts: in battles of players one falls now and then. */
  deaths = 0;
  private time = 0;
  /** When the task began that she plays. */
  private begun = 0;
  /** When she has come to each level. */
  private readonly levels: Record<number, number> = {};

  constructor(me: Client, career: number, pace: Pace) {
    this.me = me;
    this.pace = pace;
    me.enter('测试员', career);
    me.game.uim.show(202);
    this.pass(SECOND);
  }
  /** Plays the task that the tracker shows first; false when the story is over. */
  playTask(): boolean {
    const id = this.task?.id;
    const step = STORY[(id ?? 0) - 1];
    if (!step) return false;
    this.begun = this.time;
    const isOpen = () => this.task?.id === id && this.task?.state === ACCEPTED;
    if (!isHunt(step)) this.tapTask(step.name);
    while (isOpen()) {
      if (isHunt(step)) this.hunt(step.name);
      else this.lookAround(step.name);
    }
    if (!isHunt(step)) {
      this.pass(this.begun + this.pace.deed - this.time);
      this.closeWindows();
    }
    while (this.task?.id === id) this.pass(500);
    return true;
  }
  /** After how many minutes she had that level, or one above it. */
  minutesTo(level: number): number {
    return Math.min(...Object.entries(this.levels).flatMap(([one, at]) => (Number(one) < level ? [] : [at / MINUTE])));
  }
  private get task() {
    return this.me.game.gd.task.currentMainTask;
  }
  private get inBattle(): boolean {
    return [...(this.me.server?.players.values() ?? [])].some((player) => player.game.world.find(player)?.scene.round);
  }
  /** She walks, fights by herself or goes beside a cart. */
  private get busy(): boolean {
    const { gd, emIns } = this.me.game;
    return [1, 5].includes(gd.arpgInst.autoFightType ?? 0) || !!emIns.firstPlayer?.pathArr?.length;
  }
  /** The window on top. */
  private get open(): Leaving | undefined {
    const { popLayer, dialogs } = this.me.game.zorlGame.baseLayer;
    return [...popLayer.children, ...dialogs.children].findLast(({ visible }) => visible) as Leaving | undefined;
  }

  private hunt(name: string): void {
    if (!this.busy) this.tapTask(name);
    this.pass(SECOND, STRIDE);
  }
  private idle = 0;
  /** Does what the hand points at or what is asked; where nothing comes of it she closes what is open, and taps the task again. */
  private lookAround(name: string): void {
    const { target } = this.me.game.guim;
    if (target) this.tap(target);
    else if (this.answer()) return;
    else if (this.idle >= PATIENCE && this.closeWindows()) return;
    else if (this.idle >= (this.busy ? ON_THE_WAY : PATIENCE)) this.tapTask(name);
    else {
      this.pass(LOOK, STRIDE);
      this.idle += LOOK;
    }
  }
  private answer(): boolean {
    const question = this.me.game.zorlGame.baseLayer.alerts.children.at(-1) as { btn_agree?: Button } | undefined;
    if (question?.btn_agree) this.tap(question.btn_agree);
    return !!question?.btn_agree;
  }
  /** In a battle, where no tasks are shown, she fights. */
  private tapTask(name: string): void {
    // Who fights on in a battle taps nothing, and waits as long again.
    this.idle = 0;
    this.closeWindows();
    const { uim } = this.me.game;
    const rows = uim.getUI<H5RightActiveCtrl>(TRACKER)?.tasks.tasks;
    const row = rows?.row(rows.items.source.findIndex((task) => task.name === name));
    if (row && this.me.texts.includes(name)) this.tap(row);
    else if (!this.busy) this.tap((uim.getUI(FIGHT) as unknown as { grp_auto: Container }).grp_auto);
    this.answer();
  }
  private closeWindows(): boolean {
    const { open } = this;
    const button = open?.btn_leave ?? open?.btn_close ?? open?.btn_go;
    if (!button) return false;
    this.tap(button);
    if (this.open !== open) this.closeWindows();
    return true;
  }
  private tap(target: Parameters<Client['tap']>[0]): void {
    this.me.tap(target);
    this.pass(this.pace.tap);
    this.idle = 0;
  }
  private pass(ms: number, frame?: number): void {
    const { me } = this;
    const { cm, gd, emIns } = me.game;
    if (this.time - this.begun > LONGEST)
      throw new Error(`stuck in "${cm.task[this.task?.id ?? 0]?.name}"; shown: ${me.texts.join(' | ')}`);
    for (let left = ms; left > 0; left -= 500) {
      const part = Math.min(left, 500);
      me.wait(part, frame);
      this.time += part;
      const dead = emIns.firstPlayer?.fighterObject.isDead ?? false;
      if (dead && !this.dead && !this.inBattle) this.deaths++;
      this.dead = dead;
      if (dead && me.texts.includes('原地复活')) me.tap('原地复活');
      this.levels[gd.player.level] ??= this.time;
    }
  }
}
