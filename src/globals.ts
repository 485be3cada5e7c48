// The game's singletons, bound when it starts. Type imports only, so every module may import this one.
// A class that the game has once is reached by its own name in lower camel case: GameSceneManager is gameSceneManager.
import type { Point } from 'pixi.js';
import type { AlertDlgManager } from './alert/AlertDlgManager.ts';
import type { GameObserverManager } from './control/GameObserverManager.ts';
import type { Gd } from './data/gd.ts';
import type { Clock } from './engine/clock.ts';
import type { Stage } from './engine/stage.ts';
import type { ActivityRemindManager } from './homeui/ActivityRemindManager.ts';
import type { ItemEffects } from './homeui/ItemEffects.ts';
import type { ScenePanels } from './homeui/side/scenes.ts';
import type { Skin } from './kit/skin.ts';
import type { NetManager } from './net/NetManager.ts';
import type { Net } from './net/net.ts';
import type { AudioManager } from './shell/AudioManager.ts';
import type { ConfigManager } from './shell/ConfigManager.ts';
import type { GameEventCenter } from './shell/GameEventCenter.ts';
import type { GameStateManager } from './shell/GameStateManager.ts';
import type { PlatformManager } from './shell/PlatformManager.ts';
import type { SecondTimerUtil } from './shell/SecondTimerUtil.ts';
import type { ZorlGame } from './shell/ZorlGame.ts';
import type { Tables } from './tables/tables.ts';
import type { AttributeRune } from './ui/AttributeRune.ts';
import type { DragManager } from './ui/DragManager.ts';
import type { GuideManager } from './ui/guide/GuideManager.ts';
import type { NoticeManager } from './ui/NoticeManager.ts';
import type { NpcDialogManager } from './ui/NpcDialogManager.ts';
import type { TipsManager } from './ui/TipsManager.ts';
import type { UIManager } from './ui/UIManager.ts';
import type { AIManager } from './world/AIManager.ts';
import type { ARpgBuffManager } from './world/ARpgBuffManager.ts';
import type { ActionLoader } from './world/cache/ActionLoader.ts';
import type { CacheManager } from './world/cache/CacheManager.ts';
import type { EntityManager } from './world/EntityManager.ts';
import type { GameSceneManager } from './world/GameSceneManager.ts';
import type { SceneEffectManager } from './world/SceneEffectManager.ts';
import type { SkillManager } from './world/skills/SkillManager.ts';
import type { MapCacheManger } from './world/tiles/MapCacheManger.ts';

/** The configuration manager with every table as a member. */
export type Cm = ConfigManager & Tables;

export let clock: Clock;
export let mStage: Stage;
/** The last pointer position in stage pixels. */
export let mousePiont: Point;
export let zorlGame: ZorlGame;
export let gameEventCenter: GameEventCenter;
export let secondTimerUtil: SecondTimerUtil;
export let gameStateManager: GameStateManager;
export let audioManager: AudioManager;
export let platformManager: PlatformManager;
export let cm: Cm;
export let gd: Gd;
export let net: Net;
export let netManager: NetManager;
export let gameObserverManager: GameObserverManager;
export let uim: UIManager;
/** A skin that is known by name only at run time. */
export let skinNamed: (name: string) => Skin;
/** What the side panel shows of a scene, by its kind. */
export let scenePanels: ScenePanels;
export let ncm: NoticeManager;
export let alertDlgManager: AlertDlgManager;
export let attributeRune: AttributeRune;
/** Tells of the day's events before they begin. */
export let activityRemindManager: ActivityRemindManager;
/** Flies what was won into the bag. */
export let itemEffects: ItemEffects;
export let tipsManager: TipsManager;
/** Leads new players through the interface. */
export let guim: GuideManager;
export let npcDialogManager: NpcDialogManager;
export let dragManager: DragManager;
export let gameSceneManager: GameSceneManager;
export let emIns: EntityManager;
export let sceneEffectManager: SceneEffectManager;
export let skillManager: SkillManager;
export let arpgBuffManager: ARpgBuffManager;
export let aiManager: AIManager;
export let cacheManager: CacheManager;
export let mapCacheManger: MapCacheManger;
export let actionLoader: ActionLoader;

const set = {
  clock: (it: Clock) => {
    clock = it;
  },
  mStage: (it: Stage) => {
    mStage = it;
  },
  mousePiont: (it: Point) => {
    mousePiont = it;
  },
  zorlGame: (it: ZorlGame) => {
    zorlGame = it;
  },
  gameEventCenter: (it: GameEventCenter) => {
    gameEventCenter = it;
  },
  secondTimerUtil: (it: SecondTimerUtil) => {
    secondTimerUtil = it;
  },
  gameStateManager: (it: GameStateManager) => {
    gameStateManager = it;
  },
  audioManager: (it: AudioManager) => {
    audioManager = it;
  },
  platformManager: (it: PlatformManager) => {
    platformManager = it;
  },
  cm: (it: Cm) => {
    cm = it;
  },
  gd: (it: Gd) => {
    gd = it;
  },
  net: (it: Net) => {
    net = it;
  },
  netManager: (it: NetManager) => {
    netManager = it;
  },
  gameObserverManager: (it: GameObserverManager) => {
    gameObserverManager = it;
  },
  uim: (it: UIManager) => {
    uim = it;
  },
  skinNamed: (it: (name: string) => Skin) => {
    skinNamed = it;
  },
  scenePanels: (it: ScenePanels) => {
    scenePanels = it;
  },
  ncm: (it: NoticeManager) => {
    ncm = it;
  },
  attributeRune: (it: AttributeRune) => {
    attributeRune = it;
  },
  activityRemindManager: (it: ActivityRemindManager) => {
    activityRemindManager = it;
  },
  itemEffects: (it: ItemEffects) => {
    itemEffects = it;
  },
  alertDlgManager: (it: AlertDlgManager) => {
    alertDlgManager = it;
  },
  guim: (it: GuideManager) => {
    guim = it;
  },
  tipsManager: (it: TipsManager) => {
    tipsManager = it;
  },
  npcDialogManager: (it: NpcDialogManager) => {
    npcDialogManager = it;
  },
  dragManager: (it: DragManager) => {
    dragManager = it;
  },
  gameSceneManager: (it: GameSceneManager) => {
    gameSceneManager = it;
  },
  emIns: (it: EntityManager) => {
    emIns = it;
  },
  sceneEffectManager: (it: SceneEffectManager) => {
    sceneEffectManager = it;
  },
  skillManager: (it: SkillManager) => {
    skillManager = it;
  },
  arpgBuffManager: (it: ARpgBuffManager) => {
    arpgBuffManager = it;
  },
  aiManager: (it: AIManager) => {
    aiManager = it;
  },
  cacheManager: (it: CacheManager) => {
    cacheManager = it;
  },
  mapCacheManger: (it: MapCacheManger) => {
    mapCacheManger = it;
  },
  actionLoader: (it: ActionLoader) => {
    actionLoader = it;
  },
};
export type Singletons = { [K in keyof typeof set]: Parameters<(typeof set)[K]>[0] };

export function bind(given: Partial<Singletons>): void {
  for (const [name, it] of Object.entries(given)) (set[name as keyof typeof set] as (it: unknown) => void)(it);
}
