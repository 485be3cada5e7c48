// Data of the growth lines of player and hero.
import { DataBase } from './DataBase.ts';

export class AegisData extends DataBase<'aegis'> {}
export class CureData extends DataBase<'cure'> {}
export class ExpMedalData extends DataBase<'expMedal'> {}
export class FameData extends DataBase<'fame'> {}
export class FootData extends DataBase<'foot'> {}
export class IllustrationData extends DataBase<'illustration'> {}
export class JianZhenData extends DataBase<'jianzhen'> {}
export class JuexueData extends DataBase<'juexue'> {}
export class LiandanData extends DataBase<'liandan'> {}
export class LiLianData extends DataBase<'lilian'> {}
export class LingQiData extends DataBase<'lingqi'> {}
export class MaterialPartData extends DataBase<'material'> {}
export class MedalData extends DataBase<'medal'> {}
export class TianfuXinData extends DataBase<'newTianfu'> {}
export class QiegeData extends DataBase<'qiege'> {}
export class ShouHuData extends DataBase<'shouhu'> {}
export class ShuXingDanData extends DataBase<'shuxingdan'> {}
export class SoulPetData extends DataBase<'soulPet'> {}
export class SpiritPetData extends DataBase<'spiritPet'> {}
export class SprintData extends DataBase<'sprint'> {}
export class TianFuData extends DataBase<'tianfuData'> {}
export class WarriorData extends DataBase<'warrior'> {}
export class WingData extends DataBase<'wing'> {}
export class YihuoData extends DataBase<'yihuo'> {}
