import type { Container } from 'pixi.js';

/** The tap event, as every listener names it. */
export const TP = 'pointertap';
export const isWithin = (part: Container | null, whole: Container): boolean => !!part && (part === whole || isWithin(part.parent, whole));
