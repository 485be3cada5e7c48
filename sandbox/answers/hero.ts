// The hero companion: summoning, calling out and back, fight mode and target.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Hero } from '../../src/net/modules/hero.ts';
import { dressHero, sendWorn } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { Attr, attributesOf } from '../roles/attributes.ts';
import { changeCareer, checkCareer, payCard } from '../roles/career.ts';
import { attributesRead, powerOfAll } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { beginTrials } from '../roles/rebirth.ts';
import { teachHero } from '../roles/skills.ts';
import { heroDress } from '../roles/wardrobe.ts';

const CAREER_CARD = 4732;
/** Seconds until a hero that was taken back can be called again. */
const REST = 10;
const seconds = ({ game }: Player) => Math.floor(game.now / 1000);

function tell(player: Player): void {
  const { id, name, career, sex, level, exp, rein } = heroOf(player);
  const attributes = attributesOf(player, 2);
  player.send(Hero, 22001, {
    ...heroDress(player),
    heroId: id,
    name,
    career,
    sex,
    level,
    reinLevel: rein,
    exp: Long.from(exp),
    power: Long.from(powerOfAll(player, 2)),
    attr: attributesRead(player, 2),
    hp: Long.from(attributes[Attr.hp] ?? 0),
    mp: attributes[Attr.mp] ?? 0,
    innerPower: attributes[Attr.inner] ?? 0,
  });
}
const tellState = (player: Player) => {
  const { out, nextCall } = heroOf(player);
  player.send(Hero, 22004, { fight: out, nextCanCallToFightTime: nextCall });
};

export const heroEntering = entering('hero', (player) => {
  const hero = heroOf(player);
  if (!hero.career) return;
  tell(player);
  tellState(player);
  player.send(Hero, 22007, hero.mode);
});

export const heroAnswers = answers(Hero, {
  summon(player, career, sex) {
    const hero = heroOf(player);
    if (hero.career) player.refuse('已有英雄相伴');
    if (![1, 2, 3].includes(career) || ![1, 2].includes(sex)) player.refuse('请选择职业');
    assign(hero, { id: player.game.nextId(), name: `${player.role.name}的英雄`, career, sex });
    dressHero(player);
    tell(player);
    tellState(player);
    sendWorn(player, 2);
    teachHero(player);
    beginTrials(player);
  },
  callOut(player, out) {
    const hero = heroOf(player);
    if (!hero.career) player.refuse('当前未激活英雄');
    if (out && hero.nextCall > seconds(player)) player.refuse('英雄正在休息');
    if (hero.out === out) return;
    hero.out = out;
    if (!out) hero.nextCall = seconds(player) + REST;
    tellState(player);
    player.game.world.callHero(player);
  },
  changeCareer(player, career) {
    checkCareer(player, 2, career);
    payCard(player, CAREER_CARD);
    changeCareer(player, 2, career);
  },
  setMode(player, mode) {
    if (![1, 2, 3].includes(mode)) player.refuse('没有这个模式');
    heroOf(player).mode = mode;
    player.send(Hero, 22007, mode);
  },
  /** Stays with one target, until it is let go with zero. */
  setTarget(player, target) {
    const person = player.game.world.person(player);
    person.heroPrey = person.scene.find(target);
    player.send(Hero, 22009, target);
  },
});
