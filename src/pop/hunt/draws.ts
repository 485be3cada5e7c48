// The ways to draw in a hunt: how many at once, and for what. Both the page and the window of the result offer them.
import { cm, gd, net, uim } from '../../globals.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { type Pair, pairs } from '../../utils/packed.ts';

/** What a player who has too little is told to get. */
const WISH = 72;

export type DrawOption = { count: number; cost: Pair };
/** "effect&count|item#amount&…" */
export function drawOptions(activityId: number): DrawOption[] {
  const [, ...options] = (cm.activitys[activityId]?.param ?? '').split('&');
  return options.map((option) => {
    const [count, cost] = option.split('|');
    return { count: Number(count), cost: pairs(cost)[0] ?? [0, 0] };
  });
}
export const showcaseOf = (activityId: number): number => Number((cm.activitys[activityId]?.param ?? '').split('&')[0]);
export const draw = (activityId: number, count: number): void =>
  net.ActivityModel.ins().draw(activityId, cm.fuliwheel[activityId]?.[0]?.type ?? 0, count);

export const canPay = ({ cost: [itemId, amount] }: DrawOption): boolean => gd.bag.getCount(itemId, { merge: true }) >= amount;
export const tellHowToGet = (): unknown => uim.showOrHide(UIType.itemSources, new UIData(undefined, WISH));
/** Asks before it is paid, until the player wants no more questions. */
export function askToDraw({ count, cost }: DrawOption, agreed: () => void): void {
  askOnce({ ask: QuestionId.hunt, flag: [gd.xunbao, 'ask_xunbao'] }, agreed, cost[1], count);
}
