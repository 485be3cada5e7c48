// What the player's settings do by themselves: drinking potions, fleeing, taking the hero back; and which drops may be picked up.
import { clock, cm, emIns, gd, net } from '../globals.ts';
import { constants } from '../shell/constants.ts';
import { ItemCol } from '../tables/items.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import type { DropObject } from '../world/GameObject.ts';
import { inBattle } from './battlefields.ts';
import { DataBase } from './DataBase.ts';
import { SettingId, settingsIn } from './settings.ts';

/** The lists of `constants.chiyaoItem`. */
const POTIONS = 0;
const INSTANT_POTIONS = 1;
const RANDOM_STONES = 2;
const RETURN_STONES = 3;
/** Potions are drunk when life or magic are below this per cent. */
const THIRSTY = 85;
/** So many milliseconds later the server has answered. */
const ANSWERED = 1000;
/** Whether each of the potions may be drunk. */
const ALLOWED = settingsIn('potions').map(({ id }) => id);

export class SettingData extends DataBase<'setting'> {
  /** Tooltips of equipment show the item's id. */
  showtipitem = true;
  /** The character pages clip the model to its frame. */
  showInGroup = false;
  showBuyYaoRemind = true;
  /** 0: automatic fighting stays around the cell where it began. */
  guajitype = 0;
  /** When the last potion, instant potion and stone were used. */
  _lastDrug1 = 0;
  _lastDrug4 = 0;
  _lastDrug5 = 0;
  /** The last potion that was drunk by itself: when, and how many there were before. */
  private drunk = { item: 0, count: 0, at: Number.NEGATIVE_INFINITY };
  /** The hero's life when it was last taken back; not a number while that is over. */
  lastTakeBackHeroHp = Number.NaN;

  /** The tier up to which the hunt's warehouse recycles. */
  get xunbaoCKLv(): number {
    return gd.player.settingDic[SettingId.huntTier]?.value ?? 0;
  }

  /** The best potion that is switched on, in the bag and fit for the player's level, 0 for none. Bound ones are drunk before their free twins. */
  getYaoItemid(): number {
    const potions = constants.chiyaoItem[POTIONS] ?? [];
    const isFit = (item: number) => (cm.item[item]?.[ItemCol.needLevel] ?? 0) <= gd.player.level;
    const bound = new Map(gd.bag.itemList.map(({ itemId }) => [cm.item[itemId]?.[ItemCol.twin], itemId]));
    const held = (item: number) => bound.get(item) ?? (gd.bag.getCount(item) > 0 ? item : 0);
    const best = potions.findLast((item, i) => gd.player.getSetState(ALLOWED[i] ?? 0) && held(item) && isFit(item));
    return best ? held(best) : 0;
  }
  chiyao(): void {
    const item = this.getYaoItemid();
    if (!item) return;
    this.drink(item);
    this._lastDrug1 = clock.now;
    this.lookAgain(POTIONS);
  }
  private drink(item: number): void {
    this.drunk = { item, count: gd.bag.getCount(item), at: clock.now };
    gd.bag.sendReqUseItem(1, item);
  }
  /** Whether what was just refused is a potion that nobody has asked for. */
  takesRefusal(): boolean {
    const { item, count, at } = this.drunk;
    this.drunk.at = Number.NEGATIVE_INFINITY;
    return clock.now < at + ANSWERED && gd.bag.getCount(item) === count;
  }
  private remind(): void {
    const wanted = constants.chiyaoItem[POTIONS]?.some((_, i) => gd.player.getSetState(ALLOWED[i] ?? 0));
    if (!wanted || !this.showBuyYaoRemind) return;
    this.showBuyYaoRemind = false;
    this.sendNotif('potionsOut', true);
  }

  /** Life or magic of player or hero have changed, or something can be used again. */
  checkHp3(): void {
    const player = emIns.firstPlayer?.fighterObject;
    // In a battle nothing helps.
    if (!player || player.truehp <= 0 || inBattle()) return;
    const hp = (player.truehp / player.maxHp) * 100;
    const mp = player.maxMp ? (player.trueMp / player.maxMp) * 100 : 100;
    const low = (id: number, percent: number) => gd.player.getSetState(id) && percent < (gd.player.settingDic[id]?.value ?? 0);
    if (!gd.arpgInst.issafe && this.ready(RETURN_STONES, this._lastDrug5)) {
      const fled =
        (low(SettingId.returnStone, hp) && this.use(RETURN_STONES)) || (low(SettingId.randomStone, hp) && this.use(RANDOM_STONES));
      if (fled) {
        this._lastDrug5 = clock.now;
        return;
      }
    }
    const { hero } = gd;
    const heroLow =
      hero.fightstate &&
      hero.hp > 0 &&
      (low(SettingId.heroInstantLife, (hero.hp / hero.hpMax) * 100) || low(SettingId.heroInstantMagic, (hero.mp / hero.mpMax) * 100));
    if (
      (low(SettingId.instantLife, hp) || low(SettingId.instantMagic, mp) || heroLow) &&
      this.ready(INSTANT_POTIONS, this._lastDrug4) &&
      this.use(INSTANT_POTIONS)
    )
      this._lastDrug4 = clock.now;
    if (Math.min(hp, mp) < THIRSTY && this.ready(POTIONS, this._lastDrug1)) {
      if (this.getYaoItemid()) this.chiyao();
      else this.remind();
    }
    this.checkHeroAutoTakeBack();
  }
  private pauseOf(list: number): number {
    return constants.chiyaoCD[list] ?? 1000;
  }
  /** What was used by hand rests, too. */
  private ready(list: number, last: number): boolean {
    const rests = constants.chiyaoItem[list]?.some((id) => (gd.bag.itemCDs[id] ?? 0) > clock.now);
    return !rests && (!last || clock.now - last >= this.pauseOf(list));
  }
  private lookAgain(list: number): void {
    clock.after(this.pauseOf(list) + 1, () => this.checkHp3());
  }
  private use(list: number): boolean {
    const item = constants.chiyaoItem[list]?.find((id) => gd.bag.getCount(id) > 0);
    if (!item) return false;
    this.drink(item);
    this.lookAgain(list);
    return true;
  }

  /** Takes the hero back when its life falls too low; asks again only when it has fallen further. */
  checkHeroAutoTakeBack(): void {
    const { hero } = gd;
    const setting = gd.player.settingDic[SettingId.takeHeroBack];
    if (!emIns.firstHero || !setting?.state || !hero.fightstate || !hero.isNewFightstate || hero.hp <= 0) return;
    if ((hero.hp / hero.hpMax) * 100 > setting.value) {
      this.lastTakeBackHeroHp = Number.NaN;
      return;
    }
    if (hero.hp >= this.lastTakeBackHeroHp) return;
    this.lastTakeBackHeroHp = hero.hp;
    net.HeroModel.ins().callOut(false);
    hero.isNewFightstate = false;
  }

  /** Whether the player may pick up a drop now. */
  checkPick(drop: Pick<DropObject, 'dropdata' | 'ownerId' | 'dropTime' | 'protectedTime'>): boolean {
    if (drop.dropdata && !gd.player.checkPinkuUp(drop.dropdata[0])) return false;
    if (drop.ownerId.equals(gd.player.uid)) return true;
    if (drop.ownerId.isZero()) return !gd.player.getSetState(SettingId.leaveFreeGoods);
    return Math.floor(DateUtil.serverNow() / 1000) - drop.dropTime > drop.protectedTime / 1000;
  }
}
