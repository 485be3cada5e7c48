// The guild: its window opens anew when the player joins or leaves one.
import { assign } from '../engine/assign.ts';
import { gd, uim } from '../globals.ts';
import { Union } from '../net/modules/union.ts';
import { tellNews } from '../ui/news.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { control } from './control.ts';

/** The open window begins anew. A closed one opens for nobody who is out hunting: the news leads there. */
function changed(text: string, data?: UIData): void {
  if (!uim.getUI(UIType.guild)) {
    tellNews({ picture: 'btn_union', title: '行会', text, opens: UIType.guild });
    return;
  }
  uim.hide(UIType.guild);
  uim.show(UIType.guild, data);
}
function left(): void {
  gd.union.clearUnionInfo();
  gd.union.changeUnionName();
  changed('你已离开行会', new UIData(undefined, 0));
  assign(gd.angler, { union_active: 0, union_apply: 0 });
  gd.angler.checkUnionAngler();
}
export const unionControl = control(Union, {
  23002: (state) => gd.union.updateUnionListState(state),
  23003: (list) => gd.union.updateUnionList(list),
  23005(info) {
    gd.union.updateUnionInfo(info);
    gd.angler.checkUnionAngler();
    gd.angler.checkUnionDonateHint();
  },
  23012(people) {
    gd.union.changeUnionApplyList(people);
    gd.angler.checkUnionAngler();
  },
  23013() {
    gd.union.changeUnionName();
    changed('你已加入行会');
  },
  23015: left,
  23060: left,
  23016: (text) => gd.union.updateUnionAnnounce(text),
  23017: (change) => gd.union.changeMemberPosition(change),
  23024: (settings) => gd.union.changeUnionSettingInfo(settings),
  23025(fights) {
    gd.angler.union_active = fights;
    gd.angler.checkUnionAngler();
  },
  23026(waits) {
    gd.angler.union_apply = waits;
    gd.angler.checkUnionAngler();
  },
  23040(packets) {
    gd.union.setRedPackInfo(packets);
    gd.angler.checkUnionAngler();
  },
  23057: (invitations) => gd.union.updateBeInvitedInfo(invitations),
  23071(seconds) {
    gd.union.joinCd = seconds;
    gd.union.sendNotif('nextGuild');
  },
  23074: (beasts) => gd.union.updateUnionBossInfo(beasts),
  23076: (beast) => gd.union.zhaoHuanUnionBoss(beast),
  23087: (calls) => gd.union.setAssistInfo(calls),
  23089: (state) => gd.union.updateAssistState(state),
  23091: (change) => gd.union.updateSingleAssistInfo(change),
  23111: (question) => gd.union.updateDaTiInfo(question),
  23113: (open) => gd.union.isOpenDaTi(open),
  23114: (ranks) => gd.union.updateDaTiRank(ranks),
  23124: (dishes) => gd.union.updateDatiFood(dishes),
  23108(reward) {
    if (reward?.itemBean.some((one) => one && one.count > 0)) uim.show(UIType.assistResult, new UIData(reward));
  },
  23122: (offers) => gd.union.setUnionAffairApply(offers),
  23125: (relations) => gd.union.setUnionRelation(relations),
  23129(bought) {
    if (gd.union.unionInfo) gd.union.unionInfo = { ...gd.union.unionInfo, augmentCount: bought };
    gd.union.sendNotif('guildGrowth');
  },
});
