// The page in which measurements run: one is chosen by its file's name and gets a page of its own.
// The page host's policy forbids eval, which shaders are otherwise made with.
import 'pixi.js/unsafe-eval';
import type { Bench, Figure } from './bench.ts';

const files = import.meta.glob<{ bench: Bench }>('./*.page.ts');
Object.assign(window, {
  async run(file: string): Promise<{ name: string } & Figure> {
    const { bench } = await (files[`./${file}`] as () => Promise<{ bench: Bench }>)();
    return { name: bench.name, ...(await bench.run()) };
  },
});
