// All attributes of a role, with what each of them does.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, emIns, gd, mStage, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { PAGE } from './RolePop_zb.skin.ts';

const [HP, MP] = [1, 36];
const WHOLE_NUMBERS = [1, 3];
const SIN = '罪恶值';
const TEXT = 8;
const FROM_SCREEN = 4;
/** Attributes, life and magic. */
const REDRAWS = new Set<Note>(['attributes', 'heroAttributes', 'life', 'innerForce', 'heroLife']);

type Attribute = { name: string; value: string; tips?: string | undefined };

const HEIGHT = 32;
const AttributeRowSkin = skin(
  { width: PAGE.width - 12, height: HEIGHT },
  {
    bg: image('cell', { width: PAGE.width - 12, height: HEIGHT, grid: 8 }),
    txt_name: label('', { x: 14, height: HEIGHT, valign: 'middle', color: 'quiet' }),
    txt_value: label('', { x: 130, width: PAGE.width - 156, height: HEIGHT, valign: 'middle', align: 'right' }),
  },
);
class AttributeRow extends skinned(Renderer<Attribute>, AttributeRowSkin) {
  private tipEnds = () => {};

  protected override createChildren(): void {
    super.createChildren();
    if (Capability.mobileUI) this.on(TP, () => this.explain());
    else this.on('pointerover', () => this.explain()).on('pointerout', () => this.tipEnds());
  }
  protected override dataChanged(): void {
    this.txt_name.text = `${this.data.name}${this.data.name === SIN ? ' ' : '  '}:`;
    this.txt_value.text = this.data.value;
  }
  private explain(): void {
    if (!this.data.tips) return;
    const { x, y } = this.toGlobal({ x: 0, y: 0 });
    tipsManager.showTips(TEXT, this.data.tips, FROM_SCREEN, Capability.mobileUI ? mStage.pointer.x : x - 40, y + 46);
    this.tipEnds = this.owns(() => tipsManager.closeTip());
  }
}

const NewheroPop_roleSkin = skin(PAGE, { scro: scroller(PAGE, { lines: list(AttributeRow, { gap: 4 }) }) });

export class RolePop_role extends skinned(UIBase, NewheroPop_roleSkin) {
  protected override refr(): void {
    this.bindSubject(gd.player, gd.hero, gd.arpgInst);
    this.draw();
  }
  override btnChangeHero(): void {
    this.draw();
    this.scro.scrollV = 0;
  }
  override update(id: Note): void {
    if (REDRAWS.has(id)) this.draw();
  }
  private draw(): void {
    const { attribute } = byRole(this.heroType, gd.player, gd.hero);
    const conditions = new Map(
      (cm.global[GlobalId.hiddenAttributes]?.value ?? '').split('&').map((entry) => entry.split('#') as [string, string]),
    );
    const lines = CommonUtils.getAttrIndex(Object.keys(attribute).map(Number)).flatMap((id) => {
      const hidden = CommonUtils.isSpecialAttrMax(id) || !cm.attribute_score[id]?.display || !Logic.checkCondition(conditions.get(`${id}`));
      return hidden ? [] : [this.line(id, attribute)];
    });
    if (this.heroType === 1) lines.push({ name: SIN, value: `${gd.player.punishmentNum}` });
    this.lines.items = lines;
  }
  private line(id: number, attribute: { [id: number]: number }): Attribute {
    const value = attribute[id] ?? 0;
    const row = cm.attribute_score[id];
    const most = CommonUtils.getMaxAttrId(id);
    if (most) {
      const max = attribute[most];
      return { name: CommonUtils.getSpecialAttrName(id), value: max ? `${value}﹣${max}` : '0', tips: cm.attribute_score[most]?.tips };
    }
    const now = byRole(this.heroType, emIns.firstPlayer, emIns.firstHero)?.fighterObject;
    const name = row?.description ?? '';
    if (id === HP) return { name, value: `${now?.delayhp ?? 0}/${value}`, tips: row?.tips };
    if (id === MP) return { name, value: `${now?.delayMp ?? 0}/${value}`, tips: row?.tips };
    return { name, value: WHOLE_NUMBERS.includes(row?.type ?? 1) ? `${value}` : `${(value / 100).toFixed(2)}%`, tips: row?.tips };
  }
}
