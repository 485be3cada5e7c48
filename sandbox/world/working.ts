// What takes a role its time: whoever steps, strikes or falls meanwhile has done nothing.
import type { Person } from './Person.ts';
import type { Scene } from './Scene.ts';

export const SECONDS = 3;
const works = new WeakMap<Person, { scene: Scene }>();

/** `done` runs when nothing has come between; it may refuse. */
export function work(person: Person, done: () => void): void {
  const { scene, player } = person;
  const own = { scene };
  works.set(person, own);
  scene.after(SECONDS * 1000, () => {
    if (works.get(person) !== own) return;
    works.delete(person);
    if (person.scene === scene && !person.dead) player.attempt(done);
  });
}
export const breakOff = (person: Person): void => void works.delete(person);
