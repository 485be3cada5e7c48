// Small prompts beside the fight share one place. Those that go by themselves come first, one after the other; what waits for an answer stands there between them.
import { gd } from '../globals.ts';
import { UIBase, type WindowTraits } from '../ui/UIBase.ts';
import { place } from './places.ts';

/** What a prompt is drawn in. */
export const PROMPT = { width: 204, height: 124 };
const LOOK = 500;

export abstract class Prompt extends UIBase {
  static override readonly traits: WindowTraits = { isPrompt: true };
  /** It goes only when it is answered, or not yet. */
  protected get stays(): boolean {
    return false;
  }

  protected override myCreated(): void {
    super.myCreated();
    this.every(LOOK, () => takeTurns(this));
  }
  protected override refr(): void {
    super.refr();
    takeTurns(this);
  }
  protected override closed(): void {
    super.closed();
    takeTurns(this);
  }
  override onResize(): void {
    this.position.copyFrom(place('prompts'));
  }
  static next(prompts: readonly Prompt[]): Prompt | undefined {
    return prompts.find(({ stays }) => !stays) ?? prompts[0];
  }
}
/** None comes in a fight with a leader. Time stands still for those that nobody sees. */
function takeTurns({ parent }: Prompt): void {
  const open = (parent?.children ?? []).filter((one): one is Prompt => one instanceof Prompt && one.inView);
  const next = Prompt.next(open);
  for (const prompt of open) prompt.visible = prompt === next && !gd.arpgInst.fightsLeader;
}
