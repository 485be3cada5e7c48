// The data singletons with their routing, but no screen and no server: messages go in, notifications and requests come out.

import type { Answer, AnswerHandler } from '../src/alert/AlertDialog.ts';
import type { AlertDlgManager } from '../src/alert/AlertDlgManager.ts';
import { GameObserverManager } from '../src/control/GameObserverManager.ts';
import { createData, type Gd } from '../src/data/gd.ts';
import type { Note } from '../src/data/notifications.ts';
import { Clock } from '../src/engine/clock.ts';
import { bind, type Cm } from '../src/globals.ts';
import { Input } from '../src/net/Input.ts';
import { MessageHandler } from '../src/net/MessageHandler.ts';
import { type Module, type Reply, replyFrame } from '../src/net/module.ts';
import { createNet, requests } from '../src/net/net.ts';
import type { AudioManager } from '../src/shell/AudioManager.ts';
import { ConfigManager } from '../src/shell/ConfigManager.ts';
import { GameEventCenter } from '../src/shell/GameEventCenter.ts';
import type { PlatformManager } from '../src/shell/PlatformManager.ts';
import type { SkillLevelRow, SkillRow } from '../src/tables/skills.ts';
import type { Tables } from '../src/tables/tables.ts';
import { AttributeRune } from '../src/ui/AttributeRune.ts';
import type { GuideManager } from '../src/ui/guide/GuideManager.ts';
import { NoticeManager } from '../src/ui/NoticeManager.ts';
import type { UIManager } from '../src/ui/UIManager.ts';
import { freshen } from '../src/utils/fresh.ts';
import { EntityManager } from '../src/world/EntityManager.ts';
import type { GameSceneManager } from '../src/world/GameSceneManager.ts';
import type { SceneEffectManager } from '../src/world/SceneEffectManager.ts';

type Subjects = { [Name in keyof Gd as Gd[Name] extends { sendNotif: unknown } ? Name : never]: unknown };

export class Data {
  readonly clock = new Clock();
  readonly gd = createData();
  readonly cm = new ConfigManager() as Cm;
  readonly emIns = new EntityManager();
  /** What was asked of the server, such as ['RoleModel.keepSetting', 1116, 1, −1, 0, 0]. */
  readonly sent: unknown[][] = [];
  /** What the player was told. */
  readonly notices: string[] = [];
  /** The questions that the player was asked, and what she answers to each. */
  readonly questions: (string | number)[] = [];
  answer: Answer = 'AGREE';
  /** The windows that were opened. */
  readonly windows: number[] = [];
  /** What each of them was opened with: the data, then the arguments. */
  readonly openData: unknown[][] = [];
  private readonly handler = new MessageHandler();

  constructor(tables: Partial<Tables> = {}) {
    freshen();
    this.cm.land(tables);
    const ncm = new NoticeManager();
    ncm.err = (text) => this.notices.push(text);
    ncm.announce = (_channel, text) => this.notices.push(text);
    ncm.show = ncm.tell = (text) => this.notices.push(text);
    ncm.mention = (text) => this.notices.push(...[text].flat());
    const ask = (question: string | number, answer?: AnswerHandler) => {
      this.questions.push(question);
      answer?.(this.answer);
      return null;
    };
    bind({
      alertDlgManager: { showAlert: (text, _title, _buttons, answer) => ask(text, answer), showAlertById: ask } as AlertDlgManager,
      clock: this.clock,
      gd: this.gd,
      cm: this.cm,
      emIns: this.emIns,
      sceneEffectManager: { addEntityEffect: () => undefined } as unknown as SceneEffectManager,
      uim: {
        getUI: () => undefined,
        has: () => true,
        checkHasPopUI: () => false,
        show: (uiType, data) => {
          this.windows.push(uiType);
          this.openData.push([data?.data, ...(data?.args ?? [])]);
          return null;
        },
        hide: () => {},
      } as Partial<UIManager> as UIManager,
      guim: { isRunning: false } as Partial<GuideManager> as GuideManager,
      gameSceneManager: { curInstance: null } as GameSceneManager,
      ncm,
      net: createNet((frame) => this.sent.push(this.decode(frame)), this.handler),
      gameEventCenter: new GameEventCenter(),
      audioManager: { playSound: () => {} } as Partial<AudioManager> as AudioManager,
      platformManager: {
        getPaySwitch: () => {},
        dataReport: () => {},
        isCurPlatform: () => false,
        recommendClient: () => {},
        apiRoleLevel: () => {},
      } as Partial<PlatformManager> as PlatformManager,
      attributeRune: new AttributeRune(),
    });
    new GameObserverManager().init();
  }
  /** A message of the server; absent fields are 0, zero, "" or false. */
  receive<M extends Module, Id extends keyof M['replies'] & number>(module: M, id: Id, payload?: Reply<M, Id>): void {
    this.read(replyFrame(module, id, payload));
  }
  /** The same as it comes over the line. */
  read(frame: Uint8Array): void {
    const input = new Input(frame);
    this.handler.receive(input.readInt(), input);
  }
  /** The notifications that a subject sends from now on, without what comes with them. */
  heard(...names: (keyof Subjects)[]): Note[] {
    const ids: Note[] = [];
    for (const name of names) this.gd[name].addObserver({ update: (id) => ids.push(id) });
    return ids;
  }
  private decode(frame: Uint8Array): unknown[] {
    const input = new Input(frame);
    const { module, name, fields = [] } = requests.get(input.readInt()) ?? {};
    return [`${module?.name}.${name}`, ...fields.map((field) => field.read(input))];
  }
}

/** Rows of which a test cares for little. */
export const skillRow = (id: number, more: Partial<SkillRow> = {}): SkillRow => ({
  id,
  name: `技能${id}`,
  icon: '',
  cls: 1,
  kind: 0,
  releaseType: 1,
  range: 1,
  area: 0,
  ...more,
});
export const skillLevel = (level: number, more: Partial<SkillLevelRow> = {}): SkillLevelRow => ({
  level,
  show: '',
  mp: 0,
  cd: 0,
  hurt: 0,
  ...more,
});
