// The eyes of a formation: where they are worn and which pieces there are.
/** The slots, each with the name and the icon of its pieces. */
export const EYES: Readonly<Record<number, readonly [name: string, icon: string]>> = {
  45: ['天枢', 'star-pupil'],
  46: ['天璇', 'eclipse'],
  47: ['天玑', 'crystal-ball'],
  48: ['天权', 'crystal-cluster'],
  69: ['玉衡', 'yin-yang'],
  70: ['开阳', 'sunbeams'],
};
export const EYE_SLOTS = Object.keys(EYES).map(Number);
export const SAND = 92021;
/** Whoever has all eyes of a tier is hurt less by so many per cent. */
export const SHELTER = { buff: 45911, name: '星阵护体', share: 2 };
/** `tier` is 1 or 2. */
export const eyeId = (tier: number, slot: number): number => 2_830_000 + tier * 1000 + slot;
