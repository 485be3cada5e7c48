// Puts the game together; the page and the tests both start here.

import { AlertDlgManager } from './alert/AlertDlgManager.ts';
import { GameObserverManager } from './control/GameObserverManager.ts';
import { createData } from './data/gd.ts';
import { assign } from './engine/assign.ts';
import { Clock } from './engine/clock.ts';
import { Stage } from './engine/stage.ts';
import { registered, skinNamed } from './features.ts';
import { bind, type Cm } from './globals.ts';
import { ActivityRemindManager } from './homeui/ActivityRemindManager.ts';
import { ItemEffects } from './homeui/ItemEffects.ts';
import { NetManager } from './net/NetManager.ts';
import { AudioManager } from './shell/AudioManager.ts';
import { ConfigManager } from './shell/ConfigManager.ts';
import { GameEventCenter } from './shell/GameEventCenter.ts';
import { GameStateManager } from './shell/GameStateManager.ts';
import { PlatformManager } from './shell/PlatformManager.ts';
import { followSettings } from './shell/playerSettings.ts';
import { SecondTimerUtil } from './shell/SecondTimerUtil.ts';
import { ZorlGame } from './shell/ZorlGame.ts';
import { ActivityPages } from './ui/ActivityPages.ts';
import { AttributeRune } from './ui/AttributeRune.ts';
import { DragManager } from './ui/DragManager.ts';
import { GuideManager } from './ui/guide/GuideManager.ts';
import { MainLayer } from './ui/MainLayer.ts';
import { NoticeManager } from './ui/NoticeManager.ts';
import { NpcDialogManager } from './ui/NpcDialogManager.ts';
import { TipsManager } from './ui/TipsManager.ts';
import { UIManager } from './ui/UIManager.ts';
import { AIManager } from './world/AIManager.ts';
import { ARpgBuffManager } from './world/ARpgBuffManager.ts';
import { ActionLoader } from './world/cache/ActionLoader.ts';
import { CacheManager } from './world/cache/CacheManager.ts';
import { EntityManager } from './world/EntityManager.ts';
import { GameSceneManager } from './world/GameSceneManager.ts';
import { SceneEffectManager } from './world/SceneEffectManager.ts';
import { SkillManager } from './world/skills/SkillManager.ts';
import { MapCacheManger } from './world/tiles/MapCacheManger.ts';

/** The launcher hands over its clock and stage; tests begin with new ones. */
export function startGame({ clock = new Clock(), mStage = new Stage() }: { clock?: Clock; mStage?: Stage } = {}) {
  const netManager = new NetManager();
  const game = {
    clock,
    mStage,
    mousePiont: mStage.pointer,
    zorlGame: new ZorlGame(new MainLayer()),
    gameEventCenter: new GameEventCenter(),
    secondTimerUtil: new SecondTimerUtil(),
    gameStateManager: new GameStateManager(),
    audioManager: new AudioManager(),
    platformManager: new PlatformManager(),
    cm: new ConfigManager() as Cm,
    gd: createData(),
    net: netManager.net,
    netManager,
    gameObserverManager: new GameObserverManager(),
    uim: new UIManager(registered('windows'), registered('desktop')),
    skinNamed,
    scenePanels: registered('scenePanels'),
    ncm: new NoticeManager(),
    alertDlgManager: new AlertDlgManager(),
    attributeRune: new AttributeRune(),
    activityRemindManager: new ActivityRemindManager(),
    itemEffects: new ItemEffects(),
    tipsManager: new TipsManager(registered('tips'), registered('tipActions')),
    guim: new GuideManager(),
    npcDialogManager: new NpcDialogManager(registered('npcDialogs')),
    dragManager: new DragManager(),
    gameSceneManager: new GameSceneManager(),
    emIns: new EntityManager(),
    sceneEffectManager: new SceneEffectManager(),
    skillManager: new SkillManager(),
    arpgBuffManager: new ARpgBuffManager(),
    aiManager: new AIManager(),
    cacheManager: new CacheManager(),
    mapCacheManger: new MapCacheManger(),
    actionLoader: new ActionLoader(),
  };
  bind(game);
  assign(ActivityPages, { pages: registered('pages'), hunt: registered('huntViews') });
  game.gameObserverManager.init();
  game.zorlGame.init();
  startWorld(game);
  followSettings(game.gd.player);
  game.uim.init();
  game.ncm.init();
  game.tipsManager.init();
  game.guim.init();
  return game;
}

function startWorld({ zorlGame, gameSceneManager, emIns, sceneEffectManager, cacheManager, actionLoader }: Game): void {
  zorlGame.baseLayer.world.addChild(gameSceneManager.root);
  emIns.init();
  // Entities move before their effects and the camera follow them.
  for (const member of [emIns, sceneEffectManager, gameSceneManager, cacheManager, actionLoader]) zorlGame.addUpdate(member);
  for (const member of [emIns, gameSceneManager]) zorlGame.addUpdateLogic(member);
  zorlGame.eminsInit = true;
}
export type Game = ReturnType<typeof startGame>;
