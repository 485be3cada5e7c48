// The panel that every window hangs on: title, close button, room for a page.
import { Button } from '../kit/button.ts';
import { button, group, image, label, type SkinParts, skin } from '../kit/skin.ts';

type Captioned = { label?: string; up?: string; main?: boolean };
const buttonsOf = (parts: SkinParts): Captioned[] =>
  Object.values(parts).flatMap(({ make, props, parts: inner }) => [
    ...(make === Button ? [props] : []),
    ...(inner ? buttonsOf(inner) : []),
  ]);
/** What only explains or leaves is not what a window is for. */
const ASIDE = /^[规说关返取离拒][ 　]*[则明闭回消开绝]/;
/** The only button of a window is its main one. */
function golden<P extends SkinParts>(parts: P): P {
  const [only, other] = buttonsOf(parts).filter(({ up }) => !up);
  if (only?.label && !other && !ASIDE.test(only.label)) only.main ??= true;
  return parts;
}

/** The touch layout draws a full window larger by a sixth: up to 880 × 528 it fits. Its page has 848 × 460. */
export const popSkin = <P extends SkinParts>({ title = '', width = 880, height = 528 }, parts: P) =>
  skin(
    { width, height },
    {
      topBg: image('panel', { width, height, grid: 48, touchEnabled: true }),
      titleBg: image('panel-title', { x: 8, y: 8, width: width - 16, height: 36 }),
      txt_title: label(title, { x: 48, y: 12, width: width - 96, size: 22, bold: true, color: 'heading', align: 'center' }),
      btn_close: button('', { x: width - 44, y: 8, width: 36, height: 36, up: 'btn-close' }),
      group_page: group({ x: 16, y: 52 }, {}),
      ...golden(parts),
    },
  );
