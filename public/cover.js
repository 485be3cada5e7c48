// Stands before the game's scripts: when one of them can't be had, the page says at once what to do.
addEventListener(
  'error',
  ({ target }) => target instanceof HTMLScriptElement && document.getElementById('cover')?.classList.add('late'),
  true,
);
