// Opens the dialog of an NPC by its kind.
export class NpcDialogManager {}
