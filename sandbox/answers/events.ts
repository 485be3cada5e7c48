// Events make themselves known by their doors.
import '../events/defence.ts';
import '../events/guardedHall.ts';
import '../events/pigs.ts';
import '../events/undead.ts';
