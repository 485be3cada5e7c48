// The two bodies that can be tempered, by their type.
export const BODIES: Readonly<Record<number, { name: string; icon: string; desc: string }>> = {
  1: { name: '血魔之体', icon: 'large/bleeding-heart', desc: '以血养体，气血绵长。' },
  2: { name: '金刚之体', icon: 'large/cut-diamond', desc: '百炼成钢，刀剑难伤。' },
};
