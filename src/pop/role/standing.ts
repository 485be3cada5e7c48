// How far a role has come in the growth lines that its state page lists.
import { cm, gd } from '../../globals.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { careerPart } from '../../utils/packed.ts';

const LOCKED = '未解锁';

export type Standing = {
  career: number;
  level: number;
  /** Rebirths. */
  reborn: number;
  /** Rows of `cm.junxian`, `cm.ring`, `cm.treasure` (twice) and `cm.qiege`. */
  rank: number;
  wings: number;
  blood: number;
  diamond: number;
  cut: number;
};

export function standingOf(own: boolean, role: number): Standing | undefined {
  if (!own) {
    const seen = byRole(role, gd.player.otherPlayer, gd.hero.otherHero);
    return (
      seen && {
        career: seen.career,
        level: seen.level ?? 0,
        reborn: cm.rein[seen.rein ?? 0]?.reinLevel ?? 0,
        rank: seen.fenghao ?? 0,
        wings: seen.windId ?? 0,
        blood: seen.xuemo ?? 0,
        diamond: seen.jingang ?? 0,
        cut: seen.strengthenSpellLevel ?? 0,
      }
    );
  }
  const { career, level, reinLevel } = byRole(role, gd.player, gd.hero);
  const bodies = byRole(role, gd.trea.resureIdByType, gd.trea.heroresureIdByType);
  return {
    career,
    level,
    reborn: reinLevel,
    rank: byRole(role, gd.lilian.junxian_lev, gd.lilian.herojunxian_lv),
    wings: byRole(role, gd.wing.roleWing, gd.wing.heroWing).wingId,
    blood: bodies[1] ?? 0,
    diamond: bodies[2] ?? 0,
    cut: gd.qiege.level,
  };
}

const body = (name: string, id: number) => {
  const level = cm.treasure[id]?.level ?? 0;
  return level ? `${name}·${Logic.getLuoMaNumber(level)}` : LOCKED;
};
export type Line = { icon: string; name: string; text: string };
export function linesOf(standing: Standing, role: number): Line[] {
  const { career, level, reborn, rank, wings, blood, diamond, cut } = standing;
  const ring = cm.ring[wings];
  const lines: Line[] = [
    { icon: 'crossed-swords', name: '职业', text: Logic.getCareerName(career) },
    { icon: 'upgrade', name: '等级', text: `${reborn ? `${reborn}转` : ''}${level}级` },
    { icon: 'medal', name: '封号', text: careerPart(cm.junxian[rank]?.name, career) || LOCKED },
    { icon: 'angel-wings', name: '法阵', text: ring ? `${ring.name}·${ring.group}阶` : LOCKED },
    { icon: 'bleeding-heart', name: '血魔之体', text: body('血魔之体', blood) },
    { icon: 'cut-diamond', name: '金刚之体', text: body('金刚之体', diamond) },
  ];
  if (role === 2) lines.push({ icon: 'sword-slice', name: '切割', text: (cut && cm.qiege[cut]?.groupName) || LOCKED });
  return lines;
}
