// The handbook for newcomers as it lies open: two leaves of old paper on a leather cover.
import { icon } from './icons.ts';
import { all, mirrored, type Paint, type Recipe, ramp } from './plates.ts';

const cover: Paint = (g, w, h) => {
  g.fillStyle = ramp(g, ['#6a2a1c', '#3c1610'], h);
  g.beginPath();
  g.roundRect(0, 0, w, h, 8);
  g.fill();
  // The edges of the leaves below.
  for (const [i, shade] of ['#a98a58', '#cbb07c', '#a98a58'].entries()) {
    g.fillStyle = shade;
    g.fillRect(8, h - 12 + i * 2, w - 16, 2);
  }
};
/** The left one, darker toward the fold. */
const leaf: Paint = (g, w, h) => {
  g.fillStyle = ramp(g, ['#dcc390', '#ecdab0', '#ecdab0', '#e8d3a4', '#e0c891', '#a8854f'], 0, w / 2);
  g.beginPath();
  g.roundRect(10, 8, w / 2 - 10, h - 20, [6, 0, 0, 6]);
  g.fill();
  g.strokeStyle = 'rgba(90,58,24,.3)';
  g.strokeRect(22.5, 20.5, w / 2 - 42, h - 45);
  // The valley, faint behind the words.
  g.globalAlpha = 0.12;
  icon(g, 'mountains', w / 4 - 85, h - 215, 170, ['#7a4a1c', '#7a4a1c']);
};
export const HANDBOOK: Record<string, Recipe> = { handbook: [636, 370, all(cover, leaf, mirrored(leaf))] };
