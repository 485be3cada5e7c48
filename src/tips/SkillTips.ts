// What a skill does at its level, as the server tells it now.
import type { Note } from '../data/notifications.ts';
import { cm, gd, net, tipsManager } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { GlobalId } from '../tables/names/global.ts';
import { TipBase } from '../ui/TipBase.ts';
import { Html } from '../utils/Html.ts';
import { splitNum } from '../utils/packed.ts';
import { NormalTipsSkin } from './NormalTips.skin.ts';

type Info = NonNullable<(typeof gd.skill.roleSkillObject.skillDic)[number]>;

export class SkillTips extends skinned(TipBase<number | { id: number; info?: Info }>, NormalTipsSkin) {
  private readonly answer = { update: (id: Note) => id === 'skills' && this.draw() };

  private get id(): number {
    return typeof this.data === 'object' ? this.data.id : Number(this.data);
  }
  protected override dataChanged(): void {
    if (this.data === undefined) return;
    this.visible = false;
    gd.skill.addObserver(this.answer);
    net.SkillModel.ins().ask(this.id in gd.skill.heroSkillObject.skillDic ? 2 : 1);
  }
  protected override clear(): void {
    gd.skill.removeObserver(this.answer);
  }
  private draw(): void {
    const { id, txt, bg } = this;
    const given = typeof this.data === 'object' ? this.data.info : undefined;
    const info = given ?? gd.skill.roleSkillObject.skillDic[id] ?? gd.skill.heroSkillObject.skillDic[id];
    if (!info) return;
    const named = (info.skilltp === 1 && cm.jinengtupo[id]?.skill2) || id;
    const levels = cm.skills_condition[id];
    const told = splitNum(cm.global[GlobalId.toldSkillEffects]?.value, '#');
    const special = info.skillSpecIds.filter((one) => told.includes(one)).map((one) => cm.skillSpecial[one]?.desc);
    const text = [(levels?.[info.level || 1] ?? levels?.[1])?.show, ...special].filter(Boolean).join('<br>');
    txt.markup = `${Html.str(cm.skill[named]?.name ?? '', 'heading', false, 16)}\n${text}`;
    this.width = bg.width = Math.ceil(txt.textWidth) + 2 * txt.x;
    this.height = bg.height = Math.ceil(txt.textHeight) + 2 * txt.y;
    this.visible = true;
    tipsManager.place();
  }
}
