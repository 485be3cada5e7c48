// The line of the page that is read until the game has drawn its first picture; `public/cover.js` shows its button when a script is missing.
const line = () => document.getElementById('cover');
export const uncover = (): void => line()?.remove();
/** Nothing will be drawn, and this is why. */
export function giveUp(why: string): void {
  const cover = line();
  if (!cover) return;
  cover.firstChild?.replaceWith(why);
  cover.querySelector('span')?.remove();
  cover.className = 'late';
}
