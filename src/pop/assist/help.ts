// What happens when a member of the guild answers a call for help.
import type { AssistCall } from '../../data/UnionData.ts';
import { alertDlgManager, cm, gd, ncm, net, uim } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';

const close = () => {
  uim.hide(UIType.calls);
  uim.hide(UIType.callForHelp);
};
/** The server takes the player there; the last two tell which monster it is. */
const BY_SERVER = [6, 7, 8, 9];
const ONE_MONSTER = [8, 9];

export function mapName({ assistMapId }: AssistCall): string {
  return cm.map[assistMapId]?.name ?? '';
}
/** Places apart are entered, others have roads. */
function goThere({ assistMapId, x, y }: AssistCall): void {
  if (cm.mapPlay[assistMapId]) gd.inst.sendReqEnterArpgMapMessaged(assistMapId);
  else Logic.venture({ mapId: assistMapId, x, y }, () => Logic.setOut(gd.map.gotoStagePoint(x, y, assistMapId)));
  close();
}
export function help(call: AssistCall): void {
  const { recordId, assistType, seekerId, seekerName, assistMapId, uniqueMid, x, y } = call;
  if (seekerId.equals(gd.player.uid)) ncm.err('您无法协助自己');
  else if (BY_SERVER.includes(assistType)) {
    Logic.venture({ mapId: assistMapId, x, y }, () => {
      net.AssistModel.ins().help(seekerId, assistMapId, ONE_MONSTER.includes(assistType) ? uniqueMid : null, assistType);
      close();
    });
  } else if (assistMapId === gd.map.curMapId) {
    // The answer leads her to the fight.
    net.UnionModel.ins().help(recordId);
    close();
  } else {
    const text = `${Html.str(seekerName, 'heading')}在${mapName(call)}求援，要去帮忙吗？<br>到达后再次点击协助即可参战。`;
    alertDlgManager.showAlert(text, '行会协助', ['取 消', '前 往'], (answer) => {
      if (!answer.startsWith('AGREE')) return;
      // Its beast may have fallen meanwhile.
      if (gd.union.assistList.some((one) => one.recordId.equals(recordId))) goThere(call);
      else ncm.err('该求援已结束');
    });
  }
}
