// A part that holds others.
import { Box } from '../engine/box.ts';

export class Group extends Box {}
