// What waits for the officers' answer, and how the guild stands to others: alliances and wars with the time that is left.
import type { Note } from '../../data/notifications.ts';
import type { Applicant, Pact } from '../../data/UnionData.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';

const ROW = { width: 404, height: 46 };
const middle = { height: ROW.height, valign: 'middle' } as const;
/** A name, something about it, and two answers. */
const AskingSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 14, width: 130, ...middle }),
  txt_about: label('', { x: 146, width: 104, align: 'center', ...middle }),
  txt_time: label('', { x: 262, width: 130, align: 'center', ...middle }),
  btn_no: button('拒绝', { x: 254, y: 7, width: 68, height: 32 }),
  btn_yes: button('同意', { x: 328, y: 7, width: 68, height: 32 }),
});
abstract class Asking<T> extends skinned(Renderer, AskingSkin) {
  protected abstract answer(yes: boolean): void;
  protected get asked(): T {
    return this.data as T;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_no.on(TP, () => this.answer(false));
    this.btn_yes.on(TP, () => this.answer(true));
  }
}

export class UnionApplyRender extends Asking<Applicant> {
  protected answer(welcome: boolean): void {
    net.UnionModel.ins().answerApplicant(this.asked.id, welcome);
  }
  protected override dataChanged(): void {
    const { memberName, memberLevel, career } = this.asked;
    this.txt_name.text = memberName;
    this.txt_about.text = `${memberLevel}级 ${Logic.getCareerName(career)}`;
    updateHint(this.btn_yes, true);
  }
}

type Relation = { kind: 'offer' | 'ally' | 'war' } & Pick<Pact, 'unionId' | 'unionName'> & Partial<Pact>;
const KINDS = { offer: ['请求结盟', 'heading'], ally: ['同盟', 'good'], war: ['交战', 'bad'] } as const;
export class UnionAllianceListRender extends Asking<Relation> {
  private left!: Countdown;
  protected override createChildren(): void {
    super.createChildren();
    this.left = new Countdown(this, (seconds) => {
      this.txt_time.text = seconds ? DateUtil.getLeftTimeStr2(seconds, 1) : '已结束';
    });
  }
  protected answer(accepted: boolean): void {
    net.UnionModel.ins().answerAlliance(this.asked.unionId, accepted);
  }
  protected override dataChanged(): void {
    const { kind, unionName, time } = this.asked;
    this.txt_name.text = unionName;
    [this.txt_about.text, this.txt_about.color] = KINDS[kind];
    this.btn_no.visible = this.btn_yes.visible = kind === 'offer';
    this.left.stop();
    this.txt_time.text = '';
    if (time) this.left.until(time.toNumber() / 1000);
  }
}

const half = (x: number) => ({ x, y: 30, width: ROW.width + 12, height: 396 });
const title = (text: string, x: number) => label(text, { x, width: ROW.width, align: 'center', size: 17, color: 'heading' });
const UnionAffairsSkin = skin(
  { width: 848, height: 460 },
  {
    txt_people: title('入会申请', 0),
    scro_people: scroller(half(0), { people: list<unknown>(UnionApplyRender, { gap: 4, empty: '暂无入会申请' }) }),
    txt_relations: title('同盟与交战', 430),
    scro_relations: scroller(half(430), { relations: list<unknown>(UnionAllianceListRender, { gap: 4, empty: '暂无同盟与交战行会' }) }),
    txt_desc: label('会长与副会长可审批申请，并在行会列表中结盟或宣战', {
      y: 436,
      width: 848,
      align: 'center',
      size: 14,
      color: 'quiet',
    }),
  },
);
export class UnionAffairs extends skinned(UIBase, UnionAffairsSkin) {
  protected override refr(): void {
    this.bindSubject(gd.union);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'applicants' || id === 'alliances') this.draw();
  }
  private draw(): void {
    const { unionApplyList, unionAffairApply, unionAllianceList, unionWarList } = gd.union;
    const now = DateUtil.serverNow();
    const running = (pacts: Record<string, Pact>, kind: 'ally' | 'war') =>
      Object.values(pacts).flatMap((pact) => (pact.time.toNumber() > now ? [{ ...pact, kind }] : []));
    this.people.items = unionApplyList;
    this.relations.items = [
      ...unionAffairApply.map((offer): Relation => ({ ...offer, kind: 'offer' })),
      ...running(unionAllianceList, 'ally'),
      ...running(unionWarList, 'war'),
    ];
  }
}
