// The zombie hunt: whoever comes back to life is nobody in particular.
import { emIns } from '../../globals.ts';
import { ARPGInstanceBase } from '../ARPGInstanceBase.ts';
import { EntityInfoType } from '../EntityInfo.ts';

const NAMELESS = 0xd9d9d9;

export class ARPGZombieHunterMap extends ARPGInstanceBase {
  override autoType = 1;
  override relive(record: Parameters<ARPGInstanceBase['relive']>[0]): void {
    super.relive(record);
    const entity = emIns.getEntity(record.lid.toString());
    const info = entity?._entityInfo;
    if (info) {
      info.setFhLeftIcon();
      info.setGuozhanIcon();
      info.setZhanjiangIcon();
      info.setTitle(0, false);
      info.setHuiJi(0, false);
      info.setTexts(EntityInfoType.NICKNAME, '神秘人', true);
      info.setTexts(EntityInfoType.UNIONNAME, '');
      info.setTexts(EntityInfoType.JUNXIANNAME, '');
    }
    entity?.setNameColor(NAMELESS);
  }
}
