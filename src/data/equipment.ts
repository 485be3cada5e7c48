// Data of what is worn and how it is improved.
import { DataBase } from './DataBase.ts';

export class AwakeEquipData extends DataBase<'awake'> {}
export class BaoshiData extends DataBase<'baoshi'> {}
export class DevourData extends DataBase<'devourdata'> {}
export class EquipTaskData extends DataBase<'equiptask'> {}
export class ForgeData extends DataBase<'forge'> {}
export class HeroLongHuangData extends DataBase<'herolonghuang'> {}
export class InsureData extends DataBase<'insure'> {}
export class LianhunEquipData extends DataBase<'lianhunEq'> {}
export class LingbaoData extends DataBase<'lingbao'> {}
export class LongHuangData extends DataBase<'longhuang'> {}
export class MingWenData extends DataBase<'mingwen'> {}
export class NiepanData extends DataBase<'niepan'> {}
export class RongLianData extends DataBase<'ronglian'> {}
export class ShenbaoData extends DataBase<'shenbao'> {}
export class ShenbingData extends DataBase<'shenbing'> {}
export class ShenXuanData extends DataBase<'shenxuan'> {}
export class ThorEquipData extends DataBase<'thor'> {}
export class TreasureData extends DataBase<'trea'> {}
export class ZhuxianPeishiEquipData extends DataBase<'zhuxainpeishi'> {}
