// Tooltips that list what a system of numbered parts gives a role.
import { cm, gd } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { TipBase } from '../ui/TipBase.ts';
import { byRole } from '../utils/byRole.ts';
import { getAttr, getNewAttr, getZeroAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { careerPart } from '../utils/packed.ts';
import { ThorEquipAttrTipSkin } from './SkillTips.skin.ts';

const SWORDS = 7;
const [NARROW, TITLE, GAP] = [210, 40, 10];
const col = Logic.getCol;

export type Block = readonly [title: string, markup: string];
/** `type`: 1 the player, 2 the hero. */
export type OfRole = { type: number };

export abstract class AttrTips<T> extends skinned(TipBase<unknown>, ThorEquipAttrTipSkin) {
  /** One or two. */
  protected abstract blocks(data: T): readonly Block[];

  protected override dataChanged(): void {
    if (!this.data) return;
    const places = [
      [this.label_title, this.label_content],
      [this.label_title1, this.label_content1],
    ] as const;
    const blocks = this.blocks(this.data as T);
    let [y, widest] = [0, 0];
    for (const [at, [title, content]] of places.entries()) {
      const [heading = '', markup = ''] = blocks[at] ?? [];
      title.text = heading;
      content.markup = heading && (markup || '无');
      if (!heading) continue;
      title.y = y + 8;
      content.y = y + TITLE;
      y = content.y + Math.ceil(content.textHeight) + GAP;
      widest = Math.max(widest, content.textWidth);
    }
    this.width = this.bg.width = widest + GAP > NARROW ? Math.ceil(widest) + 2 * GAP : NARROW;
    this.height = this.bg.height = y;
  }
}
const careerOf = ({ type }: OfRole) => byRole(type, gd.player, gd.hero).career;
const listed = (attributes: string, { type }: OfRole) => getAttr(attributes, { isHero: type === 2 });

/** All that the swords of a role give. */
export class JianzhenAttrTip extends AttrTips<OfRole> {
  protected blocks(data: OfRole): readonly Block[] {
    const swords = gd.jianzhen.listOf(data.type).flatMap((sword) => sword ?? []);
    const sum = (lists: (string | undefined)[]) => listed(getNewAttr(lists.map((list) => careerPart(list, careerOf(data)))), data);
    return [
      ['剑阵属性', sum(swords.map(({ index, strength }) => cm.qixingjianzhenStrengthen[index]?.[strength]?.attribute))],
      ['剑灵属性', sum(swords.map(({ index, level }) => cm.qixingjianzhen[index]?.[level]?.attribute))],
    ];
  }
}

/** The awakening of one sword; before it has begun its first level stands there with nothing. */
export class jianzhenAwakeTip extends AttrTips<OfRole & { part: number }> {
  protected blocks(data: OfRole & { part: number }): readonly Block[] {
    const levels = cm.qixingjianzhenJuexing[data.part];
    const row = levels?.[gd.jianzhen.getjzDataByPart(data.part, data.type).awakeLevel];
    const own = careerPart((row ?? levels?.[1])?.attribute, careerOf(data));
    return [['剑灵星图属性', listed(row ? own : getZeroAttr(own), data)]];
  }
}

/** How strong all swords are together, and what the next step gives. */
export class JianzhenStrengthenAttrTip extends AttrTips<OfRole> {
  protected blocks(data: OfRole): readonly Block[] {
    const steps = Object.values(cm.qixingjianzhenStrengthenSuit).flatMap((row) => row ?? []);
    const strong = (level: number) => gd.jianzhen.getStrengthenNumByLevel(level, data.type);
    const unmet = steps.findIndex(({ level }) => strong(level) < SWORDS);
    const at = Math.max(0, (unmet < 0 ? steps.length : unmet) - 1);
    const told = (step: (typeof steps)[number] | undefined) => {
      if (!step) return '';
      const count = strong(step.level);
      const met = count >= SWORDS;
      const [nameColor, valueColor] = met ? [col(175), col(174)] : [col(208), col(208)];
      const title = Html.str(`(${count}/${SWORDS})`, col(met ? 50 : 49)) + Html.str(`柄星剑开锋+${step.level} `, col(71));
      return `${title}\n${getAttr(step.attribute, { nameColor, valueColor, isHero: data.type === 2 })}`;
    };
    const next = steps[at + 1];
    return [['剑阵开锋', [told(steps[at]), next && Html.str('下阶套装效果', col(57), false, 16), told(next)].filter(Boolean).join('\n')]];
  }
}

/** The swords one by one. */
export class JianzhenEquipAttrTip extends AttrTips<OfRole> {
  protected blocks(data: OfRole): readonly Block[] {
    const swords = Array.from({ length: SWORDS }, (_, at) => gd.jianzhen.getjzDataByPart(at + 1, data.type));
    const told = swords.map(({ index, level, strength }) => {
      const text = `${gd.jianzhen.getPosName(index)}${level ? `${level}级${strength ? `  开锋+${strength}` : ''}` : '未激活'}`;
      return Html.str(text, col(level ? 174 : 208));
    });
    return [['七星剑', told.join('\n')]];
  }
}
