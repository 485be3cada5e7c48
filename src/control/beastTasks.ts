// The tasks that open the equipment of the sacred beasts.
import { gd } from '../globals.ts';
import { BeastTasks } from '../net/modules/beastTasks.ts';
import { control } from './control.ts';

export const equipTaskControl = control(BeastTasks, { 240001: (tasks) => gd.equiptask.setTasks(tasks) });
