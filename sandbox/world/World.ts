// The maps of the server and who stands on them.
import { assign } from '../../src/engine/assign.ts';
import type { Module, Reply } from '../../src/net/module.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Revival } from '../../src/tables/maps.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { maps } from '../maps/maps.ts';
import { town } from '../maps/town.ts';
import { heroOf } from '../roles/hero.ts';
import { HeroCompanion, heroBeside } from './Companion.ts';
import { Person } from './Person.ts';
import { place } from './place.ts';
import { tellRage } from './rage.ts';
import { Scene } from './Scene.ts';
import { endVisit, tellVisit } from './visits.ts';

/** Told who has just come onto a map, or is back there, and sees it. */
export const arrivals: ((person: Person) => void)[] = [];

/** Told who had to wake up elsewhere, and where she fell. */
export const woken: ((player: Player, scene: Scene) => void)[] = [];

/** Those who tell a role whose connection is back what only its place can tell. */
export const resumed: ((player: Player) => void)[] = [];

export class World {
  readonly game: Game;
  private readonly scenes = new Map<number, Scene>();
  private readonly people = new Map<Player, Person>();

  constructor(game: Game) {
    this.game = game;
  }
  find(player: Player): Person | undefined {
    return this.people.get(player);
  }
  /** For requests that make sense on a map only. */
  person(player: Player): Person {
    return this.people.get(player) ?? player.refuse('请先进入地图');
  }
  /** Who is on a map that has been entered, strollers too. */
  get everybody(): Player[] {
    return [...this.scenes.values()].flatMap((scene) => [...scene.people].map(({ player }) => player));
  }
  sceneOf(mapId: number): Scene {
    const map = maps[mapId] ?? town;
    const scene = this.scenes.get(map.id) ?? new Scene(this, map);
    this.scenes.set(map.id, scene);
    return scene;
  }

  /** The role has all its data and comes onto its map. */
  enter(player: Player): void {
    const here = this.people.get(player);
    if (here) {
      this.resume(here);
      return;
    }
    const person = new Person(player);
    person.asleep = player.role.left !== undefined;
    this.people.set(player, person);
    assign(place(player), endVisit(player) ?? {});
    this.arrive(person);
    if (person.dead) person.tellDeath();
  }
  /** Its connection was lost and is back: everything stands as it was. */
  private resume(person: Person): void {
    const { player } = person;
    tellVisit(player);
    this.show(person);
    person.scene.round?.greet(person);
    if (heroOf(player).out) tellRage(player);
    for (const tell of resumed) tell(player);
    if (person.dead) person.tellDeath();
  }
  private arrive(person: Person, own?: Scene): void {
    const { player } = person;
    const scene = own ?? this.sceneOf(place(player).mapId);
    assign(person.spot, scene.roomNear(person.spot, person));
    scene.enter(person);
    this.show(person);
    this.callHero(player);
  }
  /** The map as the player sees it. */
  private show(person: Person): void {
    const { player, scene, mode } = person;
    player.send(MapModule, 67001, place(player));
    // Names are coloured by friend and foe.
    player.send(MapModule, 67022, mode);
    player.send(MapModule, 67002, scene.viewOf(person));
    for (const arrived of arrivals) arrived(person);
  }
  leave(player: Player): void {
    const person = this.people.get(player);
    // Whoever is gone has lost her battle, which is still counted.
    person?.scene.round?.left(person);
    this.people.delete(player);
    person?.scene.leave(person);
  }
  /** To another place, be it on the same map; `own` is a scene that only this player sees. */
  travel(player: Player, { mapId, x, y }: { mapId: number; x: number; y: number }, own?: Scene): void {
    const person = this.person(player);
    const stays = !own && mapId === person.scene.map.id;
    if (!stays) person.scene.round?.left(person);
    person.scene.leave(person);
    assign(person, { prey: undefined, asleep: false });
    if (!stays && !own) endVisit(player);
    assign(place(player), { mapId, x, y });
    this.arrive(person, stays ? person.scene : own);
  }
  /** The dead wake up in town, on some maps where they came in. */
  wake(person: Person): void {
    const { player, scene } = person;
    const { id, born } = scene.map.revival === Revival.entrance ? scene.map : town;
    person.revive();
    this.travel(player, { mapId: id, ...born });
    for (const heard of woken) heard(player, scene);
  }
  /** The hero stands beside its master as long as it is called out. */
  callHero(player: Player): void {
    const person = this.people.get(player);
    if (!person) return;
    const there = heroBeside(person);
    if (there && !heroOf(player).out) there.end();
    if (there || !heroOf(player).out) return;
    const hero = new HeroCompanion(person);
    person.companions.add(hero);
    hero.show();
    tellRage(player);
  }
  /** To all others on the player's map. */
  broadcast<M extends Module, Id extends keyof M['replies'] & number>(from: Player, module: M, id: Id, payload: Reply<M, Id>): void {
    const person = this.people.get(from);
    person?.scene.tell(module, id, payload, person);
  }
}
